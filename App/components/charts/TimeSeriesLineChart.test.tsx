/*
 * Follows the scrubber through a touch, a step by a screen reader and the release, then checks
 * that too little data draws nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TimeSeriesLineChart } from './TimeSeriesLineChart';
import type { TimeSeriesDatum } from './timeSeries';

/**
 * 690.5 is no whole number, so the default axis format leaves it blank and the text can only come
 * from the marker.
 */
const DATA: TimeSeriesDatum[] = [
  { date: '2024-01-05', value: 680 },
  { date: '2024-01-12', value: 690.5 },
  { date: '2024-01-26', value: 700, isInFuture: true },
];

const renderChart = (data: TimeSeriesDatum[]) => {
  const { root } = render(<TimeSeriesLineChart data={data} />);
  // The chart learns its width from a layout event, which the test has to send itself. A chart
  // that draws nothing has no root.
  if (root) fireEvent(root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 200 } } });
};

it('shows the value under a finger and tells it to screen readers', () => {
  renderChart(DATA);
  const chart = screen.getByRole('slider', { name: 'Jan 5, 2024: 680 – Jan 26, 2024: 700' });
  // Untouched, the slider stands at the last value.
  expect(chart).toHaveAccessibilityValue({ text: 'Jan 26, 2024: 700' });

  // Of the three dates, January 12 lies nearest to this position.
  act(() => chart.props.onTouchStart({ nativeEvent: { locationX: 170 } }));
  expect(screen.getByText('690.5')).toBeOnTheScreen();
  act(() => chart.props.onAccessibilityAction({ nativeEvent: { actionName: 'decrement' } }));
  expect(chart).toHaveAccessibilityValue({ text: 'Jan 5, 2024: 680' });

  // Ending the touch removes the marker and puts the slider back on the last value.
  act(() => chart.props.onTouchEnd());
  expect(screen.queryByText('690.5')).toBeNull();
  // The last one has been read already.
  act(() => chart.props.onAccessibilityAction({ nativeEvent: { actionName: 'decrement' } }));
  expect(chart).toHaveAccessibilityValue({ text: 'Jan 12, 2024: 690.5' });
});

it('draws nothing from a single value', () => {
  renderChart(DATA.slice(0, 1));
  expect(screen.toJSON()).toBeNull();
});
