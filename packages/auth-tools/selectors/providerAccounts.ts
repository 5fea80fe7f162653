/*
 * Selects from the member's linked institutions: single connections by id, groups by state, and
 * summaries such as the last refresh or whether linking is under way. What a state means is
 * decided by the tests of `linkedAccounts/providerAccounts`; here they are applied to the list in
 * the Yodlee profile. The list is read through `getAllProviderAccountsPure` where not yet read
 * must differ from none linked, and otherwise through `getAllProviderAccounts`. Filtered lists are
 * memoised on it, so the state must replace the list and not change it in place.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { createSelector } from 'reselect';
import { getHasAccountSyncedTransactions } from '../linkedAccounts/accounts';
import type { ProviderAccountState } from '../linkedAccounts/constants';
import {
  areProviderAccountTransactionsSyncing,
  doesProviderAccountNeedAutoRefresh,
  doesProviderAccountNeedMfa,
  getAllAccountsForProviderAccount,
  getIsProviderAccountError,
  getIsProviderAccountInActiveState,
  getIsProviderAccountInActiveSync,
  getIsProviderAccountInState,
  getIsProviderAccountSyncingOrRefreshing,
  getProviderAccountErrorPriority,
  isProviderAccountRefreshing,
  isProviderAccountSyncing,
} from '../linkedAccounts/providerAccounts';
import type { IdentityState } from '../reducers';
import type { ProviderAccount, ProviderId, YodleeAccount } from '../types';

/**
 * One shared empty list: memoised selectors compare their inputs by reference, and a new array
 * each time would make them compute again.
 */
const NONE: readonly ProviderAccount[] = [];

/** Absent until the member's linked accounts have been read. */
export const getAllProviderAccountsPure = (identity: IdentityState): readonly ProviderAccount[] | undefined =>
  identity.profiles.yodlee_profile?.provider_accounts;

/**
 * Hides whether the list is empty or hasn't been read yet.
 */
export const getAllProviderAccounts = (identity: IdentityState) => getAllProviderAccountsPure(identity) ?? NONE;

export const getNumProviderAccounts = (identity: IdentityState) => getAllProviderAccounts(identity).length;
export const hasProviderAccounts = (identity: IdentityState) => getNumProviderAccounts(identity) > 0;
/**
 * Also true before the linked accounts have been read, so on its own it doesn't prove that the
 * member has none.
 */
export const hasNoAccounts = (identity: IdentityState) => !hasProviderAccounts(identity);

/**
 * An active connection counts as well, since it is past the login.
 */
export const hasAuthenticatedProviderAccount = (identity: IdentityState) =>
  getAllProviderAccounts(identity).some(
    (one) => getIsProviderAccountInState(one, 'AUTHENTICATED') || getIsProviderAccountInActiveState(one),
  );

/**
 * The comparison is strict, so a number given as text finds nothing. Use
 * `getOnboardingProviderAccountById` for ids from the linking flow.
 */
export const getProviderAccountById = (identity: IdentityState, id?: number | null) =>
  getAllProviderAccounts(identity).find((one) => one.provider_account_state.provider_account_id === id);

/**
 * Of several connections to one institution this gives the first, whereas
 * `getAllProviderAccountsMappedToProviderId` keeps the last.
 */
export const getProviderAccountByProviderId = (identity: IdentityState, id?: ProviderId | null) =>
  getAllProviderAccounts(identity).find((one) => one.provider_account_state.provider_id === id);

/**
 * This id belongs to the connection itself, so it tells apart two logins at one institution.
 */
export const getProviderAccountByProviderAccountStateId = (identity: IdentityState, id?: string | null) =>
  getAllProviderAccounts(identity).find((one) => one.provider_account_state.id === id);

/**
 * Follows the id that the account carries. `getProviderAccountForAccount` instead searches the
 * connections for one that holds the account.
 */
export const getProviderAccountForAccountPure = (
  identity: IdentityState,
  account: Pick<YodleeAccount, 'provider_account_state_id'>,
) => getProviderAccountByProviderAccountStateId(identity, account.provider_account_state_id);
/**
 * Each call makes a selector with a cache of its own, for a component that keeps asking for one
 * id. Only the id inside the second argument is an input, so passing a new object with the same id
 * doesn't cause a new search.
 */
export const makeGetProviderAccountFromStateId = () =>
  createSelector(
    [
      getAllProviderAccounts,
      (_: IdentityState, { providerAccountStateId }: { providerAccountStateId: string }) => providerAccountStateId,
    ],
    (providerAccounts, id) => providerAccounts.find((one) => one.provider_account_state.id === id),
  );

export const getProviderAccountStateById = (identity: IdentityState, id?: number | null) =>
  getProviderAccountById(identity, id)?.provider_account_state.state;

export const getProviderAccountsByState = createSelector(
  [getAllProviderAccounts, (_: IdentityState, state: ProviderAccountState) => state],
  (providerAccounts, state) => providerAccounts.filter((one) => getIsProviderAccountInState(one, state)),
);

/** Selects the linked institutions that pass a test; the list stays the same object while the institutions do. */
const createProviderAccountsSelector = (test: (one: ProviderAccount) => boolean) =>
  createSelector([getAllProviderAccounts], (providerAccounts) => providerAccounts.filter(test));

/**
 * Active says that the connection works, not that reading has ended; for that see the next two
 * lists.
 */
export const getAllActiveProviderAccounts = createProviderAccountsSelector(getIsProviderAccountInActiveState);
export const getActiveProviderAccounts = getAllActiveProviderAccounts;
export const getHasActiveAccounts = (identity: IdentityState) => getAllActiveProviderAccounts(identity).length > 0;
/** They work, and everything has been read from them. */
export const getFullyActiveProviderAccounts = createProviderAccountsSelector(
  (one) => getIsProviderAccountInActiveState(one) && !getIsProviderAccountInActiveSync(one),
);

/**
 * Stricter than fully active: the transactions must have stopped syncing too.
 */
export const getReadyProviderAccounts = createProviderAccountsSelector(
  (one) =>
    getIsProviderAccountInActiveState(one) &&
    !getIsProviderAccountInActiveSync(one) &&
    !areProviderAccountTransactionsSyncing(one),
);

/** Of several logins at one institution, the last. */
export const getAllProviderAccountsMappedToProviderId = createSelector(
  [getAllProviderAccounts],
  (providerAccounts): Partial<Record<ProviderId, ProviderAccount>> =>
    Object.fromEntries(providerAccounts.map((one) => [one.provider_account_state.provider?.id, one])),
);

/** Of several that hold the account, the last. */
export const getProviderAccountForAccount = (identity: IdentityState, { id }: Pick<YodleeAccount, 'id'>) =>
  getAllProviderAccounts(identity)
    .filter((one) => getAllAccountsForProviderAccount(one).some((account) => account.id === id))
    .at(-1);

/** Institutions that count as linked before their first accounts have settled. */
const LINKED_ONCE_AUTHENTICATED = new Set<unknown>([16441, 16446, 16486]);

/**
 * Needs two things: an account somewhere, and a connection that counts as linked.
 */
export const getHasLinkedAccounts = (identity: IdentityState) => {
  const providerAccounts = getAllProviderAccounts(identity);
  const isLinked = (one: ProviderAccount) =>
    getIsProviderAccountInActiveState(one) ||
    (getIsProviderAccountInState(one, 'AUTHENTICATED') &&
      LINKED_ONCE_AUTHENTICATED.has(one.provider_account_state.provider?.id));
  // The two conditions are tested separately, so different institutions may meet them: one that
  // has accounts but isn't active, and one that is active but still empty, together give true.
  return providerAccounts.some((one) => !!one.accounts?.length) && providerAccounts.some(isLinked);
};

/** The accounts whose transactions are there; null until the linked institutions have been read. */
export const getSyncedProviderAccounts = createSelector(
  [getAllProviderAccountsPure],
  (providerAccounts) =>
    providerAccounts?.flatMap(getAllAccountsForProviderAccount).filter(getHasAccountSyncedTransactions) ?? null,
);
export const getSyncedProviderAccountIds = createSelector(
  [getSyncedProviderAccounts],
  (accounts) => accounts?.map(({ id }) => id) ?? [],
);
export const getHasSyncedTransactions = (identity: IdentityState) =>
  getAllProviderAccounts(identity).some((one) =>
    getAllAccountsForProviderAccount(one).some((account) => account.transactions_last_synced_at !== null),
  );

/**
 * Limited to active connections; one that has failed isn't listed, even if its transactions were
 * never finished.
 */
export const getProviderTransactionsSyncing = createProviderAccountsSelector(
  (one) => getIsProviderAccountInActiveState(one) && areProviderAccountTransactionsSyncing(one),
);
export const getProviderAccountsSyncing = createProviderAccountsSelector(isProviderAccountSyncing);
export const getProviderAccountsRefreshing = createProviderAccountsSelector(isProviderAccountRefreshing);
export const getProviderAccountsSyncingOrRefreshing = createProviderAccountsSelector(
  getIsProviderAccountSyncingOrRefreshing,
);
export const getProviderAccountsNeedingMfa = createProviderAccountsSelector(doesProviderAccountNeedMfa);
export const getProviderAccountsInMFARequired = getProviderAccountsNeedingMfa;
/**
 * Linking lasts until both the accounts and the transactions of each connection have stopped
 * syncing.
 */
export const getIsAccountLinking = (identity: IdentityState) =>
  getProviderAccountsSyncing(identity).length > 0 || getProviderTransactionsSyncing(identity).length > 0;
/**
 * One institution that is active and fully read is enough to end the linking state, even while
 * another is still being added.
 */
export const getShouldShowSpendingTileLinkingState = (identity: IdentityState) =>
  getIsAccountLinking(identity) && getFullyActiveProviderAccounts(identity).length === 0;
/** Until the first bank has brought its transactions, all sums of them are 0 and say nothing. */
export const getAreFirstTransactionsSyncing = (identity: IdentityState) =>
  getIsAccountLinking(identity) && !getHasSyncedTransactions(identity);
export const getIsAnyAccountRefreshing = (identity: IdentityState) =>
  getProviderAccountsRefreshing(identity).length > 0;

export const getFailedAutoRefreshProviderAccountStateIds = (identity: IdentityState) =>
  identity.yodlee.autoRefresh.failures;
/**
 * The failures are keyed by the connection's state id, not by its provider account id; an id
 * without an entry gives false.
 */
export const hasProviderAccountStateFailedAutoRefresh = (identity: IdentityState, id: string) =>
  !!getFailedAutoRefreshProviderAccountStateIds(identity)[id];

/** One that failed to refresh by itself isn't tried again. */
export const getProviderAccountsNeedingAutoRefresh = createSelector(
  [getAllProviderAccounts, getFailedAutoRefreshProviderAccountStateIds],
  (providerAccounts, failures) =>
    providerAccounts.filter(
      (one) => !failures[one.provider_account_state.id] && doesProviderAccountNeedAutoRefresh(one),
    ),
);

/** A new object whenever the linked institutions change: callers tell by it that something was refreshed. */
export const getLatestAccountRefreshTime = createSelector([getAllProviderAccountsPure], (providerAccounts = NONE) =>
  providerAccounts
    .flatMap(getAllAccountsForProviderAccount)
    .reduce<Dayjs | undefined>((latest, { last_refreshed: refreshedAt }) => {
      // Accounts that have never been refreshed are passed over and don't reset what was found so
      // far.
      if (!refreshedAt) return latest;
      const time = dayjs(refreshedAt);
      // Keeps the later of the two. Accounts refreshed on 3 March, never, and 5 March give 5
      // March; if none has a time, the result stays undefined.
      return !latest || time.isAfter(latest) ? time : latest;
    }, undefined),
);

/**
 * Undefined when no account was ever refreshed, which callers must tell from 0.
 */
export const getDaysSinceLastSync = (identity: IdentityState) => {
  const latest = getLatestAccountRefreshTime(identity);
  // dayjs cuts the difference to whole days, so 47 hours count as 1. A refresh time ahead of the
  // device's clock would give a negative number, which the absolute value turns positive.
  return latest && Math.abs(dayjs().diff(latest, 'day'));
};

export const getProviderAccountsWithErrors = createProviderAccountsSelector(getIsProviderAccountError);
/**
 * Starts from the list with errors, so a connection is ranked only after it is known to have one.
 */
export const getProviderAccountsWithHighPriorityErrors = createSelector([getProviderAccountsWithErrors], (withErrors) =>
  withErrors.filter((one) => getProviderAccountErrorPriority(one) === 'HIGH_PRIORITY'),
);

/**
 * Joins the lists in the order given and keeps the first entry for each connection. The set is
 * made anew on each call, so nothing carries over between results.
 */
const joinOnce = (...lists: ProviderAccount[][]) => {
  const seen = new Set<string>();
  // `add` returns the set, which is truthy, so an id passes the first time and is remembered in
  // the same step. Lists with A, B and B, C give A, B, C.
  return lists.flat().filter(({ provider_account_state: { id } }) => !seen.has(id) && seen.add(id));
};
/**
 * A connection can have an error and need MFA at once, so plain concatenation could list it twice.
 * Those with errors come first.
 */
export const getProviderAccountsWithErrorsOrMfaRequired = createSelector(
  [getProviderAccountsWithErrors, getProviderAccountsNeedingMfa],
  joinOnce,
);
/**
 * A connection whose error has a lower priority still appears if it needs MFA, as the second list
 * isn't filtered by priority.
 */
export const getProviderAccountsWithHighPriorityErrorsOrMfaRequired = createSelector(
  [getProviderAccountsWithHighPriorityErrors, getProviderAccountsNeedingMfa],
  joinOnce,
);
