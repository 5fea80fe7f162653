import * as actions from '../../actions';
import { createReducer } from '../../core';
import {
  addTagToTransaction,
  isValidTransactionsFilter,
  mergeTransactionCategory,
  removeTagFromTransaction,
  shouldStoreTransaction,
} from '../../linkedAccounts';
import type { TransactionsFilter, TransactionsState } from '../../types';
import {
  addNeedsRefreshFlag,
  addTransactionsToBucket,
  changeBuckets,
  getOrCreateTransactionData,
  hasTransaction,
  modifyTransactions,
  removeTransactions,
  reverseChronologicalSort,
  updateStateWithTransactionData,
  updateViewList,
} from './buckets';
import { applyMerchantCategoryRule, moveTransactions, undoMerchantCategoryRule } from './categories';
import { INITIAL_STATE } from './initialState';

/** The transactions as far as they have been loaded, and the list on screen. */
export const lists = createReducer(INITIAL_STATE, (on) => {
  // Pages

  on(actions.getTransactions.success, (state, page: Page, meta) => {
    const { filter, limit, offset = 0, revision = state.revision, shouldReset, requestStartTime } = meta;
    const bucket = getOrCreateTransactionData(state, filter);
    const isOvertaken = !bucket.needsRefresh && requestStartTime < (bucket.lastRequestCompleted ?? 0);
    if (isOvertaken) return state;

    // Stored all the same, it would bring back what has changed, or leave a gap before it.
    const isOutdated = revision !== state.revision || (!shouldReset && offset > bucket.transactions.length);
    if (isOutdated) return addNeedsRefreshFlag(state, filter);

    const known = shouldReset ? [] : bucket.transactions;
    const knownIds = new Set(known.map(({ id }) => id));
    const added = page.transactions.filter((one) => shouldStoreTransaction(one) && !knownIds.has(one.id));
    const next = {
      ...bucket,
      transactions: [...known, ...added.map(mergeTransactionCategory)],
      lastPageReached: page.transactions.length < limit,
      lastRequestCompleted: Date.now(),
      needsRefresh: false,
      resultsSetToken: page.results_set_token ?? bucket.resultsSetToken,
    };
    return {
      ...updateStateWithTransactionData(state, next, filter),
      transactionsOutdated: Boolean(meta.resultsSetToken && bucket.resultsSetToken && page.transactions_refreshed),
    };
  });
  on(actions.getTransactionById.success, (state, { transaction }) => ({
    ...state,
    allTransactionsById: { ...state.allTransactionsById, [transaction.id]: transaction },
  }));
  on(actions.getTransactionsBulkStart, (state) => ({ ...state, bulkLoadingInProgress: true }));
  on(actions.getTransactionsBulkEnd, (state) => ({ ...state, bulkLoadingInProgress: false }));
  on(actions.resetTransactions, ({ revision, ...state }) => ({
    ...state,
    allTransactionsById: {},
    buckets: INITIAL_STATE.buckets,
    revision: revision + 1,
    transactionsOutdated: false,
  }));

  // The list on screen

  on(actions.setTransactionsFilter, (state, { filter, transactionCategoryVersion }) => {
    const last: TransactionsFilter = Object.fromEntries(Object.entries(filter).slice(-1));
    return {
      ...state,
      viewFilter: isValidTransactionsFilter(last, transactionCategoryVersion) ? last : {},
      viewList: [],
    };
  });
  on(actions.updateTransactionsViewList, (state, { limit }) => ({
    ...state,
    viewList: getOrCreateTransactionData(state, state.viewFilter).transactions.slice(0, limit || undefined),
  }));

  // Changes by the member

  on(actions.createTransaction.success, (state, created, { category, merchantName }) =>
    updateViewList(
      changeBuckets(state, (bucket, key, value) => {
        const belongs =
          key === 'all' ||
          (key === 'category' && value === category) ||
          (key === 'merchantName' && value === merchantName);
        if (!belongs) return bucket;
        // Its place on the server may be among pages to come, which then start one later than the list ends.
        return { ...addTransactionsToBucket(bucket, [created]), needsRefresh: !bucket.lastPageReached };
      }),
    ),
  );

  on(actions.deleteTransaction.success, (state, { id }) =>
    updateViewList(
      changeBuckets(state, (bucket, key) => {
        if (!hasTransaction(bucket, id)) return bucket;
        // The lists by tag and by account show it until they are loaded again.
        if (key === 'tag' || key === 'accountId') return { ...bucket, needsRefresh: true };
        return removeTransactions(bucket, (one) => one.id === id);
      }),
    ),
  );

  on(actions.editTransaction.success, (state, edited, meta) => {
    const isEdited = ({ id }: { id: string }) => id === meta.transactionId;
    const leave = (from: TransactionsState, filter: TransactionsFilter) =>
      updateStateWithTransactionData(
        from,
        removeTransactions(getOrCreateTransactionData(from, filter), isEdited),
        filter,
      );

    let next = modifyTransactions(state, isEdited, () => edited);
    if (meta.category !== meta.previousCategory) {
      next = leave(addNeedsRefreshFlag(next, { category: meta.category }), { category: meta.previousCategory });
    }
    if (meta.merchantName !== meta.previousMerchantName) {
      next = leave(addNeedsRefreshFlag(next, { merchantName: meta.merchantName }), {
        merchantName: meta.previousMerchantName,
      });
    }
    if (meta.date !== meta.previousDate) {
      next = changeBuckets(addNeedsRefreshFlag(next, {}), (bucket) =>
        hasTransaction(bucket, meta.transactionId)
          ? { ...bucket, transactions: reverseChronologicalSort(bucket.transactions), needsRefresh: true }
          : bucket,
      );
    }
    return updateViewList(next);
  });
});

type Page = ReturnType<typeof actions.getTransactions.success>['payload'] & {
  /** The bank has brought other transactions since the first page. */
  transactions_refreshed?: boolean;
};
