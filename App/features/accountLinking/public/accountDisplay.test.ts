/*
 * Checks the sign, the units and the naming of accounts as the member sees them.
 */
import { getAccountDisplayName, getFormattedAccountBalance, getFormattedAccountBalanceYodlee } from './accountDisplay';

it('shows what is owed as negative, and nothing owed without a sign', () => {
  // The balance is in cents here: 12345 becomes 123.45 and then turns negative as a debt.
  expect(getFormattedAccountBalance({ type: 'CREDIT_CARD', balance: 12345 })).toBe('-$123.45');
  expect(getFormattedAccountBalance({ type: 'LOAN' })).toBe('$0.00');
  // This balance is already in dollars, so 1200.5 isn't divided.
  expect(getFormattedAccountBalanceYodlee({ yodlee_account_type: 'loan', balance: 1200.5 }, true, true)).toBe(
    'USD -$1,200.50',
  );
});

it.each([
  [{ name: 'EVERYDAY CHECKING', mask: '1234' }, 'Everyday Checking (1234)'],
  [{ name: 'savings' }, 'Savings'],
  [{ mask: '1234' }, 'Account ending in 1234'],
  [{}, undefined],
])('names %j', (account, name) => {
  expect(getAccountDisplayName(account)).toBe(name);
});
