/*
 * Formats a spending amount; null and undefined give the no-data text, while 0 is formatted as
 * money.
 */
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';

export const getFormattedSpending = (amount?: number | null) =>
  amount == null ? t('noDataIndicator') : formatCurrency(amount);
