/*
 * Renders the card over a store with one month of figures and checks the sum: 5,000 earned less
 * 1,200 spent and 300 due leaves 3,500.
 */
import { screen } from '@testing-library/react-native';
import { identityWithTransactions } from 'auth-tools/selectors/testIdentity';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { createTestStore } from '@/testing/createTestStore';
import { renderInScreen } from '@/testing/renderInScreen';
import { CashFlowSummary } from './CashFlowSummary';

it('takes from the income what is spent and what is still due', () => {
  const identity = identityWithTransactions(
    {
      monthlyEstimates: { '2026-03-01': { earning: 5000 } },
      cashFlowRollups: { monthly: { '2026-03-01': { spending: 1200 } } },
    },
    { myBills: { myBills: [{ id: 'rent', amount: 300, next_due_dates: ['2026-03-20'] }] } },
  );
  // Months count from zero here, so this is 1 March, the month of the figures above and before the
  // rent falls due.
  const store = createTestStore({ identity, devMenu: { effectiveDateOverride: new Date(2026, 2, 1) } });
  renderInScreen(
    <Provider store={store as Store}>
      <CashFlowSummary />
    </Provider>,
  );
  expect(screen.getByText('-$300')).toBeTruthy();
  expect(screen.getByText('left in March')).toBeTruthy();
  // The amount appears in the header and again in the last row.
  expect(screen.getAllByText('$3,500')).toHaveLength(2);
});
