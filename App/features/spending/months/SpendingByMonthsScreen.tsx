/*
 * Shows this month's cumulative spending against a chosen range, reading the series from the store
 * and requesting fresh data for it. The selected range decides which window is read for the second
 * line, which requests a refresh sends and whether the graph treats that line as an average.
 * Pressing an interval requests data for the new range first and then makes it the selected one.
 * The screen's content depends on the two calendar months, not on the compared range, so a missing
 * average leaves the rest in place.
 */
import {
  getCashFlowProjection,
  getDailyAverageTransactionsCashFlow,
  getDailyTransactionsCashFlow,
} from 'auth-tools/actions/spending';
import { firstDayOfMonth, lastDayOfMonth } from 'auth-tools/days';
import {
  getDailyCumulativeSpendingForWindow,
  getIsAnyAccountRefreshing,
  getLatestAccountRefreshTime,
  getMonthlyEstimatedEarning,
} from 'auth-tools/selectors';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { LoadableScreen } from '@/components/LoadableScreen';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import type { SpendingByMonthsDateRangeKey } from '@/constants/cashFlow';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { Metrics } from '@/theme';
import { IntervalRow } from '../IntervalRow';
import { SpendingByMonthsFull } from './SpendingByMonthsFull';
import { SPENDING_BY_MONTHS_DATE_RANGE_CONFIG as RANGES, type SpendingByMonthsDateRange } from './spendingDateRanges';

const { LAST_MONTH } = RANGES;

/**
 * All the series on this screen come from this one selector and differ only in their window, given
 * as first and last day.
 */
const useSpending = (startDate: string, endDate: string) =>
  useMember(getDailyCumulativeSpendingForWindow, { startDate, endDate });

interface Props {
  /**
   * Read for the first render only: a later change of this prop does not move the selection.
   */
  initialSecondaryDateRangeKey?: SpendingByMonthsDateRangeKey;
}

/** This month day by day, against the last one or against the usual. */
export function SpendingByMonthsScreen({ initialSecondaryDateRangeKey = LAST_MONTH.key }: Props) {
  const dispatch = useAppDispatch();
  // The state holds the config object itself, not its key. The checks against LAST_MONTH below
  // compare by identity, so a range must come from RANGES and never be a copy.
  const [range, setRange] = useState(RANGES[initialSecondaryDateRangeKey]);
  const today = useSelector(getEffectiveDate);
  const currentMonthSpending = useSpending(firstDayOfMonth(today), lastDayOfMonth(today));
  // Read whatever range is selected, because hasMonths needs it. While LAST_MONTH is selected,
  // comparedSpending covers the same window.
  const previousMonthSpending = useSpending(LAST_MONTH.getStartDate(today), LAST_MONTH.getEndDate(today));
  const comparedSpending = useSpending(range.getStartDate(today), range.getEndDate(today));
  const income = useMember(getMonthlyEstimatedEarning, { date: today });
  const lastRefresh = useMember(getLatestAccountRefreshTime);
  const isRefreshing = useMember(getIsAnyAccountRefreshing);
  const isLoading = useIsRequestPending(getDailyTransactionsCashFlow.NAME, getCashFlowProjection.NAME);
  // Kept apart from isLoading: a pending average marks the graph as loading, but not the
  // LoadableScreen around it.
  const isAverageSpendingLoading = useIsRequestPending(getDailyAverageTransactionsCashFlow.NAME);

  // The range is an argument, not read from state, so that selectRange can request data for a
  // range that has not been rendered yet.
  const refresh = useCallback(
    (shown: SpendingByMonthsDateRange) => {
      dispatch(getDailyTransactionsCashFlow({ dayInTargetMonth: today }));
      // The estimated income may be the projected one.
      dispatch(getCashFlowProjection({ dayInTargetMonth: today }));
      // Last month needs no average. For the three-month range on 31 March 2021, the request below
      // runs from 2020-12-01 to 2021-02-28.
      if (shown === LAST_MONTH) return;
      const months = { dayInStartMonth: shown.getStartDate(today), dayInEndMonth: shown.getEndDate(today) };
      dispatch(getDailyAverageTransactionsCashFlow(months));
    },
    [dispatch, today],
  );
  // Pull-to-refresh and retry pass no range of their own, so this binds the one on screen.
  const refreshShown = useCallback(() => refresh(range), [refresh, range]);

  // Uses next throughout, since range keeps its old value until the next render. Pressing the
  // interval already selected still requests its data again.
  const selectRange = (next: SpendingByMonthsDateRange) => {
    refresh(next);
    setRange(next);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.MV_M.TOGGLE_DATE, { dateToggle: next.key });
  };

  // An empty compared series is not tested here; it goes to the graph as undefined instead.
  const hasMonths = currentMonthSpending.length > 0 && previousMonthSpending.length > 0;

  return (
    <LoadableScreen isLoading={isLoading} shouldRenderContent={hasMonths} handleRefresh={refreshShown}>
      <PageImpression entityName="spending_by_months_screen">
        <ScrollView showsVerticalScrollIndicator={false}>
          <SpendingByMonthsFull
            primaryDailySpending={currentMonthSpending}
            secondaryDailySpending={comparedSpending.length > 0 ? comparedSpending : undefined}
            monthlyEstimatedIncome={income}
            isLoading={isLoading || isAverageSpendingLoading}
            isDisplayingAverageSpending={range !== LAST_MONTH}
            today={today}
            onRetry={refreshShown}
          />
          <IntervalRow intervals={Object.values(RANGES)} selectedKey={range.key} onPressInterval={selectRange} />
          <View style={styles.lastUpdated}>
            <LastUpdatedLabel lastUpdatedTime={lastRefresh} isRefreshing={isRefreshing} />
          </View>
        </ScrollView>
      </PageImpression>
    </LoadableScreen>
  );
}

const styles = StyleSheet.create({ lastUpdated: { alignItems: 'center', marginBottom: Metrics.SPACING_MEDIUM } });
