import { createReducer } from '../../core';
import type { TransactionsState, YodleeTransaction } from '../../types';

const INITIAL_STATE: TransactionsState = {
  allTransactionsById: {},
  buckets: { all: undefined, category: {}, tag: {}, merchantName: {}, accountId: {} },
  categoryRollups: {},
  cashFlowRollups: {},
  topMerchants: {},
  categoryWindowRollups: {},
  dailyRollups: {},
  monthlyEstimates: {},
  resultsSetToken: undefined,
  transactionsOutdated: false,
  bulkLoadingInProgress: false,
  viewList: [],
  viewFilter: {},
};

export const transactions = createReducer(INITIAL_STATE, () => {});
export const getAllTransactionsLocal = (state: TransactionsState): YodleeTransaction[] =>
  Object.values(state.allTransactionsById);
