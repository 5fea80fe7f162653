import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';

interface Props {
  leftElement: ReactNode;
  graphElement: ReactNode;
  topElement?: ReactNode;
  bottomElement?: ReactNode;
}

/** The body of a tile with labels beside a small chart. A touch on the chart goes to the tile. */
export const GraphTileDetails = ({ leftElement, graphElement, topElement, bottomElement }: Props) => (
  <View>
    {topElement}
    <View style={styles.row}>
      <View style={styles.labels}>{leftElement}</View>
      <View style={styles.graph}>{graphElement}</View>
    </View>
    {bottomElement}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  labels: { flex: 1, justifyContent: 'flex-end', paddingEnd: Metrics.SPACING_XS },
  graph: { pointerEvents: 'none' },
});
