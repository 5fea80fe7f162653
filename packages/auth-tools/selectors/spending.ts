/*
 * These selectors turn the sums stored with the transactions into what the spending and income
 * screens show. Most find their numbers by key: a date is first reduced to the first day of its
 * month, and a window is looked up by its start and end together. Selectors that build new arrays
 * mostly use `createSelector`, so a screen gets the same object until the stored sums or the key
 * change. Sums that haven't been read come out as undefined, null or an empty list, depending on
 * the selector. The income selectors at the end also weigh the member's profile against the stored
 * estimates.
 */
import isEqual from 'fast-deep-equal';
import { createSelector } from 'reselect';
import * as actions from '../actions';
import { addMonths, type DateInput, type Day, firstDayOfMonth } from '../days';
import { EverythingElseCategoryKey, TransactionCategoriesV2 } from '../linkedAccounts/constants';
import {
  createMonthWindowKey,
  createWindowKey,
  getMonthSpendingDataByDate,
  getMonthSpendingDataByDay,
  sortSpendingCategoryData,
} from '../linkedAccounts/spending';
import { isSpendingTransactionCategory } from '../linkedAccounts/transactions';
import type { IdentityState } from '../reducers';
import type { TransactionsFilter } from '../types';
import { getTransactionBuckets, getTransactionData, getViewFilter } from './transactions';

/** As screens pass them. Without a date it is today. */
interface DateProps {
  date?: DateInput;
}
/**
 * Both days must be the ones the sums were requested with: a window that differs by a day has
 * another key and finds nothing.
 */
interface WindowProps {
  startDate: Day;
  endDate: Day;
}

const getStoredSums = (identity: IdentityState) => identity.yodlee.transactions;

export const getTransactionRollupsForFilter = (identity: IdentityState) =>
  getTransactionData(identity, getViewFilter(identity))?.monthRollups;
/**
 * Any day of the month will do. Without a filter it follows the one on screen, so the result
 * changes with that filter.
 */
export const getTransactionRollupSum = (identity: IdentityState, date?: DateInput, filter?: TransactionsFilter) =>
  getTransactionData(identity, filter ?? getViewFilter(identity))?.monthRollups[firstDayOfMonth(date)];
export const getTransactionRollupSumForEverything = (identity: IdentityState, date?: DateInput) =>
  getTransactionBuckets(identity).all?.monthRollups[firstDayOfMonth(date)];

export const getCashFlowMonthlyRollups = (identity: IdentityState) => getStoredSums(identity).cashFlowRollups.monthly;
export const getCurrentMonthEarning = (identity: IdentityState, { date }: DateProps) =>
  getCashFlowMonthlyRollups(identity)?.[firstDayOfMonth(date)]?.earning;
/**
 * `||` is deliberate in its effect: a cash flow of 0 also falls through to the sum of all
 * transactions. With 0 there and 70 in the bucket the answer is 70; with no bucket it is
 * undefined, not 0.
 */
export const getCurrentMonthSpending = (identity: IdentityState, { date }: DateProps) =>
  getCashFlowMonthlyRollups(identity)?.[firstDayOfMonth(date)]?.spending ||
  getTransactionRollupSumForEverything(identity, date)?.sum;
export const getSpendingInsAndOutsData = createSelector(
  [getCurrentMonthEarning, getCurrentMonthSpending],
  (earning, spending) => [
    { x: 'earning', y: earning },
    { x: 'spending', y: spending },
  ],
);
/**
 * There is no fallback as in `getPendingRequests`, so the state must hold a record for this action
 * from the start.
 */
export const getAreRollupRequestsPending = (identity: IdentityState) =>
  identity.requests[actions.getTransactionsMonthCashFlow.NAME].hasPendingRequests;
/**
 * Months are compared by their first day, so a request for 17 May matches 1 May. Filters are
 * compared by content, since equal filters may be different objects.
 */
export const isRollupRequestInProgress = (identity: IdentityState, month: DateInput, filter: TransactionsFilter) =>
  identity.requests[actions.getTransactionsMonthCashFlow.NAME].pendingRequests.some(
    (request) =>
      firstDayOfMonth(request.dayInTargetMonth as DateInput) === firstDayOfMonth(month) &&
      isEqual(request.filter, filter),
  );

type Sums = Readonly<Partial<Record<string, number>>>;

const CATEGORIES = ['bill', 'transport', 'food', 'other', 'fees'] as const;
/**
 * The rest has to be named too, because the stored sums can hold an amount under its key, which
 * would otherwise be lost from the chart.
 */
const CATEGORIES_V2 = [
  ...Object.values(TransactionCategoriesV2).filter(isSpendingTransactionCategory),
  EverythingElseCategoryKey,
];

/**
 * Keeps the order of `categories`, not that of the sums, and ignores keys that aren't listed.
 */
const pickCategories = (sums: Sums | undefined, categories: readonly string[]) =>
  categories.flatMap((category) => {
    const value = sums?.[category];
    // An empty array makes `flatMap` drop a category without a sum, while a sum of 0 is kept.
    return value === undefined ? [] : { category, value };
  });

export const getTransactionRollupsByCategory = (identity: IdentityState, { date }: DateProps): Sums | undefined =>
  getStoredSums(identity).categoryRollups[firstDayOfMonth(date)];
/**
 * Sorting in place is harmless to the state because `pickCategories` returns a new array.
 */
export const getSpendingCategoryData = createSelector([getTransactionRollupsByCategory], (sums) =>
  pickCategories(sums, CATEGORIES).sort((one, other) => other.value - one.value),
);

export const getCategoryWindowRollups = (identity: IdentityState) => getStoredSums(identity).categoryWindowRollups;
export const getCategoryRollupsInWindow = (
  identity: IdentityState,
  { startDate, endDate }: WindowProps,
): Sums | undefined => getCategoryWindowRollups(identity)[createWindowKey(startDate, endDate)];

/** The slices of the spending chart: whole dollars, the three largest categories and the rest. */
export const getSpendingCategoryV2Data = createSelector(
  [getTransactionRollupsByCategory, getCategoryRollupsInWindow],
  (monthSums, windowSums) =>
    sortSpendingCategoryData(
      pickCategories(windowSums ?? monthSums, CATEGORIES_V2).map(({ category, value }) => ({
        category,
        value: Math.max(Math.round(value), 0),
      })),
    ),
);

/** Largest first. */
export const getSortedSpendingCategoryRollupsInWindow = createSelector([getCategoryRollupsInWindow], (sums = {}) =>
  Object.entries(sums)
    .filter(([category]) => isSpendingTransactionCategory(category))
    .map(([category, amount = 0]) => ({ category, amount }))
    .sort((one, other) => one.amount - other.amount)
    .reverse(),
);

export const getDailyTransactionSpending = (identity: IdentityState) => getStoredSums(identity).dailyRollups.spending;

/**
 * The memo compares this string, so two dates in the same month share one result.
 */
const getMonth = (_: IdentityState, { date }: DateProps) => firstDayOfMonth(date);
/**
 * Going to the first day before stepping back keeps short months right: 31 March becomes 1 March
 * and then 1 February.
 */
const getMonthBefore = (_: IdentityState, { date }: DateProps) => addMonths(firstDayOfMonth(date), -1);

/**
 * Each call makes a selector with its own memo, so showing this month beside the previous one
 * doesn't make them recompute in turn.
 */
const createDailySpendingSelector = (getFirstDay: typeof getMonth) =>
  createSelector([getDailyTransactionSpending, getFirstDay], (windows, month) => {
    // Daily amounts are stored per window, here the whole month, as in `2024-02-01-2024-02-29`.
    const amounts = windows?.[createMonthWindowKey(month)];
    if (!amounts) return null;
    // The stored keys are bare day numbers. For February the first eight characters are
    // `2024-02-`, and day `3` is padded, which gives `2024-02-03`.
    const dated = Object.entries(amounts).map(([day, amount]) => [
      `${month.slice(0, 8)}${day.padStart(2, '0')}`,
      amount,
    ]);
    return getMonthSpendingDataByDate(Object.fromEntries(dated));
  });

/** What each day cost and the month up to it; null until it has been read. */
export const getCurrentMonthDailyCumulativeSpending = createDailySpendingSelector(getMonth);
export const getPreviousMonthDailyCumulativeSpending = createDailySpendingSelector(getMonthBefore);

/**
 * Unlike the month selectors, an unread window is treated as one without amounts and not as null.
 * The stored day keys are passed on as they are.
 */
export const getDailyCumulativeSpendingForWindow = createSelector(
  [
    (identity: IdentityState, { startDate, endDate }: WindowProps) =>
      getDailyTransactionSpending(identity)?.[createWindowKey(startDate, endDate)],
  ],
  (amounts = {}) => getMonthSpendingDataByDay(amounts),
);

export const getTopMerchants = (identity: IdentityState) => getStoredSums(identity).topMerchants;
/** Null until the window has been read. */
export const getTopMerchantsInWindow = createSelector(
  [
    (identity: IdentityState, { startDate, endDate }: WindowProps) =>
      getTopMerchants(identity).window?.[createWindowKey(startDate, endDate)],
  ],
  (merchants) => merchants?.filter((merchant) => merchant.canonical_merchant_name) ?? null,
);

export const getMonthlyEstimates = (identity: IdentityState) => getStoredSums(identity).monthlyEstimates;

/** The monthly income that the member told us. */
export const getUserReportedMonthlyEarning = (identity: IdentityState) => {
  // Without a financial profile both values are undefined, and the result is null.
  const { monthly_net_income: monthly, annual_income: annual } = identity.profiles.financial_profile ?? {};
  // A monthly income of 0 counts as told and is kept. Otherwise the annual one is divided, so
  // 50000 gives 4167.
  return monthly ?? (annual == null ? null : Math.round(annual / 12));
};
/**
 * What the member reported wins here whatever source they prefer. The fallback is the estimate's
 * `income`, where `getMonthlyProjectedEarning` reads `earning`.
 */
export const getMonthlyEstimatedIncome = (identity: IdentityState, date?: DateInput) =>
  getUserReportedMonthlyEarning(identity) ?? getMonthlyEstimates(identity)[firstDayOfMonth(date)]?.income;
export const getMonthlyProjectedEarning = (identity: IdentityState, { date }: DateProps) =>
  getMonthlyEstimates(identity)[firstDayOfMonth(date)]?.earning;

/** By the source that the member prefers; by default what the member told us, else the server's projection. */
export const getMonthlyEstimatedEarning = (identity: IdentityState, props: DateProps) => {
  const source = identity.profiles.financial_profile?.user_preferred_income_source;
  // Returns before the reported income is looked at, so this is undefined when the month has no
  // estimate, even if the member reported one.
  if (source === 'PROJECTED') return getMonthlyProjectedEarning(identity, props);
  const reported = getUserReportedMonthlyEarning(identity);
  // A member who chose the reported source gets null when nothing was reported. Without a choice,
  // null falls back to the projection, but a reported 0 doesn't.
  return source === 'USER_REPORTED' ? reported : (reported ?? getMonthlyProjectedEarning(identity, props));
};

export const getYodleeTopTakeaways = (identity: IdentityState) => identity.yodlee.topTakeaways;
