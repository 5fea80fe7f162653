/*
 * Asks the recommender for a new look after accounts, ignored transactions or the linked profile
 * have changed, and then reads its user again. concernsRecommender judges the action, using the
 * state before and after it. The two actions dispatched here are not among those it accepts, so
 * the middleware does not set itself off.
 */
import { deleteProviderAccount, updateFinancialAccountVisibility } from 'auth-tools/actions/accountLinking';
import { finishPortalMigration } from 'auth-tools/actions/portals';
import { readYodleeProfile } from 'auth-tools/actions/profiles';
import { createTransactionTag, deleteTransactionTag } from 'auth-tools/actions/transactions';
import { type Action, isActionOf, watchActions } from 'auth-tools/core';
import { getAllAccountsWithBalancesAndTransactions, getAllFullyActivatedAccounts } from 'auth-tools/selectors';
import { getHasProfileChanged } from 'net-worth/getHaveAccountsChanged';
import { TRANSACTION_TAGS } from '@/sdk/identity/vocabulary';
import type { RootState } from '@/store/state';
import { fetchWealthRecommenderUser, manualRefreshWealthRecommender } from './actions';
import { getUser } from './selectors';

const ACCOUNT_CHANGES = [deleteProviderAccount, updateFinancialAccountVisibility, finishPortalMigration].map(
  ({ SUCCESS_TYPE }) => SUCCESS_TYPE,
);
const ACCOUNTS_THAT_COUNT = [getAllAccountsWithBalancesAndTransactions, getAllFullyActivatedAccounts];

const concernsRecommender = (action: Action, before: RootState, after: RootState) => {
  // A tag counts only when it is the ignored one and the action names a transaction.
  if (isActionOf(createTransactionTag.success, action) || isActionOf(deleteTransactionTag.success, action)) {
    return !!action.meta.transactionId && action.meta.tag === TRANSACTION_TAGS.IGNORED;
  }
  // A successful read of the profile may bring nothing new, so the identities before and after are
  // compared.
  return action.type === readYodleeProfile.SUCCESS_TYPE
    ? getHasProfileChanged(before.identity, after.identity, ACCOUNTS_THAT_COUNT)
    : ACCOUNT_CHANGES.includes(action.type);
};

/** Has the recommender look again when what it based its advice on has changed. */
export const wealthRecommenderMiddleware = watchActions(({ action, before, after, dispatch }) => {
  // Without a known user there is no advice to renew, and the comparison is spared.
  if (!getUser(after) || !concernsRecommender(action, before, after)) return;
  dispatch(manualRefreshWealthRecommender());
  dispatch(fetchWealthRecommenderUser());
});
