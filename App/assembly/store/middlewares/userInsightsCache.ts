/*
 * Decides after each action whether the cached user insights are still good, and evicts them if
 * not. Three things count: a change of synced accounts or profile completion within a signed-in
 * identity, an income change, or an action from a fixed set of types. The eviction takes no
 * arguments, so it doesn't matter which of them applied, and one action evicts at most once.
 */
import * as actions from 'auth-tools/actions';
import { watchActions } from 'auth-tools/core';
import { haveSyncedAccountsChanged, isIncomeChange } from 'auth-tools/middlewares';
import isEqual from 'fast-deep-equal';
import { netWorthActions } from 'net-worth';
import { yodleeAccountBecameActive } from '@/store/actions/plain';
import { getProfileCompletionStatuses } from '@/store/selectors/profileCompletion';
import type { RootState } from '@/store/state';
import { evictUserInsights } from './evictUserInsights';

/**
 * Holds the success types of the requests, so starting one or failing at it evicts nothing. The
 * first entry is a plain action without such a type and goes in by its own.
 */
const CHANGES = new Set([
  yodleeAccountBecameActive.getType(),
  ...[
    actions.setTUAuthentication,
    actions.deactivateTUCustomer,
    actions.createBillsharkAccount,
    actions.deleteProviderAccount,
    actions.updateFinancialAccountVisibility,
    actions.createTransaction,
    actions.editTransaction,
    actions.deleteTransaction,
    actions.createTransactionTag,
    actions.deleteTransactionTag,
    actions.createMerchantCategoryRule,
    actions.createBills,
    actions.deleteBill,
    actions.updateBill,
    actions.setBillPaidDate,
    netWorthActions.updateNetWorthAccountVisibility,
    netWorthActions.addNetWorthHomeIntegrated,
    netWorthActions.addNetWorthRealAssetSelfReported,
    netWorthActions.editNetWorthRealAssetSelfReported,
    netWorthActions.deleteNetWorthRealAsset,
  ].map((creator) => creator.SUCCESS_TYPE),
]);

/**
 * Compares by content: statuses that were built anew but say the same are no change.
 */
const haveProfilesChanged = (before: RootState, after: RootState) =>
  !isEqual(getProfileCompletionStatuses(before), getProfileCompletionStatuses(after));

/** Drops the member's insights when the store hears of something that they were made of. */
export const userInsightsCacheMiddleware = watchActions(({ action, before, after }) => {
  // At a launch the store learns what the cached insights already know.
  const hasMemberChanged =
    before.identity !== after.identity &&
    before.identity.isSignedIn &&
    after.identity.isSignedIn &&
    (haveSyncedAccountsChanged(
      before.identity,
      after.identity,
      action.type === actions.refreshProviderAccount.FAIL_TYPE,
    ) ||
      haveProfilesChanged(before, after));
  if (hasMemberChanged || isIncomeChange(action) || CHANGES.has(action.type)) evictUserInsights();
});
