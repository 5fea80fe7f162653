/*
 * Checks the plain functions behind transactions and spending: finding buckets, settling
 * categories, judging filters, predicting bills and preparing charts. Two builders fill in the
 * required fields, so each test spells out only what it is about. The dates are fixed, with
 * today's date passed in where it matters, so the results don't depend on when the tests run.
 */
import type { TransactionBucket, TransactionBuckets, TransactionsFilter, YodleeTransaction } from '../types';
import {
  createPredictedBills,
  formatTick,
  getAllTransactionsFromBuckets,
  getFuturePredictedBills,
  getMonthSpendingDataByDate,
  getMonthSpendingDataByDay,
  getRollupWindowDates,
  getRoundedTickValue,
  getTransactionData,
  getTransactionSignedAmount,
  isValidTransactionsFilter,
  mergeTransactionCategory,
  sortSpendingCategoryData,
} from '.';

/**
 * `more` is spread last and so replaces the defaults.
 */
const transaction = (id: string, more: Partial<YodleeTransaction> = {}): YodleeTransaction => ({
  id,
  amount: 10,
  date: '2020-02-29',
  ...more,
});
const bucketOf = (...transactions: YodleeTransaction[]): TransactionBucket => ({
  transactions,
  monthRollups: {},
  lastPageReached: false,
  lastRequestCompleted: null,
  needsRefresh: false,
});

describe('buckets', () => {
  // Transaction '2' is in two buckets on purpose; the test for duplicates depends on it.
  const buckets: TransactionBuckets = {
    category: { FEES: bucketOf(transaction('1'), transaction('2')) },
    tag: {},
    merchantName: { 'Amazon.com': bucketOf(transaction('2'), transaction('3')) },
    accountId: {},
  };

  // With both fields given, the category decides and the merchant is ignored. 'constructor' is a
  // name that plain objects inherit, so a lookup that accepted inherited properties would return a
  // function instead of nothing.
  it.each([
    [{ merchantName: 'Amazon.com' }, ['2', '3']],
    [{ category: 'FEES', merchantName: 'Amazon.com' }, ['1', '2']],
    [{ merchantName: 'constructor' }, undefined],
    [{ include_qh_disabled: true }, undefined],
    [{}, undefined],
    [undefined, undefined],
  ])('finds the one of %j', (filter, ids) => {
    expect(getTransactionData({ buckets }, filter)?.transactions.map(({ id }) => id)).toEqual(ids);
  });

  it('gives each transaction once', () => {
    // '2' appears once, at the place where it was first met.
    expect(getAllTransactionsFromBuckets(buckets).map(({ id }) => id)).toEqual(['1', '2', '3']);
  });
});

it('writes money that went out with a minus', () => {
  expect(getTransactionSignedAmount(transaction('1', { base_type: 'DEBIT' }))).toBe('-$10.00');
  // Passing false leaves off the cents. Money that came in gets no plus sign.
  expect(getTransactionSignedAmount(transaction('1', { base_type: 'CREDIT' }), false)).toBe('$10');
});

it('keeps one generation of categories', () => {
  const old = transaction('1', { category: 'food', category_override: 'bill' });
  // toEqual treats a key set to undefined like one that is absent, so it doesn't matter which way
  // the newer fields are cleared.
  expect(mergeTransactionCategory({ ...old, category_v2: '', merchant_category_v2_override: 'TRAVEL' })).toEqual(old);
  // A newer category replaces the old one and takes the old override with it; otherwise 'bill'
  // would still override FEES.
  expect(mergeTransactionCategory({ ...old, category_v2: 'FEES' })).toMatchObject({
    category: 'FEES',
    category_override: undefined,
  });
});

// The same category filter is valid in generation 2 but not in 1. Two fields at once are refused,
// and so is an unknown field, which needs the cast to get past the type.
it.each<[TransactionsFilter, number, boolean]>([
  [{}, 1, true],
  [{ category: 'FEES' }, 2, true],
  [{ category: 'FEES' }, 1, false],
  [{ category: 'FEES', accountId: '1' }, 2, false],
  [{ merchant: 'x' } as TransactionsFilter, 2, false],
])('tells whether %j is a filter of generation %s', (filter, generation, isValid) => {
  expect(isValidTransactionsFilter(filter, generation)).toBe(isValid);
});

it("expects last month's payments again, on the last day where the month is shorter", () => {
  const paid = [
    transaction('december', { date: '2019-12-31' }),
    transaction('last day', { date: '2020-01-31' }),
    transaction('early', { date: '2020-01-02' }),
    transaction('hidden', { date: '2020-01-15', tags: ['ignored'] }),
    transaction('once', { date: '2020-01-15', tags: ['not_recurring'] }),
  ];
  // Seen from 10 February, only January counts, so December drops out, as do the two payments with
  // excluding tags. 31 January becomes 29 February, the last day of that month in a leap year.
  const bills = createPredictedBills(paid, '2020-02-10');
  expect(bills.map((bill) => [bill.id, bill.next_bill_date])).toEqual([
    ['last day', '2020-02-29'],
    ['early', '2020-02-02'],
  ]);
  // Of the two bills, the one for 2 February is already past on the 10th.
  expect(getFuturePredictedBills(paid, '2020-02-10').map(({ id }) => id)).toEqual(['last day']);
});

it('adds up a month exactly, in the order of its days', () => {
  // Plain addition would make 0.1 + 0.2 come out as 0.30000000000000004 and fail this comparison.
  expect(getMonthSpendingDataByDay({ 10: 5.5, 1: 0.1, 2: 0.2 })).toEqual([
    { dayInMonth: 1, value: 0.1, cumulativeValue: 0.1 },
    { dayInMonth: 2, value: 0.2, cumulativeValue: 0.3 },
    { dayInMonth: 10, value: 5.5, cumulativeValue: 5.8 },
  ]);
  // Date keys keep the order they were written in, here the 12th before the 1st, so the result
  // depends on sorting.
  expect(getMonthSpendingDataByDate({ '2024-03-12': 1, '2024-03-01': 2 }).map(({ ordinal }) => ordinal)).toEqual([
    '1st',
    '12th',
  ]);
});

// Three positive amounts are returned without a rest, and zero and negative ones are dropped. From
// four on, everything after the third goes into the rest, even what isn't positive: 1 + 0 - 1
// gives 0, which is still listed.
it.each([
  [
    [5, 3, 1, 0, -2],
    [5, 3, 1],
  ],
  [
    [1, 2, 3, 4, 0, -1],
    [4, 3, 2, 0],
  ],
  [[0, 0], []],
])('cuts the categories %j to the largest and a rest', (values, expected) => {
  const categories = values.map((value, index) => ({ category: String(index), value }));
  expect(sortSpendingCategoryData(categories).map(({ value }) => value)).toEqual(expected);
});

// The step grows tenfold while the value is more than a hundred steps. 1000 keeps a step of 10,
// 4567 gets 100 and becomes 4500, and 10001 gets 1000 and becomes 10000. Zero and values below ten
// skip the rounding.
it.each([
  [0, 4000],
  [7, 7],
  [1000, 1000],
  [1001, 1000],
  [1234.56, 1200],
  [4567, 4500],
  [10001, 10000],
])('rounds the top of an axis, %s, to %s', (value, top) => {
  expect(getRoundedTickValue(value)).toBe(top);
});

it('labels an axis briefly', () => {
  // The unit is the first that brings the number below 1000: two million would be 2000K, so it
  // becomes 2M.
  expect([950, 1500, 2e6].map(formatTick)).toEqual(['950', '1.5K', '2M']);
});

it('reads back the days of a window only from a window', () => {
  expect(getRollupWindowDates('2020-03-01-2020-03-31')).toEqual({ startDate: '2020-03-01', endDate: '2020-03-31' });
  // A single day isn't half a window: both ends are null unless the whole key matches.
  expect(getRollupWindowDates('2020-03-01')).toEqual({ startDate: null, endDate: null });
});
