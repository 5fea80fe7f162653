/*
 * Draws one bar per row, scaled against the largest amount, in the same width of 100 as the donut.
 * The width holds two bars of 48 with 4 between them, which suits the home value and the mortgage.
 */
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';
import { DesignTokens } from '@/theme/designTokens';
import type { BreakdownRow } from './breakdownRows';

export const BREAKDOWN_CHART_EMPTY_COLOR = DesignTokens.colors['neutral-lighter'];

/**
 * The size ignores the sign, and a missing amount counts as zero.
 */
const sizeOf = ({ value }: BreakdownRow) => Math.abs(value ?? 0);

/** The value of the home beside its mortgage. */
export function BarChart({ data }: { data: readonly BreakdownRow[] }) {
  // Values of 400,000 and 100,000 give heights of 100% and 25%, or 64 and 16 points. If all are
  // zero, the check on largest avoids dividing by zero. With no rows Math.max gives -Infinity, but
  // then no bar is drawn that would use it.
  const largest = Math.max(...data.map(sizeOf));
  return (
    <View style={styles.chart}>
      {data.map((row) => (
        <View
          key={row.accountType}
          style={[
            styles.bar,
            {
              height: `${largest ? (100 * sizeOf(row)) / largest : 0}%`,
              backgroundColor: row.value == null ? BREAKDOWN_CHART_EMPTY_COLOR : row.color,
            },
          ]}
        />
      ))}
    </View>
  );
}

/**
 * minHeight keeps a thin line visible for a zero or missing amount.
 */
const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', width: 100, height: 64 },
  bar: {
    width: 48,
    minHeight: 2,
    borderTopLeftRadius: Metrics.standardBorderRadius,
    borderTopRightRadius: Metrics.standardBorderRadius,
  },
});
