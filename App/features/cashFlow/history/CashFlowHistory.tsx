/*
 * Shows the cash-flow history as a legend, a bar chart and a list of sums, all driven by one piece
 * of state: the selected day. From that day come the month's record, what remained and the
 * caption, so the three parts change together when a bar is pressed. The press also reports the
 * choice to two analytics channels. The chart gets its bars from `getHistoryBars`, which may drop
 * early months, while the record is looked up in the full list.
 */
import { type Day, toDay } from 'auth-tools/days';
import dayjs, { type Dayjs } from 'dayjs';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { MonthlyBarChart, type MonthlyBarChartProps } from '@/components/charts';
import { ImpressionWrapper } from '@/components/impressions';
import { SHORT_MONTH_DATE_FORMAT, SIMPLE_SHORT_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { CASH_FLOW_LEFT_CHART_COLORS } from '../public/cashFlowColors';
import { type CashFlowHistoryData, getHistoryBars } from './getHistoryBars';
import { HistoryLegend } from './HistoryLegend';
import { MonthBreakdown } from './MonthBreakdown';

/**
 * Each list holds a single colour and serves both the selected and the unselected bars. The sign
 * of a month's value therefore decides the hue, and selection does not.
 */
const SAVED_COLORS = [CASH_FLOW_LEFT_CHART_COLORS.remainingColor];
const OVERSPENT_COLORS = [CASH_FLOW_LEFT_CHART_COLORS.spentColor];

/**
 * Zero counts as saved: a remainder of 0 gives a "saved" text and -1 an "overspent" one. The
 * current month is told by date, since its sum runs up to that day, and other months by name.
 */
const describe = (remaining: number, day: Dayjs, isCurrentMonth: boolean) =>
  isCurrentMonth
    ? t(remaining < 0 ? 'overspentByDate' : 'savedByDate', { date: day.format(SIMPLE_SHORT_DATE_FORMAT) })
    : t(remaining < 0 ? 'overspentInMonth' : 'savedInMonth', { month: day.format(SHORT_MONTH_DATE_FORMAT) });

interface Props {
  cashFlowHistoryData: CashFlowHistoryData;
  /** The day that the history was made on. */
  today: Day;
  hasBills: boolean;
}

/** A bar for each month, and the sums of the one that the member picks. */
export function CashFlowHistory({ cashFlowHistoryData, today, hasBills }: Props) {
  // The initial value is read on mount alone, so a later change of `today` would not move the
  // selection. The history screen handles this by using the day as this component's key.
  const [selected, setSelected] = useState(() => dayjs(today));
  // Both fields can be null. A missing average becomes 0 in the legend but undefined for the
  // chart's dashed line, so that no line is asked for at 0.
  const { cashFlowHistoryBreakdown: months, averageSavingsRemaining: average } = cashFlowHistoryData;
  // The fallback to an empty list sits inside the callback. Outside it, a new array on each render
  // would defeat the memo.
  const bars = useMemo(() => getHistoryBars(months ?? []), [months]);
  // The comparison covers the year as well, so May 2023 does not match May 2024. Without a match
  // the record is undefined, the remainder is 0 and the breakdown shows zeros.
  const month = months?.find(({ date }) => selected.isSame(date, 'month'));
  const remaining = month?.remaining ?? 0;
  const isCurrentMonth = toDay(selected) === today;
  // Counts whole months and drops the rest: from 15 May back to 1 April is 1, and back to 20 April
  // is 0.
  const countMonthsSince = (day: Dayjs) => dayjs(today).diff(day, 'month');

  // `value` is the amount of the pressed bar, passed on to the legacy event as it is. `press` may
  // be absent, and then the event has no impression id.
  const select: MonthlyBarChartProps['onPressBar'] = (day, value, press) => {
    const monthsAgo = countMonthsSince(day);
    setSelected(day);
    analytics.track('cash_flow_history_month_interacted', {
      impression_id: press?.navigationSourceImpressionId,
      action: 'select',
      interaction_type: 'press',
      additional_attributes: { months_prior_selected: monthsAgo },
    });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_FLOW.CASH_FLOW_HISTORY.SELECT_MONTH, {
      selectedMonth: day.format(SHORT_MONTH_DATE_FORMAT),
      monthsAgo,
      remaining: value,
    });
  };

  // `months_prior_available` lists the positions of the records: six of them give 0 to 5, and none
  // gives an empty list.
  return (
    <ImpressionWrapper
      eventType="cash_flow_history_month_impression"
      entityName="cash_flow_history_month"
      payload={{
        additional_attributes: {
          months_prior_available: [...(months ?? []).keys()],
          months_prior_selected: countMonthsSince(selected),
        },
      }}
    >
      <HistoryLegend
        remaining={remaining}
        caption={describe(remaining, selected, isCurrentMonth)}
        average={average ?? 0}
      />
      <View style={styles.chart}>
        <MonthlyBarChart
          data={bars}
          chartHeight={200}
          selectedDate={selected}
          onPressBar={select}
          colorScale={SAVED_COLORS}
          selectedColorScale={SAVED_COLORS}
          negativeColorScale={OVERSPENT_COLORS}
          negativeSelectedColorScale={OVERSPENT_COLORS}
          opacity={0.2}
          negativeOpacity={0.4}
          dashedLineValue={average ?? undefined}
        />
      </View>
      <MonthBreakdown month={month} isCurrentMonth={isCurrentMonth} hasBills={hasBills} />
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  chart: { marginVertical: Metrics.SPACING_LARGE, marginHorizontal: Metrics.SPACING_MEDIUM },
});
