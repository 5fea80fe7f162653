/*
 * Keeps the loaded lists of transactions and the list on screen in step with pages from the server
 * and with the member's changes. A page is stored, ignored or turned into a needsRefresh flag,
 * depending on its revision, its offset and when it was asked for. Changes are applied to the
 * lists where the outcome is known here; lists that can't be worked out locally are flagged to be
 * loaded again. Handlers that change what is visible end with updateViewList, since viewList is a
 * copy and doesn't follow the buckets by itself.
 */
import * as actions from '../../actions';
import { createReducer } from '../../core';
import { distrustTransactions } from '../../distrustTransactions';
import {
  addTagToTransaction,
  isValidTransactionsFilter,
  mergeTransactionCategory,
  removeTagFromTransaction,
  shouldStoreTransaction,
} from '../../linkedAccounts';
import type { TransactionBuckets, TransactionsFilter, TransactionsState, YodleeTransaction } from '../../types';
import { isAskedBefore } from '../isAskedBefore';
import {
  addNeedsRefreshFlag,
  addTransactionsToBucket,
  changeBuckets,
  firstOfEachId,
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

type Page = ReturnType<typeof actions.getTransactions.success>['payload'] & {
  /** The bank has brought others since the first page. */
  transactions_refreshed?: boolean;
};
type Test = (transaction: YodleeTransaction) => boolean;

/** Whether a list by category or by merchant is the one that a transaction belongs in. */
const isNamedAfter = (one: YodleeTransaction, key: keyof TransactionBuckets, value?: string) =>
  (key === 'category' && value === one.category) || (key === 'merchantName' && value === one.canonical_merchant_name);

/** The transactions as far as they have been loaded, and the list on screen. */
export const lists = createReducer(INITIAL_STATE, (on) => {
  // Pages

  on(actions.getTransactions.success, (state, page: Page, meta) => {
    // A request without a revision counts as current, and one without an offset as beginning at 0.
    const { filter, limit, offset = 0, revision = state.revision, shouldReset, requestStartTime } = meta;
    const bucket = getOrCreateTransactionData(state, filter);
    const isOutdated = revision !== state.revision;
    // Of two answers that begin the list anew, the longer one counts whenever it comes: somebody waits for its end.
    const isLonger = shouldReset && page.transactions.length > bucket.transactions.length;
    // A bucket that needs a refresh takes the page whatever its age. So does one holding 20 when a
    // page that begins anew brings 50.
    const isOvertaken =
      !bucket.needsRefresh && !isLonger && isAskedBefore(requestStartTime, bucket.lastRequestCompleted ?? 0);
    // An overtaken page that is outdated as well goes on to the next check, so that its list gets
    // flagged instead of being left as it is.
    if (isOvertaken && !isOutdated) return state;

    // Stored all the same, the page would bring back what has changed, or leave a gap before it.
    const hasGap = !shouldReset && offset > bucket.transactions.length;
    // With 20 transactions held, a page from offset 40 would leave 20 missing. One from offset 20
    // fits on, and one from offset 10 overlaps, which the removal of double ids takes care of.
    if (isOutdated || hasGap) return addNeedsRefreshFlag(state, filter);

    const added = page.transactions.filter(shouldStoreTransaction).map(mergeTransactionCategory);
    // The end is judged by the page as it came, before filtering: 50 received with a limit of 50
    // isn't the last page, even if only 48 are stored. Where pages overlap, the copies already
    // held stay.
    const next = {
      ...bucket,
      transactions: firstOfEachId(shouldReset ? added : [...bucket.transactions, ...added]),
      lastPageReached: page.transactions.length < (page.limit ?? limit),
      lastRequestCompleted: Date.now(),
      needsRefresh: false,
      resultsSetToken: page.results_set_token ?? bucket.resultsSetToken,
    };
    return {
      ...updateStateWithTransactionData(state, next, filter),
      transactionsOutdated: Boolean(meta.resultsSetToken && bucket.resultsSetToken && page.transactions_refreshed),
    };
  });
  on(actions.getTransactionById.success, (state, { transaction }) => {
    // Swapping in place keeps the length and order of the list on screen, so it needn't be cut
    // anew from its bucket.
    const replace = (one: YodleeTransaction) => (one.id === transaction.id ? transaction : one);
    const { allTransactionsById, ...next } = modifyTransactions(state, ({ id }) => id === transaction.id, replace);
    // Stored by id even if no list holds the transaction.
    return {
      ...next,
      allTransactionsById: { ...allTransactionsById, [transaction.id]: transaction },
      viewList: state.viewList.map(replace),
    };
  });
  on(actions.getTransactionsBulkStart, (state) => ({ ...state, bulkLoadingInProgress: true }));
  on(actions.getTransactionsBulkEnd, (state) => ({ ...state, bulkLoadingInProgress: false }));
  // Raising the revision makes pages asked for under the old one outdated, so they can't refill
  // the emptied buckets.
  on(actions.resetTransactions, ({ revision, ...state }) => ({
    ...state,
    allTransactionsById: {},
    buckets: INITIAL_STATE.buckets,
    revision: revision + 1,
    transactionsOutdated: false,
  }));

  // Just the flag is set here. The transactions reducer counts the same action as a settled change
  // and raises the revision.
  on(distrustTransactions, (state) => ({ ...state, isUncertain: true }));

  // The list on screen

  on(actions.setTransactionsFilter, (state, { filter, transactionCategoryVersion }) => {
    // The last key wins: { category: 'a', tag: 'b' } becomes { tag: 'b' }. An invalid filter falls
    // back to the whole list.
    const last: TransactionsFilter = Object.fromEntries(Object.entries(filter).slice(-1));
    return {
      ...state,
      viewFilter: isValidTransactionsFilter(last, transactionCategoryVersion) ? last : {},
      viewList: [],
    };
  });
  // A limit of 0 or none shows everything that the bucket holds.
  on(actions.updateTransactionsViewList, (state, { limit }) => ({
    ...state,
    viewList: getOrCreateTransactionData(state, state.viewFilter).transactions.slice(0, limit || undefined),
  }));

  // Changes by the member

  on(actions.createTransaction.success, (state, created) =>
    updateViewList(
      changeBuckets(state, (bucket, key, value) => {
        // The account's list is flagged without receiving the transaction.
        if (key === 'accountId' && value === created.account_id) return { ...bucket, needsRefresh: true };
        // Past this line are the whole list and those of the new transaction's category and
        // merchant. Lists by tag stay as they are.
        if (key !== 'all' && !isNamedAfter(created, key, value)) return bucket;
        // Where the list goes on, the server may count it among the pages to come.
        const needsRefresh = bucket.needsRefresh || !bucket.lastPageReached;
        return { ...addTransactionsToBucket(bucket, [created]), needsRefresh };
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

  // The edited transaction is put into all its places first. Then each list that holds it decides
  // whether it still belongs there.
  on(actions.editTransaction.success, (state, edited, meta) => {
    const isEdited = ({ id }: YodleeTransaction) => id === edited.id;
    const hasNewDate = meta.date !== meta.previousDate;
    let next = changeBuckets(
      modifyTransactions(state, isEdited, () => edited),
      (bucket, key, value) => {
        if (!hasTransaction(bucket, edited.id)) return bucket;
        // Only lists by category and by merchant can lose it through an edit; the whole list and
        // those by tag and account keep it.
        const isLeft = (key === 'category' || key === 'merchantName') && !isNamedAfter(edited, key, value);
        if (isLeft) return removeTransactions(bucket, isEdited);
        if (!hasNewDate) return bucket;
        // Sorting puts it in its new place at once. The refresh is still needed, as a new date can
        // move it across the edge of what is loaded.
        return { ...bucket, transactions: reverseChronologicalSort(bucket.transactions), needsRefresh: true };
      },
    );
    if (hasNewDate) next = addNeedsRefreshFlag(next, {});
    // The list of the new category doesn't receive the transaction here; it is flagged, and
    // created empty if there was none.
    if (meta.category !== meta.previousCategory) next = addNeedsRefreshFlag(next, { category: meta.category });
    if (meta.merchantName !== meta.previousMerchantName) {
      next = addNeedsRefreshFlag(next, { merchantName: meta.merchantName });
    }
    return updateViewList(next);
  });

  // Hidden transactions carry a tag. What the member sees changes before the server has answered.

  const addTag = (state: TransactionsState, isMeant: Test, tag: string) =>
    updateViewList(modifyTransactions(state, isMeant, (one) => addTagToTransaction(one, tag)));
  const removeTag = (state: TransactionsState, isMeant: Test, tag: string) =>
    updateViewList(modifyTransactions(state, isMeant, (one) => removeTagFromTransaction(one, tag)));

  // Starting to add a tag and failing to remove one have the same effect, so a failure takes back
  // what its own start did.
  on([actions.createTransactionTag.start, actions.deleteTransactionTag.fail], (state, _, { transactionId, tag }) =>
    addTag(state, ({ id }) => id === transactionId, tag),
  );
  on([actions.deleteTransactionTag.start, actions.createTransactionTag.fail], (state, _, { transactionId, tag }) =>
    removeTag(state, ({ id }) => id === transactionId, tag),
  );
  // The start changed the tags on the transactions but not which ones the tag's list holds, so
  // that list has to be loaded again.
  on([actions.createTransactionTag.success, actions.deleteTransactionTag.success], (state, _, { tag }) =>
    addNeedsRefreshFlag(state, { tag }),
  );
  // Tags for a whole merchant wait for the server's success, so there is nothing to take back on
  // failure.
  on(actions.createMerchantTag.success, (state, _, { merchantId, tag }) =>
    addNeedsRefreshFlag(
      addTag(state, (one) => one.merchant_id === merchantId, tag),
      { tag },
    ),
  );
  on(actions.deleteMerchantTag.success, (state, _, { merchantId, tag }) => {
    const isMeant = (one: YodleeTransaction) => one.merchant_id === merchantId;
    // The tag's own list loses the merchant's transactions; in other lists they stay, without the
    // tag.
    const without = changeBuckets(state, (bucket, key, value) =>
      key === 'tag' && value === tag ? removeTransactions(bucket, isMeant) : bucket,
    );
    return removeTag(without, isMeant, tag);
  });

  // A new category for all of a merchant

  on(actions.createMerchantCategoryRule.start, (state, _, rule) =>
    updateViewList(applyMerchantCategoryRule(state, rule)),
  );
  on(actions.createMerchantCategoryRule.fail, (state, _, rule) =>
    updateViewList(undoMerchantCategoryRule(state, rule)),
  );
  // The start moved only transactions that were loaded. Others of the merchant may belong in this
  // list too, hence the refresh.
  on(actions.createMerchantCategoryRule.success, (state, _, { category }) => addNeedsRefreshFlag(state, { category }));
  on(actions.recategorizeMerchant.success, (state, _, { canonicalMerchantName, category }) => {
    const isMeant = (one: YodleeTransaction) => one.merchant_name === canonicalMerchantName;
    // Nothing was changed before the reply, so no previous category is stored for an undo, unlike
    // with the rule above.
    const moved = moveTransactions(state, isMeant, (one) => ({ ...one, category }));
    return updateViewList(addNeedsRefreshFlag(moved, { category }));
  });
});
