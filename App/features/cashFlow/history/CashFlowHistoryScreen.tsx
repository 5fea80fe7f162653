/*
 * Loads the history for the effective date through a query and reads the member's bills from the
 * store, then hands both to `CashFlowHistory` inside a scroll view that can be pulled to refresh.
 * The history is kept together with the day it was asked for, so the two change as a pair. Content
 * waits until a history and a list of bills are there. Of the bills, just whether there are any is
 * passed down.
 */
import { fetchMyBills } from 'auth-tools/actions';
import { getMyBills } from 'auth-tools/selectors';
import { type ReactNode, useContext } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useLastKnown } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { useFetchCashFlowHistoryQuery } from '@/graphql/generated/hooks';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles } from '@/theme';
import { CashFlowHistory } from './CashFlowHistory';

const PREVIOUS_MONTHS = 5;

/** What was left in this month and in the five before. */
export function CashFlowHistoryScreen() {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  const allBills = useMember(getMyBills);
  const areBillsLoading = useIsRequestPending(fetchMyBills.NAME);
  // `notifyOnNetworkStatusChange` makes `loading` turn true during a refetch as well. Without it a
  // refresh would show no progress for the history.
  const { data, loading, refetch } = useFetchCashFlowHistoryQuery({
    variables: { currentDate: today, numPreviousMonthsToInclude: PREVIOUS_MONTHS },
    notifyOnNetworkStatusChange: true,
  });
  // When the date changes, the query runs with new variables and `history` can be empty for a
  // while. Pairing it with `today` before it is kept stops old sums from appearing under the new
  // date.
  const history = data?.cashFlowHistoryBreakdown;
  // Yesterday's stays until today's is there.
  const known = useLastKnown(history && { history, today });

  // Both sources are reloaded, but the returned promise follows the history alone. The progress of
  // the bills shows through `areBillsLoading`.
  const refresh = () => {
    dispatch(fetchMyBills());
    return refetch();
  };

  // An empty list of bills counts as loaded, because the check is for the list and not its length.
  // The key remounts `CashFlowHistory` when the day changes, which puts the selection back on the
  // new day.
  return (
    <LoadableScreen
      enableRefreshControl
      isLoading={loading || areBillsLoading}
      shouldRenderContent={!!known && !!allBills}
      handleRefresh={refresh}
    >
      <PageImpression entityName="cash_flow_history">
        <Page>
          {known && (
            <CashFlowHistory
              key={known.today}
              cashFlowHistoryData={known.history}
              today={known.today}
              hasBills={!!allBills?.length}
            />
          )}
        </Page>
      </PageImpression>
    </LoadableScreen>
  );
}

/**
 * A component of its own because `useContext` reads from providers above the caller. Rendered
 * within `LoadableScreen`, it can see a refresh context provided there, which
 * `CashFlowHistoryScreen` itself could not.
 */
function Page({ children }: { children: ReactNode }) {
  const { refreshing, onRefresh } = useContext(RefreshControlContext);
  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      {children}
    </ScrollView>
  );
}
