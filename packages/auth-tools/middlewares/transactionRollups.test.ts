/*
 * Checks that the sums of spending and cash flow follow a member's changes. The table test sends
 * finished actions through the rollup middlewares, with `record` catching every request, and
 * compares both the sums adjusted in place and the exact requests in their order. The second test
 * uses a sandbox server instead: after each change it takes the sums from the store, reads them
 * all again and expects no difference. It covers sums read while a change is on its way, an answer
 * that gets lost and an account that is hidden.
 */
import { createSettledMoney } from 'sandbox/members/sampleMoney';
import type { AppMiddleware } from '@/store/state';
import { createTestRequests } from '@/testing/createTestRequests';
import { createTestStore } from '@/testing/createTestStore';
import * as actions from '../actions';
import { createAsyncMiddleware, type RequestAction } from '../core';
import { distrustTransactions } from '../distrustTransactions';
import { getTransactionRollupsForFilter, getTransactionsView, getViewFilter } from '../selectors';
import { identityWithTransactions } from '../selectors/testIdentity';
import type { YodleeTransaction } from '../types';
import {
  transactionsBulkMiddleware,
  transactionsPaginationMiddleware,
  transactionsRecategorizationMiddleware,
} from './transactionList';
import {
  refetchBaseRollups,
  transactionRollupsMiddleware,
  transactionsResyncMiddleware,
  transactionsTopSpendingMiddleware,
} from './transactionRollups';

// Month 2 is March, in local time. From the 31st, a month back is 28 February, which the expected
// requests below contain.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 31, 12) }));
afterEach(() => jest.useRealTimers());

const groceries: YodleeTransaction = {
  id: 't1',
  amount: 12.5,
  base_type: 'DEBIT',
  date: '2026-03-30',
  category: 'GROCERIES',
  canonical_merchant_name: 'Green Basket',
};
/**
 * The earlier version was 2.4 at the Drugstore on 10 February. That day lies in SPRING but not in
 * MARCH, so the edit takes 2.4 off the merchant there and leaves HEALTH in March as it is.
 */
const edit = {
  transactionId: 't1',
  amount: 12.5,
  category: 'GROCERIES',
  date: '2026-03-30',
  merchantName: 'Green Basket',
  type: 'DEBIT',
  previousAmount: 2.4,
  previousCategory: 'HEALTH',
  previousDate: '2026-02-10',
  previousMerchantName: 'Drugstore',
  previousType: 'DEBIT',
} as const;
/**
 * Only the tag `ignored` changes sums. The action carries no amount, so the middlewares look the
 * transaction up by its id in `allTransactionsById`.
 */
const hiding = { transactionId: 't1', tag: 'ignored' };

const MARCH = '2026-03-01-2026-03-31';
/**
 * Ends before today and not on a month's last day, so `findWindows` passes over it: no expected
 * request names it.
 */
const UP_TO_YESTERDAY = '2026-03-01-2026-03-30';
const SPRING = '2026-02-01-2026-03-31';
/**
 * What `refetchBaseRollups` asks for, in its order. The average covers the three full months
 * before March, and thirty days back from 31 March is 1 March.
 */
const THIS_MONTH = [
  'getDailyTransactionsCashFlow 2026-03-31',
  'getTransactionsMonthCashFlow 2026-03-31',
  'getDailyAverageTransactionsCashFlow  2025-12-01 2026-02-28',
  'getCategoryWindowRollups 2026-03-01 2026-03-31',
  'getTopMerchants 2026-03-01 2026-03-31 20',
  'getCashFlowProjection 2026-03-31',
];
const spendingOf = (month: string) => `getTransactionsSpendingMonthly ${month} ${month}`;

// Without `march` or `spring` an example expects those sums unchanged. Creating 12.5 at Green
// Basket turns 0.2 into 12.7, and hiding it gives 0.2 - 12.5 = -12.3. A merchant whose sum falls
// to nothing leaves the list, as the Drugstore does with 2.4 - 2.4. Deleting a hidden transaction
// changes no sum, yet the requests still go out.
it.each([
  {
    name: 'created',
    action: actions.createTransaction.success({ payload: groceries }),
    march: { GROCERIES: 12.7, HEALTH: 2.4 },
    spring: { 'Green Basket': 12.7, Drugstore: 2.4 },
    requests: [spendingOf('2026-03-01'), ...THIS_MONTH],
  },
  {
    name: 'created two months ago',
    action: actions.createTransaction.success({ payload: { ...groceries, date: '2026-01-31' } }),
    requests: [spendingOf('2026-01-01')],
  },
  {
    name: 'deleted in the last month',
    action: actions.deleteTransaction.success({ payload: { ...groceries, amount: 0.2, date: '2026-02-28' } }),
    spring: { Drugstore: 2.4 },
    requests: [
      spendingOf('2026-02-01'),
      'getTransactionsMonthCashFlow 2026-02-28',
      'getDailyTransactionsCashFlow 2026-02-28',
      'getDailyAverageTransactionsCashFlow  2025-12-01 2026-02-28',
    ],
  },
  {
    name: 'income of an earlier month',
    action: actions.createTransaction.success({
      payload: { ...groceries, date: '2025-12-31', base_type: 'CREDIT', category: 'INCOME' },
    }),
    requests: ['getTransactionsMonthCashFlow 2025-12-01', 'getCashFlowProjection 2026-03-31'],
  },
  {
    name: 'hidden with its account',
    action: actions.updateFinancialAccountVisibility.success({ meta: { id: 'a1', qhEnabled: false } }),
    requests: [
      ...THIS_MONTH,
      'getTransactionsCashFlowMonthly 2025-12-01 2025-12-01',
      'getCategoryWindowRollups 2026-03-01 2026-03-31',
      'getTopMerchants 2026-02-01 2026-03-31 20',
    ],
  },
  {
    name: 'deleted while hidden',
    action: actions.deleteTransaction.success({ payload: { ...groceries, tags: ['ignored'] } }),
    requests: [spendingOf('2026-03-01'), ...THIS_MONTH],
  },
  {
    name: 'income',
    action: actions.createTransaction.success({ payload: { ...groceries, base_type: 'CREDIT', category: 'INCOME' } }),
    requests: THIS_MONTH,
  },
  {
    name: 'moved from the last month into this one',
    action: actions.editTransaction.success({ payload: groceries, meta: edit }),
    march: { GROCERIES: 12.7, HEALTH: 2.4 },
    spring: { 'Green Basket': 12.7 },
    requests: [
      spendingOf('2026-02-01'),
      spendingOf('2026-03-01'),
      'getTransactionsMonthCashFlow 2026-02-28',
      ...THIS_MONTH,
    ],
  },
  {
    name: 'hidden',
    action: actions.createTransactionTag.success({ meta: hiding }),
    march: { GROCERIES: -12.3, HEALTH: 2.4 },
    spring: { Drugstore: 2.4, 'Green Basket': -12.3 },
    requests: [spendingOf('2026-03-01'), ...THIS_MONTH],
  },
  {
    name: 'created at a place that is not among the first',
    action: actions.createTransaction.success({ payload: { ...groceries, canonical_merchant_name: 'Bike Shop' } }),
    march: { GROCERIES: 12.7, HEALTH: 2.4 },
    spring: { 'Bike Shop': 12.5, Drugstore: 2.4, 'Green Basket': 0.2 },
    requests: [spendingOf('2026-03-01'), 'getTopMerchants 2026-02-01 2026-03-31 20', ...THIS_MONTH],
  },
])('changes the sums at once and asks for new ones: $name', (example) => {
  const requests: string[] = [];
  // Stands first in the chain and keeps requests from going further, so the sums can change only
  // through the adjustments made in place. Other actions pass.
  const record: AppMiddleware = () => (next) => (action) => {
    const { actionName, actionCreatorArgs } = action as unknown as RequestAction;
    if (!actionCreatorArgs) return next(action);
    // Empty values are dropped, so a `filter` of undefined leaves no trace in the text. `Object()`
    // allows for creators that were called without an argument.
    requests.push([actionName, ...Object.values(Object(actionCreatorArgs[0])).filter(Boolean)].join(' '));
    return undefined;
  };
  // The stored keys decide what is asked for again. December has a monthly cash flow, so income on
  // 31 December reads that month once more; January has none, so a change there asks for spending
  // alone.
  const identity = identityWithTransactions({
    allTransactionsById: { t1: groceries },
    cashFlowRollups: { monthly: { '2025-12-01': { earning: 1, spending: 1 } } },
    categoryWindowRollups: { [MARCH]: { GROCERIES: 0.2, HEALTH: 2.4 }, [UP_TO_YESTERDAY]: {} },
    topMerchants: {
      window: {
        [SPRING]: [
          { canonical_merchant_name: 'Drugstore', sum_amount: 2.4 },
          { canonical_merchant_name: 'Green Basket', sum_amount: 0.2 },
        ],
      },
    },
  });
  // The order shows in `requests`. `transactionRollupsMiddleware` asks before it passes the action
  // on, so monthly spending comes first; the merchants of an incomplete window come before the
  // requests for the current month.
  const store = createTestStore({ identity }, [
    record,
    transactionRollupsMiddleware,
    transactionsResyncMiddleware,
    transactionsTopSpendingMiddleware,
  ]);
  // These actions have no `requestStartTime`, which counts as Infinity, so no earlier reading can
  // hold the change already and the sums are adjusted rather than read again.
  store.dispatch(example.action);

  const { categoryWindowRollups, topMerchants } = store.getState().identity.yodlee.transactions;
  // Pairs in an array keep the ranking, so the merchants must match in order as well as in amount.
  const merchants = topMerchants.window?.[SPRING]?.map((one) => [one.canonical_merchant_name, one.sum_amount]);
  expect(categoryWindowRollups[MARCH]).toEqual(example.march ?? { GROCERIES: 0.2, HEALTH: 2.4 });
  expect(merchants).toEqual(Object.entries(example.spring ?? { Drugstore: 2.4, 'Green Basket': 0.2 }));
  expect(requests).toEqual(example.requests);
});

it('agrees with the server after each change', async () => {
  // The last thirty days begin in the last month.
  jest.setSystemTime(new Date(2026, 4, 15, 12));
  const money = createSettledMoney();
  const { apolloClient } = createTestRequests({ member: { money } });
  const { dispatch, getState } = createTestStore({ identity: { isSignedIn: true, current: { id: 'm1' } } }, [
    createAsyncMiddleware({ IdentitySDK: {} as never, identityApp: 'app', apolloClient }),
    transactionsPaginationMiddleware,
    transactionRollupsMiddleware,
    transactionsBulkMiddleware,
    transactionsRecategorizationMiddleware,
    transactionsResyncMiddleware,
    transactionsTopSpendingMiddleware,
  ]);
  // Longer than the 500 ms for which the mocked mutation below holds back its answer.
  const settle = () => jest.advanceTimersByTimeAsync(1000);
  const getSums = () => {
    const { categoryWindowRollups, topMerchants, cashFlowRollups, dailyRollups } =
      getState().identity.yodlee.transactions;
    const months = getTransactionRollupsForFilter(getState().identity);
    return { categoryWindowRollups, topMerchants, cashFlowRollups, dailyRollups, months };
  };
  // Beyond the usual sums it reads a window over April and May, and May's spending for the filter
  // on screen, so that both are in the store and have to be kept in step.
  const refetch = () => {
    refetchBaseRollups(dispatch);
    dispatch(actions.getCategoryWindowRollups({ startDate: '2026-04-01', endDate: '2026-05-31' }));
    const month = { dayInStartMonth: '2026-05-01', dayInEndMonth: '2026-05-01' };
    dispatch(actions.getTransactionsSpendingMonthly({ ...month, filter: getViewFilter(getState().identity) }));
  };
  // The first `settle` lets the middlewares finish their own work. The sums must be taken before
  // `refetch`, or the server's answers would be compared with themselves.
  const expectAgreement = async () => {
    await settle();
    const sums = getSums();
    refetch();
    await settle();
    expect(sums).toEqual(getSums());
  };

  // Windows are adjusted or read again only if they are stored, so the first reading has to come
  // before any change.
  refetch();
  dispatch(actions.getNextTransactionsPage());
  await settle();
  const list = () => getTransactionsView(getState().identity);
  const [first, second, third] = list().filter((one) => one.category === 'RESTAURANTS');
  if (!first || !second || !third) throw new Error('The sample has too few transactions');

  dispatch(actions.deleteTransaction({ transactionId: first.id }));
  await expectAgreement();
  dispatch(actions.createTransactionTag({ transactionId: second.id, tag: 'ignored' }));
  await expectAgreement();
  dispatch(
    actions.createMerchantCategoryRule({
      transactionId: third.id,
      canonicalMerchantName: third.canonical_merchant_name ?? '',
      category: 'TRAVEL',
      previousCategory: 'RESTAURANTS',
    }),
  );
  await expectAgreement();

  // The sums are read while it is on its way: once the server has it, though it hasn't said so yet, or before.
  const { mutate } = apolloClient;
  // With true the sums read in between hold the new 12.5 already, and adding it once more would
  // count it twice. With false they lack it. The middleware can't tell the two apart: it sees that
  // a reading arrived after the request had started, and reads the windows again.
  for (const isSaved of [true, false]) {
    // Replaces a single mutation. Inside, the `mutate` taken beforehand is called, since
    // `apolloClient.mutate` is the mock by now.
    jest.spyOn(apolloClient, 'mutate').mockImplementationOnce(async (mutation) => {
      const answer = isSaved && (await mutate(mutation));
      refetch();
      await new Promise((resolve) => setTimeout(resolve, 500));
      return answer || mutate(mutation);
    });
    // 15 April is exactly thirty days before 15 May, so this lands on the first day of the
    // merchants' window and in the month before the current one.
    dispatch(
      actions.createTransaction({
        accountId: third.account_id ?? '',
        amount: 12.5,
        category: 'GROCERIES',
        date: '2026-04-15',
        merchantName: 'Green Basket',
        type: 'DEBIT',
      }),
    );
    await expectAgreement();
  }

  // The server has changed it, but its answer gets lost; then the member tries once more, with another amount.
  jest.spyOn(apolloClient, 'mutate').mockImplementationOnce(async (mutation) => {
    await mutate(mutation);
    throw new Error('No answer');
  });
  const [edited] = list().filter((one) => one.category === 'GROCERIES');
  // A filter without a category has sums of its own, which are read for each month beside those of
  // the whole list. The `refetch` that follows stores them.
  dispatch(actions.setTransactionsFilter({ merchantName: edited.canonical_merchant_name ?? '' }));
  refetch();
  await settle();
  // Both tries pass the values from before the first one. After the lost answer the server holds
  // 500, so on sums read since then the difference between 70 and `edited.amount` would be wrong.
  const tryToEdit = (amount: number) =>
    dispatch(
      actions.editTransaction({
        transactionId: edited.id,
        amount,
        category: 'GROCERIES',
        date: edited.date,
        merchantName: edited.canonical_merchant_name ?? '',
        type: 'DEBIT',
        previousAmount: edited.amount,
        previousCategory: 'GROCERIES',
        previousDate: edited.date,
        previousMerchantName: edited.canonical_merchant_name ?? '',
        previousType: 'DEBIT',
      }),
    );
  // The rejection gets its handler before the clock moves. Awaited one after the other, the edit
  // could wait for a clock that stands still.
  await Promise.all([expect(tryToEdit(500)).rejects.toThrow('No answer'), settle()]);
  dispatch(distrustTransactions());
  refetch();
  await expectAgreement();
  // The edit and the check start together because `expectAgreement` moves the clock. While
  // `isUncertain` is set, the change makes the middleware read the stored sums again instead of
  // reckoning with the previous amount.
  await Promise.all([tryToEdit(70), expectAgreement()]);
  dispatch(actions.setTransactionsFilter({}));
  dispatch(actions.updateTransactionsViewList());

  const hidden = list()[0]?.account_id ?? '';
  // This changes many transactions at once and names none of them, so the list and the sums are
  // loaded from the start rather than adjusted.
  dispatch(actions.updateFinancialAccountVisibility({ id: hidden, qhEnabled: false }));
  await expectAgreement();
  // The list begins again with its first page, fifty long here. Ids are compared in order, so the
  // list must also follow the order of the member's own transactions.
  const newest = money.transactions.filter((one) => one.accountId !== hidden).slice(0, 50);
  expect(list().map(({ id }) => id)).toEqual(newest.map(({ id }) => id));
});
