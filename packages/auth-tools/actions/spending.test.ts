/*
 * Checks the spending questions against a simulated backend: how sums are keyed, when an answer is
 * shared, which sign income has, and that a missing day stops a question early. Each test makes
 * its own requests with `createTestRequests`, so recorded operations don't mix.
 */
import { createSettledMoney } from 'sandbox/members/sampleMoney';
import { createTestRequests } from '@/testing/createTestRequests';
import type { RequestAction } from '../core';
import { addMonths, toDay } from '../days';
import type { TransactionsFilter } from '../types';
import {
  getCategoryWindowRollups,
  getDailyAverageTransactionsCashFlow,
  getDailyTransactionsCashFlow,
  getTransactionsMonthCashFlow,
  getTransactionsSpendingMonthly,
} from './spending';

it('keys the sums of two months by their days, and takes no missing reply for two without any', async () => {
  const { dispatch } = createTestRequests({
    graphql: {
      financialTransactionsSpendingByDateForMonth: {
        spendingByDayOfTheMonthForPriorMonth: [{ dayOfTheMonth: 28, amount: 7 }],
        spendingByDayOfTheMonthForTargetMonth: [{ dayOfTheMonth: 1, amount: 5 }],
      },
    },
  });
  // The day is chosen on purpose: 31 March less a month must land in February, which has no 31st.
  // Day 28 then becomes '2021-02-28', and day 1 of the target month '2021-03-01'.
  await expect(dispatch(getDailyTransactionsCashFlow({ dayInTargetMonth: '2021-03-31' }))).resolves.toEqual({
    spending_prior_month: { '2021-02-28': 7 },
    spending_target_month: { '2021-03-01': 5 },
  });

  // A null reply must fail, since an empty record would read as a month in which nothing was
  // spent.
  const broken = createTestRequests({ graphql: { financialTransactionsSpendingByDateForMonth: null } });
  const answer = broken.dispatch(getDailyTransactionsCashFlow({ dayInTargetMonth: '2021-03-31' }));
  await expect(answer).rejects.toThrow('The reply holds no sums');
});

it('shares an answer among those who ask the same in one go, and only among them', async () => {
  const { dispatch, operations } = createTestRequests({ member: { money: createSettledMoney() } });
  const ask = () => dispatch(getDailyTransactionsCashFlow({ dayInTargetMonth: '2021-03-31' }));
  // Both are dispatched before either has an answer, so one operation serves the two.
  const [first, second] = await Promise.all([ask(), ask()]);
  expect(second).toEqual(first);
  expect(operations).toHaveLength(1);
  // The earlier answer has settled by now, so asking again costs a second operation.
  await ask();
  expect(operations).toHaveLength(2);
});

it('counts income only where it is asked for', async () => {
  const { dispatch } = createTestRequests({ member: { money: createSettledMoney() } });
  // Two months in a row, both before the current one, hence the two sums expected below.
  const months = { dayInStartMonth: addMonths(toDay(), -2), dayInEndMonth: addMonths(toDay(), -1) };
  const sums = async (filter?: TransactionsFilter) =>
    Object.values(await dispatch(getTransactionsSpendingMonthly({ ...months, filter })));
  expect(await sums()).toEqual([expect.any(Number), expect.any(Number)]);
  expect((await sums()).every((sum) => sum > 0)).toBe(true);
  // Spending counts as positive and income as negative, so the sign shows which of them was
  // summed.
  expect((await sums({ category: 'INCOME' })).every((sum) => sum < 0)).toBe(true);
});

// The last two cases give one day of the two, so that each end of a range is seen to be required.
// The complaint comes while the variables are being built, before any operation is sent.
it.each<[RequestAction, string]>([
  [getTransactionsMonthCashFlow({}), 'no day in target month supplied'],
  [getDailyAverageTransactionsCashFlow({ dayInStartMonth: '2021-01-01' }), 'no day in start or end month supplied'],
  [getCategoryWindowRollups({ endDate: '2021-01-31' }), 'no start or end date supplied'],
])('asks nothing without its days: $actionName', async (request, complaint) => {
  const { dispatch, operations } = createTestRequests();
  await expect(dispatch(request)).rejects.toThrow(complaint);
  expect(operations).toEqual([]);
});
