/*
 * Keeps the takeaways beside the records of the requests for them, and forgets both at sign-out.
 */
import { forgetAtSignout } from 'auth-tools/auth';
import { createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import type { GetCashFlowTopTakeawaysQuery } from '@/graphql/generated/operations';
import { fetchCashFlowTopTakeaways } from './actions';

export interface CashFlowState {
  requests: RequestRecords;
  /** Null until a fetch brought a list. */
  topTakeaways: GetCashFlowTopTakeawaysQuery['cashFlowTopTakeaways'];
}

export const cashFlowReducer = forgetAtSignout<CashFlowState>(
  combineReducers({
    requests: createAsyncReducer([fetchCashFlowTopTakeaways]),
    topTakeaways: createReducer<CashFlowState['topTakeaways']>(null, (on) => {
      // A missing list becomes null, which the middleware treats as never fetched. An empty list
      // is kept and does count as fetched.
      on(fetchCashFlowTopTakeaways.success, (_, { data }) => data.cashFlowTopTakeaways ?? null);
    }),
  }),
);
