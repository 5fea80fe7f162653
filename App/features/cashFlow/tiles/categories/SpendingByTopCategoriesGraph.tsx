/*
 * Draws the spending categories as a ring. When isZeroSpending holds, which includes an empty
 * list, a pale one-slice ring stands in; otherwise getCategoryDataWithColor adds a colour to each
 * amount before the chart gets them.
 */
import type { CategoryAmount } from 'auth-tools/linkedAccounts';
import { StyleSheet, View } from 'react-native';
import { useAutomationLabel } from '@/components/automation';
import { TilePieChart } from '@/components/charts/TilePieChart';
import { DesignTokens } from '@/theme';
import { getCategoryDataWithColor } from './getCategoryDataWithColor';
import { isZeroSpending } from './isZeroSpending';
import { SPENDING_CATEGORIES_GRAPH } from './spendingCategoriesGraph';

/**
 * One slice takes up the full circle whatever its positive value, so 1 is no amount. It lives
 * outside the component so that renders share one array.
 */
const EMPTY_RING = [{ value: 1, color: DesignTokens.colors['neutral-lightest'] }];

export function SpendingByTopCategoriesGraph({ categoryData }: { categoryData: readonly CategoryAmount[] }) {
  return (
    <View {...useAutomationLabel('Chart')} style={styles.chart}>
      {isZeroSpending(categoryData) ? (
        <TilePieChart data={EMPTY_RING} fillOpacity={SPENDING_CATEGORIES_GRAPH.EMPTY_OPACITY} />
      ) : (
        <TilePieChart data={getCategoryDataWithColor(categoryData)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ chart: { flexGrow: 1, justifyContent: 'center' } });
