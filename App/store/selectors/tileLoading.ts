/*
 * Tells whether the data behind a tile or a profile completion step is still being fetched, by
 * looking up pending requests under their action names. Nothing is stored here: the answers follow
 * the request state.
 */
import {
  fetchMyBills,
  getCashFlowProjection,
  getCreditFactorHistory,
  getTransactions,
  getTransactionsMonthCashFlow,
  refreshTUCreditProfile,
} from 'auth-tools/actions';
import { getIsCreditReportStale } from 'auth-tools/selectors';
import { fetchNetWorthRealAssets } from 'net-worth/actions';
import type { RootState } from '../state';
import { isAnyRequestPending, isRequestPending } from './requests';

/** What tiles wait for. */

export const getIsSpendingTileLoading = (state: RootState) =>
  isAnyRequestPending(state, [
    getCashFlowProjection.NAME,
    getTransactionsMonthCashFlow.NAME,
    getTransactions.NAME,
    fetchMyBills.NAME,
  ]);
export const getIsNetWorthProfileCompletionDataLoading = (state: RootState) =>
  isRequestPending(state, fetchNetWorthRealAssets.NAME);
/**
 * The name is a plain string here, so it has to equal the one under which the request is tracked.
 */
export const getIsRewardsProfileCompletionDataLoading = (state: RootState) => isRequestPending(state, 'fetchCards');
/**
 * A pending history always counts, a profile refresh only while the report is stale; refreshing a
 * current report doesn't put the tile into its loading state.
 */
export const getIsCreditScoreTileLoading = (state: RootState) =>
  isRequestPending(state, getCreditFactorHistory.NAME) ||
  (isRequestPending(state, refreshTUCreditProfile.NAME) && getIsCreditReportStale(state.identity));
