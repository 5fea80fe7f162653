/*
 * Combines the legend, the spending chart and the income label, and keeps them in step while a
 * finger moves over the chart. The scrub state lives here: the chart reports touches through
 * callbacks, the index they set selects the figures in the legend, and the income label is
 * disabled meanwhile. Until the comparison series exists, a loading or retry state takes the
 * chart's place.
 */
import type { Day } from 'auth-tools/days';
import { memo, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { MissingPart } from '@/components/states/MissingPart';
import { FULL_SCREEN_GRAPH_HEIGHT, SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { Metrics } from '@/theme';
import { getMaxSpendingValue } from '../public/getMaxSpendingValue';
import { getSpendingByMonthsLabelData } from '../public/getSpendingByMonthsLabelData';
import { SpendingByMonthsGraph } from '../public/SpendingByMonthsGraph';
import type { SpendingSeries } from '../public/SpendingGraphPoint';
import { EstimatedIncomeLabel } from './EstimatedIncomeLabel';
import { SpendingByMonthsLegend } from './SpendingByMonthsLegend';

interface Props {
  primaryDailySpending: SpendingSeries;
  /** None until it has been fetched. */
  secondaryDailySpending?: SpendingSeries;
  /**
   * Null or undefined leaves the income label out, while 0 still shows it.
   */
  monthlyEstimatedIncome?: number | null;
  isLoading: boolean;
  isDisplayingAverageSpending: boolean;
  today: Day;
  /** Fetches again what the month is compared with. */
  onRetry: () => void;
}

/** The chart with its legend, which tells of today or of the day under the finger. */
export const SpendingByMonthsFull = memo(function SpendingByMonthsFull({
  primaryDailySpending: primary,
  secondaryDailySpending: secondary,
  monthlyEstimatedIncome: income,
  isLoading,
  isDisplayingAverageSpending,
  today,
  onRetry,
}: Props) {
  const { scrubbedIndex, graphScrubActive, scrubCallbacks } = useGraphScrub();
  // Without a finger on the chart the last entry is used, so a series of 12 days gives index 11.
  // The ?? matters here, because index 0 is the first day and must not fall back to the last.
  const labels = getSpendingByMonthsLabelData(primary, secondary, scrubbedIndex ?? primary.length - 1, today);

  // The legend is rendered even without the comparison series. The chart area has a fixed height,
  // so nothing jumps when the chart replaces the placeholder.
  return (
    <>
      <SpendingByMonthsLegend
        dayInCurrentMonth={labels.dayInPrimarySpending}
        primarySpendingToDate={labels.primarySpendingToDate}
        dayInPreviousMonth={labels.dayInSecondarySpending}
        secondarySpendingToDate={labels.secondarySpendingToDate}
        isDisplayingAverageSpending={isDisplayingAverageSpending}
        today={today}
      />
      <View style={styles.chartArea}>
        {secondary ? (
          <SpendingByMonthsGraph
            primaryDailySpendingData={primary}
            secondaryDailySpendingData={secondary}
            monthlyEstimatedIncome={income}
            graphHeight={FULL_SCREEN_GRAPH_HEIGHT}
            {...scrubCallbacks}
          />
        ) : (
          <MissingPart isLoading={isLoading} onRetry={onRetry} />
        )}
        {secondary && income != null && (
          <EstimatedIncomeLabel
            income={income}
            maxSpending={Math.max(getMaxSpendingValue(primary), getMaxSpendingValue(secondary))}
            disabled={graphScrubActive}
          />
        )}
      </View>
    </>
  );
});

/** A touch that lasts counts as a change of date. */
const useGraphScrub = () => {
  // Kept apart from the index, so that moving between days doesn't restart the timer below.
  const [graphScrubActive, setActive] = useState(false);
  const [scrubbedIndex, setIndex] = useState<number>();

  useEffect(() => {
    if (!graphScrubActive) return;
    // Lifting the finger or unmounting before the time is up cancels the event. A longer scrub
    // sends it once, however many days it crosses.
    const scrollTimer = setTimeout(
      () => trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.MV_M.DATE_CHANGE),
      SPENDING_BY_MONTHS_GRAPH.SCROLL_LOCK_TIME,
    );
    return () => clearTimeout(scrollTimer);
  }, [graphScrubActive]);

  // State setters keep their identity, so the callbacks can stay the same objects for the
  // component's lifetime, although each new index renders it again.
  const scrubCallbacks = useMemo(
    () => ({
      onStartScrub: () => setActive(true),
      onScrub: setIndex,
      // Clearing the index returns the legend to the latest day.
      onEndScrub: () => {
        setActive(false);
        setIndex(undefined);
      },
    }),
    [],
  );
  return { scrubbedIndex, graphScrubActive, scrubCallbacks };
};

const styles = StyleSheet.create({
  chartArea: {
    justifyContent: 'center',
    height: FULL_SCREEN_GRAPH_HEIGHT,
    marginTop: Metrics.SPACING_XXXL,
    marginHorizontal: Metrics.SPACING_MEDIUM,
  },
});
