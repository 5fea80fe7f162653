/*
 * Checks the bar chart by what it shows and announces: order, selection, month names, part colours
 * and rejected data. Bars are found by their radio role, parts and names by test IDs. The table at
 * the end renders nothing; it holds getReferenceLineTop to the same label heights that the bars
 * use.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { getReferenceLineTop } from './getReferenceLineTop';
import { MonthlyBarChart } from './MonthlyBarChart';
import { LABEL_LINE_HEIGHT, ONE_SIDED_LABEL_MARGIN, VALUE_LABEL_HEIGHT } from './MonthlyBarChartBar';

/**
 * The position gives the month of 2024: months([5, 7]) is 5 for January and 7 for February.
 */
const months = (values: number[]) => values.map((value, month) => ({ date: new Date(2024, month, 1), value }));
const colorsOf = (testID: RegExp) =>
  screen.getAllByTestId(testID).map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);

it('chooses a month', () => {
  const onPressBar = jest.fn();
  // The data goes in newest first, so the expected order below proves the sorting.
  render(
    <MonthlyBarChart
      data={[...months([2_300, 1_950]).reverse(), { date: '2023-02-28', value: 499.2 }]}
      selectedDate="2024-02-14"
      onPressBar={onPressBar}
    />,
  );
  const bars = screen.getAllByRole('radio');
  expect(bars.map((bar) => bar.props['aria-label'] ?? bar.props.accessibilityLabel)).toEqual([
    'Feb 2023: $499',
    'Jan 2024: $2.3K',
    'Feb 2024: $2K',
  ]);
  // The 14th matches the bar dated February 1, but February 2023 must stay unchecked, or getByRole
  // would find two and throw.
  expect(screen.getByRole('radio', { checked: true })).toBe(bars[2]);

  fireEvent.press(bars[1]);
  const [month, total] = onPressBar.mock.lastCall;
  expect([month.format('YYYY-MM-DD'), total]).toEqual(['2024-01-01', 2_300]);
});

it('names every second month when there are many', () => {
  render(<MonthlyBarChart data={months([1, 2, 3, 4, 5, 6, 7, 8])} />);
  expect(screen.getAllByTestId(/MonthLabel/).map(({ props }) => props.children)).toEqual(['Feb', 'Apr', 'Jun', 'Aug']);
});

it('paints every part of a stacked bar', () => {
  const data = [{ date: '2024-01-01', values: [70, 0, 30] }];
  render(<MonthlyBarChart data={data} colorScale={['red', 'green', 'blue']} />);
  // The zero part isn't drawn, yet it keeps its position, so the third part stays blue.
  expect(colorsOf(/BarSegment/)).toEqual(['red', 'blue']);
  screen.rerender(<MonthlyBarChart data={data} colorScale={['red']} />);
  expect(colorsOf(/BarSegment/)).toEqual(['red', 'red']);
  // Two colours for three parts are neither one each nor one for all.
  screen.rerender(<MonthlyBarChart data={data} colorScale={['red', 'green']} />);
  expect(screen.queryByRole('radio')).toBeNull();
});

it.each([{}, { value: 1, values: [1] }])('draws nothing from a month with %j', (amounts) => {
  render(<MonthlyBarChart data={[...months([5]), { date: '2024-02-01', ...amounts }]} />);
  expect(screen.toJSON()).toBeNull();
});

const MONTH = LABEL_LINE_HEIGHT + ONE_SIDED_LABEL_MARGIN;
const VALUE = VALUE_LABEL_HEIGHT;

// With bars on both sides, each side gets 100 of the 200, so 50 out of 100 ends at 50.
it.each([
  ['growing bars', 50, 0, 100, false, (200 - MONTH) / 2],
  ['growing bars with values', 100, 20, 100, true, VALUE],
  ['growing bars, at the axis', 0, 20, 100, true, 200 - MONTH],
  ['growing bars, beyond them', 500, 20, 100, false, 0],
  ['hanging bars', -50, -100, 0, false, MONTH + (200 - MONTH) / 2],
  ['bars on both sides', 50, -80, 100, false, 50],
  ['bars on both sides with values', -100, -100, 80, true, 200 - VALUE],
  ['no amounts', 0, 0, 0, false, undefined],
])('marks an amount where its bar would end: %s', (_case, amount, minValue, maxValue, shouldShowValues, top) => {
  expect(getReferenceLineTop(amount, { chartHeight: 200, minValue, maxValue, shouldShowValues })).toBe(top);
});
