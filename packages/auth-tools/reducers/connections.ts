import type { ProviderAccount, ProviderAccountStateRecord } from '../types';

/**
 * Puts the new state of a connection to an institution in the place of the old one; a connection that isn't there yet
 * comes last. One that is made anew gets another id: then the institution tells which it replaces.
 */
export const withConnection = (
  providerAccounts: readonly ProviderAccount[] | null | undefined,
  next: ProviderAccountStateRecord,
): ProviderAccount[] => {
  const all = providerAccounts ?? [];
  const find = (test: (connection: ProviderAccountStateRecord) => unknown) =>
    all.find((one) => test(one.provider_account_state));
  const known =
    find(({ id }) => id === next.id) ?? find(({ provider }) => provider?.id && provider.id === next.provider_id);
  if (!known) return [...all, { provider_account_state: next }];
  return all.map((one) => (one === known ? { ...one, provider_account_state: next } : one));
};
