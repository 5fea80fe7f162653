/*
 * Tests the transactions reducers through a real test store: each case dispatches finished actions
 * in order and looks at the state they leave. The first cases cover the filter in view, buckets
 * that hold only sums, and the undoing of a merchant rule; the rest cover the sums by month, day,
 * window and category. The clock stands still in all of them, because what counts as the current
 * month decides several results.
 */
import { createTestStore } from '@/testing/createTestStore';
import * as actions from '../../actions';
import type { Action } from '../../core';
import { distrustTransactions } from '../../distrustTransactions';
import type { TransactionsFilter, YodleeTransaction } from '../../types';

// Months count from 0, so this is 15 March 2024. At noon the date is the same in UTC for time
// zones less than twelve hours away from it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 15, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * Makes a new store on each call, so states compared within one test share nothing but the actions
 * passed in.
 */
const stateAfter = (...done: Action[]) => {
  const store = createTestStore();
  for (const action of done) store.dispatch(action);
  return store.getState().identity.yodlee.transactions;
};

/**
 * A reply with a first page of a list. The rows are cast, so a test names only the fields it
 * needs; without a filter the page belongs to the list of everything.
 */
const page = (transactions: Partial<YodleeTransaction>[], filter: TransactionsFilter = {}) =>
  actions.getTransactions.success({
    payload: { offset: 0, limit: 50, results_set_token: 'a', transactions: transactions as YodleeTransaction[] },
    meta: { filter, limit: 50, offset: 0 },
  });

// Of two known keys only the account is kept. The same category passes in generation 2 and is
// dropped without a generation, where 'food' passes instead; a key that isn't known is dropped and
// leaves the empty filter.
it.each<[TransactionsFilter, number | undefined, TransactionsFilter]>([
  [{ category: 'GROCERIES', accountId: '7' }, 2, { accountId: '7' }],
  [{ category: 'GROCERIES' }, 2, { category: 'GROCERIES' }],
  [{ category: 'GROCERIES' }, undefined, {}],
  [{ category: 'food' }, undefined, { category: 'food' }],
  [{ colour: 'red' } as TransactionsFilter, 2, {}],
])('shows the list of one filter that it knows: %j in generation %s', (filter, generation, expected) => {
  expect(stateAfter(actions.setTransactionsFilter(filter, generation)).viewFilter).toEqual(expected);
});

it('takes no list for loaded of which only the sums have come, whatever changes', () => {
  const sums = actions.getTransactionsSpendingMonthly.success({
    payload: { '2024-03-01': 106 },
    meta: { filter: { category: 'HEALTH' } },
  });
  // A lastRequestCompleted of null marks the list as not loaded. It must stay so after
  // distrustTransactions, while the sum of 106 survives.
  expect(stateAfter(sums, distrustTransactions()).buckets.category.HEALTH).toMatchObject({
    monthRollups: { '2024-03-01': { sum: 106 } },
    lastRequestCompleted: null,
  });
});

it('undoes a refused rule for a merchant, and nothing else', () => {
  // 'constructor' is also a property that plain objects inherit, so a careless lookup by merchant
  // name would find something that was never stored. The third row shares its merchant with the
  // second but has a category of its own, which a rule must not change.
  const rows = [
    { id: '1', category: 'HEALTH', canonical_merchant_name: 'constructor' },
    { id: '2', category: 'HEALTH', canonical_merchant_name: 'Drugstore' },
    { id: '3', category: 'TRAVEL', canonical_merchant_name: 'Drugstore', category_override: 'TRAVEL' },
  ].map((one) => ({ ...one, date: '2024-03-01', status: 'POSTED' }));
  // Start, success and fail get the same meta, and previousCategory says where a refused rule puts
  // the rows back.
  const ruleFor = (transactionId: string, canonicalMerchantName: string) => ({
    meta: { transactionId, canonicalMerchantName, category: 'GROCERIES', previousCategory: 'HEALTH' },
  });
  // Both category lists are loaded, GROCERIES as an empty one, so that rows can be seen leaving
  // one and entering the other. The first rule is confirmed, the second only begun.
  const begun = [
    page(rows),
    page(rows.slice(0, 2), { category: 'HEALTH' }),
    page([], { category: 'GROCERIES' }),
    actions.createMerchantCategoryRule.start(ruleFor('1', 'constructor')),
    actions.createMerchantCategoryRule.success(ruleFor('1', 'constructor')),
    actions.createMerchantCategoryRule.start(ruleFor('2', 'Drugstore')),
  ];
  const show = (...done: Action[]) => {
    const { allTransactionsById, buckets, viewList } = stateAfter(...done);
    const { HEALTH, GROCERIES } = buckets.category;
    // The list in view and the transactions by id hold the same rows, so a change made to only one
    // of them fails here.
    expect(viewList.map(({ id }) => allTransactionsById[id])).toEqual(viewList);
    return [viewList.map((one) => one.category), HEALTH?.transactions.length, GROCERIES?.transactions.length];
  };
  // Both rules show before the second is confirmed: HEALTH is empty, GROCERIES has two rows and
  // the override stays TRAVEL.
  expect(show(...begun)).toEqual([['GROCERIES', 'GROCERIES', 'TRAVEL'], 0, 2]);
  // The refusal moves back the Drugstore row alone, which leaves one row in each list; the
  // confirmed rule stands.
  expect(show(...begun, actions.createMerchantCategoryRule.fail(ruleFor('2', 'Drugstore')))).toEqual([
    ['GROCERIES', 'HEALTH', 'TRAVEL'],
    1,
    1,
  ]);
});

describe('sums', () => {
  const cashFlow = (filter?: TransactionsFilter) =>
    actions.getTransactionsMonthCashFlow.success({
      payload: { spending: 20.1, earning: 5 },
      meta: { dayInTargetMonth: '2024-03-10', filter },
    });

  it('keeps the cash flow of a month for everything, and its spending for other filters', () => {
    // The filtered replies come after the unfiltered one, so they would overwrite cashFlowRollups
    // if they were let through.
    const state = stateAfter(cashFlow(), cashFlow({ merchantName: 'constructor' }), cashFlow({ category: 'HEALTH' }));
    expect(state.cashFlowRollups).toEqual({ monthly: { '2024-03-01': { spending: 20.1, earning: 5 } } });
    expect(state.buckets).toMatchObject({
      all: { transactions: [], monthRollups: { '2024-03-01': { sum: 20.1 } } },
      merchantName: { constructor: { monthRollups: { '2024-03-01': { sum: 20.1 } } } },
      category: {},
    });
    // Repeated on a new store, where no earlier reply has made any bucket.
    expect(stateAfter(cashFlow({ category: 'HEALTH' })).buckets.category).toEqual({});
  });

  it('keeps what is pending in the sums of this month when those of all months come without', () => {
    const months = actions.getTransactionsCashFlowMonthly.success({
      payload: { '2024-02-01': { spending: 8, earning: 9 }, '2024-03-01': { spending: 12, earning: 5 } },
      meta: {},
    });
    const february = { '2024-02-01': { spending: 8, earning: 9 } };
    const sumsAfter = (...done: Action[]) => stateAfter(...done).cashFlowRollups.monthly;
    // The single month came first with 20.1, so the 12 for March is passed over while February is
    // taken. In the other order of things, with nothing stored, March gets the 12.
    expect(sumsAfter(cashFlow(), months)).toEqual({ ...february, '2024-03-01': { spending: 20.1, earning: 5 } });
    expect(sumsAfter(months)).toEqual({ ...february, '2024-03-01': { spending: 12, earning: 5 } });
  });

  it('counts income as such', () => {
    const { buckets, categoryRollups } = stateAfter(
      actions.getTransactionsSpendingMonthly.success({
        payload: { '2024-02-01': -1200, '2024-03-01': 0 },
        meta: { filter: { category: 'INCOME' } },
      }),
    );
    // toEqual tells 0 from -0, so this also checks that an income of 0 isn't negated.
    expect(categoryRollups).toEqual({ '2024-02-01': { INCOME: 1200 }, '2024-03-01': { INCOME: 0 } });
    expect(buckets.category.INCOME?.monthRollups).toEqual({ '2024-02-01': { sum: 1200 }, '2024-03-01': { sum: 0 } });
  });

  // Today is 15 March: a window from the first of the month counts as a month if it reaches today
  // or the month's last day. The last two rows end well but start in an earlier month.
  it.each([
    ['2024-03-01', '2024-03-31', true],
    ['2024-03-01', '2024-03-15', true],
    ['2024-03-01', '2024-03-14', false],
    ['2024-03-05', '2024-03-31', false],
    ['2024-02-01', '2024-02-29', true],
    ['2024-01-01', '2024-03-15', false],
    ['2024-01-01', '2024-02-29', false],
  ])('takes the window from %s to %s for a month: %s', (startDate, endDate, isMonth) => {
    const { buckets, categoryWindowRollups } = stateAfter(
      actions.getCategoryWindowRollups.success({
        payload: { window: [{ category_v2: 'HEALTH', sum_amount: 7 }] },
        meta: { startDate, endDate },
      }),
    );
    expect(categoryWindowRollups[`${startDate}-${endDate}`]).toMatchObject({ HEALTH: 7, FEES: 0 });
    // The reply names one category, yet a month sets the sums of all 11 spending categories, those
    // at 0 included.
    expect(Object.keys(buckets.category)).toHaveLength(isMonth ? 11 : 0);
    expect(buckets.category.HEALTH?.monthRollups).toEqual(isMonth ? { [startDate]: { sum: 7 } } : undefined);
  });

  it('leave nothing out that was spent in categories which only the server knows', () => {
    const { categoryWindowRollups } = stateAfter(
      actions.getCategoryWindowRollups.success({
        payload: { window: ['PETS', 'HOBBIES'].map((name) => ({ category_v2: name as 'OTHER', sum_amount: 7 })) },
        meta: { startDate: '2024-03-01', endDate: '2024-03-31' },
      }),
      actions.updateCategoryWindowRollups({ category: 'PETS', amount: -2, date: '2024-03-10' }),
    );
    const [sums = {}] = Object.values(categoryWindowRollups);
    // 7 and 7 from the reply and -2 from the update all land in one entry, which makes 12.
    expect(Object.entries(sums).filter(([, amount]) => amount)).toEqual([['EVERYTHING_ELSE', 12]]);
  });

  it('keeps daily spending by month, and estimates beside each other', () => {
    // The 31st has no counterpart in February, so this also checks that a month back ends on 29
    // February.
    const march = { dayInTargetMonth: '2024-03-31' };
    const state = stateAfter(
      actions.getDailyTransactionsCashFlow.success({
        payload: { spending_target_month: { '2024-03-10': 5 }, spending_prior_month: { '2024-02-29': 6 } },
        meta: march,
      }),
      actions.getMonthlyEstimatedIncome.success({ payload: { estimated_income: 100 }, meta: march }),
      actions.getCashFlowProjection.success({ payload: { projected_earning: 90 }, meta: march }),
    );
    // toMatchObject, because the days without spending are there as zeros too.
    expect(state.dailyRollups.spending).toMatchObject({
      '2024-03-01-2024-03-31': { 10: 5 },
      '2024-02-01-2024-02-29': { 29: 6 },
    });
    expect(state.monthlyEstimates).toEqual({ '2024-03-01': { income: 100, earning: 90 } });
  });

  it('have an entry for each day so far, though the server leaves out those without spending', () => {
    const { spending = {} } = stateAfter(
      actions.getDailyTransactionsCashFlow.success({
        payload: { spending_target_month: { '2024-03-02': 5 }, spending_prior_month: {} },
        meta: { dayInTargetMonth: '2024-03-04' },
      }),
      actions.getDailyAverageTransactionsCashFlow.success({
        payload: { average_spending_per_day: { 30: 7 } },
        meta: { dayInStartMonth: '2023-12-01', dayInEndMonth: '2024-02-29' },
      }),
    ).dailyRollups;
    // toEqual shows that nothing is filled in after the 4th, the day that was asked for.
    expect(spending['2024-03-01-2024-03-31']).toEqual({ 1: 0, 2: 5, 3: 0, 4: 0 });
    expect(Object.keys(spending['2024-02-01-2024-02-29'])).toHaveLength(29);
    // Number keys are listed in ascending order, so the slice holds days 29, 30 and 31. Day 31 is
    // there although the window ends on 29 February.
    expect(Object.values(spending['2023-12-01-2024-02-29']).slice(28)).toEqual([0, 7, 0]);
  });
});
