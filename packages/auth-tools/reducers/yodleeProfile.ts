/*
 * Pure functions that take the profiles and return them with changed provider accounts,
 * connections or balance sums. Those that touch a connection go through
 * updateYodleeProviderAccountState, the others rebuild the list of provider accounts. When there
 * is nothing to change, several return the same object they were given. Starting a refresh stores
 * the state before it, which undoing it needs.
 */
import { findProviderAccountByAccount, getSumFieldForAccountType } from '../linkedAccounts';
import { addDollars } from '../money';
import type { BalanceSums, Profiles, ProviderAccount, ProviderAccountStateRecord, YodleeAccount } from '../types';
import { withConnection } from './connections';

/** Changes to the linked institutions that the store makes itself until they are read again. */

const withProviderAccounts = (profiles: Profiles, provider_accounts: ProviderAccount[]): Profiles => ({
  ...profiles,
  yodlee_profile: { ...profiles.yodlee_profile, provider_accounts },
});

export const updateYodleeProviderAccountState = (profiles: Profiles, state: ProviderAccountStateRecord) =>
  withProviderAccounts(profiles, withConnection(profiles.yodlee_profile?.provider_accounts, state));

export const removeYodleeProviderAccount = (profiles: Profiles, id: string) => {
  const providerAccounts = profiles.yodlee_profile?.provider_accounts;
  // An unknown list stays unknown instead of becoming an empty one.
  if (!providerAccounts) return profiles;
  return withProviderAccounts(
    profiles,
    providerAccounts.filter((one) => one.provider_account_state.id !== id),
  );
};

/** Adds to those of the sums that are known. */
const addToSums = (sums: BalanceSums, fields: readonly (keyof BalanceSums)[], amount: number) =>
  Object.fromEntries(
    fields.flatMap((field) => {
      const sum = sums[field];
      // A sum that isn't known stays out: starting it at the amount of one account would pass for
      // a total.
      return typeof sum === 'number' ? [[field, addDollars(sum, amount)]] : [];
    }),
  );

/** Shows or hides an account everywhere, and counts its balance in or out. */
export const updateYodleeAccountVisibility = (profiles: Profiles, id: string, qhEnabled: boolean): Profiles => {
  const profile = profiles.yodlee_profile;
  const holder = findProviderAccountByAccount(profile?.provider_accounts, { id });
  const account = holder?.accounts?.find((one) => one.id === id);
  // Returning early when the visibility is already right keeps the balance from being counted
  // twice.
  if (!holder || !account || account.qh_enabled === qhEnabled) return profiles;

  const { balance, yodlee_account_type: type } = account;
  const sumField = getSumFieldForAccountType(type);
  // Debts are summed as positive amounts of their own: hiding a credit card with a balance of 200
  // takes 200 off sum_debts, not off sum_assets.
  const total = type === 'loan' || type === 'creditCard' ? 'sum_debts' : 'sum_assets';
  // Without a field for its type, an account changes no sums, not even the total.
  const fields = sumField ? ([sumField, total] as const) : [];
  const change = qhEnabled ? (balance ?? 0) : -(balance ?? 0);

  const changed: ProviderAccount = {
    ...holder,
    ...addToSums(holder, fields, change),
    accounts: holder.accounts?.map((one) => (one === account ? { ...account, qh_enabled: qhEnabled } : one)),
  };
  // The same change applies to the sums of the institution and to those of the whole profile, so
  // the two keep in step.
  return {
    ...profiles,
    yodlee_profile: {
      ...profile,
      ...addToSums({ ...profile }, fields, change),
      provider_accounts: profile?.provider_accounts?.map((one) => (one === holder ? changed : one)),
    },
  };
};

const findConnection = (profiles: Profiles, id: string) =>
  profiles.yodlee_profile?.provider_accounts?.find((one) => one.provider_account_state.id === id)
    ?.provider_account_state;

export const startYodleeProviderRefreshing = (profiles: Profiles, id: string) => {
  const connection = findConnection(profiles, id);
  return updateYodleeProviderAccountState(profiles, {
    ...connection,
    id,
    state: 'LOGIN_IN_PROGRESS',
    previousRefreshingState: connection?.state,
    is_refreshing: true,
  });
};

/** A read that came meanwhile has brought the present state, and nothing to go back to. */
export const undoYodleeProviderRefreshing = (profiles: Profiles, id: string) => {
  const connection = findConnection(profiles, id);
  if (!connection) return profiles;
  // Taken out of the record that is handed on, since it has served its purpose once the state is
  // back. If there is none, the present state stays and only the refreshing mark is cleared.
  const { previousRefreshingState, ...present } = connection;
  return updateYodleeProviderAccountState(profiles, {
    ...present,
    state: previousRefreshingState ?? present.state,
    is_refreshing: false,
  });
};

export const updateYodleeAccountSelfReportedData = (profiles: Profiles, account?: YodleeAccount) => {
  const providerAccounts = profiles.yodlee_profile?.provider_accounts;
  // The account given replaces the known one whole, so it has to be complete; an id that isn't
  // found adds nothing.
  if (!account || !providerAccounts) return profiles;
  return withProviderAccounts(
    profiles,
    providerAccounts.map((one) => ({
      ...one,
      accounts: one.accounts?.map((known) => (known.id === account.id ? account : known)),
    })),
  );
};
