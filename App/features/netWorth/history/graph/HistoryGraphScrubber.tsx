/*
 * Draws the overlay for one stop of the graph: a veil over the later part, a vertical line, a ring
 * on the value and the date at the top. Positions come from the scales of the surrounding chart,
 * so it must be rendered inside one, with a point whose value is shifted like the chart's domain.
 */
import { StyleSheet, View } from 'react-native';
import { usePlot } from '@/components/charts/Chart';
import { AppText } from '@/components/text/AppText';
import { clamp } from '@/formatters/Num';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { formatPointDate } from '../formatPointDate';
import type { HistoryPoint } from '../historyIntervals';

const { colors } = DesignTokens;
/**
 * Fixed, so that the label can be centred and kept within the plot without being measured.
 */
const LABEL_WIDTH = 88;
const RING_SIZE = 12;

/**
 * Also used by the graph to describe a stop in words, so both name the same day.
 */
export const formatDay = (date: string) => formatPointDate(date, 'MMM d, yyyy');

interface Props {
  index: number;
  point: HistoryPoint;
  accentColor: string;
}

/** Marks the day under the finger, and pales what came after it. */
export function HistoryGraphScrubber({ index, point: { date, value }, accentColor }: Props) {
  const { x, y, left, right, bottom } = usePlot();
  const center = x(index);
  // The veil starts just right of the line and ends 5 beyond the plot, covering the end of the
  // stroke. The ring is centred on the line's middle: with the line at 100 it spans 94.5 to 106.5.
  // A point without a value gets no ring. The date follows the line but stops at the edges: in a
  // plot from 60 to 360, a line at 70 puts its left side at 60, not 26.
  return (
    <>
      <View style={[styles.veil, { left: center + 1, width: right - center + 4, height: bottom + 2 }]} />
      <View style={[styles.line, { left: center, height: bottom, backgroundColor: accentColor }]} />
      {value != null && (
        <View
          style={[
            styles.ring,
            { left: center + 0.5 - RING_SIZE / 2, top: y(value) - RING_SIZE / 2, borderColor: accentColor },
          ]}
        />
      )}
      <AppText
        numberOfLines={1}
        style={[styles.date, { left: clamp(center - LABEL_WIDTH / 2, left, right - LABEL_WIDTH) }]}
      >
        {formatDay(date)}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', backgroundColor: colors.white, opacity: 0.8 },
  line: { position: 'absolute', width: 1 },
  ring: {
    position: 'absolute',
    width: RING_SIZE,
    height: RING_SIZE,
    borderRadius: RING_SIZE / 2,
    borderWidth: Metrics.smallBorderRadius,
    backgroundColor: colors.white,
  },
  date: {
    ...Fonts.style.bodyXs,
    position: 'absolute',
    top: -Metrics.SPACING_XXXS,
    width: LABEL_WIDTH,
    textAlign: 'center',
    color: colors['neutral-darker'],
    backgroundColor: colors.white,
  },
});
