import * as actions from 'auth-tools/actions';
import type { Day } from 'auth-tools/days';
import { MAX_NUM_MERCHANTS } from '@/constants/cashFlow';
import type { AppDispatch } from '@/store/state';
import { toMonthSoFar } from './monthSelectors';

/** The requests that the tab waits for. Suggested bills and recent transactions may come later. */
export const CASH_FLOW_REQUESTS = [
  'fetchMyBills',
  'getTransactionsMonthCashFlow',
  'getCashFlowProjection',
  'getDailyTransactionsCashFlow',
  'getCategoryWindowRollups',
  'getTopMerchants',
];

export const loadBills = (dispatch: AppDispatch) => {
  dispatch(actions.fetchMyBills());
  dispatch(actions.fetchSuggestedBills());
};

/** Asks for everything that the summary and the tiles read from the store. */
export const loadCashFlowData = (dispatch: AppDispatch, dayInTargetMonth: Day) => {
  const monthSoFar = toMonthSoFar(dayInTargetMonth);
  loadBills(dispatch);
  dispatch(actions.getTransactionsMonthCashFlow({ dayInTargetMonth, today: dayInTargetMonth }));
  dispatch(actions.getCashFlowProjection({ dayInTargetMonth }));
  dispatch(actions.getDailyTransactionsCashFlow({ dayInTargetMonth }));
  dispatch(actions.getCategoryWindowRollups(monthSoFar));
  // One more than is shown, since one of them may be the sum of all that have no name.
  dispatch(actions.getTopMerchants({ ...monthSoFar, limit: MAX_NUM_MERCHANTS + 1 }));
  // A list that is open over the tab keeps its category.
  dispatch(actions.getTransactionsBulkStart());
};
