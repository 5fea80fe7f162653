/*
 * Puts dates and ages into words for the member. The two "ago" formatters try units from the
 * largest down and return at the first that fits, so their checks must stay in this order. Ages go
 * through `countSince`, which cuts to whole units and never drops below 0; the calendar formatters
 * hand a pattern to dayjs.
 */
import type { DateInput } from 'auth-tools/days';
import dayjs from 'dayjs';
import { LONG_FULL_DATE_FORMAT, SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { type TextKey, t } from '@/i18n';

type Moment = Date | string | number | null | undefined;

export const formatPluralizedTranslation = (key: TextKey, count?: number | null) =>
  typeof count === 'number' && !Number.isNaN(count) ? t(key, { count }) : null;

/** Clocks differ: what a server dates a little ahead happened just now. */
const countSince = (date: Moment, unit: 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute') =>
  Math.max(0, dayjs().diff(date, unit));

/** "3 weeks ago" */
export const formatCreditReportUpdatedAt = (date?: Moment) => {
  if (!date) return null;
  // 365 days can fall short of a year when a leap day lies between; from 366 on the count of years
  // is at least 1.
  if (countSince(date, 'day') >= 366) return t('yearsAgo', { count: countSince(date, 'year') });
  // Five weeks are 35 days, longer than any month, so this never says 0 months. 34 days are still
  // 4 weeks.
  if (countSince(date, 'week') >= 5) return t('monthsAgo', { count: countSince(date, 'month') });
  if (countSince(date, 'day') >= 7) return t('weeksAgo', { count: countSince(date, 'week') });
  if (countSince(date, 'hour') >= 24) return t('daysAgo', { count: countSince(date, 'day') });
  // Anything under an hour arrives here as a count of 0.
  return t('hoursAgo', { count: countSince(date, 'hour') });
};

/** "Updated 5m ago" */
export const formatLastUpdatedDateRealTime = (date?: Moment) => {
  if (!date) return null;
  if (countSince(date, 'day') >= 366) return t('lastUpdateYears', { count: countSince(date, 'year') });
  if (countSince(date, 'hour') >= 24) return t('lastUpdateDays', { count: countSince(date, 'day') });
  if (countSince(date, 'minute') >= 60) return t('lastUpdateHours', { count: countSince(date, 'hour') });
  return t('lastUpdateMinutes', { count: countSince(date, 'minute') });
};

/**
 * A count of 0 still gets a text; only a missing count or NaN gives null.
 */
export const formatLastUpdateDays = (count?: number | null) => formatPluralizedTranslation('lastUpdateDays', count);
export const formatNextUpdateDays = (count?: number | null) => formatPluralizedTranslation('nextUpdateDays', count);

/** "March 3rd, 2021" */
export const formatDate = (date?: Date | string | null) => (date ? dayjs(date).format(LONG_FULL_DATE_FORMAT) : date);

/** "MAR" */
export const formatMonthAbbreviation = (date: DateInput) => dayjs(date).format(SHORT_MONTH_DATE_FORMAT).toUpperCase();

/**
 * The date as it is in London, for moments that stand for a day there. Patterns are Unicode's: "MMM d, yyyy", with
 * '' for an apostrophe.
 */
export const formatUTC = (date: Date, pattern: string) =>
  dayjs(date.toISOString().slice(0, -1)).format(
    pattern.replaceAll("''", "'").replace(/[dy]/g, (symbol) => symbol.toUpperCase()),
  );
