/*
 * Defines the periods that this month can be compared with, each as functions of today that give
 * its first day, last day and short label. Both periods end with last month, so the current,
 * unfinished month is never part of them.
 */
import dayjs, { type ConfigType } from 'dayjs';
import type { SpendingByMonthsDateRangeKey } from '@/constants/cashFlow';
import { ISO_DATE_FORMAT, SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';

export interface SpendingByMonthsDateRange {
  key: SpendingByMonthsDateRangeKey;
  getStartDate: (today: ConfigType) => string;
  getEndDate: (today: ConfigType) => string;
  getShortLabel: (today: ConfigType) => string;
}

/**
 * Day.js shortens a day that the target month lacks: 31 March less one month is 28 February in
 * 2021.
 */
const monthsBefore = (today: ConfigType, count: number) => dayjs(today).subtract(count, 'month');
const endOfLastMonth = (today: ConfigType) => monthsBefore(today, 1).endOf('month').format(ISO_DATE_FORMAT);
const thisMonthVersus = (today: ConfigType, timeframe2: string) =>
  t('timeframe1VsTimeframe2', { timeframe1: dayjs(today).format(SHORT_MONTH_DATE_FORMAT), timeframe2 });

/** What this month's spending is compared with. */
export const SPENDING_BY_MONTHS_DATE_RANGE_CONFIG: Readonly<
  Record<SpendingByMonthsDateRangeKey, SpendingByMonthsDateRange>
> = {
  LAST_MONTH: {
    key: 'LAST_MONTH',
    getStartDate: (today) => monthsBefore(today, 1).startOf('month').format(ISO_DATE_FORMAT),
    getEndDate: endOfLastMonth,
    getShortLabel: (today) => thisMonthVersus(today, monthsBefore(today, 1).format(SHORT_MONTH_DATE_FORMAT)),
  },
  THREE_MONTH_AVERAGE: {
    key: 'THREE_MONTH_AVERAGE',
    // Three whole months: from any day in March this gives 1 December, and the range ends with
    // February.
    getStartDate: (today) => monthsBefore(today, 3).startOf('month').format(ISO_DATE_FORMAT),
    getEndDate: endOfLastMonth,
    getShortLabel: (today) => thisMonthVersus(today, '3m avg'),
  },
};
