/*
 * Splits transactions by status into at most two sections and hands them to `TransactionsList`.
 * Dates and swiping are set after the spread props, so a caller can't turn them off.
 */
import type { YodleeTransaction } from 'auth-tools/types';
import { type ComponentProps, useMemo } from 'react';
import { t } from '@/i18n';
import { TRANSACTION_STATUS } from '@/sdk/identity/vocabulary';
import { TransactionsList } from './TransactionsList';

interface Props extends Omit<ComponentProps<typeof TransactionsList>, 'transactionsGroups'> {
  transactions?: readonly YodleeTransaction[];
  /** Over the list while nothing is pending. */
  title?: string;
  pendingTitle?: string;
  postedTitle?: string;
}

/** The payments to one merchant, pending ones first. */
export function MerchantTransactionsList({
  transactions,
  title,
  pendingTitle = t('pendingTransactions'),
  postedTitle = t('postedTransactions'),
  ...listProps
}: Props) {
  const groups = useMemo(() => {
    // A transaction with any status other than these two appears in neither section.
    const withStatus = (wanted: string) => transactions?.filter(({ status }) => status === wanted) ?? [];
    const pending = withStatus(TRANSACTION_STATUS.PENDING);
    // With 2 pending and 5 posted, both headings show; with none pending, the posted rows stand
    // under `title`, or under no heading if that is missing. Empty sections are dropped.
    return [
      { title: pendingTitle, data: pending },
      { title: pending.length > 0 ? postedTitle : title, data: withStatus(TRANSACTION_STATUS.POSTED) },
    ].filter(({ data }) => data.length > 0);
  }, [transactions, title, pendingTitle, postedTitle]);

  return <TransactionsList {...listProps} transactionsGroups={groups} showDatesOnTransactions swipeEnabled />;
}
