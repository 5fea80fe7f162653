/*
 * Shows the total of the selected month and a bar chart to select another one. The rollups and the
 * refresh state come from the store, and nothing is requested here. The parent owns the selected
 * month: a pressed bar goes through `selectMonth` to `onSelectMonth`, and the new month comes back
 * as a prop that drives both the summary and the chart.
 */
import { getTransactionsSpendingMonthly } from 'auth-tools/actions/spending';
import { firstDayOfMonth } from 'auth-tools/days';
import {
  getIsAnyAccountRefreshing,
  getLatestAccountRefreshTime,
  getTransactionRollupsForFilter,
} from 'auth-tools/selectors';
import type { TransactionsFilter } from 'auth-tools/types';
import dayjs, { type Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { MonthlyBarChart } from '@/components/charts';
import { TRANSACTION_ROLLUPS_CHART_HEIGHT, TRANSACTION_ROLLUPS_CHART_MAX_MONTHS } from '@/constants/charts';
import { LONG_MONTH_DATE_FORMAT, SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { getSpendingMonthlyRollupsChartData } from '@/features/spending/public/getSpendingMonthlyRollupsChartData';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { Metrics } from '@/theme';
import { findCategoryVisuals } from '../public/findCategoryVisuals';
import { SpendingSummary } from './SpendingSummary';
import { TransactionsListTitle } from './TransactionsListTitle';

/** Other screens leave single months in the store, and those make no chart. */
export const hasAllMonths = (monthRollups: object = {}) =>
  Object.keys(monthRollups).length >= TRANSACTION_ROLLUPS_CHART_MAX_MONTHS;

interface Props {
  viewFilter: TransactionsFilter;
  selectedMonth: Dayjs;
  onSelectMonth: (month: Dayjs) => void;
}

/** Over the list: one month's total and a bar for each of the last six. Transfers have no totals. */
export function MonthTotals({ viewFilter, selectedMonth, onSelectMonth }: Props) {
  // Indexed by `firstDayOfMonth`, so any moment in March finds March's entry. A month without an
  // entry gives an undefined amount rather than 0, which lets the summary tell "not known yet"
  // from a real zero.
  const monthRollups = useMember(getTransactionRollupsForFilter);
  const refreshTime = useMember(getLatestAccountRefreshTime);
  const isRefreshing = useMember(getIsAnyAccountRefreshing);
  const isFetchingRollups = useIsRequestPending(getTransactionsSpendingMonthly.NAME);
  // Depends on the rollups alone, so selecting a month does not build the bars again while the
  // store keeps the same object.
  const bars = useMemo(() => getSpendingMonthlyRollupsChartData(monthRollups), [monthRollups]);
  const { category } = viewFilter;
  // Without visuals for the category, both colors are undefined, and the chart is then given no
  // color scales.
  const { color, highlightedColor } = findCategoryVisuals(category) ?? {};

  const selectMonth = (month: Dayjs) => {
    onSelectMonth(month);
    // `monthsAgo` counts whole months from the start of the picked month, so the day within it has
    // no influence. On 15 May, March gives 2, even when `month` is 20 March, which on its own
    // would give 1. The current month gives 0.
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.HISTORY.TRANSACTIONS.SELECT_MONTH, {
      selectedMonth: month.format(SHORT_MONTH_DATE_FORMAT),
      monthsAgo: dayjs().diff(month.startOf('month'), 'month'),
      category,
    });
  };

  return (
    <View>
      <SpendingSummary
        monthName={selectedMonth.format(LONG_MONTH_DATE_FORMAT)}
        monthAmount={monthRollups?.[firstDayOfMonth(selectedMonth)]?.sum}
        viewFilter={viewFilter}
        latestAccountRefreshTime={refreshTime}
        isRefreshing={isRefreshing}
        isFetchingRollups={isFetchingRollups}
        isCurrentMonth={selectedMonth.isSame(dayjs(), 'month')}
      />
      {category !== 'TRANSFERS' && (
        <>
          <View style={styles.chart}>
            {hasAllMonths(monthRollups) && (
              <MonthlyBarChart
                data={bars}
                chartHeight={TRANSACTION_ROLLUPS_CHART_HEIGHT}
                colorScale={color ? [color] : undefined}
                selectedColorScale={highlightedColor ? [highlightedColor] : undefined}
                selectedDate={selectedMonth}
                onPressBar={selectMonth}
              />
            )}
          </View>
          <TransactionsListTitle />
        </>
      )}
    </View>
  );
}

/**
 * The height is fixed and includes the top padding, so the space is held while the months are
 * still incomplete and the list below does not jump when the chart appears.
 */
const styles = StyleSheet.create({
  chart: {
    height: Metrics.SPACING_MEDIUM + TRANSACTION_ROLLUPS_CHART_HEIGHT + Metrics.SPACING_XL,
    paddingTop: Metrics.SPACING_MEDIUM,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
});
