/*
 * Adapts a transaction read through GraphQL to the shared hide switch. It passes on the id, the
 * current state and the caller's listeners, and adds a tracking function that describes the
 * transaction to analytics.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { visibilityOff } from '@/Images/globalIcons';
import { TRANSACTION_STATUS } from '@/sdk/identity/vocabulary';
import { HideTransactionSwitch } from './HideTransactionSwitch';
import type { HideTransactionListeners } from './TransactionDetailsProps';
import type { FinancialTransaction } from './toYodleeTransaction';

interface Props extends HideTransactionListeners {
  transaction: FinancialTransaction;
}

/** The switch for a transaction of the GraphQL cache. */
export function FDPHideTransactionSwitch({ transaction, ...listeners }: Props) {
  const { id, account, category, type, date, isPending } = transaction;
  // `isHidden` is the value the switch passes in, not the one stored on the transaction. A missing
  // account leaves `accountId` undefined, and an empty `isPending` counts as posted.
  const trackVisibility = (isHidden: boolean) =>
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.UPDATED_TRANSACTION_VISIBILITY, {
      isHidden,
      category,
      accountId: account?.id,
      accountType: type,
      transactionDate: date,
      transactionId: id,
      transactionBaseType: type,
      transactionStatus: isPending ? TRANSACTION_STATUS.PENDING : TRANSACTION_STATUS.POSTED,
    });

  // The listeners are spread first, so the props named below win. A null `isHidden` counts as
  // visible.
  return (
    <HideTransactionSwitch
      {...listeners}
      transactionId={id}
      isHidden={!!transaction.isHidden}
      imageSource={visibilityOff}
      trackVisibility={trackVisibility}
    />
  );
}
