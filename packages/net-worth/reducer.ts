import { forgetAtSignout } from 'auth-tools/auth';
import { asyncCreatorsOf, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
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

export const netWorthReducer = forgetAtSignout<NetWorthState>(
  combineReducers({
    accounts: createReducer<NetWorthState['accounts']>(null, () => {}),
    requests: createAsyncReducer(asyncCreatorsOf(actions)),
    assets: createReducer<NetWorthState['assets']>(null, () => {}),
    homeValueResult: createReducer<NetWorthState['homeValueResult']>(null, () => {}),
  }),
);
