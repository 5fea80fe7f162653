/*
 * Reads and rewrites the buckets, which are lists of transactions kept once for the whole and once
 * for each category, tag, merchant name or account. The same transaction may sit in several
 * buckets and in allTransactionsById, so a change has to reach the copies together; changeBuckets
 * and modifyTransactions do that. The functions return new objects and leave their arguments
 * unchanged. The list on screen is a separate copy, which updateViewList has to bring up to date
 * afterwards.
 */
import { getTransactionData } from '../../linkedAccounts';
import type {
  TransactionBucket,
  TransactionBuckets,
  TransactionsFilter,
  TransactionsState,
  YodleeTransaction,
} from '../../types';

/**
 * Shared by all lookups that find nothing, so it must be copied, not written into.
 */
const EMPTY_BUCKET: TransactionBucket = {
  transactions: [],
  monthRollups: {},
  lastPageReached: false,
  lastRequestCompleted: null,
  needsRefresh: false,
};

export const getOrCreateTransactionData = (state: TransactionsState, filter?: TransactionsFilter) =>
  getTransactionData(state, filter) ?? EMPTY_BUCKET;

/** Filters without lists of their own ("include_qh_disabled") store nothing. */
export function updateStateWithTransactionData(
  state: TransactionsState,
  bucket: TransactionBucket,
  filter: TransactionsFilter = {},
): TransactionsState {
  const { buckets } = state;
  // Just the first key of a filter decides: { category: 'x', tag: 'y' } stores under category
  // alone. An empty filter means the whole list.
  const [entry] = Object.entries(filter);
  if (!entry) return { ...state, buckets: { ...buckets, all: bucket } };

  const [key, value] = entry;
  if (key !== 'category' && key !== 'tag' && key !== 'merchantName' && key !== 'accountId') return state;
  return { ...state, buckets: { ...buckets, [key]: { ...buckets[key], [value]: bucket } } };
}

type Change = (bucket: TransactionBucket, key: keyof TransactionBuckets, value?: string) => TransactionBucket;

/**
 * The callback may return the bucket as it is, yet the maps around it are new each time, so
 * state.buckets is a different object even if nothing changed. A whole list that isn't loaded
 * stays undefined.
 */
export function changeBuckets(state: TransactionsState, change: Change): TransactionsState {
  const { all, ...families } = state.buckets;
  const changeFamily = (key: keyof typeof families) =>
    Object.fromEntries(Object.entries(families[key]).map(([value, bucket]) => [value, change(bucket, key, value)]));
  return {
    ...state,
    buckets: {
      all: all && change(all, 'all'),
      category: changeFamily('category'),
      tag: changeFamily('tag'),
      merchantName: changeFamily('merchantName'),
      accountId: changeFamily('accountId'),
    },
  };
}

/**
 * Where no bucket exists yet, an empty one is stored to carry the flag.
 */
export const addNeedsRefreshFlag = (state: TransactionsState, filter: TransactionsFilter) =>
  updateStateWithTransactionData(state, { ...getOrCreateTransactionData(state, filter), needsRefresh: true }, filter);

type Test = (transaction: YodleeTransaction) => boolean;

export const hasTransaction = ({ transactions }: TransactionBucket, id: string) =>
  transactions.some((one) => one.id === id);

/**
 * With nothing to remove, the same bucket comes back, so comparisons by reference still hold.
 */
export const removeTransactions = (bucket: TransactionBucket, isGone: Test): TransactionBucket =>
  bucket.transactions.some(isGone)
    ? { ...bucket, transactions: bucket.transactions.filter((one) => !isGone(one)) }
    : bucket;

/** Changes transactions wherever they are kept. */
export function modifyTransactions(
  state: TransactionsState,
  isMeant: Test,
  modify: (transaction: YodleeTransaction) => YodleeTransaction,
): TransactionsState {
  const modifyAll = (list: YodleeTransaction[]) => list.map((one) => (isMeant(one) ? modify(one) : one));
  const changed = changeBuckets(state, (bucket) =>
    bucket.transactions.some(isMeant) ? { ...bucket, transactions: modifyAll(bucket.transactions) } : bucket,
  );
  // The map is built again from the ids of the results, so modify has to keep the id.
  const allTransactionsById = Object.fromEntries(
    modifyAll(Object.values(state.allTransactionsById)).map((one) => [one.id, one]),
  );
  return { ...changed, allTransactionsById };
}

export const firstOfEachId = (transactions: readonly YodleeTransaction[]) => {
  const ids = new Set<string>();
  // Set.add returns the set, which counts as true, so the first of each id passes and later ones
  // don't.
  return transactions.filter(({ id }) => !ids.has(id) && ids.add(id));
};

/** Newest first; those of one day keep their order. */
export const reverseChronologicalSort = (transactions: readonly YodleeTransaction[]) =>
  [...transactions].sort((one, other) => Number(other.date > one.date) - Number(other.date < one.date));

/** In their places by date. Those that a page has brought already are there once. */
export function addTransactionsToBucket(bucket: TransactionBucket, added: readonly YodleeTransaction[]) {
  // For an id that occurs twice the added copy replaces the one held, the opposite of
  // firstOfEachId.
  const byId = new Map([...bucket.transactions, ...added].map((one) => [one.id, one]));
  return { ...bucket, transactions: reverseChronologicalSort([...byId.values()]) };
}

/** The list on screen shows as much as before, with the changes. An empty one shows everything. */
export const updateViewList = (state: TransactionsState): TransactionsState => ({
  ...state,
  viewList: getOrCreateTransactionData(state, state.viewFilter).transactions.slice(
    0,
    state.viewList.length || undefined,
  ),
});
