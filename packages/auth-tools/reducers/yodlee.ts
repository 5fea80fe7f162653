import { combineReducers } from 'redux';
import { isRecord } from '@/boot/readPath';
import {
  getPortalMigrationDetails,
  getProviderDetails,
  getYodleeTopTakeaways,
  refreshProviderAccount,
  searchProviders,
} from '../actions';
import { createReducer, type Reducer } from '../core';
import type { Provider, TransactionsState } from '../types';
import { type LinkingState, linking } from './linking';
import { transactions } from './transactions';

/** What is known of linked institutions beside the institutions themselves, which are one of the member's profiles. */
export interface YodleeState {
  /** The connections that failed to refresh by themselves: they aren't tried again. */
  autoRefresh: { failures: Record<string, true> };
  investmentHoldings: Record<string, unknown>;
  /** New account by old account id, of the connections that moved to another aggregator. */
  migratedAccountsMap: Record<string, unknown>;
  onboarding: LinkingState;
  /** The aggregator's details of an institution, by its provider id. */
  providers: Record<string, Provider>;
  /** By what was typed. */
  searchResults: Record<string, Provider[]>;
  topTakeaways: unknown;
  transactions: TransactionsState;
}

export const yodlee: Reducer<YodleeState> = combineReducers({
  autoRefresh: createReducer<YodleeState['autoRefresh']>({ failures: {} }, (on) => {
    on(refreshProviderAccount.fail, (state, _, { isAutoRefresh, providerAccountStateId }) =>
      isAutoRefresh ? { failures: { ...state.failures, [providerAccountStateId]: true } } : state,
    );
  }),
  investmentHoldings: createReducer<YodleeState['investmentHoldings']>({}, () => {}),
  migratedAccountsMap: createReducer<YodleeState['migratedAccountsMap']>({}, (on) => {
    on(getPortalMigrationDetails.success, (state, { data }) => {
      const mapping = data.financialPortalById?.migrationDetails?.accountsMapping;
      return isRecord(mapping) ? { ...state, ...mapping } : state;
    });
  }),
  onboarding: linking,
  providers: createReducer<YodleeState['providers']>({}, (on) => {
    on(getProviderDetails.success, (state, details, { providerId }) => ({ ...state, [providerId]: details }));
  }),
  searchResults: createReducer<YodleeState['searchResults']>({}, (on) => {
    on(searchProviders.success, (state, { provider }, { query }) => ({
      ...state,
      [query]: Array.isArray(provider) ? provider : [],
    }));
  }),
  topTakeaways: createReducer<unknown>(null, (on) => {
    on(getYodleeTopTakeaways.success, (_, { top_takeaways }) => top_takeaways ?? null);
  }),
  transactions,
});
