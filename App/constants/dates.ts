/*
 * Defines the date formats and the periods that end at a given date, each with its start and two
 * labels. Importing it also adds a plugin to the shared dayjs, which the long date format relies
 * on.
 */
import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { type TextKey, t } from '@/i18n';

// `Do`, the day with its ordinal, comes from this plugin; without it LONG_FULL_DATE_FORMAT would
// not print '5th'.
dayjs.extend(advancedFormat);

export const ISO_DATE_FORMAT = 'YYYY-MM-DD';
/** Mar 5, 2021 */
export const ABBREV_FULL_DATE_FORMAT = 'MMM D, YYYY';
/** March 5th, 2021 */
export const LONG_FULL_DATE_FORMAT = 'MMMM Do, YYYY';
/** Mar 5 */
export const SIMPLE_SHORT_DATE_FORMAT = 'MMM D';
export const SHORT_MONTH_DATE_FORMAT = 'MMM';
export const LONG_MONTH_DATE_FORMAT = 'MMMM';
/** Mar '21 */
export const SHORT_MONTH_YEAR_DATE_FORMAT = "MMM 'YY";

export const TIME_INTERVAL_KEYS = {
  THIS_MONTH: 'THIS_MONTH',
  LAST_THIRTY_DAYS: 'LAST_THIRTY_DAYS',
  LAST_ONE_MONTH: 'LAST_ONE_MONTH',
  LAST_THREE_MONTHS: 'LAST_THREE_MONTHS',
  LAST_SIX_MONTHS: 'LAST_SIX_MONTHS',
  LAST_ONE_YEAR: 'LAST_ONE_YEAR',
  LAST_TWO_YEARS: 'LAST_TWO_YEARS',
  LAST_THREE_YEARS: 'LAST_THREE_YEARS',
} as const;
export type TimeIntervalKey = keyof typeof TIME_INTERVAL_KEYS;

type DateInput = Date | Dayjs | string | number;

/** A period that ends at a date, by default now. */
export interface TimeInterval {
  key: TimeIntervalKey;
  getLongLabel: (date?: DateInput) => string;
  getShortLabel: (date?: DateInput) => string;
  getStartDate: (date?: DateInput) => Dayjs;
}

/**
 * Counts in calendar months and keeps the time of day; 29 February 2024 less 24 months is 28
 * February 2022. The labels ignore any date passed to them.
 */
const lastMonths = (key: TimeIntervalKey, longLabel: TextKey, shortLabel: TextKey, months: number): TimeInterval => ({
  key,
  getLongLabel: () => t(longLabel),
  getShortLabel: () => t(shortLabel),
  getStartDate: (date) => dayjs(date).subtract(months, 'month'),
});

export const TIME_INTERVALS: Readonly<Record<TimeIntervalKey, TimeInterval>> = {
  THIS_MONTH: {
    key: 'THIS_MONTH',
    getLongLabel: (date) => t('monthSoFar', { month: dayjs(date).format(LONG_MONTH_DATE_FORMAT) }),
    getShortLabel: (date) => dayjs(date).format(SHORT_MONTH_DATE_FORMAT),
    // Goes to midnight on the first, unlike the other intervals, which keep the time of day.
    getStartDate: (date) => dayjs(date).startOf('month'),
  },
  LAST_THIRTY_DAYS: {
    key: 'LAST_THIRTY_DAYS',
    getLongLabel: () => t('lastThirtyDays'),
    getShortLabel: () => t('30d'),
    // A fixed count of days, so it can differ from LAST_ONE_MONTH.
    getStartDate: (date) => dayjs(date).subtract(30, 'day'),
  },
  LAST_ONE_MONTH: lastMonths('LAST_ONE_MONTH', 'lastOneMonth', '1m', 1),
  LAST_THREE_MONTHS: lastMonths('LAST_THREE_MONTHS', 'lastThreeMonths', '3m', 3),
  LAST_SIX_MONTHS: lastMonths('LAST_SIX_MONTHS', 'lastSixMonths', '6m', 6),
  LAST_ONE_YEAR: lastMonths('LAST_ONE_YEAR', 'lastOneYear', '1y', 12),
  LAST_TWO_YEARS: lastMonths('LAST_TWO_YEARS', 'lastTwoYears', '2y', 24),
  LAST_THREE_YEARS: lastMonths('LAST_THREE_YEARS', 'lastThreeYears', '3y', 36),
};

/** Where a date picker without a value starts. */
export const DEFAULT_DATE = new Date(2000, 0, 1);

/**
 * Index with a month counted from zero, as Date.getMonth returns it. JUNE, JULY and SEPT have four
 * letters, so these are not simply dayjs's `MMM` in capitals.
 */
export const MONTH_NAME_ABBREVIATIONS = [
  'JAN',
  'FEB',
  'MAR',
  'APR',
  'MAY',
  'JUNE',
  'JULY',
  'AUG',
  'SEPT',
  'OCT',
  'NOV',
  'DEC',
] as const;
