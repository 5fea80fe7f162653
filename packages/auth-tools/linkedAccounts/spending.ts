import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { type DateInput, type Day, firstDayOfMonth, lastDayOfMonth } from '../days';
import { addDollars } from '../money';
import type { WindowKey } from '../types';
import { EverythingElseCategoryKey } from './constants';

dayjs.extend(advancedFormat);

/** Names a period by its first and last day. */
export const createWindowKey = (startDate: Day, endDate: Day): WindowKey => `${startDate}-${endDate}`;
export const createMonthWindowKey = (date?: DateInput) => createWindowKey(firstDayOfMonth(date), lastDayOfMonth(date));

export function getRollupWindowDates(key: WindowKey): { startDate: Day | null; endDate: Day | null } {
  const [, startDate = null, endDate = null] = /^(\d{4}-\d\d-\d\d)-(\d{4}-\d\d-\d\d)$/.exec(key) ?? [];
  return { startDate, endDate };
}

export const isEndOfMonth = (day: Day) => day === lastDayOfMonth(day);

const withRunningTotal = <Point extends { value: number }>(points: Point[]) => {
  let cumulativeValue = 0;
  return points.map((point) => {
    cumulativeValue = addDollars(cumulativeValue, point.value);
    return { ...point, cumulativeValue };
  });
};

/** The points of a spending chart, from amounts by day. */
export const getMonthSpendingDataByDate = (amounts: Readonly<Record<Day, number>>) =>
  withRunningTotal(
    Object.entries(amounts)
      .map(([date, value]) => ({ date, ordinal: dayjs(date).format('Do'), value }))
      .sort((one, other) => (one.date < other.date ? -1 : 1)),
  );
export const parseSpendingData = getMonthSpendingDataByDate;

/** The same for amounts by day of the month. */
export const getMonthSpendingDataByDay = (amounts: Readonly<Record<number, number>>) =>
  withRunningTotal(
    Object.entries(amounts)
      .map(([day, value]) => ({ dayInMonth: Number.parseInt(day, 10), value }))
      .sort((one, other) => one.dayInMonth - other.dayInMonth),
  );

export interface CategoryAmount {
  category: string;
  value: number;
}

export const compareCategoriesDescending = (one: CategoryAmount, other: CategoryAmount) => other.value - one.value;

/** The three largest, and all others in one. What is everything else already is never among the three. */
export function sortSpendingCategoryData(categories: readonly CategoryAmount[]): CategoryAmount[] {
  const isElse = ({ category }: CategoryAmount) => Number(category === EverythingElseCategoryKey);
  const sorted = [...categories].sort(
    (one, other) => isElse(one) - isElse(other) || compareCategoriesDescending(one, other),
  );
  const positive = sorted.filter(({ value }) => value > 0);
  if (positive.length < 4) return positive;
  const others = sorted.slice(3).reduce((sum, { value }) => sum + value, 0);
  return [...sorted.slice(0, 3), { category: EverythingElseCategoryKey, value: others }];
}

/** Rounds the top of an axis down to two digits, or to tens below a thousand. An empty chart gets an axis too. */
export function getRoundedTickValue(value: number) {
  if (value === 0) return 4000;
  if (value < 10) return value;
  let step = 10;
  while (value > step * 100) step *= 10;
  return Math.floor(value / step) * step;
}

/** "950", "1.5K", "2M". Not every phone's engine knows the compact notation. */
export const formatTick = (value: number) => {
  if (value < 1000) return Math.round(value).toLocaleString('en-US');
  const inUnits = (power: number) => Math.round(value / 1000 ** power / 0.1) / 10;
  const power = [1, 2, 3].find((each) => inUnits(each) < 1000) ?? 4;
  return `${inUnits(power)}${' KMBT'[power]}`;
};
