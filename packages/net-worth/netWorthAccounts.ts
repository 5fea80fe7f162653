/*
 * Links financial accounts to their net worth records. A record has an id of its own, which
 * visibility changes use, so the lookup goes by financialAccountId instead. Without a matching
 * record the merged hidden flag is undefined, which is not the same as false.
 */
import type { NetWorthAccount } from './types';

export const getNetWorthAccountFromFinancialAccountId = (id: string, accounts?: readonly NetWorthAccount[] | null) =>
  accounts?.find(({ financialAccountId }) => financialAccountId === id);

export const getIdFromNetWorthAccount = (account?: NetWorthAccount | null) => account?.id;

export const getIsHiddenFromNetWorthFromNetWorthAccount = (account?: NetWorthAccount | null) =>
  account?.isHiddenFromNetWorth;

/** The financial accounts, each with whether the member leaves it out of their net worth. */
export const getMergedNetWorthFinancialAccounts = <Account extends { id: string }>(
  financialAccounts: readonly Account[],
  netWorthAccounts?: readonly NetWorthAccount[] | null,
) =>
  financialAccounts.map((account) => ({
    ...account,
    isHiddenFromNetWorth: getNetWorthAccountFromFinancialAccountId(account.id, netWorthAccounts)?.isHiddenFromNetWorth,
  }));
