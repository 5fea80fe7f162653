/*
 * Reads, classifies and reshapes the transactions of linked accounts. Transactions sit in buckets,
 * one for the unfiltered list and others grouped by filter key and value, and the same transaction
 * can be in several of them; the lookup picks one bucket, the merge across buckets drops the
 * repeats. Small predicates on status, direction and tags are the base on which the amount and
 * bill helpers build. Nothing here holds state or changes its input: the helpers that edit a
 * transaction hand back a copy.
 */
import dayjs from 'dayjs';
import { formatMoney } from '@/formatters/formatMoney';
import { addMonths, type Day, firstDayOfMonth } from '../days';
import type {
  TransactionBucket,
  TransactionBuckets,
  TransactionsFilter,
  TransactionsState,
  YodleeAccount,
  YodleeTransaction,
} from '../types';
import {
  MANUAL_TRANSACTION_DESCRIPTION,
  TransactionCategories,
  TransactionCategoriesV2,
  TransactionFilters,
} from './constants';

/** Members' texts are keys here, "constructor" among them. */
const ownEntry = <Value>(map: Record<string, Value>, key: string): Value | undefined =>
  Object.hasOwn(map, key) ? map[key] : undefined;

/** The bucket of a filter, if there is one yet. Of a filter with several entries the first counts. */
export function getTransactionData(
  { buckets }: Pick<TransactionsState, 'buckets'>,
  filter: TransactionsFilter = {},
): TransactionBucket | undefined {
  // An empty filter has no entry and means the unfiltered list. With { category: 'income' } the
  // entry is ['category', 'income'], and the result is buckets.category.income, or undefined if
  // either step finds nothing.
  const [entry] = Object.entries(filter);
  if (!entry) return buckets.all;

  // Taken out because `all` is itself a bucket and not a family of them: a filter key of that name
  // must find nothing.
  const { all: _, ...families } = buckets;
  const family = ownEntry<Record<string, TransactionBucket>>(families, entry[0]);
  return family && ownEntry(family, entry[1]);
}

/** Each transaction once, as the first bucket that holds it knows it. */
export function getAllTransactionsFromBuckets({ all, ...families }: TransactionBuckets) {
  const byId = new Map<string, YodleeTransaction>();
  // `all` goes first, so its copy of a transaction wins over those in the filtered buckets. It may
  // be absent, which the empty list below covers.
  for (const bucket of [all, ...Object.values(families).flatMap((family) => Object.values(family))]) {
    for (const transaction of bucket?.transactions ?? []) {
      if (!byId.has(transaction.id)) byId.set(transaction.id, transaction);
    }
  }
  return [...byId.values()];
}

export const isTransactionPosted = ({ status }: YodleeTransaction) => status === 'POSTED';
export const isTransactionPending = ({ status }: YodleeTransaction) => status === 'PENDING';
export const shouldStoreTransaction = (one: YodleeTransaction) => isTransactionPosted(one) || isTransactionPending(one);
/**
 * Whatever is not CREDIT counts as money out in the signs and sums below.
 */
export const isIncomeTransaction = (one: Pick<YodleeTransaction, 'base_type'>) => one.base_type === 'CREDIT';
export const isManualTransaction = (one: YodleeTransaction) => one.description === MANUAL_TRANSACTION_DESCRIPTION;
export const isTransactionIgnored = ({ tags }: YodleeTransaction) => !!tags?.includes('ignored');

/**
 * An empty merchant name gives way to the description too, which `??` would not do.
 */
export const getTransactionName = (one: YodleeTransaction) => one.canonical_merchant_name || one.description;

/**
 * The amount as stored, without regard to direction; getTransactionSignedAmount adds that. A
 * currency of null is passed on as undefined.
 */
export const getTransactionAmount = (
  { amount }: YodleeTransaction,
  withCents = true,
  account?: Pick<YodleeAccount, 'currency'>,
) => formatMoney(amount, withCents, account?.currency ?? undefined);

/** Money out has a minus. */
export const getTransactionSignedAmount = (one: YodleeTransaction, withCents = true) =>
  formatMoney(isIncomeTransaction(one) ? one.amount : -one.amount, withCents);

export const getTransactionDate = ({ date }: YodleeTransaction, format = 'MMM DD, YYYY') => dayjs(date).format(format);

/** What went out, less what came in. */
export const sumTransactionAmounts = (transactions: readonly YodleeTransaction[]) =>
  transactions.reduce((sum, one) => (isIncomeTransaction(one) ? sum - one.amount : sum + one.amount), 0);

/** Leaves one generation of categories: the second where the transaction has it. */
export function mergeTransactionCategory({
  category_v2,
  transaction_category_v2_override,
  merchant_category_v2_override,
  ...transaction
}: YodleeTransaction): YodleeTransaction {
  // The destructuring has already stripped the second-generation fields, whichever way this goes.
  // Where there is a second category, both overrides are replaced along with it, even by
  // undefined, so that no first-generation override stays beside it.
  if (!category_v2) return transaction;
  return {
    ...transaction,
    category: category_v2,
    category_override: transaction_category_v2_override,
    merchant_category_override: merchant_category_v2_override,
  };
}

/**
 * The two generations of categories spell it differently.
 */
export const isIncomeCategory = (category?: string | null) => category === 'income' || category === 'INCOME';
/**
 * A transaction without a category counts as spending.
 */
export const isSpendingTransactionCategory = (category?: string | null) =>
  !isIncomeCategory(category) && category !== 'omit' && category !== 'TRANSFERS';

export function isValidTransactionsFilter(filter: TransactionsFilter, categoryGeneration?: number) {
  // One key at most, since getTransactionData looks at the first entry alone. The empty filter
  // passes.
  const keys = Object.keys(filter);
  const isKnown = keys.every((key) => (TransactionFilters as readonly string[]).includes(key));
  if (keys.length > 1 || !isKnown) return false;

  // Any generation but 2, undefined included, is held against the first list. Values of keys other
  // than `category` are not checked.
  const categories = categoryGeneration === 2 ? TransactionCategoriesV2 : TransactionCategories;
  return !filter.category || (Object.values(categories) as string[]).includes(filter.category);
}

/** Whether a rule made on one transaction, for all of its merchant, changes this one: the member's own choice stays. */
export const shouldUpdateTransactionCategoryForMerchantName = (
  transaction: YodleeTransaction,
  transactionId: string,
  merchantName?: string | null,
) =>
  transaction.id === transactionId ||
  (!transaction.category_override && transaction.canonical_merchant_name === merchantName);

/**
 * The set keeps a tag that is already there from appearing twice.
 */
export const addTagToTransaction = (transaction: YodleeTransaction, tag: string): YodleeTransaction => ({
  ...transaction,
  tags: [...new Set([...(transaction.tags ?? []), tag])],
});

/**
 * A transaction that never had tags keeps them undefined.
 */
export const removeTagFromTransaction = (transaction: YodleeTransaction, tag: string): YodleeTransaction => ({
  ...transaction,
  tags: transaction.tags?.filter((one) => one !== tag),
});

type PredictedBill = YodleeTransaction & { next_bill_date: Day };

/** Expects everything that was paid in the month before the day to come again a month later. */
export const createPredictedBills = (transactions: readonly YodleeTransaction[], day: Day): PredictedBill[] => {
  // For a day of 15 May this is 1 April. A payment of 20 April passes the filter below and is
  // expected on 20 May; one of 2 May or 30 March is left out.
  const lastMonth = addMonths(firstDayOfMonth(day), -1);
  return transactions
    .filter((one) => !isTransactionIgnored(one) && !one.tags?.includes('not_recurring'))
    .filter((one) => firstDayOfMonth(one.date) === lastMonth)
    .map((one) => ({ ...one, next_bill_date: addMonths(one.date, 1) }));
};

export const getPastPredictedBills = (transactions: readonly YodleeTransaction[], day: Day) =>
  createPredictedBills(transactions, day).filter((bill) => bill.next_bill_date < day);

/**
 * A bill due on the day itself belongs here, so each predicted bill is in exactly one of the two
 * lists.
 */
export const getFuturePredictedBills = (transactions: readonly YodleeTransaction[], day: Day) =>
  createPredictedBills(transactions, day).filter((bill) => bill.next_bill_date >= day);
