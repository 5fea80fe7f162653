/*
 * Checks the selectors for linked institutions, transactions and credit card debt through the
 * index that exports them. Each test builds an identity with the helpers of `testIdentity`,
 * changes only the part under test, and compares what several selectors say about the same state.
 */
import type { ProviderAccount, YodleeAccount, YodleeTransaction } from '../types';
import {
  areTransactionsSyncing,
  getFullyActiveProviderAccounts,
  getIsAccountLinking,
  getNumNonLoanAccounts,
  getNumProviderAccounts,
  getProviderAccountsWithErrors,
  getShouldShowSpendingTileLinkingState,
  getTotalCreditCardUsageValue,
  getTransactionsViewGroupByDate,
  hasDebtAccount,
} from '.';
import { identityLinkedTo, identityWith, identityWithTransactions } from './testIdentity';

/**
 * Builds a connection that is active and has one account unless told otherwise. The given state is
 * spread last, so it overrides the defaults.
 */
const connect = (
  id: number,
  state: object,
  accounts: YodleeAccount[] = [{ id: `account ${id}` }],
): ProviderAccount => ({
  accounts,
  provider_account_state: { id: `portal ${id}`, provider_account_id: id, state: 'ACTIVE', ...state },
});

it('counts linked institutions and accounts', () => {
  const identity = identityLinkedTo(
    connect(1, {}, [{ id: 'a' }, { id: 'b' }]),
    connect(2, {}, [{ id: 'c', yodlee_account_type: 'loan' }]),
    connect(3, {}, [{ id: 'd' }]),
  );
  expect(getNumProviderAccounts(identity)).toBe(3);
  // Of the four accounts a, b, c and d only c is a loan, which leaves 3 and makes the debt check
  // true.
  expect([getNumNonLoanAccounts(identity), hasDebtAccount(identity)]).toEqual([3, true]);
  expect(getNumProviderAccounts(identityWith())).toBe(0);
});

// The three flags are independent: an active connection that brought no account is ready and has
// an error at once. The last two rows differ only in `is_active_sync`, which must be explicitly
// false before an empty list counts as an error.
it.each<[what: string, connection: ProviderAccount, isReady: boolean, isLinking: boolean, hasError: boolean]>([
  ['works', connect(1, {}), true, false, false],
  ['works and is still read', connect(1, { is_active_sync: true }), false, true, false],
  ['has just been logged in to', connect(1, { state: 'AUTHENTICATED' }), false, true, false],
  ['has failed', connect(1, { state: 'ERROR' }), false, false, true],
  ['brought no account', connect(1, { is_active_sync: false }, []), true, false, true],
  ['may still bring one', connect(1, {}, []), true, false, false],
])('an institution that %s', (_, connection, isReady, isLinking, hasError) => {
  const identity = identityLinkedTo(connection);
  // The identity holds a single connection, so a length of 1 means that it was selected.
  expect(getFullyActiveProviderAccounts(identity).length === 1).toBe(isReady);
  expect(getIsAccountLinking(identity)).toBe(isLinking);
  // Equal to the linking flag only because there is no second, fully active institution that would
  // hide the linking state.
  expect(getShouldShowSpendingTileLinkingState(identity)).toBe(isLinking);
  expect(getProviderAccountsWithErrors(identity).length === 1).toBe(hasError);
});

/**
 * An empty list leaves the `all` bucket undefined, as if nothing had been loaded yet; otherwise
 * view and bucket share the list.
 */
const transactionsWith = (viewList: YodleeTransaction[], isLoading = false) => {
  const { requests, yodlee } = identityWith();
  const all = {
    transactions: viewList,
    monthRollups: {},
    lastPageReached: false,
    lastRequestCompleted: 1,
    needsRefresh: false,
  };
  return identityWithTransactions(
    { viewList, buckets: { ...yodlee.transactions.buckets, all: viewList.length ? all : undefined } },
    { requests: { ...requests, getTransactions: { hasPendingRequests: isLoading, pendingRequests: [] } } },
  );
};

it('groups transactions by day, the pending ones first', () => {
  const transaction = (id: string, day: number, status = 'POSTED') => ({
    id,
    status,
    amount: 1,
    date: `2024-02-0${day}`,
  });
  // Reduces each group to its heading and the joined ids of its transactions. Day groups have a
  // `date`, the pending group has a `type` instead.
  const groupsOf = (...list: YodleeTransaction[]) =>
    getTransactionsViewGroupByDate(transactionsWith(list))?.map(({ transactions, ...heading }) => [
      'date' in heading ? heading.date : heading.type,
      transactions.map(({ id }) => id).join(''),
    ]);
  // B and D share a day and keep their order, giving BD; C is a day older and comes last.
  expect(
    groupsOf(transaction('A', 3, 'PENDING'), transaction('B', 2), transaction('C', 1), transaction('D', 2)),
  ).toEqual([
    ['pending', 'A'],
    ['2024-02-02', 'BD'],
    ['2024-02-01', 'C'],
  ]);
  expect(groupsOf()).toBeUndefined();

  // A running request counts as syncing only while there are no transactions to show.
  expect(areTransactionsSyncing(transactionsWith([], true))).toBe(true);
  expect(areTransactionsSyncing(transactionsWith([transaction('A', 1)], true))).toBe(false);
});

it('reads the sum that is owed on credit cards', () => {
  const card = { open_closed: 'Open', account_type: 'Revolving', current_balance: 1234.4 } as never;
  const report = { tu_credit_report_profile: { tradelines: [card] } };
  // The balance of 1234.4 comes back as the whole number 1234, and without a report the sum is 0.
  expect(getTotalCreditCardUsageValue(identityWith({ profiles: report }))).toBe(1234);
  expect(getTotalCreditCardUsageValue(identityWith())).toBe(0);
});
