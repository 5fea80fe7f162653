import { signout, softSignout } from 'auth-tools/actions';
import { type Action, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import type { GetCashFlowTopTakeawaysQuery } from '@/graphql/generated/operations';
import { fetchCashFlowTopTakeaways } from './actions';

export interface CashFlowState {
  requests: RequestRecords;
  /** Null until a fetch brought a list. */
  topTakeaways: GetCashFlowTopTakeawaysQuery['cashFlowTopTakeaways'];
}

const reduceKeys = combineReducers({
  requests: createAsyncReducer([fetchCashFlowTopTakeaways]),
  topTakeaways: createReducer<CashFlowState['topTakeaways']>(null, (on) => {
    on(fetchCashFlowTopTakeaways.success, (_, { data }) => data.cashFlowTopTakeaways ?? null);
  }),
});

export const cashFlowReducer = (state: CashFlowState | undefined, action: Action): CashFlowState => {
  const isSignout = [softSignout.getType(), signout.SUCCESS_TYPE].includes(action.type);
  return reduceKeys(isSignout ? undefined : state, action);
};
