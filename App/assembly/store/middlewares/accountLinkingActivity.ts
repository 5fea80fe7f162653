/*
 * Keeps lists of institution ids per kind of activity in the store, and asks for the matching
 * toasts. `NEWS` compares the identity before and after an action to find institutions that were
 * linked, refreshed or removed. The rest follows the member: starting a deletion or login drops
 * that institution from the lists, and a notified activity stores who is in its condition now or
 * clears news that was seen. `before` and `after` are fixed for the whole call, so its own
 * dispatches do not show up in them.
 */
import { deleteProviderAccount, loginToProvider, readProfile, readYodleeProfile } from 'auth-tools/actions';
import { type Action, isActionOf, watchActions } from 'auth-tools/core';
import { isProviderAccountRefreshing } from 'auth-tools/linkedAccounts';
import type { IdentityState } from 'auth-tools/reducers';
import {
  getAllActiveProviderAccounts,
  getAllProviderAccounts,
  getFullyActiveProviderAccounts,
  getProviderAccountByProviderAccountStateId,
  getProviderAccountsNeedingMfa,
  getProviderAccountsRefreshing,
  getProviderAccountsSyncing,
  getProviderAccountsWithErrors,
  getProviderIdfromProviderAccount,
} from 'auth-tools/selectors';
import type { ProviderAccount, ProviderId } from 'auth-tools/types';
import { showAccountLinkingToastForStatus, type ToastType } from '@/components/toasts';
import { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { TOAST_TYPE } from '@/constants/toasts';
import { getProviderIds } from '@/fsm/selectors/linkingToasts';
import {
  clearProviderAccountActivity,
  notifyProviderAccountActivity,
  recordProviderAccountActivity,
} from '@/store/actions/plain';
import { getProviderActivityRecord } from '@/store/selectors';
import type { StatusActivityType } from '@/store/slices/statusActivity';

/** The toast for these was shown or dismissed: it concerned the institutions that are in this condition now. */
const CONDITIONS: Partial<
  Record<StatusActivityType, { select: (identity: IdentityState) => readonly ProviderAccount[]; toast?: ToastType }>
> = {
  [STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_ERROR]: { select: getProviderAccountsWithErrors },
  [STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_MFA_REQUIRED]: {
    select: getProviderAccountsNeedingMfa,
    toast: TOAST_TYPE.ACCOUNT_LINKING_MFA_REQUIRED,
  },
  [STATUS_ACTIVITY_TYPES.SEEN_ACCOUNT_REFRESHING_STATUS]: {
    select: getProviderAccountsRefreshing,
    toast: TOAST_TYPE.ACCOUNT_LINKING_REFRESHING_ACCOUNT,
  },
  [STATUS_ACTIVITY_TYPES.SEEN_ACCOUNT_SYNCING_STATUS]: {
    select: getProviderAccountsSyncing,
    toast: TOAST_TYPE.ACCOUNT_LINKING_SYNCING_ACCOUNT,
  },
};

/** The member has seen the news, so the record of it has served. */
const SEEN: Partial<Record<StatusActivityType, StatusActivityType>> = {
  [STATUS_ACTIVITY_TYPES.SEEN_RECENTLY_ACTIVATED_ACCOUNT_LINKING]:
    STATUS_ACTIVITY_TYPES.RECENTLY_ACTIVATED_ACCOUNT_LINKING,
  [STATUS_ACTIVITY_TYPES.SEEN_RECENTLY_REFRESHED_PROVIDER_ACCOUNT]:
    STATUS_ACTIVITY_TYPES.RECENTLY_REFRESHED_PROVIDER_ACCOUNT,
  [STATUS_ACTIVITY_TYPES.SEEN_RECENTLY_DELETED_PROVIDER_ACCOUNT]:
    STATUS_ACTIVITY_TYPES.RECENTLY_DELETED_PROVIDER_ACCOUNT,
};

/**
 * Works per institution: one with a login waiting before and one fully active after is news. With
 * 1 and 2 pending before and 1 active after, the answer is [1]. An institution missing from
 * `before` is not in `waiting`, so it is not announced even if it arrives active.
 */
const findActivated = (before: IdentityState, after: IdentityState) => {
  // `includes` compares references, so both selectors have to return the same account objects out
  // of `before`.
  const wereActive = getFullyActiveProviderAccounts(before);
  const waiting = getProviderIds(
    getAllProviderAccounts(before).filter((one) => !wereActive.includes(one) && !isProviderAccountRefreshing(one)),
  );
  return getProviderIds(getFullyActiveProviderAccounts(after)).filter((id) => waiting.includes(id));
};

/**
 * Takes over the logins that `findActivated` leaves out, so one login's change does not make both
 * kinds of news. An account still refreshing after the read has to wait for a later one.
 */
const findRefreshed = (before: IdentityState, after: IdentityState) => {
  const wereRefreshing = getProviderIds(getProviderAccountsRefreshing(before));
  const areReady = getAllActiveProviderAccounts(after).filter((one) => !isProviderAccountRefreshing(one));
  return getProviderIds(areReady).filter((id) => wereRefreshing.includes(id));
};

/**
 * Compares logins by their state id, not institutions, so removing one of two logins at a bank
 * still yields that bank's id.
 */
const findDeleted = (before: IdentityState, after: IdentityState) =>
  getProviderIds(
    getAllProviderAccounts(before).filter(
      (one) => !getProviderAccountByProviderAccountStateId(after, one.provider_account_state.id),
    ),
  );

/**
 * The yodlee profile arrives by its own action or by the general profile read; `meta.profileType`
 * keeps reads of other profiles out.
 */
const isYodleeProfileRead = (action: Action) =>
  action.type === readYodleeProfile.SUCCESS_TYPE ||
  (isActionOf(readProfile.success, action) && action.meta.profileType === 'yodlee_profile');

/** What the member is told of, and after which actions there may be some. */
const NEWS = [
  {
    mayBring: isYodleeProfileRead,
    findProviderIds: findActivated,
    activityType: STATUS_ACTIVITY_TYPES.RECENTLY_ACTIVATED_ACCOUNT_LINKING,
    toast: TOAST_TYPE.ACCOUNT_LINKING_RECENTLY_ACTIVATED_ACCOUNT,
  },
  {
    mayBring: isYodleeProfileRead,
    findProviderIds: findRefreshed,
    activityType: STATUS_ACTIVITY_TYPES.RECENTLY_REFRESHED_PROVIDER_ACCOUNT,
    toast: TOAST_TYPE.ACCOUNT_LINKING_RECENTLY_REFRESHED_ACCOUNT,
  },
  {
    mayBring: ({ type }: Action) => type === deleteProviderAccount.SUCCESS_TYPE,
    findProviderIds: findDeleted,
    activityType: STATUS_ACTIVITY_TYPES.RECENTLY_DELETED_PROVIDER_ACCOUNT,
    toast: TOAST_TYPE.ACCOUNT_LINKING_RECENTLY_DELETED_ACCOUNT,
  },
];

/** Remembers which institutions the toasts about linked accounts are for, and asks for those toasts. */
export const accountLinkingActivityMiddleware = watchActions(({ action, before, after, dispatch }) => {
  for (const { mayBring, findProviderIds, activityType, toast } of NEWS) {
    const providerIds = mayBring(action) ? findProviderIds(before.identity, after.identity) : [];
    if (providerIds.length === 0) continue;
    const recorded = getProviderActivityRecord(before, activityType);
    // The merged list is passed whole: [2] found with [1] recorded gives [2, 1], new ids first,
    // and the Set drops an id that was already there.
    dispatch(recordProviderAccountActivity(activityType, [...new Set([...providerIds, ...recorded])]));
    showAccountLinkingToastForStatus(toast);
  }

  /** Ids come as numbers and as text. */
  const forget = (providerId?: ProviderId | null) => {
    // An id may sit under more than one activity, so all records are searched. The stored values
    // are what is passed on, so '2' clears the number 2. A null or undefined id matches none and
    // clears nothing.
    const recorded = Object.values(before.statusActivity.providerActivityRecords).flat();
    dispatch(clearProviderAccountActivity(recorded.filter((id) => String(id) === String(providerId))));
  };

  if (isActionOf(deleteProviderAccount.start, action)) {
    const { providerAccountStateId } = action.meta;
    // Old records go as the deletion starts; the id recorded on success is written later and
    // stays.
    const deleted = getProviderAccountByProviderAccountStateId(before.identity, providerAccountStateId);
    forget(getProviderIdfromProviderAccount(deleted));
  } else if (isActionOf(loginToProvider.start, action)) {
    forget(action.meta.providerId);
  } else if (isActionOf(notifyProviderAccountActivity, action)) {
    const { activityType } = action.payload;
    const condition = CONDITIONS[activityType];
    if (condition) {
      const providerIds = getProviderIds(condition.select(before.identity));
      // No merge with earlier ids here: the list is who is in the condition now, and it is stored
      // even when empty, while a toast needs at least one.
      dispatch(recordProviderAccountActivity(activityType, providerIds));
      if (condition.toast && providerIds.length) showAccountLinkingToastForStatus(condition.toast);
    }
    const seen = SEEN[activityType];
    if (seen) dispatch(clearProviderAccountActivity([...getProviderActivityRecord(before, seen)]));
  }
});
