/*
 * Renders one chosen and one unchosen period together, to check their labels, the selected state
 * and which presses get through.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { TIME_INTERVALS } from '@/constants/dates';
import { createTestStore } from '@/testing/createTestStore';
import { renderInScreen } from '@/testing/renderInScreen';
import { TimeSeriesChartInterval } from './TimeSeriesChartInterval';

it('offers the periods that are not chosen, and says which one is', () => {
  const { THIS_MONTH, LAST_ONE_YEAR } = TIME_INTERVALS;
  const choose = jest.fn();
  // Fixes today in the store, so that the label of THIS_MONTH is "Mar" whenever the test runs.
  const store = createTestStore({ devMenu: { effectiveDateOverride: '2021-03-15' } });
  renderInScreen(
    <Provider store={store as Store}>
      <TimeSeriesChartInterval interval={THIS_MONTH} isSelected={false} onPressInterval={choose} />
      <TimeSeriesChartInterval interval={LAST_ONE_YEAR} isSelected onPressInterval={choose} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: '1Y', selected: true }));
  // Checked before the other press, while any call could only have come from the chosen period.
  expect(choose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Mar'));
  // The impression ID must arrive along with the period.
  expect(choose).toHaveBeenCalledWith(THIS_MONTH, 'impression-of-the-screen');
});
