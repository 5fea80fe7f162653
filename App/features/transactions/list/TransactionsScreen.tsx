/*
 * Shows the transactions of the store under a filter and the totals of the months. The outer
 * component lets `useTransactionsView` point the store at the category, keeps the selected month,
 * and builds the totals as a header that scrolls with the rows. The inner one reads rows and
 * loading flags from the store, groups the rows into sections, decides between spinner and list,
 * and dispatches the request for the next page.
 */
import { getTransactionsSpendingMonthly } from 'auth-tools/actions/spending';
import { getNextTransactionsPage } from 'auth-tools/actions/transactions';
import {
  areTransactionsLoading,
  getCanShowMoreTransactions,
  getTransactionData,
  getTransactionRollupsForFilter,
  getTransactionsView,
  getViewFilter,
  hasNoAccounts,
} from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { type ReactElement, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useShownScreen } from 'shell/navigation';
import { LoadableScreen } from '@/components/LoadableScreen';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { TRANSACTIONS_LIST_LOCATIONS } from '@/constants/transactions';
import { PageImpression } from '@/navigation/PageImpression';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles } from '@/theme';
import { TransactionsList } from '../public/TransactionsList';
import { groupTransactions } from './groupTransactions';
import { hasAllMonths, MonthTotals } from './MonthTotals';
import { TransactionsEmptyState } from './TransactionsEmptyState';
import { TransactionsFilter } from './TransactionsFilter';
import { useTransactionsView } from './useTransactionsView';

/** All of the member's transactions, or those of one category, under the totals of the last months. */
export function TransactionsScreen({ category }: { category?: string }) {
  const { isOpen, viewFilter, updateFilter, refresh } = useTransactionsView(category);
  const isEmptyState = useMember(hasNoAccounts);
  // The initialiser is a function, so today is worked out once on mount and not on each render.
  const [selectedMonth, setSelectedMonth] = useState(() => dayjs());
  // Stays below every hook, since hooks must run in the same order on each render. `isOpen` is set
  // in a layout effect, so this blank render is replaced before anything is painted.
  if (!isOpen) return null;

  return (
    <PageImpression
      eventType="cash_flow_transactions_page_impression"
      entityName="transactions_screen"
      payload={
        viewFilter.category ? { additional_attributes: { transaction_category: viewFilter.category } } : undefined
      }
    >
      {isEmptyState ? (
        <TransactionsEmptyState />
      ) : (
        <View style={ApplicationStyles.screen.mainContainer}>
          <TransactionsFilter viewFilter={viewFilter} updateFilter={updateFilter} />
          <PagedTransactions
            category={viewFilter.category}
            refresh={refresh}
            header={
              <MonthTotals viewFilter={viewFilter} selectedMonth={selectedMonth} onSelectMonth={setSelectedMonth} />
            }
          />
        </View>
      )}
    </PageImpression>
  );
}

interface PagedTransactionsProps {
  category?: string;
  header: ReactElement;
  refresh: () => void;
}

function PagedTransactions({ category, header, refresh }: PagedTransactionsProps) {
  const dispatch = useAppDispatch();
  // While another screen lies on top, `canLoadMore` is false and the list underneath asks for no
  // further pages.
  const { isTopmostScreen } = useShownScreen();
  const transactions = useMember(getTransactionsView);
  const isLoading = useMember(areTransactionsLoading);
  const canShowMore = useMember(getCanShowMoreTransactions);
  const isChartReady = useMember((identity) => hasAllMonths(getTransactionRollupsForFilter(identity)));
  const isFetchingRollups = useIsRequestPending(getTransactionsSpendingMonthly.NAME);
  // The memo is more than a saving: `TransactionsList` compares sections by reference to tell that
  // a page didn't come, and `useRowPlaces` forgets its places when the reference changes.
  const sections = useMemo(() => groupTransactions(transactions), [transactions]);

  // Rows that the member has seen stay while more is loaded, or the list would start again from its top.
  const isBusy = isLoading || isFetchingRollups;
  // Once nothing is being fetched the screen counts as ready even without all months, so totals
  // that don't come can't hold back the rows.
  const isReady = isChartReady || !isBusy;
  // An object and not the bare category, because `undefined` is a valid category: `{ category:
  // undefined }` means that the unfiltered list was seen, plain `undefined` that none was.
  const [seen, setSeen] = useState<{ category?: string }>();
  const wasReady = !!seen && seen.category === category;
  // Setting state while rendering makes React render again at once; `wasReady` is true by then,
  // which ends the loop.
  if (isReady && !wasReady) setSeen({ category });
  const hasArrived = useMember(
    (identity) => !!getTransactionData(identity, getViewFilter(identity))?.lastRequestCompleted,
  );
  const hasRows = sections.length > 0;

  // If a refresh makes the screen unready with 12 rows of the same category already seen, they
  // stay. After a change from one category to another `wasReady` is false, so rows wait until the
  // screen is ready. `hasArrived` lets an empty but completed answer show the list's own empty
  // text.
  return (
    <LoadableScreen
      isLoading={isBusy}
      shouldRenderContent={isReady ? hasRows || hasArrived || isLoading : wasReady && hasRows}
      handleRefresh={refresh}
      refreshOnMount={false}
      LoadingView={<LoadingSpinner />}
    >
      <TransactionsList
        key={category}
        swipeEnabled
        transactionsGroups={sections}
        isLoading={isLoading}
        canLoadMore={canShowMore && isTopmostScreen}
        onLoadMore={() => dispatch(getNextTransactionsPage())}
        location={TRANSACTIONS_LIST_LOCATIONS.TRANSACTIONS_SCREEN}
        ListHeaderComponent={header}
      />
    </LoadableScreen>
  );
}
