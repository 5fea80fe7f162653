import isEqual from 'fast-deep-equal';
import {
  getNextTransactionsPage,
  getTransactions,
  getTransactionsBulkEnd,
  getTransactionsBulkStart,
  updateTransactionsViewList,
} from '../actions';
import { isActionOf, watchActions } from '../core';
import { getTransactionData } from '../linkedAccounts';
import { isSettledChange } from '../reducers/transactions';
import type { TransactionBucket, TransactionsFilter, TransactionsState } from '../types';

const MAX_PAGE_SIZE = 500;

/** How many transactions of a list are there to stay. */
const countLoaded = (bucket?: TransactionBucket) => (!bucket || bucket.needsRefresh ? 0 : bucket.transactions.length);

const isFilled = (bucket: TransactionBucket | undefined, count: number) =>
  !!bucket && !bucket.needsRefresh && (bucket.lastPageReached || bucket.transactions.length >= count);

/** Asks for what follows the loaded part of a list, or for its start where it no longer matches the server. */
const requestPage = (
  state: TransactionsState,
  filter: TransactionsFilter,
  limit: number,
  bulkOptions?: { count: number },
) => {
  const bucket = getTransactionData(state, filter);
  const offset = countLoaded(bucket);
  return getTransactions({
    filter,
    offset,
    limit,
    bulkOptions,
    resultsSetToken: offset > 0 ? bucket?.resultsSetToken : undefined,
    shouldReset: bucket?.needsRefresh,
    includeDisabledAccounts: !!filter.accountId,
    revision: state.revision,
  });
};

/** Lets the list on screen grow: by what is loaded already, else by the next page. */
export const transactionsPaginationMiddleware = watchActions(({ action, after, dispatch }) => {
  const { transactions } = after.identity.yodlee;
  const { viewFilter, viewList } = transactions;
  const bucket = getTransactionData(transactions, viewFilter);

  if (isActionOf(getTransactions.success, action)) {
    const { bulkOptions, filter = {}, offset = 0, limit } = action.meta;
    if (bulkOptions || !isEqual(filter, viewFilter)) return;
    // The page came too late to be of use, but somebody waits for it. The list on screen may have outgrown it.
    if (bucket?.needsRefresh) dispatch(getNextTransactionsPage(Math.max(0, offset + limit - viewList.length)));
    else dispatch(updateTransactionsViewList());
  }

  if (isActionOf(getNextTransactionsPage, action)) {
    const { limit } = action.payload;
    const count = bucket ? viewList.length + limit : limit;
    // An outdated list is better than none while it is read again.
    if (isFilled(bucket, count) || viewList.length === 0) dispatch(updateTransactionsViewList(count));
    if (!isFilled(bucket, count)) dispatch(requestPage(transactions, viewFilter, count - countLoaded(bucket)));
  }
});

/** Loads a list up to a number of transactions, however many pages that takes. */
export const transactionsBulkMiddleware = watchActions(({ action, before, after, dispatch }) => {
  const { transactions } = after.identity.yodlee;
  const end = (filter?: TransactionsFilter, count?: number) => {
    dispatch(getTransactionsBulkEnd());
    if (isEqual(filter, transactions.viewFilter)) dispatch(updateTransactionsViewList(count));
  };

  if (isActionOf(getTransactionsBulkStart, action)) {
    const { count, filter = {} } = action.payload;
    if (isFilled(getTransactionData(transactions, filter), count)) dispatch(getTransactionsBulkEnd());
    else dispatch(requestPage(transactions, filter, Math.min(count, MAX_PAGE_SIZE), { count }));
  }

  if (isActionOf(getTransactions.success, action) && action.meta.bulkOptions) {
    const { bulkOptions, filter, shouldReset } = action.meta;
    const bucket = getTransactionData(transactions, filter);
    const loaded = countLoaded(bucket);
    // A page that brings nothing new would do so for ever.
    const hasGrown =
      shouldReset || loaded > countLoaded(getTransactionData(before.identity.yodlee.transactions, filter));
    if (bucket?.needsRefresh || (hasGrown && !isFilled(bucket, bulkOptions.count))) {
      const limit = Math.min(bulkOptions.count - loaded, MAX_PAGE_SIZE);
      dispatch(requestPage(transactions, filter, limit, bulkOptions));
    } else {
      end(filter, bulkOptions.count);
    }
  }

  if (isActionOf(getTransactions.fail, action) && action.meta.bulkOptions) end(action.meta.filter);
});

/** Loads the list on screen again after a change that it can't follow by itself. It stays as long as it is. */
export const transactionsRecategorizationMiddleware = watchActions(({ action, after, dispatch }) => {
  if (!isSettledChange(action)) return;
  const { transactions } = after.identity.yodlee;
  const { viewFilter, viewList } = transactions;
  if (viewList.length > 0 && getTransactionData(transactions, viewFilter)?.needsRefresh) {
    dispatch(getTransactionsBulkStart(viewList.length, viewFilter));
  }
});
