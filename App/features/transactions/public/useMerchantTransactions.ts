import {
  getNextTransactionsPage,
  setTransactionsFilter,
  updateTransactionsViewList,
} from 'auth-tools/actions/transactions';
import { getCanShowMoreTransactions, getTransactionData, getViewFilter } from 'auth-tools/selectors';
import isEqual from 'fast-deep-equal';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getStore } from '@/boot/getStore';
import type { RootState } from '@/store/state';
import { useMember } from '@/store/useMember';

const isInView = ({ identity }: RootState, merchantName?: string) => isEqual(getViewFilter(identity), { merchantName });

/**
 * A merchant's transactions, page by page. Pages come for the store's one view filter, which a screen underneath may
 * have changed meanwhile: `loadMore` points it at the merchant first. Putting it back is up to the caller.
 */
export const useMerchantTransactions = (merchantName?: string) => {
  const bucket = useMember((identity) => (merchantName ? getTransactionData(identity, { merchantName }) : undefined));
  const canLoadMore = useSelector((state: RootState) =>
    isInView(state, merchantName) ? getCanShowMoreTransactions(state.identity) : !bucket?.lastPageReached,
  );
  const loadMore = useCallback(() => {
    if (!merchantName) return;
    const { dispatch, getState } = getStore();
    if (!isInView(getState(), merchantName)) dispatch(setTransactionsFilter({ merchantName }));
    // All that is loaded is on screen, also what the store's view begins without: the page that follows is wanted.
    dispatch(updateTransactionsViewList());
    dispatch(getNextTransactionsPage());
  }, [merchantName]);

  // The sums of its months come to a list of which nothing has been read yet.
  const transactions = bucket?.lastRequestCompleted ? bucket.transactions : undefined;
  return { transactions, monthRollups: bucket?.monthRollups, canLoadMore, loadMore };
};
