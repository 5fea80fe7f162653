import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';

/** Null until the amount is known. */
export const formatAmount = (dollars: number | null) =>
  dollars === null ? `$${t('noDataIndicator')}` : formatCurrency(dollars);

/** "-$2,320" for 2320, and never "-$0". */
export const formatOutgoing = (dollars: number | null) =>
  formatAmount(dollars === null ? null : 0 - Math.round(dollars));

/** Without any bills there is no sum, which is not the same as none being due. */
export const formatUpcomingBills = (dollars: number, hasBills: boolean) => formatOutgoing(hasBills ? dollars : null);
