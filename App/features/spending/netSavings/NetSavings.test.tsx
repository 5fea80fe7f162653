/*
 * Renders one month with 130.14 earned and 100.64 spent. The difference is exactly 29.50, shown as
 * $30; a float error just below it would round to $29.
 */
import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '@/testing/createTestStore';
import { renderInScreen } from '@/testing/renderInScreen';
import { NetSavings } from './NetSavings';

it('takes spending from earnings to the cent', () => {
  const rollups = { '2026-03-01': { earning: 130.14, spending: 100.64 } };
  renderInScreen(
    <Provider store={createTestStore()}>
      <NetSavings cashFlowMonthlyRollups={rollups} today="2026-03-15" />
    </Provider>,
  );
  expect(screen.getByText('$30')).toBeTruthy();
});
