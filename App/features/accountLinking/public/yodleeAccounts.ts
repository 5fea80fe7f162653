/*
 * Reads and arranges Yodlee accounts and the provider accounts that hold them: latest sync times,
 * lookups by id or type, and sorted lists. The functions work on plain lists, except where the
 * identity slice is needed to find an account's institution. Sorting is done on new arrays, so
 * lists from the store are left as they were. The memoized maker remembers one list at a time, so
 * callers that alternate between two lists get a new function on each switch.
 */
import { findProviderAccountByAccount } from 'auth-tools/linkedAccounts';
import type { IdentityState } from 'auth-tools/reducers';
import { getProviderAccountForAccount } from 'auth-tools/selectors';
import type { Provider, ProviderAccount, ProviderId, YodleeAccount } from 'auth-tools/types';
import { lruMemoize } from 'reselect';

/** @public */
export { getIsProviderAccountInActiveSync } from 'auth-tools/linkedAccounts';

/**
 * Shared by both date getters, which differ in the field they read and in what they return when no
 * time is known: undefined for a provider, null for a list of accounts.
 */
const latestOf = (times: readonly unknown[]) => {
  // A value that isn't text, or text that doesn't parse, becomes an empty array and vanishes in
  // the flattening. One NaN left in would make the whole maximum NaN.
  const known = times.flatMap((time) => (typeof time === 'string' && Date.parse(time)) || []);
  // `Math.max` of nothing is -Infinity, which would make an invalid date, hence the check for an
  // empty list.
  return known.length ? new Date(Math.max(...known)) : undefined;
};

/** @public */
export const getLatestRefreshForProvider = ({ accounts = [] }: ProviderAccount) =>
  latestOf(accounts.map((account) => account.last_refreshed));

/** @public */
export const getMostRecentAccountSyncDate = (accounts: readonly YodleeAccount[] = []) =>
  latestOf(accounts.map((account) => account.transactions_last_synced_at)) ?? null;

/** The same list gives the same function. @public */
export const makeGetProviderAccountFromAccount = lruMemoize(
  (providerAccounts: readonly ProviderAccount[]) => (account: Pick<YodleeAccount, 'id'>) =>
    findProviderAccountByAccount(providerAccounts, account),
);

/** The accounts, each with its institution, largest balance first. @public */
export const mapProviderToAccounts = (identity: IdentityState, accounts: readonly YodleeAccount[] = []) =>
  accounts
    .map((account): YodleeAccount & { provider: Provider } => ({
      ...account,
      provider: getProviderAccountForAccount(identity, account)?.provider_account_state.provider ?? {},
    }))
    .sort((one, other) => (other.balance ?? 0) - (one.balance ?? 0));

/** @public */
export const getAccountsByTypeFromProviderAccounts = (providerAccounts: readonly ProviderAccount[], type: string) =>
  providerAccounts.flatMap(({ accounts = [] }) => accounts.filter((account) => account.yodlee_account_type === type));

/** Searches a list; the selector of this name takes the identity slice. The number 5 and the text "5" are two ids. */
export const getProviderAccountByProviderId = (
  providerAccounts: readonly ProviderAccount[] | undefined,
  providerId: ProviderId | null | undefined,
) => providerAccounts?.find((one) => one.provider_account_state.provider_id === providerId);

/** @public */
export const getIsYodleeAccountBankAccountOfType = (account: YodleeAccount, type: string) =>
  account.bank_account_type === type;

/** @public */
export const findYodleeAccountByAccountId = (accounts: readonly YodleeAccount[] | undefined, accountId: string) =>
  accounts?.find(({ id }) => id === accountId);

/** Hidden ones come last. */
export const sortAccountsByQhEnabled = <Account extends Pick<YodleeAccount, 'qh_enabled'>>(
  accounts: readonly Account[],
) => [...accounts.filter((account) => account.qh_enabled), ...accounts.filter((account) => !account.qh_enabled)];
