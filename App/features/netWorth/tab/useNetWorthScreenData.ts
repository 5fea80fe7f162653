import { useReactiveVar } from '@apollo/client';
import { readYodleeProfile } from 'auth-tools/actions/profiles';
import dayjs from 'dayjs';
import { netWorthFilterVar } from 'net-worth';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { wealthRecommenderActions } from 'wealth-recommender';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { ASK_WHEN_VARIABLES_CHANGE } from '@/constants/graphql';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import {
  useGetAccountLinkingOpportunitiesDataQuery,
  useGetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery,
  useGetNetWorthHistoryQuery,
  useGetNetWorthHistorySnapshotNotificationQuery,
  useGetNetWorthRealAssetsQuery,
  useGetNetWorthScreenDataQuery,
  useGetUserInsightsByEligibleModulesQuery,
  useTuCreditReportIdentityProfileAddAHomeAddressQuery,
} from '@/graphql/generated/hooks';
import { GetNetWorthScreenDataDocument } from '@/graphql/generated/operations';
import { fetchNetWorthScreenData } from '@/store/actions/requests';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';

const REQUESTS = [
  fetchNetWorthScreenData,
  wealthRecommenderActions.fetchWealthRecommenderUser,
  wealthRecommenderActions.manualRefreshWealthRecommender,
  readYodleeProfile,
].map(({ actionName }) => actionName);

/** What the cache has of another category may be outdated. */
const WATCH = { ...ASK_WHEN_VARIABLES_CHANGE, notifyOnNetworkStatusChange: true };

/** A refresh that fails takes nothing off the screen. */
const lastOf = <Data>({ data, previousData }: { data?: Data; previousData?: Data }) => data ?? previousData;

/** Loads all that the sections of the tab read from the cache. */
export const useNetWorthScreenData = () => {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  const isRequestPending = useIsRequestPending(...REQUESTS);
  const netWorthFilter = useReactiveVar(netWorthFilterVar);
  const skip = !useIsFeatureFlagEnabled(FeatureFlagNames.NetWorthHistory);

  const screen = useGetNetWorthScreenDataQuery({ fetchPolicy: 'cache-only' });
  const screenData = lastOf(screen);
  // Before they are known, the tab would say that the member has none.
  const assets = lastOf(useGetNetWorthRealAssetsQuery({ fetchPolicy: 'cache-only' }));
  const history = useGetNetWorthHistoryQuery({
    ...WATCH,
    skip,
    variables: { netWorthFilter, effectiveDate: dayjs(today).format() },
  });
  const snapshots = useGetNetWorthHistorySnapshotNotificationQuery({ ...WATCH, skip });
  const opportunities = useGetAccountLinkingOpportunitiesDataQuery(WATCH);
  const address = useTuCreditReportIdentityProfileAddAHomeAddressQuery(WATCH);
  const balances = useGetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery(WATCH);
  const insights = useGetUserInsightsByEligibleModulesQuery({
    ...WATCH,
    variables: { currentDate: today, eligibleModules: ['NET_WORTH'] },
  });
  const needed = [opportunities, address, balances, insights];

  const hasSnapshotsEnded = useRef(false);
  if (!skip && !snapshots.loading) hasSnapshotsEnded.current = true;
  // Null with an error is a failure, and not the history of a member without accounts.
  const answer = history.error ? history.data?.netWorthHistory : history.data;
  const hasHistory = !!answer || history.previousData?.netWorthHistory?.netWorthFilter === netWorthFilter;
  // A category whose history fails leaves the rest of the tab as it is, with the way back to the others.
  const isHistoryReady = skip || ((!!lastOf(history) || history.loading) && hasSnapshotsEnded.current);

  const isReady = !!screenData && !!assets && needed.every(lastOf<unknown>) && isHistoryReady;

  const fetchScreenData = async () => {
    await dispatch(fetchNetWorthScreenData(dispatch));
    // The launch brings the list of linked banks, unless it has failed.
    if (!screen.client.readQuery({ query: GetNetWorthScreenDataDocument })) await screen.refetch();
  };

  const hasStarted = useRef(false);
  const refresh = () => {
    // The first time the queries have asked by themselves.
    const queries = hasStarted.current ? [...(skip ? [] : [history, snapshots]), ...needed] : [];
    hasStarted.current = true;
    return Promise.all([fetchScreenData(), ...queries.map((query) => query.refetch())]);
  };

  return {
    refresh,
    isLoading:
      isRequestPending || [...needed, snapshots].some(({ loading }) => loading) || (history.loading && !hasHistory),
    isReady,
    hasHistoryFailed: !skip && !hasHistory && !history.loading,
    portalCount: screenData?.linkedFinancialPortals?.portals?.length ?? 0,
    hasAccounts: !!screenData?.netWorthAccounts?.accounts.length,
    balances: lastOf(balances)?.netWorthBalancesByFinancialDataCategorization,
    linkingOpportunitiesData: lastOf(opportunities),
  };
};
