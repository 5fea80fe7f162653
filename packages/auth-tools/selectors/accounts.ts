/*
 * Derives lists, counts and yes/no answers about a member's linked accounts from the identity
 * state. The accounts of the provider accounts are flattened into one list, and small factories
 * build memoized filters, joins, intersections and groupings on it, one selector being the input
 * of the next. Since they are wired together while the module loads, a selector has to be defined
 * below those it is built from. The balance sums at the end are read from `yodlee_profile` and not
 * added up from the lists.
 */
import { createSelector } from 'reselect';
import { readPath } from '@/boot/readPath';
import {
  getHasAccountSyncedBalances,
  getHasAccountSyncedBalancesAndTransactions,
  getHasAccountSyncedTransactions,
  getIsQHCheckingAccount,
  getIsQHInvestmentAccount,
  getIsQHRetirementAccount,
  getIsQHSavingsAccount,
} from '../linkedAccounts/accounts';
import type { YodleeAccountTypes } from '../linkedAccounts/constants';
import {
  doesAccountNeedPolling,
  findProviderAccountByAccount,
  getAllAccountsForProviderAccount,
  getPrimarySourceFromProviderAccount,
} from '../linkedAccounts/providerAccounts';
import {
  getBestIconFromProviderAccount,
  getBestOrGenericIconForProviderAccount,
} from '../linkedAccounts/providerFields';
import type { IdentityState } from '../reducers';
import type { YodleeAccount } from '../types';
import { getAllActiveProviderAccounts, getAllProviderAccounts, getProviderAccountForAccount } from './providerAccounts';

/**
 * What the factories below take and, except for the grouping, also return, which is why they can
 * be stacked. The lists are memoized and shared between selectors, so nobody may sort or change
 * one in place.
 */
type AccountsSelector = (identity: IdentityState) => readonly YodleeAccount[];

/** These lists stay the same object until the member's accounts change. */
export const getAllFinancialAccounts = createSelector([getAllProviderAccounts], (providerAccounts) =>
  providerAccounts.flatMap(getAllAccountsForProviderAccount),
);
/**
 * Keeps the order of `from`. Only the truthiness of the test's result counts. The test is handed
 * straight to `filter`, so it also receives the index and the array: a test with an optional
 * second parameter would get the index there.
 */
const createFilter = (from: AccountsSelector, test: (account: YodleeAccount) => unknown) =>
  createSelector([from], (accounts) => accounts.filter(test));
/**
 * Puts the lists one after the other in the order given and removes no duplicates: an account that
 * is in two of the lists comes out twice.
 */
const createJoin = (...lists: AccountsSelector[]) => createSelector(lists, (...accounts) => accounts.flat());
/**
 * Compares the account objects themselves, not their ids, so both lists have to hold the very same
 * objects. Copies, such as those with custom icons further down, would not match. Order and
 * duplicates are those of `from`.
 */
const createIntersection = (from: AccountsSelector, other: AccountsSelector) =>
  createSelector([from, other], (accounts, others) => accounts.filter((account) => others.includes(account)));

/**
 * Within a group the accounts keep the order of the list. A value that no account has gets no key
 * at all, so a reader has to reckon with undefined instead of an empty list.
 */
const createGrouping = (
  from: AccountsSelector,
  field: 'yodlee_account_type' | 'bank_account_type' | 'loan_account_type',
) =>
  createSelector([from], (accounts) => {
    const groups: Partial<Record<string, YodleeAccount[]>> = {};
    for (const account of accounts) {
      // An account without the field isn't dropped: `String` turns the missing value into the key
      // "undefined" or "null".
      const key = String(account[field]);
      groups[key] ??= [];
      groups[key].push(account);
    }
    return groups;
  });

export const getAccountsGroupedByType = createGrouping(getAllFinancialAccounts, 'yodlee_account_type');
export const getAllBankAccounts = createFilter(getAllFinancialAccounts, (one) => one.yodlee_account_type === 'bank');
export const getAllCreditCardAccounts = createFilter(
  getAllFinancialAccounts,
  (one) => one.yodlee_account_type === 'creditCard',
);
export const getAllInvestmentAccounts = createFilter(
  getAllFinancialAccounts,
  (one) => one.yodlee_account_type === 'investment',
);
export const getAllLoanAccounts = createFilter(getAllFinancialAccounts, (one) => one.yodlee_account_type === 'loan');

/**
 * The subtype is read from bank accounts only, so the groups hold no cards, loans or investments.
 */
export const getAllBankAccountsGroupedBySubtype = createGrouping(getAllBankAccounts, 'bank_account_type');
export const getAllCheckingAccounts = createFilter(getAllBankAccounts, (one) => one.bank_account_type === 'CHECKING');
export const getAllSavingsAccounts = createFilter(getAllBankAccounts, (one) => one.bank_account_type === 'SAVINGS');
export const getAllMoneyMarketAccounts = createFilter(
  getAllBankAccounts,
  (one) => one.bank_account_type === 'MONEY_MARKET',
);
/**
 * Savings come first. No account can be in both lists, as `bank_account_type` has a single value.
 */
export const getAllSavingsAndMoneyMarketAccounts = createJoin(getAllSavingsAccounts, getAllMoneyMarketAccounts);
export const getAllLoanAccountsGroupedBySubtype = createGrouping(getAllLoanAccounts, 'loan_account_type');
export const getAllMortgageAccounts = createFilter(getAllLoanAccounts, (one) => one.loan_account_type === 'MORTGAGE');

/**
 * Cards first, then loans; an account has one `yodlee_account_type`, so none is listed twice.
 */
export const getDebtAccounts = createJoin(getAllCreditCardAccounts, getAllLoanAccounts);
export const getHasDebtAccounts = (identity: IdentityState) => getDebtAccounts(identity).length > 0;
/**
 * A second name for the same function.
 */
export const hasDebtAccount = getHasDebtAccounts;
export const hasCashAccount = (identity: IdentityState) => getAllBankAccounts(identity).length > 0;
export const hasInvestmentAccount = (identity: IdentityState) => getAllInvestmentAccounts(identity).length > 0;
/**
 * Goes by id: an account that shares its id with a loan isn't counted either. Accounts that share
 * an id with each other are counted one by one: a loan "a" and two accounts "b" make 2.
 */
export const getNumNonLoanAccounts = (identity: IdentityState) => {
  const loans = new Set(getAllLoanAccounts(identity).map(({ id }) => id));
  return getAllFinancialAccounts(identity).filter(({ id }) => !loans.has(id)).length;
};
/** What a member may retire on, not only accounts made for it: those are `getAllQHRetirementAccounts`. */
export const getRetirementAccounts = createJoin(getAllBankAccounts, getAllInvestmentAccounts);
export const getHasRetirementAccounts = (identity: IdentityState) => getRetirementAccounts(identity).length > 0;
export const getSavingsAccounts = getAllSavingsAccounts;
export const getHasSavingsAccounts = (identity: IdentityState) => getSavingsAccounts(identity).length > 0;

/**
 * Reselect passes the arguments of a call to every input selector; this one picks the type, which
 * makes it part of what the memoized result depends on.
 */
const getType = (_: IdentityState, type: YodleeAccountTypes) => type;

export const getAccountsByType = createSelector([getAllFinancialAccounts, getType], (accounts, type) =>
  accounts.filter((one) => one.yodlee_account_type === type),
);

/**
 * Goes through the provider accounts instead of the flat list because the icon is found on the
 * connection. The accounts come out as copies with one more field, so look them up by id and not
 * with `includes`.
 */
export const getAccountsByTypeWithCustomIcons = createSelector(
  [getAllProviderAccounts, getType],
  (providerAccounts, type) =>
    providerAccounts.flatMap((providerAccount) =>
      getAllAccountsForProviderAccount(providerAccount)
        .filter((account) => account.yodlee_account_type === type)
        .map((account) => ({
          ...account,
          customProviderIcon: getBestOrGenericIconForProviderAccount(providerAccount, type),
        })),
    ),
);
/**
 * The input is wrapped to fix the type to "bank", since the selector behind it needs a second
 * argument. Money market accounts are left out.
 */
export const getSavingsAccountsWithCustomIcons = createSelector(
  [(identity: IdentityState) => getAccountsByTypeWithCustomIcons(identity, 'bank')],
  (accounts) => accounts.filter((one) => one.bank_account_type === 'SAVINGS'),
);
/**
 * Savings first, then investment accounts of whatever kind.
 */
export const getHomeSavingsAccounts = createSelector(
  [
    getSavingsAccountsWithCustomIcons,
    (identity: IdentityState) => getAccountsByTypeWithCustomIcons(identity, 'investment'),
  ],
  (savings, investments) => [...savings, ...investments],
);
export const getHasHomeSavingsAccounts = (identity: IdentityState) => getHomeSavingsAccounts(identity).length > 0;

/** The debt service wants the institution's own data as text. */
export const getAccountsForDebtAPI = (accounts: readonly YodleeAccount[]) =>
  accounts.map((account) => ({ ...account, extra_data: JSON.stringify(account.extra_data) }));

/** CSIR: checking, savings, investment, retirement, the classes that count as assets in net worth. */
export const getAllQHCheckingAccounts = createFilter(getAllFinancialAccounts, getIsQHCheckingAccount);
export const getAllQHSavingsAccounts = createFilter(getAllFinancialAccounts, getIsQHSavingsAccount);
export const getAllQHInvestmentAccounts = createFilter(getAllFinancialAccounts, getIsQHInvestmentAccount);
export const getAllQHRetirementAccounts = createFilter(getAllFinancialAccounts, getIsQHRetirementAccount);
/**
 * An account that passes two of the four tests would be listed twice, so the tests have to exclude
 * each other for the list to be free of duplicates.
 */
export const getAllCSIRAccounts = createJoin(
  getAllQHCheckingAccounts,
  getAllQHSavingsAccounts,
  getAllQHInvestmentAccounts,
  getAllQHRetirementAccounts,
);
export const getHasCSIRAccounts = (identity: IdentityState) => getAllCSIRAccounts(identity).length > 0;
/**
 * A checking account alone gives false, checking and savings give true, and no accounts at all
 * give false.
 */
export const getHasNonQHCheckingCSIRAccounts = (identity: IdentityState) =>
  getAllCSIRAccounts(identity).some((one) => !getIsQHCheckingAccount(one));

export const getAllAccountsWithTransactions = createFilter(getAllFinancialAccounts, getHasAccountSyncedTransactions);
/**
 * The exact opposite of the list above: an account is in one or the other.
 */
export const getAllAccountsWithoutTransactions = createFilter(
  getAllFinancialAccounts,
  (one) => !getHasAccountSyncedTransactions(one),
);
export const getAllAccountsWithBalances = createFilter(getAllFinancialAccounts, getHasAccountSyncedBalances);
export const getAllAccountsWithBalancesAndTransactions = createFilter(
  getAllFinancialAccounts,
  getHasAccountSyncedBalancesAndTransactions,
);
export const getAllCSIRAccountsWithBalancesAndTransactions = createFilter(
  getAllCSIRAccounts,
  getHasAccountSyncedBalancesAndTransactions,
);

/** Of connections that work. */
export const getAllActiveAccounts = createSelector([getAllActiveProviderAccounts], (providerAccounts) =>
  providerAccounts.flatMap(getAllAccountsForProviderAccount),
);
/**
 * Two conditions meet here: balances and transactions are synced, and the account belongs to an
 * active connection. The order is that of the CSIR list.
 */
export const getAllFullyActivatedCSIRAccounts = createIntersection(
  getAllCSIRAccountsWithBalancesAndTransactions,
  getAllActiveAccounts,
);
export const getAllActiveAccountsWithBalances = createIntersection(getAllAccountsWithBalances, getAllActiveAccounts);
export const getAllFullyActivatedAccounts = createIntersection(
  getAllAccountsWithBalancesAndTransactions,
  getAllActiveAccounts,
);

/**
 * Takes the first match, whereas `getYodleeAccountById` takes the last. The two differ only when
 * several connections hold the same id. Undefined when there is none.
 */
export const getAccountById = (identity: IdentityState, id: string) =>
  getAllFinancialAccounts(identity).find((account) => account.id === id);

/** Of several connections that hold the account, the last one's. */
export const getYodleeAccountById = (identity: IdentityState, id: string) =>
  getAllFinancialAccounts(identity)
    .filter((account) => account.id === id)
    .at(-1);

/**
 * Makes a new selector at each call, so that users with different ids can each keep a memoized
 * result of their own. Make it once and hold on to it; making it anew for each read would lose the
 * memory. Like `getYodleeAccountById` it takes the last match, but gives null when there is none.
 */
export const makeGetAccountFromAccountId = () =>
  createSelector(
    [getAllFinancialAccounts, (_: IdentityState, { accountId }: { accountId: string }) => accountId],
    (accounts, id) => accounts.findLast((account) => account.id === id) ?? null,
  );

/**
 * Only the id is needed. The search covers all connections, not just the active ones.
 */
export const shouldPollYodleeAccount = (identity: IdentityState, account: Pick<YodleeAccount, 'id'>) =>
  doesAccountNeedPolling(findProviderAccountByAccount(getAllProviderAccounts(identity), account));

/**
 * An id that isn't found counts as hidden, as does an account on which `qh_enabled` is missing.
 */
export const isFinancialAccountHidden = (identity: IdentityState, id: string) =>
  !getYodleeAccountById(identity, id)?.qh_enabled;

/** Plaid refreshes by itself. */
export const getIsRefreshSupportedForAccountId = (identity: IdentityState, id: string) =>
  !!getAccountById(identity, id) &&
  getPrimarySourceFromProviderAccount(getProviderAccountForAccount(identity, { id })) !== 'PLAID';

export const getBestProviderAccountIconByAccountId = (identity: IdentityState, id: string) =>
  getBestIconFromProviderAccount(findProviderAccountByAccount(getAllProviderAccounts(identity), { id }));

/**
 * Missing parts become empty strings, so the result can be put into text without checks.
 */
export const getAccountNameProperties = (account: YodleeAccount) => ({
  providerName: account.provider_name ?? '',
  accountName: account.account_name ?? '',
  accountNumberLast4: account.account_number_last_4 ?? '',
});

/** By account id; of several accounts with one id the first. */
export const getAllAccountNameProperties = createSelector([getAllFinancialAccounts], (accounts) =>
  Object.fromEntries([...accounts].reverse().map((account) => [account.id, getAccountNameProperties(account)])),
);

export const getInvestingAccountType = (account: YodleeAccount) => readPath(account.extra_data, 'investingAccountType');
/**
 * The type has to match exactly, so a Roth IRA isn't found when asking for "current_ira_balance":
 * `hasRothIRA` is then true while `hasIRA` stays false.
 */
export const getAccountsByInvestingType = createSelector(
  [getAllFinancialAccounts, (_: IdentityState, type: string) => type],
  (accounts, type) => accounts.filter((account) => getInvestingAccountType(account) === type),
);
export const has401k = (identity: IdentityState) =>
  getAccountsByInvestingType(identity, 'current_401k_balance').length > 0;
export const hasRothIRA = (identity: IdentityState) =>
  getAccountsByInvestingType(identity, 'current_roth_ira_balance').length > 0;
export const hasIRA = (identity: IdentityState) =>
  getAccountsByInvestingType(identity, 'current_ira_balance').length > 0;

/**
 * Undefined as long as there is no profile, unlike the sums of what is owed below, which are then
 * 0.
 */
export const getSumBankBalances = (identity: IdentityState) => identity.profiles.yodlee_profile?.sum_bank_balances;
export const getSumInvestmentBalances = (identity: IdentityState) =>
  identity.profiles.yodlee_profile?.sum_investment_balances;

/** What the member owes is negative. (A plain minus would make "-0" of nothing.) */
const owed = (sum?: number | null) => 0 - (sum ?? 0);
/**
 * A sum of 1200 becomes -1200; null or a missing profile gives 0.
 */
export const getSumCreditCardBalances = (identity: IdentityState) =>
  owed(identity.profiles.yodlee_profile?.sum_credit_card_balances);
export const getSumDebts = (identity: IdentityState) => owed(identity.profiles.yodlee_profile?.sum_debts);
export const getSumLoanBalances = (identity: IdentityState) =>
  owed(identity.profiles.yodlee_profile?.sum_loan_balances);
