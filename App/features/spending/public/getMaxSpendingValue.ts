/*
 * Finds a series' highest cumulative value; the leading 0 covers an empty series, which would
 * otherwise give -Infinity.
 */
import type { SpendingSeries } from './SpendingGraphPoint';

export const getMaxSpendingValue = (series: SpendingSeries) =>
  Math.max(0, ...series.map(({ cumulativeValue }) => cumulativeValue));
