/*
 * Draws a small spending graph for two months, with a footer naming both months and the time of
 * the last update. Each record of amounts by date is turned into amounts by day of the month and
 * then into a series, so that the two months share one axis. The month names come from the
 * records' own dates, with fallbacks for empty ones.
 */
import type { Day } from 'auth-tools/days';
import { getMonthSpendingDataByDay } from 'auth-tools/linkedAccounts';
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { LegendBar } from '../LegendBar';
import { SpendingByMonthsGraph, type SpendingByMonthsGraphProps } from './SpendingByMonthsGraph';

const { PRIMARY_SPENDING_COLOR, SECONDARY_SPENDING_COLOR } = SPENDING_BY_MONTHS_GRAPH;

type SpendingByDate = Readonly<Record<Day, number>>;

/**
 * The two series are left out because they are built here from the records; all other graph props
 * pass straight through.
 */
interface Props extends Omit<SpendingByMonthsGraphProps, 'primaryDailySpendingData' | 'secondaryDailySpendingData'> {
  currentMonthSpendingByDate: SpendingByDate;
  previousMonthSpendingByDate: SpendingByDate;
  /**
   * Also names the current month when its record is empty. If this is undefined too, Day.js takes
   * the present time.
   */
  lastUpdatedDate?: string;
}

/** This month against the last, for a card: a tap on it goes to the card. */
export function SpendingByMonthsCompact({
  currentMonthSpendingByDate,
  previousMonthSpendingByDate,
  lastUpdatedDate,
  ...graphProps
}: Props) {
  // Memoised, so the graph, itself a memo component, gets the same array as long as the record is
  // the same object.
  const currentSeries = useSeries(currentMonthSpendingByDate);
  const previousSeries = useSeries(previousMonthSpendingByDate);
  // On the 1st nothing may have been spent yet.
  const currentMonth = dayjs(Object.keys(currentMonthSpendingByDate).at(0) ?? lastUpdatedDate);
  // Depends on currentMonth, so it has to come after it: with March as the current month, an empty
  // previous record is labelled as February.
  const previousMonth = dayjs(Object.keys(previousMonthSpendingByDate).at(0) ?? currentMonth.subtract(1, 'month'));

  return (
    <View style={styles.untouchable}>
      <SpendingByMonthsGraph
        {...graphProps}
        primaryDailySpendingData={currentSeries}
        secondaryDailySpendingData={previousSeries}
      />
      <View style={styles.footer}>
        <LegendMonthView color={PRIMARY_SPENDING_COLOR} month={currentMonth} />
        <LegendMonthView color={SECONDARY_SPENDING_COLOR} month={previousMonth} />
        <View style={styles.lastUpdated}>
          <LastUpdatedLabel lastUpdatedTime={lastUpdatedDate} textStyle={styles.text} />
        </View>
      </View>
    </View>
  );
}

/**
 * Turns "2026-03-07" into key 7. Only the day survives, so a record must stay within one month:
 * with two, the later entry for the 7th would replace the earlier.
 */
const getSpendingByDay = (spending: SpendingByDate) =>
  Object.fromEntries(Object.entries(spending).map(([date, amount]) => [dayjs(date).date(), amount]));

/**
 * The memo compares by identity. A caller that builds a new record on each render makes the series
 * anew each time.
 */
const useSeries = (spending: SpendingByDate) =>
  useMemo(() => getMonthSpendingDataByDay(getSpendingByDay(spending)), [spending]);

const LegendMonthView = ({ color, month }: { color: string; month: dayjs.Dayjs }) => (
  <View style={styles.legend}>
    <LegendBar color={color} width={15} />
    <AppText style={styles.text}>{month.format(SHORT_MONTH_DATE_FORMAT)}</AppText>
  </View>
);

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_SMALL, marginTop: Metrics.SPACING_SMALL },
  legend: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  lastUpdated: { flex: 1, alignItems: 'flex-end' },
  text: { ...Fonts.style.bodyXs, color: DesignTokens.colors['neutral-darker'] },
});
