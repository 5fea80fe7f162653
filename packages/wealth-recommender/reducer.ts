import { forgetAtSignout } from 'auth-tools/auth';
import { asyncCreatorsOf, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import { isRecord } from '@/boot/readPath';
import * as actions from './actions';

export interface WealthRecommenderState {
  balances: Record<string, unknown>;
  requests: RequestRecords;
  /** Empty until known. */
  user: Record<string, unknown>;
}

/** The service wraps each record in an `item`. */
const readItem = (known: Record<string, unknown>, reply: unknown) =>
  isRecord(reply) && isRecord(reply.item) ? reply.item : known;

export const wealthRecommenderReducer = forgetAtSignout<WealthRecommenderState>(
  combineReducers({
    balances: createReducer<WealthRecommenderState['balances']>({}, (on) => {
      on(actions.fetchWealthRecommenderAccountBalances.success, readItem);
    }),
    requests: createAsyncReducer(asyncCreatorsOf(actions)),
    user: createReducer<WealthRecommenderState['user']>({}, (on) => {
      on(actions.fetchWealthRecommenderUser.success, (_, user) => user);
      on(actions.updateWealthRecommenderUser.success, readItem);
    }),
  }),
);
