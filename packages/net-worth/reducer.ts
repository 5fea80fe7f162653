import { signout, softSignout } from 'auth-tools/actions';
import { type Action, asyncCreatorsOf, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import * as actions from './actions';

interface NetWorthAccount {
  id: string;
  financialAccountId: string;
  isHiddenFromNetWorth: boolean;
}

interface RealAsset {
  id: string;
  type: string;
  isHiddenFromNetWorth: boolean;
}

interface HomeValueResult {
  data?: { value: number } | null;
  error?: { errorType: string } | null;
}

/** Each part is null until it was fetched. */
export interface NetWorthState {
  accounts: NetWorthAccount[] | null;
  requests: RequestRecords;
  /** By id. */
  assets: Record<string, RealAsset> | null;
  homeValueResult: HomeValueResult | null;
}

const reduceKeys = combineReducers({
  accounts: createReducer<NetWorthState['accounts']>(null, () => {}),
  requests: createAsyncReducer(asyncCreatorsOf(actions)),
  assets: createReducer<NetWorthState['assets']>(null, () => {}),
  homeValueResult: createReducer<NetWorthState['homeValueResult']>(null, () => {}),
});

export const netWorthReducer = (state: NetWorthState | undefined, action: Action): NetWorthState => {
  const isSignout = [softSignout.getType(), signout.SUCCESS_TYPE].includes(action.type);
  return reduceKeys(isSignout ? undefined : state, action);
};
