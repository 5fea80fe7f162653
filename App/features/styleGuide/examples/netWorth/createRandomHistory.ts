import { type Day, toDay } from 'auth-tools/days';
import type { HistoryProps } from '@/features/netWorth/history/historyIntervals';
import { compareNumberAscending } from '@/formatters/Num';

type History = NonNullable<HistoryProps['history']>;

interface Limits {
  /** As typed; what is no number counts as 0. */
  minimumValue: string;
  maximumValue: string;
  /** Days before it have no value. */
  minimumDate: Day;
}

const today = toDay();

/** A fraction only if an end is one. */
const drawBetween = (ends: number[]) => {
  const [low, high] = ends.sort(compareNumberAscending);
  return ends.every(Number.isInteger)
    ? low + Math.floor(Math.random() * (high - low + 1))
    : low + Math.random() * (high - low);
};

/** The same points with made-up values. */
export const createRandomHistory = (
  history: History = [],
  { minimumValue, maximumValue, minimumDate }: Limits,
): History =>
  history.map(({ interval, history: points }) => ({
    interval,
    history:
      minimumDate > today
        ? []
        : points.map(({ date }) => ({
            date,
            value:
              date.slice(0, minimumDate.length) < minimumDate
                ? null
                : drawBetween([Number(minimumValue) || 0, Number(maximumValue) || 0]),
          })),
  }));
