/*
 * Shows one merchant's spending as a header with a monthly bar chart on top of a list of
 * transactions. The screen gets the transactions and monthly sums from one hook, refreshes both
 * together, and puts the member's earlier transaction filter back when it unmounts. The selected
 * month is state of the header alone: it changes the amount shown above the chart, while the list
 * below stays as it is.
 */
import { getTransactionsSpendingMonthly } from 'auth-tools/actions/spending';
import { addMonths, type Day, firstDayOfMonth, toDay } from 'auth-tools/days';
import { areTransactionsLoading, getViewFilter } from 'auth-tools/selectors';
import type { MonthRollup } from 'auth-tools/types';
import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { MonthlyBarChart } from '@/components/charts';
import { useOnce, useUnmount } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { AppText } from '@/components/text/AppText';
import { SectionLabel } from '@/components/text/SectionLabel';
import { TRANSACTION_ROLLUPS_CHART_MAX_MONTHS as MONTHS, TRANSACTION_ROLLUPS_CHART_HEIGHT } from '@/constants/charts';
import { LONG_MONTH_DATE_FORMAT, SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { TRANSACTIONS_LIST_LOCATIONS } from '@/constants/transactions';
import { MerchantTransactionsList } from '@/features/transactions/public/MerchantTransactionsList';
import { updateTransactionFilter } from '@/features/transactions/public/updateTransactionFilter';
import { useMerchantTransactions } from '@/features/transactions/public/useMerchantTransactions';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { getSpendingMonthlyRollupsChartData } from '../public/getSpendingMonthlyRollupsChartData';

const { colors } = DesignTokens;

interface Props {
  merchantName?: string;
  /** The transaction whose details lie under this screen. */
  originatingTransactionId?: string;
}

/** What the member spent at one place: by month, and payment by payment. */
export function MerchantDetailsScreen({ merchantName, originatingTransactionId }: Props) {
  const dispatch = useAppDispatch();
  // The empty default lets the months be counted below before any rollups have arrived.
  const { transactions, monthRollups = {}, canLoadMore, loadMore } = useMerchantTransactions(merchantName);
  const isFetchingTransactions = useMember(areTransactionsLoading);
  const isFetchingRollups = useIsRequestPending(getTransactionsSpendingMonthly.NAME);

  // Holds the view filter found on arrival, so that unmounting can restore it. If there was none,
  // an empty filter is set instead.
  const previousFilter = useOnce(useMember(getViewFilter));
  useUnmount(() => updateTransactionFilter(dispatch, previousFilter ?? {}));

  // Starts both requests, but returns only the one for the rollups, so a caller that waits for the
  // result doesn't wait for loadMore.
  const handleRefresh = () => {
    loadMore();
    const today = toDay();
    // The range starts MONTHS back from today, so it touches one calendar month more than that. If
    // MONTHS were 6, 15 July would reach back to 15 January and touch seven months, January to
    // July.
    const months = { dayInStartMonth: addMonths(today, -MONTHS), dayInEndMonth: today };
    return dispatch(getTransactionsSpendingMonthly({ ...months, filter: { merchantName } }));
  };

  // Has to stay below the hooks, since React needs them to run in the same order on every render.
  if (!merchantName) return null;
  // Content needs both the transactions and at least MONTHS rollups. A single missing month in
  // that count keeps it from being rendered.
  return (
    <LoadableScreen
      isLoading={isFetchingRollups || isFetchingTransactions}
      shouldRenderContent={!!transactions && Object.keys(monthRollups).length >= MONTHS}
      handleRefresh={handleRefresh}
    >
      <PageImpression entityName="spending_merchant_details">
        <MerchantTransactionsList
          transactions={transactions}
          isLoading={isFetchingTransactions}
          canLoadMore={canLoadMore}
          onLoadMore={loadMore}
          location={TRANSACTIONS_LIST_LOCATIONS.MERCHANT_DETAILS}
          originatingTransactionId={originatingTransactionId}
          shouldPopTransactionDetailsOnMerchantPress
          ListHeaderComponent={<Header merchantName={merchantName} monthRollups={monthRollups} />}
        />
      </PageImpression>
    </LoadableScreen>
  );
}

function Header({ merchantName, monthRollups }: { merchantName: string; monthRollups: Record<Day, MonthRollup> }) {
  // Starts in the current month. The initializer function makes dayjs() run only on mount.
  const [selectedMonth, setSelectedMonth] = useState(() => dayjs());
  // Choosing a month renders the header again, but the bars depend only on the rollups and are
  // reused.
  const bars = useMemo(() => getSpendingMonthlyRollupsChartData(monthRollups), [monthRollups]);
  // Rollups are keyed by the first day of their month, so any moment in March finds the entry for
  // 1 March. A month without an entry passes undefined to formatCurrency.
  const amount = formatCurrency(monthRollups[firstDayOfMonth(selectedMonth)]?.sum);

  // Measuring from the start of the month makes monthsAgo independent of the day within it. On 5
  // June, 20 April would be one full month ago, but 1 April gives the expected 2.
  const selectMonth = (month: dayjs.Dayjs) => {
    setSelectedMonth(month);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.HISTORY.MERCHANT_DETAILS.SELECT_MONTH, {
      selectedMonth: month.format(SHORT_MONTH_DATE_FORMAT),
      monthsAgo: dayjs().diff(month.startOf('month'), 'month'),
      merchantName,
    });
  };

  // The amount is a polite live region, so a screen reader can announce the new figure after a bar
  // is pressed without interrupting speech.
  return (
    <>
      <View style={styles.header}>
        <AppText automationNodeName="MerchantName" accessibilityRole="header" style={styles.name}>
          {merchantName}
        </AppText>
        <AppText automationNodeName="Amount" accessibilityLiveRegion="polite" style={styles.amount}>
          {t('amountInPeriod', { amount, period: selectedMonth.format(LONG_MONTH_DATE_FORMAT) })}
        </AppText>
        <MonthlyBarChart
          data={bars}
          chartHeight={TRANSACTION_ROLLUPS_CHART_HEIGHT}
          selectedDate={selectedMonth}
          onPressBar={selectMonth}
        />
      </View>
      <SectionLabel automationNodeName="TransactionsListTitle" label={t('mostRecentTransactions')} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { ...ApplicationStyles.screen.borderBottom, padding: Metrics.SPACING_MEDIUM },
  name: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  amount: {
    ...Fonts.style.body,
    marginTop: Metrics.SPACING_XXS,
    marginBottom: Metrics.SPACING_XL,
    textAlign: 'center',
    color: colors['neutral-darker'],
  },
});
