/*
 * These tests put stored sums and transactions into an identity and check what the spending
 * screens get from them. `identityWithTransactions` fills the transaction part of the state, and
 * its second argument the rest, such as profiles. Sums are stored under a month's first day or
 * under a window key, so the keys in the test data must match the dates passed to the selectors.
 * The later tests turn to income, to paging and to the sums that a category rule makes stale.
 */
import type { TransactionBucket, YodleeTransaction } from '../types';
import {
  getCanShowMoreTransactions,
  getCurrentMonthDailyCumulativeSpending,
  getCurrentMonthSpending,
  getHasNoTransactionsForCurrentFilter,
  getMonthlyEstimatedEarning,
  getMonthsByCategoryForRollupsAfterMerchantCategoryRule,
  getMonthsWithCategoriesForRollupsAfterMerchantCategoryRule,
  getPreviousMonthDailyCumulativeSpending,
  getSortedSpendingCategoryRollupsInWindow,
  getSpendingCategoryV2Data,
  getTopMerchantsInWindow,
  getUserReportedMonthlyEarning,
} from '.';
import { identityWith, identityWithTransactions } from './testIdentity';

const may = { startDate: '2024-05-01', endDate: '2024-05-31' };
/**
 * The key under which sums for `may` are stored: the first and the last day joined by a hyphen.
 */
const MAY = '2024-05-01-2024-05-31';

/**
 * A bucket in which nothing has been read; a test overrides just the fields it is about.
 */
const bucket = (more: Partial<TransactionBucket>): TransactionBucket => ({
  transactions: [],
  monthRollups: {},
  lastPageReached: false,
  lastRequestCompleted: null,
  needsRefresh: false,
  ...more,
});
const buckets = { category: {}, tag: {}, merchantName: {}, accountId: {} };

// For the chart 120.4 becomes 120, and FEES at -5 and TRAVEL at 0 get no slice. The sorted list
// keeps both, with TRAVEL ahead of FEES. INCOME is in neither, since it isn't spending.
it('draws the largest categories in whole dollars', () => {
  const identity = identityWithTransactions({
    categoryWindowRollups: { [MAY]: { GROCERIES: 120.4, HOUSING: 900, FEES: -5, TRAVEL: 0, INCOME: 5000 } },
  });
  expect(getSpendingCategoryV2Data(identity, may)).toEqual([
    { category: 'HOUSING', value: 900 },
    { category: 'GROCERIES', value: 120 },
  ]);
  expect(getSortedSpendingCategoryRollupsInWindow(identity, may).map(({ category }) => category)).toEqual([
    'HOUSING',
    'GROCERIES',
    'TRAVEL',
    'FEES',
  ]);
});

it('shows everything else after the three largest categories, however much that is', () => {
  // FEES is fourth, so its 5 joins the 1000 already stored as everything else. The resulting 1005
  // stays last although it is the largest value.
  const sums = { FEES: 5, GROCERIES: 120, HOUSING: 900, TRAVEL: 50, EVERYTHING_ELSE: 1000 };
  const identity = identityWithTransactions({ categoryWindowRollups: { [MAY]: sums } });
  expect(getSpendingCategoryV2Data(identity, may).map(({ value }) => value)).toEqual([900, 120, 50, 1005]);
});

it("draws a month's spending day by day, also for the last days of a longer month", () => {
  // In floating point 0.1 + 0.2 is slightly more than 0.3, so the expected 0.3 also proves that
  // the running total is rounded.
  const identity = identityWithTransactions({
    dailyRollups: { spending: { '2024-02-01-2024-02-29': { 1: 0.1, 3: 5.5, 2: 0.2 } } },
  });
  const february = [
    { date: '2024-02-01', ordinal: '1st', value: 0.1, cumulativeValue: 0.1 },
    { date: '2024-02-02', ordinal: '2nd', value: 0.2, cumulativeValue: 0.3 },
    { date: '2024-02-03', ordinal: '3rd', value: 5.5, cumulativeValue: 5.8 },
  ];
  expect(getCurrentMonthDailyCumulativeSpending(identity, { date: '2024-02-29' })).toEqual(february);
  // February has no 31st, yet the month before 31 March must be February and not March again.
  expect(getPreviousMonthDailyCumulativeSpending(identity, { date: '2024-03-31' })).toEqual(february);
  expect(getCurrentMonthDailyCumulativeSpending(identity, { date: '2024-03-31' })).toBeNull();
});

it('takes the spending of a month from the transactions when the cash flow says nothing', () => {
  // May has a cash flow with spending 0, so the 70 from the bucket is used. June has neither and
  // gives undefined.
  const identity = identityWithTransactions({
    cashFlowRollups: { monthly: { '2024-05-01': { spending: 0, earning: 10 } } },
    buckets: { ...buckets, all: bucket({ monthRollups: { '2024-05-01': { sum: 70 } } }) },
  });
  expect(getCurrentMonthSpending(identity, { date: '2024-05-17' })).toBe(70);
  expect(getCurrentMonthSpending(identity, { date: '2024-06-17' })).toBeUndefined();
});

it('tells merchants that were not asked for from none', () => {
  // The one merchant has no name and is dropped, which leaves an empty list. A window that ends a
  // day earlier has another key, so it counts as not read.
  const identity = identityWithTransactions({ topMerchants: { window: { [MAY]: [{ sum_amount: 3 }] } } });
  expect(getTopMerchantsInWindow(identity, may)).toEqual([]);
  expect(getTopMerchantsInWindow(identity, { ...may, endDate: '2024-05-30' })).toBeNull();
});

// An income of 0 is an answer and hides the annual one. 50000 a year is 4166.67 a month, rounded
// to 4167. A member who prefers the reported source but reported nothing gets null, not the
// projected 900.
it.each([
  [{ monthly_net_income: 0, annual_income: 50000 }, 0, 0],
  [{ annual_income: 50000 }, 4167, 4167],
  [{ annual_income: 50000, user_preferred_income_source: 'PROJECTED' }, 4167, 900],
  [{ user_preferred_income_source: 'USER_REPORTED' }, null, null],
  [{}, null, 900],
])('takes the income of %j from the source that the member prefers', (financial_profile, reported, estimated) => {
  const identity = identityWithTransactions(
    { monthlyEstimates: { '2024-05-01': { earning: 900 } } },
    { profiles: { financial_profile } },
  );
  expect(getUserReportedMonthlyEarning(identity)).toBe(reported);
  expect(getMonthlyEstimatedEarning(identity, { date: '2024-05-17' })).toBe(estimated);
});

it('knows whether the list on screen can grow', () => {
  const one: YodleeTransaction = { id: '1', amount: 1, date: '2024-05-01' };
  const profiles = {
    yodlee_profile: { provider_accounts: [{ provider_account_state: { id: 'a' }, accounts: [{ id: '1' }] }] },
  };
  const identityOf = (all: Partial<TransactionBucket>, viewList: YodleeTransaction[]) =>
    identityWithTransactions({ buckets: { ...buckets, all: bucket(all) }, viewList }, { profiles });

  // With no transactions supplied, more can still come.
  expect(getCanShowMoreTransactions(identityWith({ profiles }))).toBe(true);
  expect(getCanShowMoreTransactions(identityOf({ transactions: [one] }, [one]))).toBe(true);
  // The last page was reached, but the screen shows none of the one stored transaction, so the
  // list can still grow.
  expect(getCanShowMoreTransactions(identityOf({ transactions: [one], lastPageReached: true }, []))).toBe(true);
  expect(getCanShowMoreTransactions(identityOf({ transactions: [one], lastPageReached: true }, [one]))).toBe(false);
  // An empty list proves nothing until the last page has been reached.
  expect(getHasNoTransactionsForCurrentFilter(identityOf({}, []))).toBe(false);
  expect(getHasNoTransactionsForCurrentFilter(identityOf({ lastPageReached: true }, []))).toBe(true);
});

it('asks again for the sums that a merchant category rule changes', () => {
  // By default a transaction already carries the rule's new category and the one it had before, so
  // the sums of both are out of date.
  const paid = (id: string, date: string, more?: Partial<YodleeTransaction>) => [
    id,
    { id, date, amount: 1, canonical_merchant_name: 'Cafe', category: 'FEES', previousCategory: 'TRAVEL', ...more },
  ];
  const identity = identityWithTransactions({
    allTransactionsById: Object.fromEntries([
      paid('a', '2024-04-30'),
      paid('b', '2024-03-31'),
      paid('c', '2024-05-01'),
      paid('own choice', '2024-01-01', { category_override: 'HEALTH' }),
      paid('elsewhere', '2024-02-01', { canonical_merchant_name: 'Shop' }),
    ]),
  });
  // `own choice` is left out because the member set its category, and `elsewhere` because of its
  // merchant. That is why January and February are not in the results.
  const rule = { transactionId: 'a', canonicalMerchantName: 'Cafe', category: 'FEES', previousCategory: 'TRAVEL' };
  const categories = ['TRAVEL', 'FEES'];
  expect(getMonthsWithCategoriesForRollupsAfterMerchantCategoryRule(identity, rule)).toEqual({
    '2024-03-01': { categories },
    '2024-04-01': { categories },
    '2024-05-01': { categories },
  });
  // One range spans all affected months. It starts in March although the April transaction comes
  // first, so the range can't rely on the order of the transactions.
  const range = { dayInStartMonth: '2024-03-01', dayInEndMonth: '2024-05-01' };
  expect(getMonthsByCategoryForRollupsAfterMerchantCategoryRule(identity, rule)).toEqual({
    FEES: range,
    TRAVEL: range,
  });
});
