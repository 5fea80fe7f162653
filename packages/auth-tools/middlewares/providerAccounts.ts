/*
 * Keeps linked institutions and what hangs on them up to date by answering actions with further
 * requests. One middleware refreshes connections that are due, one reads transactions again when
 * the synced institutions change, and one fetches the details needed to link a chosen institution.
 * They hold no state of their own: they compare the state before and after an action, or look at
 * its type and payload, so the reducers must have run first.
 */
import { readPath } from '@/boot/readPath';
import * as actions from '../actions';
import { MARKETPLACE_INSTITUTION_AGGREGATOR_TYPES } from '../constants';
import { watchActions } from '../core';
import { getHaveProviderAccountsChangedOrRefreshed } from '../linkedAccounts';
import type { IdentityState } from '../reducers';
import {
  getProviderAccountsNeedingAutoRefresh,
  getProviderAccountsRefreshing,
  getSelectedInstitutionId,
  getSelectedProviderId,
  getShouldFetchPortalDetails,
  getShouldFetchProviderDetails,
  getSyncedProviderAccountIds,
  getSyncedProviderAccounts,
} from '../selectors';
import { reloadTransactions } from './transactionRollups';

/**
 * Both of these bring a new list of connections from the server, and with it word of which are
 * due.
 */
const PROFILE_READS = [actions.requestIdentity.SUCCESS_TYPE, actions.readYodleeProfile.SUCCESS_TYPE];

/** Refreshes the connections that are due for it. */
export const createProviderAccountsRefreshMiddleware = ({
  shouldAutoRefreshOnlyOnProfileRead,
}: {
  shouldAutoRefreshOnlyOnProfileRead: boolean;
}) =>
  watchActions(({ action, after, dispatch }) => {
    // In the wider mode nearly any action sets off the check. The START of a refresh is left out,
    // because it comes through here while the loop below is still at work and would begin the
    // check again for connections that are waiting their turn.
    const isTime = shouldAutoRefreshOnlyOnProfileRead
      ? PROFILE_READS.includes(action.type)
      : action.type !== actions.refreshProviderAccount.START_TYPE;
    if (!isTime) return;
    for (const { provider_account_state } of getProviderAccountsNeedingAutoRefresh(after.identity)) {
      dispatch(
        actions.refreshProviderAccount({ providerAccountStateId: provider_account_state.id, isAutoRefresh: true }),
      );
    }
  });

/** Have the institutions that are through with linking changed, or been refreshed? */
export const haveSyncedAccountsChanged = (before: IdentityState, after: IdentityState, hasRefreshFailed: boolean) =>
  getHaveProviderAccountsChangedOrRefreshed(
    getSyncedProviderAccounts(before),
    getSyncedProviderAccounts(after),
    getSyncedProviderAccountIds(before),
    getSyncedProviderAccountIds(after),
    hasRefreshFailed,
    getProviderAccountsRefreshing(before),
    getProviderAccountsRefreshing(after),
  );

/**
 * These count as a change without any comparison of the lists before and after.
 */
const CHANGES_TO_INSTITUTIONS = [
  actions.finishPortalMigration.SUCCESS_TYPE,
  actions.deleteProviderAccount.SUCCESS_TYPE,
];

/** Reads transactions and their sums again when the linked institutions bring others. */
export const providerAccountsMiddleware = watchActions(
  ({ action, before: { identity: before }, after: { identity: after }, dispatch }) => {
    if (action.type === actions.loginToProvider.SUCCESS_TYPE) {
      const connection = action.payload as ReturnType<typeof actions.loginToProvider.success>['payload'];
      // Ids are compared as text, so 12 and '12' are the same provider. A login to a provider that
      // is no longer the selected one must not move the selection.
      const isSelected = String(connection.provider_id) === String(getSelectedProviderId(after));
      if (isSelected && connection.provider_account_id) {
        dispatch(actions.selectProviderAccount(connection.provider_account_id));
      }
    }

    // Nobody is there to see them after a sign-out, which empties the list as well.
    if (!after.current.id) return;
    const hasRefreshFailed = action.type === actions.refreshProviderAccount.FAIL_TYPE;
    if (CHANGES_TO_INSTITUTIONS.includes(action.type) || haveSyncedAccountsChanged(before, after, hasRefreshFailed)) {
      // When this action is itself the answer to a profile read, the list is already new, and
      // asking again would be a wasted read. The transactions are reloaded in either case.
      if (action.type !== actions.readYodleeProfile.SUCCESS_TYPE) dispatch(actions.readYodleeProfile());
      reloadTransactions(dispatch, after.yodlee.transactions);
    }
  },
);

/** Fetches what is needed to link the institution that the member has chosen. The app's own flow does so itself. */
export const providerDetailsMiddleware = watchActions(({ action, after: { identity }, dispatch }) => {
  const isSelection = action.type === actions.selectProvider.getType();
  if (!isSelection && action.type !== actions.startYodleeOnboarding.getType()) return;

  const { payload } = action;
  // The two actions name the source in different fields: `aggregator` for a selection,
  // `primarySource` for the start of onboarding.
  const isYodlee = isSelection
    ? readPath(payload, 'aggregator') === MARKETPLACE_INSTITUTION_AGGREGATOR_TYPES.YODLEE
    : readPath(payload, 'primarySource') === 'YODLEE';
  if (isYodlee) {
    // The ids come from the state after the action, so they are those of the choice just made.
    // Without an id, or when the selector sees no need, nothing is fetched.
    const providerId = getSelectedProviderId(identity);
    if (providerId && getShouldFetchProviderDetails(identity)) dispatch(actions.getProviderDetails({ providerId }));
  } else if (readPath(payload, 'migrate') !== true && getShouldFetchPortalDetails(identity)) {
    dispatch(actions.getPortalForInstitution({ marketplaceInstitutionId: String(getSelectedInstitutionId(identity)) }));
  }
});
