import { forgetAtSignout } from 'auth-tools/auth';
import { asyncCreatorsOf, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import * as actions from './actions';

export interface WealthRecommenderState {
  balances: Record<string, unknown>;
  requests: RequestRecords;
  /** Empty until known. */
  user: Record<string, unknown>;
}

export const wealthRecommenderReducer = forgetAtSignout<WealthRecommenderState>(
  combineReducers({
    balances: createReducer<WealthRecommenderState['balances']>({}, () => {}),
    requests: createAsyncReducer(asyncCreatorsOf(actions)),
    user: createReducer<WealthRecommenderState['user']>({}, () => {}),
  }),
);
