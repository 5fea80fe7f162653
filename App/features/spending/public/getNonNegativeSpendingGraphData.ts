import type { SpendingSeries } from './SpendingGraphPoint';

/** Refunds can outweigh what was spent, but a line never goes below its axis. */
export const getNonNegativeSpendingGraphData = (series: SpendingSeries) =>
  series.map((point) => ({ ...point, cumulativeValue: Math.max(point.cumulativeValue || 0, 0) }));
