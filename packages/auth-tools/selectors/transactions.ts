/*
 * Reads the member's transactions for the screens and works out what a new category for a merchant
 * affects. Transactions are held twice: by id, and in buckets per filter that also know whether
 * the last page was reached. The list on screen is a third part, and paging compares its length
 * with the bucket of the view filter. For a category rule, one selector picks the transactions
 * concerned, and two others turn that selection into the months to sum up again.
 */
import { createSelector } from 'reselect';
import * as actions from '../actions';
import { type Day, firstDayOfMonth } from '../days';
import * as transactions from '../linkedAccounts/transactions';
import type { IdentityState } from '../reducers';
import type { TransactionsFilter } from '../types';
import { getHasSyncedTransactions, getProviderTransactionsSyncing } from './providerAccounts';

/** The transactions of a filter as far as they have been loaded; everything without one. */
export const getTransactionData = (identity: IdentityState, filter?: TransactionsFilter) =>
  transactions.getTransactionData(identity.yodlee.transactions, filter);

export const getTransactionBuckets = (identity: IdentityState) => identity.yodlee.transactions.buckets;
export const getAllTransactionsById = (identity: IdentityState) => identity.yodlee.transactions.allTransactionsById;
export const getAllTransactions = createSelector([getAllTransactionsById], (byId) => Object.values(byId));

/**
 * A factory, so that each user gets a selector with its own memoized result instead of competing
 * with others that ask for another id.
 */
export const makeGetTransactionById = () =>
  createSelector(
    [getAllTransactionsById, (_: IdentityState, { transactionId }: { transactionId: string }) => transactionId],
    (byId, transactionId) => byId[transactionId],
  );
export const getTransactionsByMerchant = (identity: IdentityState, { merchantName }: { merchantName: string }) =>
  getTransactionData(identity, { merchantName })?.transactions;

/**
 * Takes the first three in the order of the unfiltered list without sorting them. No list yet
 * gives an empty one.
 */
export const getRecentTransactions = createSelector(
  [(identity: IdentityState) => getTransactionData(identity)?.transactions],
  (all = []) => all.slice(0, 3),
);

/** What the list on screen shows, and the filter it shows it for. */
export const getViewFilter = (identity: IdentityState) => identity.yodlee.transactions.viewFilter;
export const getTransactionsView = (identity: IdentityState) => identity.yodlee.transactions.viewList;
/** That list under its headings: first what is still pending, then a group per day. Null when it is empty. */
export const getTransactionsViewGroupByDate = createSelector([getTransactionsView], (all) => {
  if (all.length === 0) return null;
  const pending = all.filter(({ status }) => status !== 'POSTED');
  // A Map keeps the order of insertion, so the days come out in the order in which they first
  // appear in the list, and a day that appears again later joins its existing group.
  const days = new Map<string, typeof all>();
  for (const transaction of all) {
    if (transaction.status !== 'POSTED') continue;
    days.set(transaction.date, [...(days.get(transaction.date) ?? []), transaction]);
  }
  return [
    ...(pending.length ? [{ type: 'pending' as const, transactions: pending }] : []),
    ...[...days].map(([date, posted]) => ({ type: 'date' as const, date, transactions: posted })),
  ];
});
export const getHasTransactions = getHasSyncedTransactions;

export const getCanShowMoreTransactions = (identity: IdentityState) => {
  if (!getHasTransactions(identity)) return false;
  const bucket = getTransactionData(identity, getViewFilter(identity));
  // Without a bucket the end isn't known, so there may be more. With the last page reached and 40
  // loaded, a list of 25 can still grow, while one of 40 can't.
  return !bucket?.lastPageReached || getTransactionsView(identity).length < bucket.transactions.length;
};

export const getHasNoTransactionsForCurrentFilter = (identity: IdentityState) => {
  const bucket = getTransactionData(identity, getViewFilter(identity));
  // An empty bucket proves nothing until its last page was reached, as more may still be loading.
  return !!bucket?.lastPageReached && bucket.transactions.length === 0;
};

export const isBulkLoadingInProgress = (identity: IdentityState) => identity.yodlee.transactions.bulkLoadingInProgress;
export const areTransactionsLoading = (identity: IdentityState) =>
  identity.requests[actions.getTransactions.NAME].hasPendingRequests;
/**
 * A running request counts only while there is nothing to show; loading further pages doesn't
 * count as syncing.
 */
export const areTransactionsSyncing = (identity: IdentityState) =>
  getProviderTransactionsSyncing(identity).length > 0 ||
  (areTransactionsLoading(identity) && getRecentTransactions(identity).length === 0);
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
 * Hands the rule on as an input. Inputs are compared by reference, so a caller who builds a new
 * rule object for each call makes the selectors compute anew.
 */
const getRule = (_: IdentityState, rule: MerchantCategoryRule) => rule;

/**
 * Sees only transactions in allTransactionsById, so those not loaded yet are absent from both
 * month selectors too.
 */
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
      // A month starts with the rule's previous category, and the Set drops repeats: two Travel
      // transactions in a month, with Food as previous category, give Food and Travel.
      const categories = months[month]?.categories ?? [previousCategory];
      months[month] = { categories: category ? [...new Set([...categories, category])] : categories };
    }
    return months;
  },
);

/**
 * Both ends are absent as long as no transaction has touched the category; otherwise they hold the
 * first day of a month.
 */
interface MonthRange {
  dayInStartMonth?: Day;
  dayInEndMonth?: Day;
}

/** The same by category: the first and the last month whose sums change. */
export const getMonthsByCategoryForRollupsAfterMerchantCategoryRule = createSelector(
  [getTransactionsToRecategorizeOnMerchantCategoryRule, getRule],
  (changed, rule) => {
    // Both categories of the rule get an entry up front, so they appear in the result even if no
    // transaction changes.
    const ranges: Record<string, MonthRange> = { [rule.category]: {}, [rule.previousCategory]: {} };
    for (const { date, category, previousCategory } of changed) {
      if (!category) continue;
      const month = firstDayOfMonth(date);
      const { dayInStartMonth = month, dayInEndMonth = month } = ranges[category] ?? {};
      // The smallest of the three becomes the start and the largest the end: February to March met
      // by January gives January to March. sort() compares as text, so days must sort by date when
      // read as text.
      const months = [dayInStartMonth, month, dayInEndMonth].sort();
      ranges[category] = { dayInStartMonth: months[0], dayInEndMonth: months[2] };
      if (previousCategory) ranges[previousCategory] = ranges[category];
    }
    // If nothing gave the previous category a range, it takes a copy of the new category's range.
    // Both stay empty when no transaction changed.
    if (!ranges[rule.previousCategory].dayInStartMonth) ranges[rule.previousCategory] = { ...ranges[rule.category] };
    return ranges;
  },
);
