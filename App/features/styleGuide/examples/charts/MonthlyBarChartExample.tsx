/*
 * Shows the monthly bar chart for single and stacked bars, with positive, negative and zero
 * amounts, some with a dashed line. A sample holds amounts only; toDatum gives them months that
 * end with the current one. The raw amounts are printed above each chart for comparison.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthlyBarChart } from '@/components/charts';
import { AppText } from '@/components/text/AppText';
import { ISO_DATE_FORMAT } from '@/constants/dates';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { Samples } from '../Samples';

const { colors } = DesignTokens;

/** A bar for each month up to this one: an amount, or the parts of a stacked bar. */
type Bar = number | number[];

/**
 * Bars run from the oldest month to the newest. Without dashedLineValue the chart gets undefined,
 * which differs from the 0 in the last sample.
 */
interface Sample {
  bars: Bar[];
  dashedLineValue?: number;
}

/**
 * Nesting matters: [[70, 30]] is one month with a stack of two parts, while [100, -80] is two
 * months with a plain bar each.
 */
const SAMPLES: Sample[] = [
  { bars: [100] },
  { bars: [-100] },
  { bars: [0] },
  { bars: [[70, 30]] },
  { bars: [[100, 0]] },
  { bars: [[0, 100]] },
  { bars: [[-70, -30]] },
  { bars: [[0, 0]] },
  { bars: [10500, 5250] },
  { bars: [-10500, -5250] },
  { bars: [100, -80] },
  { bars: [0, 0] },
  { bars: [100, 0] },
  { bars: [-100, 0] },
  {
    bars: [
      [70, 30],
      [10, 40],
    ],
  },
  {
    bars: [
      [70, 30],
      [-20, -60],
    ],
  },
  { bars: [30, -20, 100, 0, -75, 50] },
  { bars: [10500, 5250], dashedLineValue: 2000 },
  { bars: [100, 0], dashedLineValue: 100 },
  { bars: [100, -80], dashedLineValue: 50 },
  { bars: [-10500, -5250], dashedLineValue: 0 },
];

/**
 * Worked out once at load. Starting from the first of the month keeps the subtraction from running
 * into months with fewer days.
 */
const thisMonth = dayjs().startOf('month');

/**
 * The third argument is the whole list, from which only the length is needed. With two bars, index
 * 0 goes back 2 - 1 - 0 = 1 month and index 1 goes back none. A number is stored as value, an
 * array as values.
 */
const toDatum = (bar: Bar, index: number, { length }: Bar[]) => ({
  date: thisMonth.subtract(length - 1 - index, 'month').format(ISO_DATE_FORMAT),
  ...(typeof bar === 'number' ? { value: bar } : { values: bar }),
});

const ChartWithValues = ({ bars, dashedLineValue }: Sample) => (
  <View style={styles.container}>
    <AppText style={styles.caption}>{JSON.stringify(bars)}</AppText>
    <MonthlyBarChart
      data={bars.map(toDatum)}
      colorScale={[colors.blue, colors['blue-light'], colors['blue-lighter']]}
      negativeColorScale={[colors['neutral-light'], colors['neutral-lighter'], colors['neutral-lightest']]}
      shouldShowValues
      chartHeight={120}
      dashedLineValue={dashedLineValue}
    />
  </View>
);

/**
 * It takes no properties, so memo spares the charts a new render when only the parent renders
 * again.
 */
export const MonthlyBarChartExample = memo(() => <Samples of={ChartWithValues} samples={SAMPLES} />);
MonthlyBarChartExample.displayName = 'MonthlyBarChart';

const styles = StyleSheet.create({
  container: { ...ApplicationStyles.screen.borderBottom, gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM },
  caption: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
});
