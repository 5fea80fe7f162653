/*
 * Loads a year of monthly earnings and spending and hands the rollups to NetSavings once there are
 * enough of them. A refresh sends two requests, one for the current month and one for the history,
 * and the results come back through the store selector. Only the history request counts as
 * loading.
 */
import { getTransactionsCashFlowMonthly, getTransactionsMonthCashFlow } from 'auth-tools/actions/spending';
import { addMonths } from 'auth-tools/days';
import { getCashFlowMonthlyRollups } from 'auth-tools/selectors';
import { useSelector } from 'react-redux';
import { LoadableScreen } from '@/components/LoadableScreen';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { NetSavings } from './NetSavings';

/**
 * Serves both as the reach of the request and as the number of rollups needed before the chart
 * shows.
 */
const MONTHS = 12;

/** What was earned against what was spent, month by month. */
export function NetSavingsBarGraphScreen() {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  // Without rollups the empty object gives a count of 0, which keeps the content back.
  const rollups = useMember(getCashFlowMonthlyRollups) ?? {};
  const isLoading = useIsRequestPending(getTransactionsCashFlowMonthly.NAME);

  const fetchNetSavingsHistory = () => {
    // Pending payments are missing in the history, and other screens count them for this month.
    dispatch(getTransactionsMonthCashFlow({ dayInTargetMonth: today }));
    // Only this dispatch is returned to LoadableScreen. From 2026-03-15 it reaches back to March
    // 2025, so the request touches 13 calendar months, one more than the content needs.
    return dispatch(
      getTransactionsCashFlowMonthly({ dayInStartMonth: addMonths(today, -MONTHS), dayInEndMonth: today }),
    );
  };

  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={Object.keys(rollups).length >= MONTHS}
      handleRefresh={fetchNetSavingsHistory}
    >
      <PageImpression>
        <NetSavings cashFlowMonthlyRollups={rollups} today={today} />
      </PageImpression>
    </LoadableScreen>
  );
}
