/*
 * Reduces the server's replies about sums into totals by month, day, window of dates, category and
 * merchant. Monthly sums go through setMonthSums into the bucket of their filter, and the cash
 * flow without a filter is kept in cashFlowRollups as well. Daily spending, category sums and
 * merchant lists are stored under keys made from their dates, so a later reply for the same dates
 * replaces the earlier one. updateCategoryWindowRollups and updateTopMerchants shift stored
 * windows by one amount, and find the windows concerned by reading the dates back from those keys.
 */
import { isRecord } from '@/boot/readPath';
import * as actions from '../../actions';
import { createReducer } from '../../core';
import { addMonths, type Day, firstDayOfMonth, isDayWithin, lastDayOfMonth, toDay } from '../../days';
import {
  createMonthWindowKey,
  createWindowKey,
  EverythingElseCategoryKey,
  getRollupWindowDates,
  isIncomeCategory,
  isSpendingTransactionCategory,
  TransactionCategoriesV2,
} from '../../linkedAccounts';
import { addDollars } from '../../money';
import type { MonthRollup, TopMerchant, TransactionsFilter, TransactionsState, WindowKey } from '../../types';
import { getOrCreateTransactionData, updateStateWithTransactionData } from './buckets';
import { INITIAL_STATE } from './initialState';

/**
 * Merges into what the month already has, so `sum` and the sums by base type can arrive in either
 * order. A field that is present but undefined still overwrites the stored one.
 */
const setMonthSums = (state: TransactionsState, month: Day, sums: MonthRollup, filter?: TransactionsFilter) => {
  const bucket = getOrCreateTransactionData(state, filter);
  const monthRollups = { ...bucket.monthRollups, [month]: { ...bucket.monthRollups[month], ...sums } };
  return updateStateWithTransactionData(state, { ...bucket, monthRollups }, filter);
};

interface CashFlow {
  spending?: number | null;
  earning?: number | null;
}

const updateTransactionsMonthCashFlow = (
  state: TransactionsState,
  filter: TransactionsFilter = {},
  day: Day | undefined,
  cashFlow: CashFlow,
): TransactionsState => {
  // The month sums of a category are set by the replies on monthly spending and on category
  // windows, so a cash flow for a category changes nothing and doesn't even create a bucket.
  if (filter.category) return state;
  const spending = cashFlow.spending ?? undefined;
  const earning = cashFlow.earning ?? undefined;
  const month = firstDayOfMonth(day);
  const next = setMonthSums(state, month, { sum: spending }, filter);
  // Only a cash flow without a filter is that of the whole month. Keys are counted, not values, so
  // `{ merchantName: undefined }` is a filter too.
  if (Object.keys(filter).length > 0) return next;
  const monthly = { ...state.cashFlowRollups.monthly, [month]: { spending, earning } };
  return { ...next, cashFlowRollups: { ...state.cashFlowRollups, monthly } };
};

const SPENDING_CATEGORIES = Object.values(TransactionCategoriesV2).filter(isSpendingTransactionCategory);

/** The server may have more categories than this version of the app: what was spent there is everything else. */
const toKnownCategory = (category: string) =>
  Object.hasOwn(TransactionCategoriesV2, category) ? category : EverythingElseCategoryKey;

/**
 * A key that yields no start or no end contains no day, so its amounts are never adjusted.
 */
const isWithinWindow = (day: Day, key: WindowKey) => {
  const { startDate, endDate } = getRollupWindowDates(key);
  return !!startDate && !!endDate && isDayWithin(day, startDate, endDate);
};

/** The server may leave out days on which nothing was spent. */
const fillDays = (amounts: Record<number, number>, lastDay: number): Record<number, number> => ({
  ...Object.fromEntries(Array.from({ length: lastDay }, (_, index) => [index + 1, 0])),
  ...amounts,
});

/**
 * Needs a day that ends in two digits: '2024-03-09' gives 9.
 */
const toDayOfMonth = (day: Day) => Number(day.slice(-2));

/** Amounts by day of the month, from amounts by date. */
const getSpendingByDayOfMonth = (amounts: Record<Day, number>, lastDay: Day) =>
  fillDays(
    Object.fromEntries(Object.entries(amounts).map(([day, amount]) => [toDayOfMonth(day), amount])),
    toDayOfMonth(lastDay),
  );

/**
 * A window that comes again is replaced whole, not merged day by day; the others stay.
 */
const setDailySpending = (state: TransactionsState, windows: Record<WindowKey, Record<number, number>>) => ({
  ...state,
  dailyRollups: { ...state.dailyRollups, spending: { ...state.dailyRollups.spending, ...windows } },
});

interface Projection {
  projected_earning?: number | null;
  projected_bill_spending?: number;
}

/**
 * Income and projection come in separate replies, so each is laid over the month's estimates:
 * income 100 and then earning 90 leave both.
 */
const setEstimates = (
  state: TransactionsState,
  day: Day | undefined,
  estimates: TransactionsState['monthlyEstimates'][Day],
): TransactionsState => {
  const month = firstDayOfMonth(day);
  const monthlyEstimates = { ...state.monthlyEstimates, [month]: { ...state.monthlyEstimates[month], ...estimates } };
  return { ...state, monthlyEstimates };
};

/** A merchant without spending is not on the list. */
const adjustMerchant = (merchants: TopMerchant[], name: string, amount: number) => {
  const known = merchants.find((one) => one.canonical_merchant_name === name);
  if (!known) return [...merchants, { canonical_merchant_name: name, sum_amount: amount }];
  const sum_amount = addDollars(known.sum_amount, amount);
  // The entry is told apart by identity, so the others pass through unchanged. If 12.5 meets
  // -12.5, the sum is 0 and the empty array makes flatMap drop the merchant.
  return merchants.flatMap((one) => (one !== known ? one : sum_amount === 0 ? [] : { ...one, sum_amount }));
};

/**
 * Each part is optional, and one that is absent leaves the stored one as it was.
 */
interface TopSums {
  window?: TopMerchant[];
  monthly?: { month: Day; top_sums: unknown }[];
  weekly?: { week: Day; top_sums: unknown }[];
}

/** What the charts of cash flow and spending show, in dollars as the server sends them. */
export const sums = createReducer(INITIAL_STATE, (on) => {
  // By month

  on(actions.getTransactionsMonthCashFlow.success, (state, cashFlow, { dayInTargetMonth, filter }) =>
    updateTransactionsMonthCashFlow(state, filter, dayInTargetMonth, cashFlow),
  );
  on(actions.getTransactionsCashFlowMonthly.success, (state, months, { filter }) => {
    // Pending payments are missing here, and what is left of this month is reckoned with them.
    const isOfAll = Object.keys(filter ?? {}).length === 0;
    // Holds back only the current month, without a filter, and only if it is stored already: a
    // stored 20.1 survives a 12 from this reply, but with nothing stored the 12 is taken.
    const isKnown = (day: Day) => isOfAll && day === firstDayOfMonth() && !!state.cashFlowRollups.monthly?.[day];
    return Object.entries(months)
      .filter(([day]) => !isKnown(day))
      .reduce((next, [day, cashFlow]) => updateTransactionsMonthCashFlow(next, filter, day, cashFlow), state);
  });
  on(actions.getTransactionsSpendingMonthly.success, (state, months, { filter }) => {
    const category = filter?.category;
    return Object.entries(months).reduce((next, [month, amount]) => {
      // Income arrives as negative spending, so -1200 is kept as 1200. Subtracting from 0 rather
      // than negating keeps a 0 from becoming -0.
      const sum = isIncomeCategory(category) ? 0 - amount : amount;
      const withSum = setMonthSums(next, month, { sum }, filter);
      if (!category) return withSum;
      const categories = { ...next.categoryRollups[month], [category]: sum };
      // Builds on `next`, not on `state`, or each month would discard the categories of the months
      // folded before it.
      return { ...withSum, categoryRollups: { ...next.categoryRollups, [month]: categories } };
    }, state);
  });
  // The base type in lower case becomes the name of the field, beside `sum` in the same rollup.
  on(actions.getTransactionsMonthRollup.success, (state, { sum }, { month, filter, baseType = '' }) =>
    setMonthSums(state, month, { [baseType.toLowerCase()]: sum }, filter),
  );
  on(actions.getCashFlowProjection.success, (state, projection: Projection, { dayInTargetMonth }) =>
    setEstimates(state, dayInTargetMonth, {
      earning: projection.projected_earning ?? undefined,
      spending: projection.projected_bill_spending,
    }),
  );
  on(actions.getMonthlyEstimatedIncome.success, (state, { estimated_income }, { dayInTargetMonth }) =>
    setEstimates(state, dayInTargetMonth, { income: estimated_income }),
  );

  // By day

  on(actions.getDailyTransactionsCashFlow.success, (state, reply, { dayInTargetMonth }) => {
    const day = toDay(dayInTargetMonth);
    // The target month is filled with zeros only up to the given day, the prior month to its end:
    // 4 March 2024 makes entries 1 to 4 for March and 1 to 29 for February.
    const endOfPriorMonth = lastDayOfMonth(addMonths(day, -1));
    return setDailySpending(state, {
      [createMonthWindowKey(day)]: getSpendingByDayOfMonth(reply.spending_target_month, day),
      [createMonthWindowKey(endOfPriorMonth)]: getSpendingByDayOfMonth(reply.spending_prior_month, endOfPriorMonth),
    });
  });
  // The window may span months of different lengths, so the average is always filled up to day 31.
  on(
    actions.getDailyAverageTransactionsCashFlow.success,
    (state, { average_spending_per_day }, { dayInStartMonth = '', dayInEndMonth = '' }) =>
      setDailySpending(state, {
        [createWindowKey(dayInStartMonth, dayInEndMonth)]: fillDays(average_spending_per_day, 31),
      }),
  );
  on(actions.getDailyTransactionsSummary.success, (state, reply, { baseType = '', dayInTargetMonth }) => {
    const stored = state.dailyRollups[baseType];
    // These are keyed by the first day of the month, unlike the windows under `spending`. If no
    // record is stored yet, `false` is spread, which adds nothing.
    const months = {
      ...(isRecord(stored) && stored),
      [firstDayOfMonth(dayInTargetMonth)]: reply.sums_for_target_month,
      [firstDayOfMonth(addMonths(dayInTargetMonth, -1))]: reply.sums_for_previous_month,
    };
    return { ...state, dailyRollups: { ...state.dailyRollups, [baseType]: months } };
  });

  // By category and by merchant, in windows of dates

  on(actions.getCategoryWindowRollups.success, (state, { window }, { startDate = '', endDate = '', today }) => {
    // Starting from zeros gives spending categories that the reply leaves out an entry of 0.
    const amounts: Record<string, number> = Object.fromEntries(SPENDING_CATEGORIES.map((category) => [category, 0]));
    for (const { category_v2, sum_amount } of window) {
      const category = toKnownCategory(category_v2);
      // Adds instead of assigning, because several categories of the server can fall together: two
      // unknown ones of 7 each make 14 under everything else.
      amounts[category] = addDollars(amounts[category] ?? 0, sum_amount);
    }
    const next = {
      ...state,
      categoryWindowRollups: { ...state.categoryWindowRollups, [createWindowKey(startDate, endDate)]: amounts },
    };
    // A window that starts on the first and ends today or later counts as the month so far. On 15
    // March, 1 to 15 March passes and 1 to 14 March doesn't; 1 January to 29 February fails
    // because it starts in another month than it ends. Comparing with >= works because days are
    // written year first.
    const isWholeMonth =
      startDate === firstDayOfMonth(endDate) && (endDate === lastDayOfMonth(endDate) || endDate >= toDay(today));
    if (!isWholeMonth) return next;
    // Zeros are written too, so every spending category gets its month sum. The sign of income is
    // turned only here; the window keeps the amount as it came.
    return Object.entries(amounts).reduce(
      (all, [category, amount]) =>
        setMonthSums(all, startDate, { sum: isIncomeCategory(category) ? 0 - amount : amount }, { category }),
      next,
    );
  });
  on(actions.updateCategoryWindowRollups, (state, { amount, category: changed, date }) => {
    // Tests the name as given, before unknown ones are mapped to everything else. Amounts in other
    // categories leave the windows alone.
    if (!isSpendingTransactionCategory(changed)) return state;
    const category = toKnownCategory(changed);
    const windows = Object.entries(state.categoryWindowRollups).map(([key, amounts]) => [
      key,
      isWithinWindow(date, key) ? { ...amounts, [category]: addDollars(amounts[category] ?? 0, amount) } : amounts,
    ]);
    return { ...state, categoryWindowRollups: Object.fromEntries(windows) };
  });

  on(actions.getTopMerchants.success, (state, top: TopSums, { startDate = '', endDate = '' }) => {
    const { window, monthly, weekly } = state.topMerchants;
    const months = top.monthly?.map(({ month, top_sums }) => [month, top_sums]);
    const weeks = top.weekly?.map(({ week, top_sums }) => [week, top_sums]);
    return {
      ...state,
      topMerchants: {
        window: top.window ? { ...window, [createWindowKey(startDate, endDate)]: top.window } : window,
        monthly: months ? { ...monthly, ...Object.fromEntries(months) } : monthly,
        weekly: weeks ? { ...weekly, ...Object.fromEntries(weeks) } : weekly,
      },
    };
  });
  on(actions.updateTopMerchants, (state, { canonicalMerchantName, amount, date }) => {
    const { window } = state.topMerchants;
    // Without stored windows there is nothing to adjust, and the next reply brings the lists
    // whole.
    if (!window) return state;
    const windows = Object.entries(window).map(([key, merchants]) => {
      const adjusted = isWithinWindow(date, key) ? adjustMerchant(merchants, canonicalMerchantName, amount) : merchants;
      // Sorts a copy, since sort works in place and outside the window `adjusted` is the very
      // array in the state. The result runs from the largest sum to the smallest.
      return [key, [...adjusted].sort((one, other) => one.sum_amount - other.sum_amount).reverse()];
    });
    return { ...state, topMerchants: { ...state.topMerchants, window: Object.fromEntries(windows) } };
  });
});
