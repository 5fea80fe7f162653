/*
 * Reads one transaction from the store and shows it with its switch, fetching what is lacking.
 * Content appears once both the transaction and the state of the hide alert are known. A missing
 * transaction is fetched before the first paint, while one that is present but doubtful is fetched
 * again behind the visible details. The opener's view report is tied to the first of these
 * fetches, so that it can say whether a transaction was found.
 */
import { getTransactionById, getTransactions } from 'auth-tools/actions/transactions';
import { isTransactionIgnored } from 'auth-tools/linkedAccounts';
import { getAllTransactionsById } from 'auth-tools/selectors';
import type { YodleeTransaction } from 'auth-tools/types';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useShownScreen } from 'shell/navigation';
import { analytics } from '@/analytics';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { useLatest, useOnce, useOnVisible } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { getAllAccountNameProperties } from '@/store/selectors/member';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { updateTransactionFilter } from '../public/updateTransactionFilter';
import { HideTransactionSwitch } from './HideTransactionSwitch';
import { TransactionDetailsContent } from './TransactionDetailsContent';
import type { TransactionDetailsProps } from './TransactionDetailsProps';
import { useHideTransactionTip } from './useHideTransactionTip';

const logger = createNamedLogger('transactions/details');

const findTransaction = ({ identity }: RootState, id = ''): YodleeTransaction | undefined => {
  const transactions = getAllTransactionsById(identity);
  // The own-property check keeps an id from a link, such as "constructor", from matching something
  // inherited from Object.prototype.
  return Object.hasOwn(transactions, id) ? transactions[id] : undefined;
};

/** Goes up whenever the store may hold another version of a transaction than the server. Zero until then. */
const getDoubt = ({ identity }: RootState) => {
  const { isUncertain, revision } = identity.yodlee.transactions;
  // The revision and not just a flag, so that each new one runs the effect below again while the
  // doubt lasts.
  return isUncertain ? revision : 0;
};

const getAccountTitle = (state: RootState, transaction?: YodleeTransaction) => {
  const { providerName, accountName, accountNumberLast4 } =
    getAllAccountNameProperties(state)[transaction?.account_id ?? ''] ?? {};
  // Absent parts drop out with their spaces: "Bank", "Checking" and "1234" give "Bank Checking
  // (1234)", and without the number "Bank Checking". An account with no entry gives an empty
  // title.
  return [providerName, accountName, accountNumberLast4 && `(${accountNumberLast4})`].filter(Boolean).join(' ');
};

/**
 * An undefined merchant_id is reported as null, so the attribute is still present.
 */
const trackVisibility = ({ category, merchant_id = null }: YodleeTransaction, hidden: boolean) =>
  analytics.track('hide_transaction_calculation_element_interacted', {
    entity_name: 'hide_transaction_details',
    action: 'toggle',
    interaction_type: 'press',
    additional_attributes: { category, hidden, merchant_id },
  });

/** One transaction, as the store knows it. */
export function YodleeTransactionDetailsScreen({
  transactionId,
  onScreenView,
  onRefresh,
  ...options
}: TransactionDetailsProps) {
  const dispatch = useAppDispatch();
  const transaction = useSelector((state: RootState) => findTransaction(state, transactionId));
  // A string is compared by value, so building it anew on each store change causes no extra
  // render.
  const accountTitle = useSelector((state: RootState) => getAccountTitle(state, transaction));
  const isLoading = useIsRequestPending(getTransactions.NAME, getTransactionById.NAME);
  const { loadTip, isTipLoading, isTipKnown } = useHideTransactionTip();
  const fetchIfMissing = useMissingTransaction(transactionId, !transaction, onScreenView);
  // The switch reads the alert state from the cache only. Shown before that is loaded, it could
  // ask a member who has already seen the alert.
  const canShow = !!transaction && isTipKnown;
  const refreshOnMount = useOnce(!canShow);

  const doubt = useSelector(getDoubt);
  useEffect(() => {
    // A transaction the store lacks is left to fetchIfMissing, which avoids fetching it twice. The
    // store is read directly, so the effect need not depend on the transaction and run after every
    // change to it.
    if (!doubt || !transactionId || !findTransaction(getStore().getState(), transactionId)) return;
    // A failure is only logged, since the details on screen remain usable.
    dispatch(getTransactionById({ transactionId })).catch((error) => logger.warn('the details may be old', error));
  }, [doubt, transactionId, dispatch]);

  // Only the alert state is awaited. The transaction's own fetch shows through isLoading, which
  // follows the pending requests.
  const refresh = () => {
    onRefresh?.();
    fetchIfMissing();
    // The list underneath may show one category, and nothing is missing from it.
    if (!transaction) updateTransactionFilter(dispatch, {});
    return loadTip();
  };

  return (
    <LoadableScreen
      isLoading={isLoading || isTipLoading}
      shouldRenderContent={canShow}
      refreshOnMount={refreshOnMount}
      handleRefresh={refresh}
    >
      {transaction && (
        <TransactionDetailsContent
          {...options}
          transaction={transaction}
          accountTitle={accountTitle}
          hideSwitch={
            <HideTransactionSwitch
              {...options}
              transactionId={transaction.id}
              isHidden={isTransactionIgnored(transaction)}
              trackVisibility={(isHidden) => trackVisibility(transaction, isHidden)}
            />
          }
        />
      )}
    </LoadableScreen>
  );
}

/**
 * Fetches a transaction that the store lacks: a link may name any, and after a refresh of the accounts the store holds
 * the first page only. Also tells the opener when the member looks at the screen, which has to wait for that fetch.
 */
const useMissingTransaction = (
  transactionId: string | undefined,
  isMissing: boolean,
  onScreenView: TransactionDetailsProps['onScreenView'],
) => {
  const { isTopmostScreen } = useShownScreen();
  // The fetch may end many renders after it began, so the callback is reached through a ref that
  // gives the latest opener and visibility. The store is read afresh because the render with the
  // fetched transaction may still be to come.
  const reportView = useLatest(() => {
    const transaction = findTransaction(getStore().getState(), transactionId);
    if (!isTopmostScreen) return;
    // With no transaction, isHidden is undefined, which is distinct from false for one that is
    // shown in the sums.
    onScreenView?.({ isHidden: transaction && isTransactionIgnored(transaction), hasTransaction: !!transaction });
  });
  // While the transaction is missing nothing is reported here; finish does it when the fetch ends.
  useOnVisible(() => !isMissing && reportView.current());

  // Details may lie under others, and fetch theirs at the same time.
  const isFetching = useRef(false);
  const fetchIfMissing = useCallback(() => {
    const { dispatch, getState } = getStore();
    const state = getState();
    if (!transactionId || !state.identity.isSignedIn || findTransaction(state, transactionId)) return;
    // Mounting and a refresh can both ask for the same transaction. The second call ends here
    // while the first is under way.
    if (isFetching.current) return;
    isFetching.current = true;
    const finish = () => {
      isFetching.current = false;
      reportView.current();
    };
    // Success and failure end alike: the flag is released so that a refresh can try again, and the
    // view is reported, with hasTransaction false if nothing arrived.
    dispatch(getTransactionById({ transactionId })).then(finish, finish);
  }, [transactionId, reportView]);

  // Before the screen is painted, or the member would see the error for a moment.
  useLayoutEffect(() => {
    // Also runs when a transaction drops out of the store while the screen is open.
    if (isMissing) fetchIfMissing();
  }, [isMissing, fetchIfMissing]);

  return fetchIfMissing;
};
