/*
 * Builds identity states for tests from what the reducer returns for an undefined state. Parts
 * replace whole top-level fields, since the spread is shallow.
 */
import { type IdentityState, identity } from '../reducers';
import type { ProviderAccount, ProviderAccountStateRecord, TransactionsState, YodleeAccount } from '../types';

/**
 * Made once and shared by the states built here, so a test must not mutate them in place.
 */
const NEW_SESSION = identity(undefined, { type: 'A test begins', payload: undefined });

/** The identity slice of a new session with some of it filled. */
export const identityWith = (part: Partial<IdentityState> = {}): IdentityState => ({ ...NEW_SESSION, ...part });

/**
 * The rest is spread first, so a yodlee in it is overwritten.
 */
export const identityWithTransactions = (part: Partial<TransactionsState>, rest?: Partial<IdentityState>) =>
  identityWith({
    ...rest,
    yodlee: { ...NEW_SESSION.yodlee, transactions: { ...NEW_SESSION.yodlee.transactions, ...part } },
  });

export const identityLinkedTo = (...provider_accounts: ProviderAccount[]) =>
  identityWith({ profiles: { yodlee_profile: { provider_accounts } } });

export const linked = (
  id: string,
  connection: Partial<ProviderAccountStateRecord>,
  accounts?: YodleeAccount[],
): ProviderAccount => ({ provider_account_state: { id, ...connection }, accounts });
