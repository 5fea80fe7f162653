import { getTransactionsSpendingMonthly } from 'auth-tools/actions/spending';
import { getNextTransactionsPage } from 'auth-tools/actions/transactions';
import { addMonths, toDay } from 'auth-tools/days';
import { getViewFilter } from 'auth-tools/selectors';
import type { TransactionsFilter } from 'auth-tools/types';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { getStore } from '@/boot/getStore';
import { useOnce } from '@/components/hooks';
import { TRANSACTION_ROLLUPS_CHART_MAX_MONTHS } from '@/constants/charts';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { updateTransactionFilter } from '../public/updateTransactionFilter';

const getMonthTotals = (filter: TransactionsFilter) =>
  getTransactionsSpendingMonthly({
    dayInStartMonth: addMonths(toDay(), -TRANSACTION_ROLLUPS_CHART_MAX_MONTHS),
    dayInEndMonth: toDay(),
    filter,
  });

/**
 * Points the store's list at a category for as long as the screen is there, and keeps the totals of its months at hand.
 * Until `isOpen` the store still shows what the screen before had asked for.
 */
export const useTransactionsView = (category?: string) => {
  const dispatch = useAppDispatch();
  const viewFilter = useMember(getViewFilter);
  // Goes up when the member changes a transaction, and when the store starts over and drops the totals.
  const revision = useMember((identity) => identity.yodlee.transactions.revision);
  const filterBefore = useOnce(viewFilter);
  const [isOpen, setOpen] = useState(false);

  useLayoutEffect(() => updateTransactionFilter(dispatch, category ? { category } : {}), [dispatch, category]);
  useLayoutEffect(() => {
    dispatch(getMonthTotals(filterBefore));
    setOpen(true);
  }, [dispatch, filterBefore]);

  const totalled = useRef({ category: viewFilter.category, revision });
  useEffect(() => {
    if (viewFilter.category === totalled.current.category && revision === totalled.current.revision) return;
    totalled.current = { category: viewFilter.category, revision };
    if (viewFilter.category !== 'TRANSFERS' && isSignedIn()) dispatch(getMonthTotals(viewFilter));
  }, [dispatch, viewFilter, revision]);

  // In time for a screen that takes this one's place: it points the list at its own category.
  useLayoutEffect(() => () => updateTransactionFilter(dispatch, {}), [dispatch]);

  return {
    isOpen,
    viewFilter,
    refresh: () => {
      dispatch(getNextTransactionsPage());
      if (viewFilter.category !== 'TRANSFERS') dispatch(getMonthTotals(viewFilter));
    },
    updateFilter: (filter: TransactionsFilter) => updateTransactionFilter(dispatch, filter),
  };
};

/** Signing out empties the store and closes the screen, too. */
const isSignedIn = () => getStore().getState().identity.isSignedIn;
