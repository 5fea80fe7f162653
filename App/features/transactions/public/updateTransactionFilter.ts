import { getNextTransactionsPage, setTransactionsFilter } from 'auth-tools/actions/transactions';
import type { TransactionsFilter } from 'auth-tools/types';
import { getStore } from '@/boot/getStore';
import { TRANSACTION_CATEGORY_VERSION } from '@/constants/transactions';
import type { AppDispatch } from '@/store/state';

/** Points the list of transactions at a filter, and starts loading it. */
export const updateTransactionFilter = (dispatch: AppDispatch, filter: TransactionsFilter) => {
  // Signing out closes the screens, and each puts back what the one below had asked for.
  if (!getStore().getState().identity.isSignedIn) return;
  dispatch(setTransactionsFilter(filter, TRANSACTION_CATEGORY_VERSION));
  dispatch(getNextTransactionsPage());
};
