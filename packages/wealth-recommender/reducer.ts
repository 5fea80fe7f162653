/*
 * Keeps the recommender's answers in three slices: balances, the user, and the request records in
 * which getHasPendingRequestsForActionName looks up an action name. forgetAtSignout wraps the
 * three together.
 */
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
    balances: createReducer<WealthRecommenderState['balances']>({}, (on) => {
      // An answer without an item leaves the known balances in place.
      on(actions.fetchWealthRecommenderAccountBalances.success, (known, { item }) => item ?? known);
    }),
    requests: createAsyncReducer(asyncCreatorsOf(actions)),
    user: createReducer<WealthRecommenderState['user']>({}, (on) => {
      // Replaces the user without merging, so a field missing from the new answer is gone.
      on(actions.fetchWealthRecommenderUser.success, (_, user) => user);
      on(actions.updateWealthRecommenderUser.success, (known, { item }) => item ?? known);
    }),
  }),
);
