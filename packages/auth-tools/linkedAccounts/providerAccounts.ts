/*
 * Answers yes-or-no questions about one connection from its state record and its accounts. The
 * answers build on each other: the state and flags decide whether it is syncing or refreshing, and
 * those decide whether it is due for a refresh or needs polling. Refreshing takes precedence, so a
 * connection is never both. A connection that isn't there gives false, undefined or an empty list
 * instead of an exception. The last function compares snapshots taken before and after an action,
 * and judges the end of a refresh by the refreshing list getting shorter.
 */
import type { ProviderAccount, ProviderAccountStateRecord, YodleeAccount } from '../types';
import { getSyncTimestampForAccount } from './accounts';
import type { ProviderAccountState } from './constants';

/** Any question may be asked of a connection that isn't there. */
type Maybe<Value> = Value | null | undefined;

/**
 * The one place that steps over a missing connection. Comparing the resulting undefined with a
 * state gives false, so the predicates need no check of their own.
 */
const connectionOf = (one: Maybe<ProviderAccount>): Maybe<ProviderAccountStateRecord> => one?.provider_account_state;

export const getIsProviderAccountInState = (one: Maybe<ProviderAccount>, state: ProviderAccountState) =>
  connectionOf(one)?.state === state;
export const getIsProviderAccountInActiveState = (one: Maybe<ProviderAccount>) =>
  getIsProviderAccountInState(one, 'ACTIVE');
export const getIsProviderAccountInErrorState = (one: Maybe<ProviderAccount>) =>
  getIsProviderAccountInState(one, 'ERROR');
export const getIsProviderAccountInMFARequiredState = (one: Maybe<ProviderAccount>) =>
  getIsProviderAccountInState(one, 'MFA_REQUIRED');
export const doesProviderAccountNeedMfa = getIsProviderAccountInMFARequiredState;

const isInOneOf = (one: Maybe<ProviderAccount>, ...states: ProviderAccountState[]) =>
  states.some((state) => getIsProviderAccountInState(one, state));

/**
 * Turns a missing flag into false. getIsProviderAccountError reads the flag itself instead,
 * because there only an explicit false may count: an ACTIVE connection with no accounts and no
 * flag isn't a failure yet.
 */
export const getIsProviderAccountInActiveSync = (one: Maybe<ProviderAccount>) => !!connectionOf(one)?.is_active_sync;
/**
 * Goes by the flag alone, whatever the state, so it can hold during LOGIN_IN_PROGRESS as well as
 * in ACTIVE.
 */
export const isProviderAccountRefreshing = (one: Maybe<ProviderAccount>) => connectionOf(one)?.is_refreshing ?? false;

/**
 * The refresh is ruled out first: LOGIN_IN_PROGRESS with is_refreshing set is refreshing, not
 * syncing. MFA_REQUIRED isn't among the states, so a connection waiting for a code isn't syncing
 * by its state, though isProviderAccountLinking counts it.
 */
export const isProviderAccountSyncing = (one: Maybe<ProviderAccount>) =>
  !isProviderAccountRefreshing(one) &&
  (isInOneOf(one, 'AUTHENTICATED', 'LOGIN_IN_PROGRESS', 'MFA_IN_PROGRESS') || getIsProviderAccountInActiveSync(one));

export const getIsProviderAccountSyncingOrRefreshing = (one: Maybe<ProviderAccount>) =>
  isProviderAccountSyncing(one) || isProviderAccountRefreshing(one);

/**
 * The flags can still be set while a sync or refresh is under way. Ruling those out first keeps a
 * busy connection from being due again.
 */
export const doesProviderAccountNeedAutoRefresh = (one: Maybe<ProviderAccount>) =>
  !getIsProviderAccountSyncingOrRefreshing(one) &&
  !!connectionOf(one)?.auto_refresh_required &&
  !!connectionOf(one)?.is_refreshable;

/**
 * The empty list lets callers search or index without a check. getIsProviderAccountError doesn't
 * use it, since a list that is missing must not pass for one that is empty.
 */
export const getAllAccountsForProviderAccount = (one: Maybe<ProviderAccount>) => one?.accounts ?? [];

/** Null means that transactions are on their way; a missing time doesn't. */
export const areProviderAccountTransactionsSyncing = (one: Maybe<ProviderAccount>) =>
  getAllAccountsForProviderAccount(one).some((account) => account.transactions_last_synced_at === null);

/**
 * Looks beyond the state: an ACTIVE connection is still linking while any of its accounts has null
 * for its last transaction sync.
 */
export const isProviderAccountLinking = (one: Maybe<ProviderAccount>) =>
  isInOneOf(one, 'LOGIN_IN_PROGRESS', 'MFA_REQUIRED', 'MFA_IN_PROGRESS', 'AUTHENTICATED') ||
  areProviderAccountTransactionsSyncing(one);

/**
 * The refresh has to be asked for separately, because an ACTIVE connection being refreshed isn't
 * linking. An active sync alone doesn't lead to polling.
 */
export const doesAccountNeedPolling = (one: Maybe<ProviderAccount>) =>
  isProviderAccountLinking(one) || isProviderAccountRefreshing(one);

/** A connection that works and yet brought no account counts as failed. */
export const getIsProviderAccountError = (one: Maybe<ProviderAccount>) =>
  getIsProviderAccountInErrorState(one) ||
  (getIsProviderAccountInActiveState(one) &&
    one?.accounts?.length === 0 &&
    connectionOf(one)?.is_active_sync === false);

export const getIsUserActionRequired = (one: Maybe<ProviderAccount>) =>
  getIsProviderAccountError(one) || doesProviderAccountNeedMfa(one);

/**
 * Requires the ERROR state itself. A connection that counts as failed only because it brought no
 * accounts doesn't qualify, whatever its primary action.
 */
export const getShouldRefreshToFixProviderError = (one: Maybe<ProviderAccount>) =>
  getIsProviderAccountInErrorState(one) && connectionOf(one)?.error_resolutions?.primary_action === 'REFRESH';

export const getProviderAccountErrorPriority = (one: Maybe<ProviderAccount>) => connectionOf(one)?.error_priority;
export const getPrimarySourceFromProviderAccount = (one: Maybe<ProviderAccount>) => connectionOf(one)?.primary_source;

/** IAV: the institution itself confirms that an account belongs to the member. */
export const getIsProviderAccountIAVEnabled = (one: Maybe<ProviderAccount>) =>
  connectionOf(one)?.provider?.iav_enabled ?? false;
export const getIsProviderAccountIAVVerified = (one: Maybe<ProviderAccount>) =>
  connectionOf(one)?.iav_verified ?? false;
export const getIsProviderAccountAdminDeactivated = (one: Maybe<ProviderAccount>) =>
  connectionOf(one)?.provider?.iav_admin_deactivated ?? false;
/**
 * Drops institutions whose flag is false, null or missing. Without a list the result is undefined,
 * not an empty array.
 */
export const getIAVEnabledSearchResults = <Institution extends { iavEnabled?: boolean | null }>(
  institutions?: readonly Institution[],
) => institutions?.filter((institution) => institution.iavEnabled);

/**
 * The first account speaks for the whole connection, so the order of the accounts matters here.
 * With no accounts, undefined is passed on.
 */
export const getSyncTimestampForProviderAccount = (one: Maybe<ProviderAccount>) =>
  getSyncTimestampForAccount(getAllAccountsForProviderAccount(one)[0]);

/**
 * The first connection holding the account wins. No list and no match both give undefined.
 */
export const findProviderAccountByAccount = (
  providerAccounts: Maybe<readonly ProviderAccount[]>,
  { id }: Pick<YodleeAccount, 'id'>,
) => providerAccounts?.find((one) => one.accounts?.some((account) => account.id === id));

/**
 * Sorts copies, because sort works in place and the lists belong to the caller. Order is ignored
 * but duplicates count: ['2', '1'] equals ['1', '2'], while ['1', '1'] doesn't equal ['1'].
 */
const haveSameIds = (some: readonly string[], others: readonly string[]) =>
  [...some].sort().join() === [...others].sort().join();

/**
 * Whether an action left the member with other synced accounts, or ended a refresh: then what was computed from
 * their transactions is out of date.
 */
export const getHaveProviderAccountsChangedOrRefreshed = (
  syncedBefore: Maybe<readonly YodleeAccount[]>,
  syncedAfter: Maybe<readonly YodleeAccount[]>,
  syncedIdsBefore: readonly string[],
  syncedIdsAfter: readonly string[],
  hasRefreshFailed: boolean,
  refreshingBefore: Maybe<readonly ProviderAccount[]>,
  refreshingAfter: Maybe<readonly ProviderAccount[]>,
) =>
  (!!syncedBefore && !!syncedAfter && !haveSameIds(syncedIdsBefore, syncedIdsAfter)) ||
  (!hasRefreshFailed && !!refreshingBefore && !!refreshingAfter && refreshingAfter.length < refreshingBefore.length);
