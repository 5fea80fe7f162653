/*
 * Turns two sums to date into one sentence, chosen by the sign of their difference. A sum that is
 * null or undefined ends it early, while a zero counts as an amount.
 */
import { lruMemoize } from 'reselect';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';

/** "$120 more than last month". Compares whole dollars, as the member reads them. */
export const getSpendingMonthOverMonthLabel = lruMemoize(
  (primaryToDate?: number | null, secondaryToDate?: number | null, isAverage?: boolean) => {
    const compareRange = t(isAverage ? 'usualLowercase' : 'lastMonthLowercase');
    if (primaryToDate == null || secondaryToDate == null) return t('spendingByMonthDifferenceNoData', { compareRange });

    // Each sum is rounded before they are subtracted: 100.4 and 100.6 become 100 and 101, so the
    // label says $1.
    const difference = Math.round(primaryToDate) - Math.round(secondaryToDate);
    const value = formatCurrency(Math.abs(difference));
    if (difference < 0) return t('spendingByMonthDifferenceNegative', { value, compareRange });
    if (difference > 0) return t('spendingByMonthDifferencePositive', { value, compareRange });
    // Both round to the same here, so one look tells that both are nothing.
    if (Math.round(primaryToDate) === 0) return t('spendingByMonthZero');
    return t('spendingByMonthDifferenceEqual', { compareRange });
  },
);
