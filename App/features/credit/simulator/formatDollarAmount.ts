import type { Dayjs } from 'dayjs';
import { formatMoney } from '@/formatters/formatMoney';

/** "$10,000"; nothing for no amount, which 0 is too. */
export const formatDollarAmount = (amount?: number | null) => (amount ? formatMoney(amount) : null);

/** "4 Mar 2021" @public */
export const formatDate = (value?: Dayjs | null) => value?.format('D MMM YYYY') ?? null;
