import {
  getCurrentMonthSpending,
  getIsAccountLinking,
  getMonthlyEstimatedEarning,
  getMyBills,
  hasNoAccounts,
} from 'auth-tools/selectors';
import { useLayoutEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useGetUserInsightsByEligibleModulesLazyQuery } from '@/graphql/generated/hooks';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { CASH_FLOW_REQUESTS, loadCashFlowData } from './loadCashFlowData';
import { getCurrentMonthSpendingByDay, getPreviousMonthSpendingByDay } from './monthSelectors';
import { useInsightsVariables } from './useInsightsVariables';

const getIsMonthKnown = (state: RootState) => {
  const date = getEffectiveDate(state);
  return (
    getMyBills(state.identity) != null &&
    getCurrentMonthSpending(state.identity, { date }) != null &&
    // Null is an answer: the member has told us no income.
    getMonthlyEstimatedEarning(state.identity, { date }) !== undefined &&
    getCurrentMonthSpendingByDay(state).length > 0 &&
    getPreviousMonthSpendingByDay(state).length > 0
  );
};

/** Loads the month of the tab, and says how far that is. A member without accounts has nothing to load. */
export const useCashFlowData = () => {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  const isEmptyState = useMember(hasNoAccounts);
  const isAccountLinking = useMember(getIsAccountLinking);
  const isMonthKnown = useSelector(getIsMonthKnown);
  const isMonthLoading = useIsRequestPending(...CASH_FLOW_REQUESTS);
  const variables = useInsightsVariables();
  const [loadInsights, insights] = useGetUserInsightsByEligibleModulesLazyQuery({ fetchPolicy: 'cache-and-network' });

  const refresh = () => {
    loadCashFlowData(dispatch, today);
    return loadInsights({ variables });
  };

  // The first account, midnight and a late answer of the experiment all change what there is to load.
  const last = useRef({ isEmptyState, today, variables });
  useLayoutEffect(() => {
    const before = last.current;
    last.current = { isEmptyState, today, variables };
    if (isEmptyState) return;
    if (before.isEmptyState || before.today !== today) refresh();
    else if (before.variables !== variables) loadInsights({ variables });
  });

  const hasInsights = !!(insights.data ?? insights.previousData);
  const canShowContent = isEmptyState || isAccountLinking || (isMonthKnown && hasInsights);
  return { isEmptyState, isLoading: isMonthLoading || insights.loading, canShowContent, refresh };
};
