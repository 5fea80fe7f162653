/*
 * Prepares the two series for the small chart in the tile. The previous month is cut to just
 * beyond the current one, and both pass through getNonNegativeSpendingGraphData before MonthLines
 * draws them.
 */
import { StyleSheet, View } from 'react-native';
import { useAutomationLabel } from '@/components/automation';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { getNonNegativeSpendingGraphData } from '@/features/spending/public/getNonNegativeSpendingGraphData';
import type { ComparedMonths } from './ComparedMonths';
import { MonthLines } from './MonthLines';

const { WIDTH_IN_TILE, HEIGHT_IN_TILE } = SPENDING_BY_MONTHS_GRAPH;
/** Last month's line runs on a little, to show what is to come. */
const DAYS_AHEAD = 2;

/**
 * With 10 points in the current month, the previous one keeps its first 12. A shorter previous
 * month simply ends earlier, as slice stops at the array's end.
 */
export function SpendingByMonthsTileGraph({
  currentMonthSpendingData: current,
  previousMonthSpendingData: previous,
}: ComparedMonths) {
  return (
    <View {...useAutomationLabel('Chart')} aria-hidden style={styles.chart}>
      <MonthLines
        current={getNonNegativeSpendingGraphData(current)}
        previous={getNonNegativeSpendingGraphData(previous.slice(0, current.length + DAYS_AHEAD))}
        height={HEIGHT_IN_TILE}
        endOpacity={0.08}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chart: { flexGrow: 1, width: WIDTH_IN_TILE, justifyContent: 'flex-end' } });
