/*
 * Describes a state with nothing loaded: no whole list, no other buckets and revision 0. Its empty
 * buckets also serve to reset the transactions.
 */
import type { TransactionsState } from '../../types';

export const INITIAL_STATE: TransactionsState = {
  allTransactionsById: {},
  buckets: { all: undefined, category: {}, tag: {}, merchantName: {}, accountId: {} },
  categoryRollups: {},
  cashFlowRollups: {},
  topMerchants: {},
  categoryWindowRollups: {},
  dailyRollups: {},
  monthlyEstimates: {},
  revision: 0,
  transactionsOutdated: false,
  isUncertain: false,
  bulkLoadingInProgress: false,
  viewList: [],
  viewFilter: {},
};
