/*
 * Finds what two running totals say on the same day, `primary` read against the month of `today`
 * and `secondary` against the month before. Each side is looked up by `findPoint`; a side without
 * a point borrows its day from the other, clamped to its own month, and has no sum. If either
 * series is missing, only the days of today and of a month earlier come back. The latest result is
 * kept, so the same arguments give the same object again.
 */
import type { Day } from 'auth-tools/days';
import dayjs, { type Dayjs } from 'dayjs';
import { lruMemoize } from 'reselect';
import type { SpendingSeries } from './SpendingGraphPoint';

interface SpendingLabelData {
  dayInPrimarySpending?: number;
  dayInSecondarySpending?: number;
  primarySpendingToDate?: number;
  secondarySpendingToDate?: number;
}

/** A month that is complete stays at its total for the days it lacks. */
const findPoint = (series: SpendingSeries, index: number, month: Dayjs) => {
  const last = series.at(-1);
  // April with its 30 points is complete, so index 30 gives the point of the 30th. May with 15
  // points isn't, so index 19 gives undefined.
  const isComplete = last !== undefined && last.dayInMonth >= month.daysInMonth();
  return index >= series.length && isComplete ? last : series[index];
};

/**
 * The 31st becomes the 30th in April; without a day, the result has none either.
 */
const clampToMonth = (day: number | undefined, month: Dayjs) => day && Math.min(day, month.daysInMonth());

/** What two months say at the same day. `index` is that day of the month, less one. */
export const getSpendingByMonthsLabelData = lruMemoize(
  (
    primary: SpendingSeries | null | undefined,
    secondary: SpendingSeries | null | undefined,
    index: number,
    today: Day,
  ): SpendingLabelData => {
    const thisMonth = dayjs(today);
    const lastMonth = thisMonth.subtract(1, 'month');
    if (!primary || !secondary) {
      return { dayInPrimarySpending: thisMonth.date(), dayInSecondarySpending: lastMonth.date() };
    }
    const primaryPoint = findPoint(primary, index, thisMonth);
    const secondaryPoint = findPoint(secondary, index, lastMonth);
    return {
      dayInPrimarySpending: primaryPoint?.dayInMonth ?? clampToMonth(secondaryPoint?.dayInMonth, thisMonth),
      dayInSecondarySpending: secondaryPoint?.dayInMonth ?? clampToMonth(primaryPoint?.dayInMonth, lastMonth),
      primarySpendingToDate: primaryPoint?.cumulativeValue,
      secondarySpendingToDate: secondaryPoint?.cumulativeValue,
    };
  },
);
