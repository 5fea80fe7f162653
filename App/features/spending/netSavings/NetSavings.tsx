/*
 * Charts net savings as one bar per month and details the selected month in a header above. Window
 * and month are local state: the window decides which rollups become bars, and the month picks
 * both the highlighted bar and the sums in the header. Months are identified throughout by the
 * date of their first day, which is also the key of the rollups. Switching windows keeps the
 * selected month if it still has a bar and otherwise returns to the current month.
 */
import { type Day, firstDayOfMonth } from 'auth-tools/days';
import { addDollars } from 'auth-tools/money';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { MonthlyBarChart } from '@/components/charts';
import { AppText } from '@/components/text/AppText';
import { LIVE_REGION } from '@/components/text/liveRegion';
import { FULL_SCREEN_GRAPH_HEIGHT } from '@/constants/charts';
import { SHORT_MONTH_YEAR_DATE_FORMAT, TIME_INTERVALS, type TimeInterval } from '@/constants/dates';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { IntervalRow } from '../IntervalRow';
import { LegendBar } from '../LegendBar';

const { colors } = DesignTokens;
const { NET_SAVINGS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.HISTORY;
/**
 * The first entry is the window selected at the start.
 */
const WINDOWS = [TIME_INTERVALS.LAST_THREE_MONTHS, TIME_INTERVALS.LAST_SIX_MONTHS, TIME_INTERVALS.LAST_ONE_YEAR];
/**
 * Header's LegendBar repeats the two selected shades, blue-dark and neutral-dark, so change them
 * together.
 */
const BAR_COLORS = {
  colorScale: [colors.blue],
  selectedColorScale: [colors['blue-dark']],
  negativeColorScale: [colors['neutral-light']],
  negativeSelectedColorScale: [colors['neutral-dark']],
};

interface MonthSums {
  earning?: number | null;
  spending?: number | null;
}

interface Props {
  /** By the first day of the month. */
  cashFlowMonthlyRollups: Readonly<Record<Day, MonthSums>>;
  today: Day;
}

/**
 * A missing or null sum counts as 0. Spending is stored as a positive amount and negated here:
 * 130.14 earned and 100.64 spent give 29.50. Adding through addDollars keeps the result exact to
 * the cent.
 */
const getNetSavings = ({ earning, spending }: MonthSums) => addDollars(earning ?? 0, -(spending ?? 0));

/**
 * The comparison is by month and strict, so the month of the window's start date is left out: a
 * start in December gives bars from January on. Comparing month with today as strings works
 * because ISO dates sort by time, and it drops future months. Nothing is sorted here, so the bars
 * follow the order of the record's keys.
 */
const getDataSliceFromRollups = ({ cashFlowMonthlyRollups, today }: Props, window: TimeInterval) =>
  Object.entries(cashFlowMonthlyRollups)
    .filter(([month]) => dayjs(month).isAfter(window.getStartDate(today), 'month') && month <= today)
    .map(([date, sums]) => ({ date, value: getNetSavings(sums) }));

export function NetSavings(props: Props) {
  const thisMonth = firstDayOfMonth(props.today);
  const [window, setWindow] = useState(WINDOWS[0]);
  // Set from today on the first render only; it does not follow if today changes while the
  // component stays mounted.
  const [month, setMonth] = useState(thisMonth);

  const selectMonth = (date: dayjs.Dayjs) => {
    // The chart hands over a Day.js date, but the rollups' keys and selectedDate need the first
    // day as a string.
    setMonth(firstDayOfMonth(date));
    trackLegacyAmplitudeEvent(NET_SAVINGS.SELECT_MONTH);
  };

  const selectWindow = (next: TimeInterval) => {
    setWindow(next);
    // Looks in the slice for next, because window still holds the old value here. Going from a
    // year to three months with a bar from eight months ago selected, for example, finds no such
    // date and selects this month.
    if (!getDataSliceFromRollups(props, next).some(({ date }) => date === month)) setMonth(thisMonth);
    trackLegacyAmplitudeEvent(NET_SAVINGS.TOGGLE_DATE, { dateToggle: next.key });
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Header month={month} sums={props.cashFlowMonthlyRollups[month] ?? {}} />
      <View style={styles.chart}>
        <MonthlyBarChart
          {...BAR_COLORS}
          data={getDataSliceFromRollups(props, window)}
          chartHeight={FULL_SCREEN_GRAPH_HEIGHT}
          selectedDate={month}
          onPressBar={selectMonth}
        />
      </View>
      <IntervalRow intervals={WINDOWS} selectedKey={window.key} onPressInterval={selectWindow} />
    </ScrollView>
  );
}

/**
 * A month without a rollup arrives as an empty object, so its net savings are 0 and the header
 * still renders. Exactly 0 takes the blue bar; only a negative result takes the grey one.
 */
function Header({ month, sums }: { month: Day; sums: MonthSums }) {
  const netSavings = getNetSavings(sums);
  return (
    <View {...LIVE_REGION} style={styles.header}>
      <AppText automationNodeName="netSavingsValue" style={styles.amount}>
        {formatCurrency(netSavings)}
      </AppText>
      <AppText automationNodeName="netSavingsLabel" style={styles.label}>
        {t('netSavingsInMonth', { month: dayjs(month).format(SHORT_MONTH_YEAR_DATE_FORMAT) })}
      </AppText>
      <LegendBar color={colors[netSavings < 0 ? 'neutral-dark' : 'blue-dark']} />
      <View style={styles.sums}>
        <AppText automationNodeName="earningsLabel" style={styles.label}>
          {t('amountEarned', { amount: formatCurrency(sums.earning) })}
        </AppText>
        <AppText automationNodeName="separator" aria-hidden style={styles.label}>
          •
        </AppText>
        <AppText automationNodeName="spendingLabel" style={styles.label}>
          {t('amountSpent', { amount: formatCurrency(sums.spending) })}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Metrics.SPACING_XXS, marginVertical: Metrics.SPACING_XL },
  amount: { ...Fonts.style.titleLarge, color: colors['neutral-darkest'] },
  label: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  sums: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Metrics.SPACING_XS,
    marginTop: Metrics.SPACING_XS,
  },
  chart: { marginHorizontal: Metrics.SPACING_MEDIUM },
});
