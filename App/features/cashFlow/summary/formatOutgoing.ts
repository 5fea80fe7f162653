import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';

/** "-$2,320" for 2320, and never "-$0". */
export const formatOutgoing = (dollars: number) => formatCurrency(0 - Math.round(dollars));

/** Without any bills there is no sum, which is not the same as none being due. */
export const formatUpcomingBills = (dollars: number, hasBills: boolean) =>
  hasBills ? formatOutgoing(dollars) : `$${t('noDataIndicator')}`;
