/*
 * Holds the chosen period and the scrubbed index, and draws the optional header, the score under
 * the finger, the chart and the period buttons from them. A change of period filters the history
 * anew and clears the index. The chart reports scrubbing back as an index, which is turned into a
 * point for display and for the callbacks. Visibility is reported together with the period.
 */
import { useContext, useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { TimeSeriesChartInterval } from '@/components/charts';
import { VisibilityContext } from '@/components/contexts';
import { useLatest } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { TIME_INTERVALS, type TimeInterval, type TimeIntervalKey } from '@/constants/dates';
import { t } from '@/i18n';
import { Fonts, Metrics } from '@/theme';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import { formatDay } from '../shared/formatDay';
import { HistoryChart } from './HistoryChart';
import { getIntervalChoices, getPeriodPoints, type HistoryPoint } from './historyPoints';

interface Props {
  creditScore: number;
  history: readonly HistoryPoint[];
  height: number;
  showHeader?: boolean;
  chartLeftPaddingOffset?: number;
  chartRightPaddingOffset?: number;
  onChangeDateInterval?: (intervalKey: TimeIntervalKey) => void;
  onStartScrub?: (intervalKey: TimeIntervalKey) => void;
  /**
   * Called for each index the scrubber reports, the first one included, right after onStartScrub.
   */
  onScrub?: (intervalKey: TimeIntervalKey, point: HistoryPoint) => void;
  onVisibilityChanged?: (isVisible: boolean, intervalKey: TimeIntervalKey) => void;
}

/** The score over a period that the member chooses. A finger on it reads the score of a day. */
export function HistoryGraph({
  history,
  showHeader = true,
  onChangeDateInterval,
  onStartScrub,
  onScrub,
  onVisibilityChanged,
  ...chart
}: Props) {
  // One month is the start even when getIntervalChoices finds nothing to choose and no buttons
  // appear.
  const [interval, setChosenInterval] = useState(TIME_INTERVALS.LAST_ONE_MONTH);
  // Null means that no scrub is under way; scrub relies on this to spot the first index of a new
  // one.
  const [scrubIndex, setScrubIndex] = useState<number | null>(null);
  const points = useMemo(() => getPeriodPoints(history, interval), [history, interval]);
  const choices = useMemo(() => getIntervalChoices(history), [history]);
  const { fontScale } = useWindowDimensions();
  const scrubbed = scrubIndex === null ? undefined : points[scrubIndex];

  // Any context value other than true counts as hidden.
  const isVisible = useContext(VisibilityContext) === true;
  const reportVisibility = useLatest(onVisibilityChanged);
  // Runs on mount and whenever the visibility or the period changes. The callback is read through
  // a ref, so a parent that passes a new function on each render does not cause another report.
  useEffect(() => {
    reportVisibility.current?.(isVisible, interval.key);
  }, [isVisible, interval, reportVisibility]);

  // The index has to go with the old period, since it would point at a different day, or past the
  // end, in the new list of points.
  const choose = (choice: TimeInterval) => {
    setChosenInterval(choice);
    setScrubIndex(null);
    onChangeDateInterval?.(choice.key);
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.HISTORY_RANGE_PRESSED, { periodRange: choice.key });
  };

  // The scrubIndex read here is still the one from the last render. For the reports 4, 5, null it
  // is null at the first, so onStartScrub runs once; onScrub runs for 4 and 5, and the final null
  // only clears the score line.
  const scrub = (index: number | null) => {
    setScrubIndex(index);
    if (index === null) return;
    if (scrubIndex === null) onStartScrub?.(interval.key);
    onScrub?.(interval.key, points[index]);
  };

  // The remaining props pass straight through to the chart. A button is selected by object
  // identity, which works because the state and the choices both hold entries of TIME_INTERVALS.
  return (
    <View>
      {showHeader && (
        <View style={styles.header}>
          <AppText style={Fonts.style.titleXl}>{chart.creditScore}</AppText>
          <AppText style={creditStyles.body}>{t('currentScore')}</AppText>
          <AppText style={creditStyles.note}>{formatDay(new Date())}</AppText>
        </View>
      )}
      <View style={[styles.scrubLine, { height: 40 * fontScale }]}>
        {scrubbed && (
          <>
            <AppText style={creditStyles.title}>{scrubbed.value}</AppText>
            <AppText style={creditStyles.note}>{formatDay(scrubbed.date)}</AppText>
          </>
        )}
      </View>
      <HistoryChart {...chart} points={points} interval={interval} onScrub={scrub} />
      <View style={styles.intervals}>
        {choices.map((choice) => (
          <TimeSeriesChartInterval
            key={choice.key}
            interval={choice}
            isSelected={choice === interval}
            onPressInterval={choose}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: Metrics.SPACING_XL },
  // It keeps its room, or the chart would move away under the finger.
  scrubLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.SPACING_XS,
  },
  intervals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Metrics.SPACING_LARGE,
  },
});
