import { useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useMount } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { useGetFinancialTransactionByIdQuery } from '@/graphql/generated/hooks';
import { Buttons } from '@/navigation/buttons';
import { PageImpression } from '@/navigation/PageImpression';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { EditTransactionForm } from './EditTransactionForm';

interface Props {
  /** A link comes without it. */
  transactionId?: string;
  /** Called after a deletion, as the screen closes. */
  onDeleteTransaction?: () => void;
  /** Lists say where the member came from in the one, the details in the other. */
  from?: string;
  fromLocation?: string;
}

/** Changes one transaction, or deletes one that the member added. */
export function EditTransactionDetailsScreen({ transactionId = '', onDeleteTransaction }: Props) {
  const leave = useLeaveScreen();
  const { data, previousData, loading, refetch } = useGetFinancialTransactionByIdQuery({
    variables: { transactionId },
    skip: !transactionId,
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  // A new category for the whole merchant takes the transaction out of the cache; the form has to outlast that.
  const transaction = data?.financialTransactionById ?? previousData?.financialTransactionById;

  useMount(() => trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.EDIT_TRANSACTION.VIEWED_PAGE));
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.cancelButton.id && !transaction) leave();
  });

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!!transaction}
      refreshOnMount={false}
      handleRefresh={transactionId ? () => refetch() : undefined}
    >
      <PageImpression entityName="edit_transaction">
        {transaction && <EditTransactionForm record={transaction} onDeleteTransaction={onDeleteTransaction} />}
      </PageImpression>
    </LoadableScreen>
  );
}
