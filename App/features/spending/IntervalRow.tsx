/*
 * Lays out chart intervals in a centred row that wraps when they don't fit, and keeps no state of
 * its own. The parent owns the choice: a press is handed up, and the highlight moves only when a
 * new selectedKey comes back down.
 */
import { StyleSheet, View } from 'react-native';
import { TimeSeriesChartInterval } from '@/components/charts';
import { Metrics } from '@/theme';

interface Props<Interval> {
  intervals: readonly Interval[];
  /**
   * Compared with each interval's key. If none matches, no interval is shown as selected.
   */
  selectedKey: string;
  onPressInterval: (interval: Interval, navigationSourceImpressionId?: string) => void;
}

/** The periods to choose from, under what they are for. */
export function IntervalRow<Interval extends { key: string; getShortLabel: (today: string) => string }>({
  intervals,
  selectedKey,
  onPressInterval,
}: Props<Interval>) {
  return (
    <View style={styles.row}>
      {intervals.map((interval) => (
        <TimeSeriesChartInterval
          key={interval.key}
          interval={interval}
          isSelected={interval.key === selectedKey}
          onPressInterval={onPressInterval}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.SPACING_SMALL,
    paddingVertical: Metrics.SPACING_MEDIUM,
  },
});
