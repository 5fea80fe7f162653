import { getAreFirstTransactionsSyncing, getIsAccountLinking, hasNoAccounts } from 'auth-tools/selectors';
import { useLayoutEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { ASK_WHEN_VARIABLES_CHANGE } from '@/constants/graphql';
import { useGetUserInsightsByEligibleModulesLazyQuery } from '@/graphql/generated/hooks';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { CASH_FLOW_REQUESTS, loadBills, loadCashFlowData } from './loadCashFlowData';
import { getCurrentMonthSpendingByDay, getIsBalanceKnown, getPreviousMonthSpendingByDay } from './monthSelectors';
import { useInsightsVariables } from './useInsightsVariables';

const getIsMonthKnown = (state: RootState) =>
  getIsBalanceKnown(state) &&
  getCurrentMonthSpendingByDay(state).length > 0 &&
  getPreviousMonthSpendingByDay(state).length > 0;

/** Loads the month of the tab, and says how far that is. A member without accounts has nothing to load. */
export const useCashFlowData = () => {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  const isEmptyState = useMember(hasNoAccounts);
  const isAccountLinking = useMember(getIsAccountLinking);
  const areTransactionsSyncing = useMember(getAreFirstTransactionsSyncing);
  const isMonthKnown = useSelector(getIsMonthKnown);
  const isMonthLoading = useIsRequestPending(...CASH_FLOW_REQUESTS);
  const variables = useInsightsVariables();
  const [loadInsights, insights] = useGetUserInsightsByEligibleModulesLazyQuery({
    ...ASK_WHEN_VARIABLES_CHANGE,
    fetchPolicy: 'cache-and-network',
  });

  const refresh = () => {
    // Sums of no transactions would pass for the month's.
    if (areTransactionsSyncing) return loadBills(dispatch);
    loadCashFlowData(dispatch, today);
    return loadInsights({ variables });
  };

  // The first account, its transactions, midnight and a late answer of the experiment all change what there is to load.
  const subject = isEmptyState ? 'nothing' : areTransactionsSyncing ? 'bills' : today;
  const last = useRef({ subject, variables });
  const isSubjectNew = last.current.subject !== subject;
  useLayoutEffect(() => {
    const before = last.current;
    last.current = { subject, variables };
    if (isEmptyState) return;
    if (before.subject !== subject) refresh();
    else if (before.variables !== variables && !areTransactionsSyncing) loadInsights({ variables });
  });

  const isLoading = isMonthLoading || insights.loading || isSubjectNew;
  const hasInsights = !!(insights.data ?? insights.previousData);
  const isThere = isEmptyState || isAccountLinking || (isMonthKnown && hasInsights);
  // What was shown once stays in place until the next answers are in.
  const wasShown = useRef(false);
  const canShowContent = isThere || (wasShown.current && isLoading);
  wasShown.current = canShowContent;

  return { isEmptyState, isLoading, canShowContent, refresh };
};
