/*
 * Loads one transaction and the state of the hide tip, and shows the details once both are there.
 * The GraphQL result is converted for the shared content component, while the hide switch gets it
 * unconverted. Pulling to refresh runs both loads again.
 */
import { useOnce, useScreenBecameLoadedAndVisible } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { getDisplayableAccountTitle } from '@/features/accountLinking/public/accountDisplay';
import { GetFinancialTransactionByIdForTransactionDetailsDocument } from '@/graphql/generated/operations';
import { FDPHideTransactionSwitch } from './FDPHideTransactionSwitch';
import { TransactionDetailsContent } from './TransactionDetailsContent';
import type { TransactionDetailsProps } from './TransactionDetailsProps';
import { toYodleeTransaction } from './toYodleeTransaction';
import { useCacheThenNetworkQuery } from './useCacheThenNetworkQuery';
import { useHideTransactionTip } from './useHideTransactionTip';

/** One transaction, read through GraphQL. */
export function FDPTransactionDetailsScreen({
  transactionId = '',
  onScreenView,
  onRefresh,
  ...options
}: TransactionDetailsProps) {
  const [loadTransaction, { data, previousData, loading }] = useCacheThenNetworkQuery(
    GetFinancialTransactionByIdForTransactionDetailsDocument,
    { variables: { transactionId } },
  );
  // One flag joins the transaction's own loading state, the other holds the content back until it
  // is true.
  const { loadTip, isTipLoading, isTipKnown } = useHideTransactionTip();
  // A new category for the whole merchant takes the transaction out of the cache until it has been read again.
  const transaction = (data ?? previousData)?.financialTransactionById;

  const hasTransaction = useOnce(!!transaction);
  useScreenBecameLoadedAndVisible(
    () => onScreenView?.({ isHidden: transaction?.isHidden ?? undefined, hasTransaction }),
    [data],
  );

  // Both loads start together. The promise resolves when both are done and rejects as soon as one
  // fails; `onRefresh` is called first and not awaited.
  const refresh = () => {
    onRefresh?.();
    return Promise.all([loadTransaction(), loadTip()]);
  };

  // The account is checked again inside, because children are built before `LoadableScreen` can
  // decide to leave them out, and the conversion needs a transaction. One without an account shows
  // no details.
  return (
    <LoadableScreen
      enableRefreshControl
      isLoading={loading || isTipLoading}
      shouldRenderContent={!!transaction?.account && isTipKnown}
      handleRefresh={refresh}
    >
      {transaction?.account && (
        <TransactionDetailsContent
          {...options}
          transaction={toYodleeTransaction(transaction)}
          accountTitle={getDisplayableAccountTitle(transaction.account)}
          hideSwitch={<FDPHideTransactionSwitch {...options} transaction={transaction} />}
        />
      )}
    </LoadableScreen>
  );
}
