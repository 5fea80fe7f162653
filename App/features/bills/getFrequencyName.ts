import type { Bill } from 'auth-tools/types';
import { t } from '@/i18n';

/** In the order of the frequency picker. */
export const BILL_FREQUENCY_NAMES = {
  WEEKLY: t('weekly'),
  EVERY_OTHER_WEEK: t('everyOtherWeek'),
  MONTHLY: t('monthly'),
  EVERY_OTHER_MONTH: t('everyOtherMonth'),
  QUARTERLY: t('everyThreeMonths'),
  TWICE_A_YEAR: t('everySixMonths'),
  ANNUALLY: t('yearly'),
  ONE_TIME: t('oneTimeOnly'),
};

const NAMES: Readonly<Record<string, string>> = BILL_FREQUENCY_NAMES;

/** A bill that doesn't say how often it comes is taken for a monthly one. */
export const getFrequencyName = ({ frequency }: Bill) => NAMES[frequency ?? ''] ?? BILL_FREQUENCY_NAMES.MONTHLY;
