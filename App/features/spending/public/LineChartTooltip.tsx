import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { DesignTokens } from '@/theme';

const { HEIGHT, BOTTOM_LABEL_PADDING, FLYOUT_LINE_WIDTH, PRIMARY_SPENDING_COLOR, SCRUB_OPACITY } =
  SPENDING_BY_MONTHS_GRAPH;

interface Props {
  /** In points from the chart's left edge. */
  x: number;
  graphHeight?: number;
}

/** The marker of a `Scrubber`: a line under the finger, and a veil over what comes after it. */
export const LineChartTooltip = memo(function LineChartTooltip({ x, graphHeight = HEIGHT }: Props) {
  return (
    <View style={[styles.flyout, { left: x, height: graphHeight - BOTTOM_LABEL_PADDING }]}>
      <View style={styles.cursor} />
      <View style={styles.veil} />
    </View>
  );
});

const styles = StyleSheet.create({
  flyout: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  cursor: { width: FLYOUT_LINE_WIDTH, backgroundColor: PRIMARY_SPENDING_COLOR },
  veil: { flex: 1, backgroundColor: DesignTokens.colors.white, opacity: SCRUB_OPACITY },
});
