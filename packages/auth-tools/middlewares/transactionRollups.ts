import dayjs from 'dayjs';
import { readNumber, readPath, readText } from '@/boot/readPath';
import type { AppDispatch, AppMiddleware } from '@/store/state';
import * as actions from '../actions';
import { type Action, isActionOf, watchActions } from '../core';
import { addMonths, type Day, firstDayOfMonth, isDayWithin, lastDayOfMonth, toDay } from '../days';
import {
  getRollupWindowDates,
  getTransactionData,
  isIncomeCategory,
  isIncomeTransaction,
  isSpendingTransactionCategory,
  isTransactionIgnored,
  TOP_MERCHANTS_REQUEST_LIMIT,
} from '../linkedAccounts';
import {
  getMonthsByCategoryForRollupsAfterMerchantCategoryRule,
  getMonthsWithCategoriesForRollupsAfterMerchantCategoryRule,
  getTransactionRollupsByCategory,
  getTransactionsToRecategorizeOnMerchantCategoryRule,
} from '../selectors';
import type { TopMerchant, TransactionsState, YodleeTransaction } from '../types';

interface Window {
  startDate: Day;
  endDate: Day;
}

const getMerchants = (window: Window) => actions.getTopMerchants({ ...window, limit: TOP_MERCHANTS_REQUEST_LIMIT });
const getLastThirtyDays = (): Window => ({ startDate: toDay(dayjs().subtract(30, 'day')), endDate: toDay() });

const getAverageOfLastMonths = () =>
  actions.getDailyAverageTransactionsCashFlow({
    dayInStartMonth: addMonths(firstDayOfMonth(), -3),
    dayInEndMonth: lastDayOfMonth(addMonths(firstDayOfMonth(), -1)),
  });

/** What cash flow and spending show of the current month. */
export const refetchBaseRollups = (dispatch: AppDispatch) => {
  const today = toDay();
  dispatch(actions.getDailyTransactionsCashFlow({ dayInTargetMonth: today }));
  dispatch(actions.getTransactionsMonthCashFlow({ dayInTargetMonth: today }));
  dispatch(getAverageOfLastMonths());
  dispatch(actions.getCategoryWindowRollups({ startDate: firstDayOfMonth(), endDate: lastDayOfMonth() }));
  dispatch(getMerchants(getLastThirtyDays()));
  dispatch(actions.getCashFlowProjection({ dayInTargetMonth: today }));
};

/** Everything that the screens show of transactions, from the start. */
export const reloadTransactions = (dispatch: AppDispatch, transactions: TransactionsState) => {
  dispatch(actions.resetTransactions());
  dispatch(actions.getNextTransactionsPage());
  refetchBaseRollups(dispatch);
  refetchOtherSums(dispatch, transactions);
};

/** Only the sums of everything and of each category are kept whatever the list on screen shows. */
const getFiltersWithOwnSums = ({ viewFilter }: TransactionsState) =>
  Object.keys(viewFilter).length > 0 && !viewFilter.category ? [viewFilter] : [];

/** What a change adds to the sums of a day, a category and a merchant, or takes from them. */
interface SumsChange {
  date: Day;
  category?: string | null;
  merchant?: string | null;
  /** In dollars of spending. */
  amount: number;
}

const toChange = (one: YodleeTransaction, sign: 1 | -1): SumsChange => ({
  date: one.date,
  category: one.category,
  merchant: one.canonical_merchant_name,
  amount: sign * (isIncomeTransaction(one) ? -one.amount : one.amount),
});

const TAG_CHANGES = [actions.createTransactionTag.SUCCESS_TYPE, actions.deleteTransactionTag.SUCCESS_TYPE];
const isVisibilityChange = ({ type, meta }: Action) =>
  TAG_CHANGES.includes(type) && readPath(meta, 'tag') === 'ignored';

/** What the member's change to a transaction does to the sums. A hidden one counts in none. */
const findChanges = (action: Action, { allTransactionsById }: TransactionsState): SumsChange[] => {
  const unlessHidden = (one: YodleeTransaction, ...changes: SumsChange[]) =>
    isTransactionIgnored(one) ? changes.map((change) => ({ ...change, amount: 0 })) : changes;

  if (isActionOf(actions.createTransaction.success, action)) return [toChange(action.payload, 1)];
  if (isActionOf(actions.deleteTransaction.success, action)) {
    return unlessHidden(action.payload, toChange(action.payload, -1));
  }
  if (isActionOf(actions.editTransaction.success, action)) {
    const { payload: edited, meta } = action;
    const original = {
      ...edited,
      amount: meta.previousAmount,
      base_type: meta.previousType,
      category: meta.previousCategory,
      canonical_merchant_name: meta.previousMerchantName || edited.canonical_merchant_name,
      date: meta.previousDate,
    };
    return unlessHidden(edited, toChange(original, -1), toChange(edited, 1));
  }
  if (isVisibilityChange(action)) {
    const known = allTransactionsById[readText(action.meta, 'transactionId') ?? ''];
    return known ? [toChange(known, action.type === actions.createTransactionTag.SUCCESS_TYPE ? -1 : 1)] : [];
  }
  return [];
};

/** The windows of stored sums that hold one of these days; all of them without days. */
const findWindows = (stored: object = {}, days?: readonly Day[]) =>
  Object.keys(stored).flatMap((key) => {
    const { startDate, endDate } = getRollupWindowDates(key);
    if (!startDate || !endDate) return [];
    // Nobody looks at the sums up to an earlier day any more, unless they are a month's.
    if (endDate < toDay() && endDate !== lastDayOfMonth(endDate)) return [];
    return !days || days.some((day) => isDayWithin(day, startDate, endDate)) ? { startDate, endDate } : [];
  });

const refetchWindows = (dispatch: AppDispatch, transactions: TransactionsState, days?: readonly Day[]) => {
  for (const window of findWindows(transactions.categoryWindowRollups, days)) {
    dispatch(actions.getCategoryWindowRollups(window));
  }
  for (const window of findWindows(transactions.topMerchants.window, days)) dispatch(getMerchants(window));
};

/** What was earned and spent in earlier months, as far as a screen has asked for it. */
const refetchEarlierMonths = (dispatch: AppDispatch, { cashFlowRollups }: TransactionsState) => {
  const months = Object.keys(cashFlowRollups.monthly ?? {}).sort();
  const earlier = months.filter((month) => month < firstDayOfMonth());
  if (earlier.length === 0) return;
  dispatch(actions.getTransactionsCashFlowMonthly({ dayInStartMonth: earlier[0], dayInEndMonth: earlier.at(-1) }));
};

/** The sums that screens have asked for. Those of `refetchBaseRollups` may be among them: one answer serves both. */
const refetchOtherSums = (dispatch: AppDispatch, transactions: TransactionsState) => {
  refetchEarlierMonths(dispatch, transactions);
  refetchWindows(dispatch, transactions);
  for (const filter of getFiltersWithOwnSums(transactions)) {
    const months = Object.keys(getTransactionData(transactions, filter)?.monthRollups ?? {}).sort();
    if (months.length === 0) continue;
    const span = { dayInStartMonth: months[0], dayInEndMonth: months.at(-1) };
    dispatch(actions.getTransactionsSpendingMonthly({ ...span, filter }));
  }
};

/** Spending alone has a category and a merchant in the sums. */
const adjustSums = (dispatch: AppDispatch, { topMerchants }: TransactionsState, change: SumsChange) => {
  const { date, category, merchant, amount } = change;
  if (!amount || !category || !isSpendingTransactionCategory(category)) return;
  dispatch(actions.updateCategoryWindowRollups({ category, amount, date }));
  if (!merchant) return;
  dispatch(actions.updateTopMerchants({ canonicalMerchantName: merchant, amount, date }));

  // Only the server knows what else was spent at a place that wasn't among the first.
  const isUnknown = ([, merchants]: [string, TopMerchant[]]) =>
    !merchants.some((one) => one.canonical_merchant_name === merchant);
  const incomplete = Object.fromEntries(Object.entries(topMerchants.window ?? {}).filter(isUnknown));
  for (const window of findWindows(incomplete, [date])) dispatch(getMerchants(window));
};

const toRule = (meta: ReturnType<typeof actions.createMerchantCategoryRule.success>['meta'] & object) => ({
  ...meta,
  previousCategory: meta.previousCategory ?? meta.category,
});

const WINDOW_READINGS = [actions.getCategoryWindowRollups.SUCCESS_TYPE, actions.getTopMerchants.SUCCESS_TYPE];
let lastWindowReadAt = 0;

/** Keeps the largest categories and merchants in step with what the member changes. */
export const transactionsTopSpendingMiddleware = watchActions(({ action, after, dispatch }) => {
  const { identity } = after;
  const { transactions } = identity.yodlee;
  if (WINDOW_READINGS.includes(action.type)) lastWindowReadAt = Date.now();

  const changes = findChanges(action, transactions);
  if (changes.length > 0) {
    // Sums that came while the change was on its way may hold it already.
    const mayBeCounted = (readNumber(action.meta, 'requestStartTime') ?? Infinity) <= lastWindowReadAt;
    const days = changes.map(({ date }) => date);
    if (transactions.isUncertain) refetchOtherSums(dispatch, transactions);
    else if (mayBeCounted) refetchWindows(dispatch, transactions, days);
    else for (const change of changes) adjustSums(dispatch, transactions, change);
  }

  if (isActionOf(actions.createMerchantCategoryRule.success, action)) {
    const changed = getTransactionsToRecategorizeOnMerchantCategoryRule(identity, toRule(action.meta));
    const days = changed.map(({ date }) => date);
    refetchWindows(dispatch, transactions, days);
  }
});

const refetchMonths = (dispatch: AppDispatch, transactions: TransactionsState, changes: readonly SumsChange[]) => {
  const months = [...new Set(changes.map(({ date }) => firstDayOfMonth(date)))];
  const categories = changes.map(({ category }) => category);
  if (categories.some(isSpendingTransactionCategory)) {
    for (const filter of [undefined, ...getFiltersWithOwnSums(transactions)]) {
      for (const month of months) {
        dispatch(actions.getTransactionsSpendingMonthly({ dayInStartMonth: month, dayInEndMonth: month, filter }));
      }
    }
  }

  const buckets = categories.map((category) => category && getTransactionData(transactions, { category }));
  if (!buckets.some((bucket) => bucket && months.some((month) => bucket.monthRollups[month]))) return;
  for (const month of months) {
    dispatch(actions.getCategoryWindowRollups({ startDate: month, endDate: lastDayOfMonth(month) }));
  }
};

/** Reads the sums of the months again that a change concerns. Looks at the store as it was before. */
export const transactionRollupsMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { identity } = getState();
    const { transactions } = identity.yodlee;

    refetchMonths(dispatch, transactions, findChanges(action, transactions));
    if (isActionOf(actions.createMerchantCategoryRule.success, action)) {
      const ranges = getMonthsByCategoryForRollupsAfterMerchantCategoryRule(identity, toRule(action.meta));
      for (const [category, months] of Object.entries(ranges)) {
        const others = isSpendingTransactionCategory(category)
          ? []
          : [undefined, ...getFiltersWithOwnSums(transactions)];
        for (const filter of [{ category }, ...others]) {
          dispatch(actions.getTransactionsSpendingMonthly({ ...months, filter }));
        }
      }
    }
    if (isActionOf(actions.resetTransactions, action) && getTransactionRollupsByCategory(identity, {})) {
      dispatch(actions.getCategoryWindowRollups({ startDate: firstDayOfMonth(), endDate: lastDayOfMonth() }));
    }
    return next(action);
  };

const refetchRecentSums = (
  dispatch: AppDispatch,
  { cashFlowRollups }: TransactionsState,
  changes: readonly Pick<SumsChange, 'date' | 'category'>[],
) => {
  const months = [...new Set(changes.map(({ date }) => firstDayOfMonth(date)))];
  const lastMonth = addMonths(firstDayOfMonth(), -1);
  const isLastMonth = months.includes(lastMonth);
  if (isLastMonth) dispatch(actions.getTransactionsMonthCashFlow({ dayInTargetMonth: addMonths(toDay(), -1) }));
  if (months.includes(firstDayOfMonth())) {
    refetchBaseRollups(dispatch);
  } else if (isLastMonth) {
    dispatch(actions.getDailyTransactionsCashFlow({ dayInTargetMonth: lastDayOfMonth(lastMonth) }));
    dispatch(getAverageOfLastMonths());
    const recent = getLastThirtyDays();
    if (changes.some(({ date }) => date > recent.startDate)) dispatch(getMerchants(recent));
  }
  for (const month of months) {
    if (month < lastMonth && cashFlowRollups.monthly?.[month]) {
      dispatch(actions.getTransactionsMonthCashFlow({ dayInTargetMonth: month }));
    }
  }
  // What this month will bring is expected from what earlier ones have brought.
  if (!months.includes(firstDayOfMonth()) && changes.some(({ category }) => isIncomeCategory(category))) {
    dispatch(actions.getCashFlowProjection({ dayInTargetMonth: toDay() }));
  }
};

/** Reads what cash flow shows again when the member has changed a recent month, and everything when accounts have. */
export const transactionsResyncMiddleware = watchActions(({ action, after, dispatch }) => {
  const { identity } = after;
  const { transactions } = identity.yodlee;

  const isOutdated = isActionOf(actions.getTransactions.success, action) && transactions.transactionsOutdated;
  if (isOutdated || isActionOf(actions.updateFinancialAccountVisibility.success, action)) {
    reloadTransactions(dispatch, transactions);
  }

  const changes = findChanges(action, transactions);
  if (isVisibilityChange(action)) {
    refetchBaseRollups(dispatch);
    const others = changes.map(({ date }) => firstDayOfMonth(date)).filter((month) => month !== firstDayOfMonth());
    for (const month of others) dispatch(actions.getTransactionsMonthCashFlow({ dayInTargetMonth: month }));
  } else {
    refetchRecentSums(dispatch, transactions, changes);
  }
  if (isActionOf(actions.createMerchantCategoryRule.success, action)) {
    const months = getMonthsWithCategoriesForRollupsAfterMerchantCategoryRule(identity, toRule(action.meta));
    const changed = Object.entries(months).filter(
      ([, { categories }]) => !categories.every(isSpendingTransactionCategory),
    );
    refetchRecentSums(
      dispatch,
      transactions,
      changed.flatMap(([date, { categories }]) => categories.map((category) => ({ date, category }))),
    );
  }
});

/** For hosts that show the sums of all months in the list. The app doesn't install it. */
export const transactionMonthlyRollupsMiddleware = watchActions(({ action, after, dispatch }) => {
  if (!isActionOf(actions.getTransactions.success, action)) return;
  const { filter } = action.meta;
  const bucket = getTransactionData(after.identity.yodlee.transactions, filter);
  const days = bucket?.transactions.map(({ date }) => date) ?? [];
  for (const month of new Set([toDay(), ...days].map((day) => firstDayOfMonth(day)))) {
    if (bucket?.monthRollups[month]) continue;
    if (filter.category) {
      dispatch(actions.getCategoryWindowRollups({ startDate: month, endDate: lastDayOfMonth(month) }));
    } else {
      dispatch(actions.getTransactionsMonthCashFlow({ dayInTargetMonth: month, filter }));
    }
  }
});
