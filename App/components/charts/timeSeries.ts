import type { DateInput } from 'auth-tools/days';
import dayjs from 'dayjs';

export interface TimeSeriesDatum {
  date: DateInput;
  value: number;
  /** Projected, not measured. */
  isInFuture?: boolean;
}

/** From below the lowest to above the highest value, so that a line has air around it. */
export const getValueDomain = (points: readonly { value: number }[], maxPadding?: number): [number, number] => {
  const values = points.map(({ value }) => value);
  const min = Math.min(...values);
  const max = Math.max(...values);
  if (min === max) return [min - 1, max + 1];
  const padding = Math.min(Math.ceil((max - min) / 3), maxPadding || Number.POSITIVE_INFINITY);
  return [min - padding, max + padding];
};

/** The first and the last date, and those between them that keep their distance from both neighbours. */
export const getDateTickValues = (points: readonly { date: DateInput }[]): Date[] => {
  const dates = points.map(({ date }) => dayjs(date)).sort((one, other) => one.diff(other));
  const minGap = dates[dates.length - 1]?.diff(dates[0], 'day') / 7;
  return dates
    .filter((date, index) => {
      const before = dates[index - 1];
      const after = dates[index + 1];
      return !before || !after || (date.diff(before, 'day') > minGap && after.diff(date, 'day') > minGap);
    })
    .map((date) => date.toDate());
};
