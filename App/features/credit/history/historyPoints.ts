import dayjs from 'dayjs';
import { LINE_CHART_MIN_POINTS } from '@/constants/charts';
import { TIME_INTERVALS, type TimeInterval } from '@/constants/dates';

export interface HistoryPoint {
  date: Date;
  value: number;
}

const INTERVALS = [
  TIME_INTERVALS.LAST_ONE_MONTH,
  TIME_INTERVALS.LAST_THREE_MONTHS,
  TIME_INTERVALS.LAST_SIX_MONTHS,
  TIME_INTERVALS.LAST_ONE_YEAR,
  TIME_INTERVALS.LAST_TWO_YEARS,
  TIME_INTERVALS.LAST_THREE_YEARS,
];

export const getShouldShowHistory = (history?: readonly HistoryPoint[] | null) =>
  (history?.length ?? 0) >= LINE_CHART_MIN_POINTS;

/** The last score of each day of the period. The history is oldest first. */
export const getPeriodPoints = (history: readonly HistoryPoint[], interval: TimeInterval) => {
  const start = interval.getStartDate().startOf('day');
  return history.filter(({ date }, index) => {
    const next = history[index + 1];
    return !start.isAfter(date) && !(next && dayjs(date).isSame(next.date, 'day'));
  });
};

/** Periods up to the first that holds the whole history; none if there would be nothing to choose. */
export const getIntervalChoices = (history: readonly HistoryPoint[]) => {
  const longest = INTERVALS.findIndex((interval) => !interval.getStartDate().isAfter(history[0]?.date, 'day'));
  if (longest === 0) return [];
  return longest < 0 ? INTERVALS : INTERVALS.slice(0, longest + 1);
};
