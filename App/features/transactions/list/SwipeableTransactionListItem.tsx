/*
 * Puts a list row inside a swipe action with an edit icon and hands the row's transaction to
 * `onReleaseRight` when the swipe is released. The swipe callbacks are split off, and all other
 * props reach the inner row unchanged.
 */
import { getTransactionName } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';
import { memo } from 'react';
import { SwipeActionRow } from '@/components/cells/SwipeActionRow';
import { edit } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme';
import { TransactionListItem, type TransactionListItemProps } from '../public/TransactionListItem';

interface Props extends TransactionListItemProps {
  /**
   * Receives the transaction, so one function can serve every row. Passing the same function each
   * time also lets `memo` skip rows whose props are unchanged.
   */
  onReleaseRight: (transaction: YodleeTransaction) => void;
  onSwipeStart?: () => void;
  onSwipeRelease?: () => void;
}

/** A transaction that the member can swipe aside to edit it. */
export const SwipeableTransactionListItem = memo(function SwipeableTransactionListItem({
  onReleaseRight,
  onSwipeStart,
  onSwipeRelease,
  ...row
}: Props) {
  return (
    <SwipeActionRow
      rightIcon={edit}
      rightColor={DesignTokens.colors['neutral-dark']}
      rightLabel={`${t('editTransaction')}: ${getTransactionName(row.transaction) ?? ''}`}
      onReleaseRight={() => onReleaseRight(row.transaction)}
      onSwipeStart={onSwipeStart}
      onSwipeRelease={onSwipeRelease}
    >
      <TransactionListItem {...row} />
    </SwipeActionRow>
  );
});
