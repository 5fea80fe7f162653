import { t } from '@/i18n';

/** An account's monthly codes in the account list. The payment calendar has codes of its own: `PAY_STATUS_CODES`. */
export const PAYMENT_CODES = {
  UNKNOWN_PAYMENT_HISTORY: 'U',
  CURRENT: 'C',
  '30_DAYS_PAST': '1',
  '60_DAYS_PAST': '2',
  '90_DAYS_PAST': '3',
  '120_DAYS_PAST': '4',
  '120_DAYS_OVER': '5',
  PAYMENT_PLAN: '7',
  REPOSSESSION_OR_FORECLOSURE: '8',
  ACCOUNTS_IN_COLLECTIONS: '9',
} as const;

/** The badge of a code; a code without one is shown itself. */
export const PAYMENT_CODES_MAPPING: Partial<Record<string, string>> = {
  [PAYMENT_CODES.UNKNOWN_PAYMENT_HISTORY]: 'U',
  [PAYMENT_CODES['30_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['60_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['90_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['120_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['120_DAYS_OVER']]: 'LP',
  [PAYMENT_CODES.PAYMENT_PLAN]: 'PP',
  [PAYMENT_CODES.REPOSSESSION_OR_FORECLOSURE]: 'R/F',
  [PAYMENT_CODES.ACCOUNTS_IN_COLLECTIONS]: 'C',
};

export const PAYMENT_CODES_LATE_PAYMENT_TEXT: Partial<Record<string, string>> = {
  [PAYMENT_CODES['30_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 30 }),
  [PAYMENT_CODES['60_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 60 }),
  [PAYMENT_CODES['90_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 90 }),
  [PAYMENT_CODES['120_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 120 }),
};
