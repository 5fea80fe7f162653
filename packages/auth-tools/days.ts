import dayjs, { type ConfigType } from 'dayjs';

/**
 * A day of the device's own calendar, "2024-02-01". Days sort and compare as text. One is never read with
 * `new Date(day)`, which would take it for midnight in London.
 */
export type Day = string;

/** Anything that names a moment or a day; left out, it is now. */
export type DateInput = ConfigType;

const DAY = /^\d{4}-\d\d-\d\d$/;

export const toDay = (date?: DateInput): Day =>
  typeof date === 'string' && DAY.test(date) ? date : dayjs(date).format('YYYY-MM-DD');

/** Months are keyed by it. */
export const firstDayOfMonth = (date?: DateInput): Day => `${toDay(date).slice(0, 8)}01`;

export const lastDayOfMonth = (date?: DateInput): Day => toDay(dayjs(date).endOf('month'));

/** The same day some months later (or earlier): one that the month lacks becomes its last. */
export const addMonths = (date: DateInput, months: number): Day => toDay(dayjs(date).add(months, 'month'));

/** Both ends count. */
export const isDayWithin = (day: Day, start: Day, end: Day): boolean => start <= day && day <= end;
