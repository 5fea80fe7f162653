import { StyleSheet, View } from 'react-native';
import { Line, type LineProps } from 'react-native-svg';
import { Fonts, Metrics } from '@/theme';
import { AppText } from '../text/AppText';
import { alignToPixels, usePlot } from './Chart';

const { bodyXs } = Fonts.style;
const LABEL_WIDTH = 72;
/** As wide as "Jan 05", and a space. */
const MIN_LABEL_DISTANCE = 44;
/** Of the labels: there is no more room between them. */
const MAX_SCALE = 1.2;

interface AxisProps {
  ticks: readonly number[];
  formatTick: (tick: number) => string;
  color: string;
}

/** The ticks whose labels don't run into each other. The first and the last come before those between them. */
export const selectRoomyTicks = (ticks: readonly number[], place: (tick: number) => number) => {
  const last = place(ticks[ticks.length - 1]);
  let previous = Number.NEGATIVE_INFINITY;
  return ticks.filter((tick, index) => {
    const position = place(tick);
    const hasRoom = position - previous >= MIN_LABEL_DISTANCE;
    const isBetween = index > 0 && index < ticks.length - 1;
    if (!hasRoom || (isBetween && last - position < MIN_LABEL_DISTANCE)) return false;
    previous = position;
    return true;
  });
};

/** Labels under the drawing area. */
export function XAxis({ ticks, formatTick, color }: AxisProps) {
  const { x, bottom } = usePlot();
  return selectRoomyTicks(ticks, x).map((tick) => (
    <View
      key={tick}
      style={[styles.xLabel, { left: x(tick) - LABEL_WIDTH / 2, top: bottom + Metrics.SPACING_XXS }]}
      aria-hidden
    >
      <AppText numberOfLines={1} maxFontSizeMultiplier={MAX_SCALE} style={[bodyXs, { color }]}>
        {formatTick(tick)}
      </AppText>
    </View>
  ));
}

interface YAxisProps extends AxisProps {
  /** From the left edge of the chart. */
  left: number;
}

/** Labels beside the grid lines. */
export function YAxis({ ticks, formatTick, color, left }: YAxisProps) {
  const { y } = usePlot();
  return ticks.map((tick) => (
    <View key={tick} style={[styles.yLabel, { left, top: y(tick) - bodyXs.lineHeight / 2 }]} aria-hidden>
      <AppText numberOfLines={1} maxFontSizeMultiplier={MAX_SCALE} style={[bodyXs, { color }]}>
        {formatTick(tick)}
      </AppText>
    </View>
  ));
}

/** Horizontal lines, for a `Drawing`. */
export function GridLines({ ticks, ...lineProps }: { ticks: readonly number[] } & LineProps) {
  const { left, right, y } = usePlot();
  return ticks.map((tick) => {
    const position = alignToPixels(y(tick));
    return <Line key={tick} x1={left} x2={right} y1={position} y2={position} {...lineProps} />;
  });
}

const styles = StyleSheet.create({
  xLabel: { position: 'absolute', width: LABEL_WIDTH, alignItems: 'center' },
  yLabel: { position: 'absolute' },
});
