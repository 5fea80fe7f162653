import { refreshProviderAccount } from 'auth-tools/actions';
import { isActionOf, watchActions } from 'auth-tools/core';
import { haveSyncedAccountsChanged } from 'auth-tools/middlewares';
import type { IdentityState } from 'auth-tools/reducers';
import {
  getAllFinancialAccounts,
  getAllProviderAccountsPure,
  getAreFirstTransactionsSyncing,
} from 'auth-tools/selectors';
import isEqual from 'fast-deep-equal';
import { getHaveAccountsChanged } from 'net-worth/getHaveAccountsChanged';
import { cache } from '@/graphql/cache';
import { evictFigures } from '@/graphql/client/evictFigures';
import { yodleeAccountBecameActive } from '@/store/actions/plain';
import { getProfileCompletionStatuses } from '@/store/selectors/profileCompletion';
import type { RootState } from '@/store/state';

/** Net worth counts an account as soon as it is linked, long before its transactions are there. */
const haveAccountsChanged = (before: IdentityState, after: IdentityState) =>
  !!getAllProviderAccountsPure(before) &&
  getHaveAccountsChanged(getAllFinancialAccounts(before), getAllFinancialAccounts(after));

const haveProfilesChanged = (before: RootState, after: RootState) =>
  !isEqual(getProfileCompletionStatuses(before), getProfileCompletionStatuses(after));

/** Drops what the server makes of the member's money when their accounts or profiles have changed by themselves. */
export const figuresCacheMiddleware = watchActions(({ action, before, after }) => {
  // At a launch the store learns what the cached insights already know.
  const hasMemberChanged =
    before.identity !== after.identity &&
    before.identity.isSignedIn &&
    after.identity.isSignedIn &&
    (haveAccountsChanged(before.identity, after.identity) ||
      haveSyncedAccountsChanged(before.identity, after.identity, action.type === refreshProviderAccount.FAIL_TYPE) ||
      haveProfilesChanged(before, after));
  // Until now no spending had been taken from what is left of the month.
  const hasFirstTransactions =
    getAreFirstTransactionsSyncing(before.identity) && !getAreFirstTransactionsSyncing(after.identity);
  if (hasFirstTransactions) cache.evict({ fieldName: 'cashFlowBreakdown', broadcast: false });
  if (hasMemberChanged || isActionOf(yodleeAccountBecameActive, action)) evictFigures();
});
