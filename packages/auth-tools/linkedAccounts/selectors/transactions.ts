/*
 * Reads the loaded transactions from the identity and works out which sums go stale when a
 * merchant gets another category. The view selectors pair the current filter with its bucket,
 * which doesn't exist until something has been loaded for it. For a category rule, one selector
 * picks the affected transactions and two others group them, by month and by category. Those built
 * with createSelector keep their result while their inputs are the same objects.
 */
import { createSelector } from 'reselect';
import { type Day, firstDayOfMonth } from '../../days';
import type { IdentityState } from '../../reducers';
import type { TransactionsFilter } from '../../types';
import * as transactions from '../transactions';
import { getHasSyncedTransactions } from './providerAccounts';

/** The transactions of a filter as far as they have been loaded; everything without one. */
export const getTransactionData = (identity: IdentityState, filter?: TransactionsFilter) =>
  transactions.getTransactionData(identity.yodlee.transactions, filter);

export const getTransactionBuckets = (identity: IdentityState) => identity.yodlee.transactions.buckets;
export const getAllTransactionsById = (identity: IdentityState) => identity.yodlee.transactions.allTransactionsById;
/**
 * Object.values makes a new array each time; caching it keeps the list, and all that is derived
 * from it, the same until the record is replaced.
 */
export const getAllTransactions = createSelector([getAllTransactionsById], (byId) => Object.values(byId));

/**
 * Returns a plain lookup without a cache. An id that isn't loaded gives undefined.
 */
export const makeGetTransactionById =
  () =>
  (identity: IdentityState, { transactionId }: { transactionId: string }) =>
    getAllTransactionsById(identity)[transactionId];

/** What the list on screen shows, and the filter it shows it for. */
export const getViewFilter = (identity: IdentityState) => identity.yodlee.transactions.viewFilter;
export const getTransactionsView = (identity: IdentityState) => identity.yodlee.transactions.viewList;
export const getHasTransactions = getHasSyncedTransactions;

export const getCanShowMoreTransactions = (identity: IdentityState) => {
  if (!getHasTransactions(identity)) return false;
  const bucket = getTransactionData(identity, getViewFilter(identity));
  // A bucket that is missing or short of its last page means there may be more to load. After the
  // last page it depends on what is on screen: 20 shown of 50 loaded gives true, 50 of 50 gives
  // false.
  return !bucket?.lastPageReached || getTransactionsView(identity).length < bucket.transactions.length;
};

export const getHasNoTransactionsForCurrentFilter = (identity: IdentityState) => {
  const bucket = getTransactionData(identity, getViewFilter(identity));
  // Empty is claimed only once the last page has arrived, so a filter still being loaded doesn't
  // look like one without results.
  return !!bucket?.lastPageReached && bucket.transactions.length === 0;
};

export const isBulkLoadingInProgress = (identity: IdentityState) => identity.yodlee.transactions.bulkLoadingInProgress;
export const areTransactionsLoading = (identity: IdentityState) => identity.requests.getTransactions.hasPendingRequests;
/**
 * Belongs to the filter on screen; undefined until that filter has a bucket.
 */
export const getTransactionsResultsSetToken = (identity: IdentityState) =>
  getTransactionData(identity, getViewFilter(identity))?.resultsSetToken;

/** The member moved one transaction to another category, and with it all of its merchant. */
interface MerchantCategoryRule {
  transactionId: string;
  canonicalMerchantName?: string | null;
  category: string;
  previousCategory: string;
}

/**
 * Hands the rule on as an input of the selectors below. It is compared by reference, so a rule
 * object built anew for each call makes them compute again.
 */
const getRule = (_: IdentityState, rule: MerchantCategoryRule) => rule;

export const getTransactionsToRecategorizeOnMerchantCategoryRule = createSelector(
  [getAllTransactions, getRule],
  (all, { transactionId, canonicalMerchantName }) =>
    all.filter((one) =>
      transactions.shouldUpdateTransactionCategoryForMerchantName(one, transactionId, canonicalMerchantName),
    ),
);

/** The months whose sums a rule changes, each with the categories to ask for again. */
export const getMonthsWithCategoriesForRollupsAfterMerchantCategoryRule = createSelector(
  [getTransactionsToRecategorizeOnMerchantCategoryRule, getRule],
  (changed, { previousCategory }) => {
    const months: Record<Day, { categories: string[] }> = {};
    for (const { date, category } of changed) {
      const month = firstDayOfMonth(date);
      // The first transaction of a month starts its list with the category the merchant is
      // leaving. With FOOD as the previous category, March transactions in FOOD and FEES end as
      // ['FOOD', 'FEES'].
      const categories = months[month]?.categories ?? [previousCategory];
      // The Set keeps each category once. A transaction without a category still brings in its
      // month.
      months[month] = { categories: category ? [...new Set([...categories, category])] : categories };
    }
    return months;
  },
);

interface MonthRange {
  dayInStartMonth?: Day;
  dayInEndMonth?: Day;
}

/** The same by category: the first and the last month whose sums change. */
export const getMonthsByCategoryForRollupsAfterMerchantCategoryRule = createSelector(
  [getTransactionsToRecategorizeOnMerchantCategoryRule, getRule],
  (changed, rule) => {
    // Both categories of the rule get an entry even if no transaction changes. The check after the
    // loop reads one of them without testing that it exists.
    const ranges: Record<string, MonthRange> = { [rule.category]: {}, [rule.previousCategory]: {} };
    for (const { date, category, previousCategory } of changed) {
      if (!category) continue;
      const month = firstDayOfMonth(date);
      // A range that is still empty starts and ends with this transaction's month.
      const { dayInStartMonth = month, dayInEndMonth = month } = ranges[category] ?? {};
      // Days sort correctly as text because year, month and day come in that order. With a range
      // from January to March and a transaction in May, the sorted ends are January and May; a
      // month inside the range changes nothing.
      const months = [dayInStartMonth, month, dayInEndMonth].sort();
      ranges[category] = { dayInStartMonth: months[0], dayInEndMonth: months[2] };
      if (previousCategory) ranges[previousCategory] = ranges[category];
    }
    // If no changed transaction supplied a range for the old category, it takes that of the new
    // one, as a copy so the two entries stay separate. With nothing changed, both remain empty.
    if (!ranges[rule.previousCategory].dayInStartMonth) ranges[rule.previousCategory] = { ...ranges[rule.category] };
    return ranges;
  },
);
