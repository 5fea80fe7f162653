/*
 * Places feed cards in a wrapping row whose column count follows from the screen width.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';

const MIN_CARD_WIDTH = 300;
/**
 * A width of 820 gives 2 columns and a maximum of 50% per cell. A width of 280 would give 0, which
 * is raised to 1 and also keeps the division below from dividing by zero.
 */
const COLUMNS = Math.max(1, Math.floor(Metrics.screenWidth / MIN_CARD_WIDTH));

/** On a tablet the cards stand side by side. */
export const FeedCardGrid = ({ children }: { children: ReactElement[] }) => (
  <View style={styles.grid}>
    {children.map((card) => (
      <View key={card.key} style={styles.cell}>
        {card}
      </View>
    ))}
  </View>
);

/**
 * Cells grow to fill their row, but the maximum keeps a lone card in the last row to one column's
 * width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexGrow: 1, flexBasis: MIN_CARD_WIDTH, minWidth: MIN_CARD_WIDTH, maxWidth: `${100 / COLUMNS}%` },
});
