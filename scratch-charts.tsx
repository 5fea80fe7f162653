/*
 * Registers a root component that shows the line chart and the bar chart on one scrolling page,
 * fed with fixed data. Small helpers turn plain numbers into dated points, two tables name the
 * cases, and `Gallery` draws one chart per entry. A new entry in either table therefore appears
 * without further changes.
 */
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { MonthlyBarChart, type MonthlyBarChartProps } from './App/components/charts/MonthlyBarChart';
import { TimeSeriesLineChart } from './App/components/charts/TimeSeriesLineChart';

/**
 * `setDate` carries days past the end of a month: `day(31)` is 5 February 2024.
 */
const day = (offset: number) => {
  const d = new Date(2024, 0, 5);
  d.setDate(d.getDate() + offset);
  return d;
};
const scores = [680, 684, 679, 690, 702, 701, 712, 709, 715, 731, 728, 742, 748].map((value, i) => ({ date: day(i * 14), value }));
/**
 * The point at index 7 (709) occurs twice, last in the past and first in the future, so both parts
 * meet there: 8 + 6 = 14 points.
 */
const future = [...scores.slice(0, 8), ...scores.slice(7).map((s) => ({ ...s, isInFuture: true }))];
/**
 * Each key is the caption and, with hyphens, the `nativeID`. `equal` has no spread of values,
 * `same day` no spread of time.
 */
const lines = {
  scores,
  sample: scores,
  'past and future': future,
  'three close': [0, 7, 20, 21].map((o, i) => ({ date: day(o), value: 680 + i })),
  equal: [0, 7, 14, 21].map((o) => ({ date: day(o), value: 680 })),
  'same day': [0, 0].map((o, i) => ({ date: day(o), value: 680 + i })),
  negative: [-1200, -300, 500, 2400, 900].map((value, i) => ({ date: day(i * 31), value })),
  one: [{ date: day(0), value: 680 }],
  none: [],
};
/**
 * The index is the month, counted from zero, so twelve values run from January to December 2024.
 */
const months = (values: number[]) => values.map((value, i) => ({ date: new Date(2024, i, 1), value }));
/**
 * Each inner array is one month's stack, and the arrays may differ in length.
 */
const stacks = (values: number[][]) => values.map((v, i) => ({ date: new Date(2024, i, 1), values: v }));
const SCALES = { colorScale: ['#005FB9', '#4B99E6', '#9DCDFA'], negativeColorScale: ['#B1B3B5', '#D8D9DA', '#F7F7F7'] };
const bars: Record<string, Partial<MonthlyBarChartProps> & Pick<MonthlyBarChartProps, 'data'>> = {
  'spending, average 2400': { data: months([2300, 2810, 1950, 2600, 3100, 1400]), dashedLineValue: 2400, chartHeight: 140 },
  'with values': { data: months([2300, 2810, 1950, 2600, 3100, 1400]), shouldShowValues: true, chartHeight: 140, dashedLineValue: 2600 },
  'both signs, 50': { data: months([30, -20, 100, 0, -75, 50]), shouldShowValues: true, chartHeight: 200, dashedLineValue: 50, negativeOpacity: 0.4, opacity: 0.6 },
  'no values -75': { data: months([30, -20, 100, 0, -75, 50]), chartHeight: 200, dashedLineValue: -75 },
  'all negative -5250': { data: months([-10500, -5250, 0]), shouldShowValues: true, chartHeight: 120, dashedLineValue: -5250 },
  'one bar': { data: months([100]), shouldShowValues: true },
  zeroes: { data: months([0, 0]), shouldShowValues: true, dashedLineValue: 0 },
  stacked: { data: stacks([[70, 30], [100, 0], [0, 100], [0, 0], [20, 30, 40]]), ...SCALES, selectedColorScale: SCALES.colorScale, shouldShowValues: true, chartHeight: 120 },
  'stacked one colour': { data: stacks([[70, 30], [-70, -30]]), shouldShowValues: true, chartHeight: 120 },
  'stacked negative': { data: stacks([[-70, -30], [-20, -10]]), ...SCALES, selectedColorScale: SCALES.colorScale, negativeSelectedColorScale: SCALES.negativeColorScale, shouldShowValues: true, chartHeight: 120 },
  twelve: { data: months([5, 7, 3, 8, 4, 6, 9, 2, 5, 8, 7, 6]), chartHeight: 140, dashedLineValue: 6 },
  none: { data: [] },
};
/**
 * Each chart keeps its own selection, so a press in one leaves the others alone. Nothing is
 * selected at first; the pressed month becomes a `Date` before it returns as `selectedDate`.
 */
function Bars({ name, ...props }: MonthlyBarChartProps & { name: string }) {
  const [selected, select] = useState<Date>();
  return (
    <View style={{ padding: 16, borderBottomWidth: 1, borderColor: '#ddd' }}>
      <Text>{name} {selected?.toDateString()}</Text>
      <MonthlyBarChart {...props} selectedDate={selected} onPressBar={(month, total) => { console.log('press', month.format('MMM'), total); select(month.toDate()); }} />
    </View>
  );
}
/**
 * Sample data depends on the key being exactly `sample`: after a rename that chart would draw as
 * an ordinary one.
 */
function Gallery() {
  return (
    <ScrollView style={{ height: '100%' }} nativeID="scroll">
      {Object.entries(lines).map(([name, data]) => (
        <View key={name} nativeID={name.replaceAll(' ', '-')} style={{ borderBottomWidth: 1, borderColor: '#ddd' }}>
          <Text>{name}</Text>
          <TimeSeriesLineChart data={data} showSampleData={name === 'sample'} />
        </View>
      ))}
      {Object.entries(bars).map(([name, props]) => <Bars key={name} name={name} {...props} />)}
    </ScrollView>
  );
}
registerRootComponent(Gallery);
