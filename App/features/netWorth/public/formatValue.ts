import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';

/** Whole dollars; "$--" is no amount, which is not zero. Debts arrive positive and are shown with a minus. */
export const formatValue = (value?: number | null, shouldAddNegativeSign = false) => {
  const sign = shouldAddNegativeSign ? '-' : '';
  if (value == null) return `${sign}$${t('noDataIndicator')}`;
  return shouldAddNegativeSign && value < 0 ? formatCurrency(-value) : sign + formatCurrency(value);
};
