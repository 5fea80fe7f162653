/*
 * Marks one point of a chart with a vertical line, a dot and a label. The point comes in the
 * chart's own units, and usePlot supplies the scales and edges that turn it into positions, so
 * this must be rendered inside a chart. Later elements lie over earlier ones: the dot covers the
 * line.
 */
import { StyleSheet, View } from 'react-native';
import { clamp } from '@/formatters/Num';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { AppText } from '../text/AppText';
import { type ChartPoint, usePlot } from './Chart';

const { colors } = DesignTokens;
/**
 * Fixed, so that the label can be kept inside the plot without measuring its text.
 */
const LABEL_WIDTH = 112;
const DOT_SIZE = 10;

interface Props {
  point: ChartPoint;
  color: string;
  /**
   * Both texts arrive formatted and are shown as they are.
   */
  value: string;
  detail: string;
}

/** A line through the value under the finger, with what it says above it. */
export function ScrubMarker({ point, color, value, detail }: Props) {
  const { x, y, left, right, top, bottom } = usePlot();
  const center = x(point.x);
  // Centred on the point until it would stick out. In a plot from 0 to 300, a point at 20 would
  // put it at -36, so it stays at 0; one at 290 stops it at 188.
  const labelLeft = clamp(center - LABEL_WIDTH / 2, left, right - LABEL_WIDTH);
  return (
    <>
      <View style={[styles.line, { left: center, top, height: bottom - top, backgroundColor: color }]} />
      <View
        style={[styles.dot, { left: center - DOT_SIZE / 2, top: y(point.y) - DOT_SIZE / 2, backgroundColor: color }]}
      />
      <View style={[styles.label, { left: labelLeft }]}>
        <AppText style={styles.value}>{value}</AppText>
        <AppText style={styles.detail}>{detail}</AppText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', width: 1 },
  dot: {
    position: 'absolute',
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    borderWidth: 2,
    borderColor: colors.white,
  },
  label: {
    position: 'absolute',
    top: 0,
    width: LABEL_WIDTH,
    paddingVertical: Metrics.SPACING_XXXS,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Metrics.SPACING_XXS,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['blue-lightest'],
  },
  value: { ...Fonts.style.bodyXs, fontWeight: Fonts.weight.semibold, color: colors['neutral-darkest'] },
  detail: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
