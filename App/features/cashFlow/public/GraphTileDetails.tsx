import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Metrics } from '@/theme';

interface Props {
  leftElement: ReactNode;
  graphElement: ReactNode;
  topElement?: ReactNode;
  bottomElement?: ReactNode;
}

/** The least width, for texts of the usual size, in which a label is never wider than its place beside the chart. */
const ROOMY_WIDTH = 270;

/**
 * The body of a tile with labels beside a small chart, or above it when texts are very large. A touch on the chart goes
 * to the tile.
 */
export function GraphTileDetails({ leftElement, graphElement, topElement, bottomElement }: Props) {
  const { width, fontScale } = useWindowDimensions();
  const isRoomy = width / fontScale >= ROOMY_WIDTH;
  return (
    <View>
      {topElement}
      <View style={isRoomy ? styles.row : styles.column}>
        <View style={isRoomy && styles.labels}>{leftElement}</View>
        <View style={styles.graph}>{graphElement}</View>
      </View>
      {bottomElement}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { gap: Metrics.SPACING_MEDIUM },
  labels: { flex: 1, justifyContent: 'flex-end', paddingEnd: Metrics.SPACING_SMALL },
  graph: { pointerEvents: 'none' },
});
