import { signout, softSignout } from 'auth-tools/actions';
import { type Action, asyncCreatorsOf, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import * as actions from './actions';

export interface WealthRecommenderState {
  balances: Record<string, unknown>;
  requests: RequestRecords;
  /** Empty until known. */
  user: Record<string, unknown>;
}

const reduceKeys = combineReducers({
  balances: createReducer<WealthRecommenderState['balances']>({}, () => {}),
  requests: createAsyncReducer(asyncCreatorsOf(actions)),
  user: createReducer<WealthRecommenderState['user']>({}, () => {}),
});

export const wealthRecommenderReducer = (
  state: WealthRecommenderState | undefined,
  action: Action,
): WealthRecommenderState => {
  const isSignout = [softSignout.getType(), signout.SUCCESS_TYPE].includes(action.type);
  return reduceKeys(isSignout ? undefined : state, action);
};
