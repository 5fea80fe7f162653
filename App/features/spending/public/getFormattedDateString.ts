import type { DateInput } from 'auth-tools/days';
import dayjs from 'dayjs';
import { SIMPLE_SHORT_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';

/** "Apr 15". A day that the month lacks is its last. */
export const getFormattedDateString = (day: number | null | undefined, dateInMonth: DateInput) => {
  if (!day) return t('noDataIndicator');
  const month = dayjs(dateInMonth);
  return month.date(Math.min(day, month.daysInMonth())).format(SIMPLE_SHORT_DATE_FORMAT);
};
