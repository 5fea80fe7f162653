/*
 * Answers what is known of the member's linked institutions, their accounts and transactions. The
 * first group of selectors takes the identity slice; the later ones take the whole state, some of
 * them by lifting a slice selector with `makeStateToIdentitySelector`. Lists derived here are
 * memoized and stay the same until their source changes, while counts and flags are worked out on
 * each call. Tiles combine these with the pending requests to decide whether to wait.
 */
import {
  doesAccountNeedPolling,
  findProviderAccountByAccount,
  getIsProviderAccountInActiveSync,
} from 'auth-tools/linkedAccounts';
import type { IdentityState } from 'auth-tools/reducers';
import * as linked from 'auth-tools/selectors';
import type { YodleeAccount } from 'auth-tools/types';
import { createSelector } from 'reselect';
import type { RootState } from '../state';
import * as identity from './identity';
import { makeStateToIdentitySelector } from './makeStateToIdentitySelector';
import { isAnyRequestPending, isRequestPending } from './requests';

// Linked institutions, by the identity slice

export {
  getProviderAccountsNeedingMfa as getProviderAccountsInMFARequired,
  getProviderAccountsWithErrors,
} from 'auth-tools/selectors';

export const hasNoAccounts = (slice: IdentityState) => !linked.hasProviderAccounts(slice);
export const getHasActiveAccounts = (slice: IdentityState) => linked.getAllActiveProviderAccounts(slice).length > 0;
/** They work, and everything has been read from them. */
export const getFullyActiveProviderAccounts = createSelector([linked.getAllActiveProviderAccounts], (active) =>
  active.filter((one) => !getIsProviderAccountInActiveSync(one)),
);
/**
 * Stays true when the accounts have arrived but their transactions are still syncing.
 */
export const getIsAccountLinking = (slice: IdentityState) =>
  linked.getProviderAccountsSyncing(slice).length > 0 || linked.getProviderTransactionsSyncing(slice).length > 0;

export const getProviderAccountForAccountPure = (
  slice: IdentityState,
  account: Pick<YodleeAccount, 'provider_account_state_id'>,
) => linked.getProviderAccountByProviderAccountStateId(slice, account.provider_account_state_id);
export const makeGetProviderAccountFromStateId =
  () =>
  (slice: IdentityState, { providerAccountStateId }: { providerAccountStateId: string }) =>
    linked.getProviderAccountByProviderAccountStateId(slice, providerAccountStateId);
/**
 * An id that isn't found gives null, not undefined.
 */
export const makeGetAccountFromAccountId =
  () =>
  (slice: IdentityState, { accountId }: { accountId: string }) =>
    linked.getYodleeAccountById(slice, accountId) ?? null;
export const getYodleeProviderDetails = ({ yodlee }: IdentityState, providerId: string | number) =>
  yodlee.providers[providerId];
/**
 * Without data for the merchant the result is undefined and not an empty list, so callers have to
 * allow for both.
 */
export const getTransactionsByMerchant = (slice: IdentityState, { merchantName }: { merchantName: string }) =>
  linked.getTransactionData(slice, { merchantName })?.transactions;

// By the whole state

/** Also takes the identity slice alone. */
export const getNumProviderAccounts = (source: RootState | IdentityState) =>
  linked.getAllProviderAccounts('identity' in source ? source.identity : source).length;
/**
 * Leaves loans out by id instead of subtracting two counts, so a loan that isn't among the
 * financial accounts doesn't lower the number: accounts a, b, c and loans c, d give 2.
 */
export const getNumNonLoanAccounts = ({ identity: slice }: RootState) => {
  const loans = new Set(linked.getAllLoanAccounts(slice).map(({ id }) => id));
  return linked.getAllFinancialAccounts(slice).filter(({ id }) => !loans.has(id)).length;
};

export const getIsYodleeActiveFromIdentity = makeStateToIdentitySelector(linked.hasProviderAccounts);
export const getFullyActiveProviderAccountsFromIdentity = makeStateToIdentitySelector(getFullyActiveProviderAccounts);
export const getIsAccountLinkingFromIdentity = makeStateToIdentitySelector(getIsAccountLinking);
/**
 * One fully active institution is enough to end this state, so linking another one later doesn't
 * bring it back while the first stays fully active.
 */
export const getShouldShowSpendingTileLinkingState = (state: RootState) =>
  getIsAccountLinkingFromIdentity(state) && getFullyActiveProviderAccountsFromIdentity(state).length === 0;
/**
 * Polling is decided for the provider account as a whole, so the one that holds the account is
 * looked up first.
 */
export const shouldPollYodleeAccount = (state: RootState, account: Pick<YodleeAccount, 'id'>) =>
  doesAccountNeedPolling(findProviderAccountByAccount(linked.getAllProviderAccounts(state.identity), account));

export const getAllAccountNameProperties = makeStateToIdentitySelector(linked.getAllAccountNameProperties);
export const hasCashAccount = (state: RootState) => linked.getAllBankAccounts(state.identity).length > 0;
export const hasDebtAccount = makeStateToIdentitySelector(linked.getHasDebtAccounts);
export const hasInvestmentAccount = (state: RootState) => linked.getAllInvestmentAccounts(state.identity).length > 0;

// Transactions

export const getRecentTransactions = createSelector(
  [(state: RootState) => linked.getTransactionData(state.identity)?.transactions],
  (transactions = []) => transactions.slice(0, 3),
);

/**
 * A sync counts in any case, but a plain load counts only while there are no transactions to show,
 * so loading again doesn't turn a filled list back into a waiting one.
 */
export const areTransactionsSyncing = (state: RootState) =>
  linked.getProviderTransactionsSyncing(state.identity).length > 0 ||
  (linked.areTransactionsLoading(state.identity) && getRecentTransactions(state).length === 0);

type Transactions = ReturnType<typeof linked.getTransactionsView>;

/** The list on screen under its headings: first what is still pending, then a group per day. Null when it is empty. */
export const getTransactionsViewGroupByDate = createSelector(
  [makeStateToIdentitySelector(linked.getTransactionsView)],
  (transactions) => {
    if (transactions.length === 0) return null;
    // Every status other than 'POSTED' counts as pending, so a transaction with an unexpected
    // status still shows up in a group.
    const pending = transactions.filter(({ status }) => status !== 'POSTED');
    // A Map keeps its keys in the order they were added, so the days follow the order of the
    // incoming list; nothing is sorted here. Posted transactions of day 2, day 2 and day 1 plus a
    // pending one give three groups: pending with one, day 2 with two, day 1 with one.
    const days = new Map<string, Transactions>();
    for (const transaction of transactions) {
      if (transaction.status !== 'POSTED') continue;
      days.set(transaction.date, [...(days.get(transaction.date) ?? []), transaction]);
    }
    // The pending group is left out when it is empty, so no heading appears without rows under it.
    return [
      ...(pending.length ? [{ type: 'pending' as const, transactions: pending }] : []),
      ...[...days].map(([date, posted]) => ({ type: 'date' as const, date, transactions: posted })),
    ];
  },
);

// What tiles wait for

export const getIsSpendingTileLoading = (state: RootState) =>
  isAnyRequestPending(state, [
    'getCashFlowProjection',
    'getTransactionsMonthCashFlow',
    'getTransactions',
    'fetchMyBills',
  ]);
export const getIsNetWorthProfileCompletionDataLoading = (state: RootState) =>
  isRequestPending(state, 'fetchNetWorthRealAssets');
export const getIsRewardsProfileCompletionDataLoading = (state: RootState) => isRequestPending(state, 'fetchCards');
/**
 * Refreshing the profile makes the tile wait only if the stored report is stale; otherwise it can
 * go on showing that report. Loading the factor history makes it wait in any case.
 */
export const getIsCreditScoreTileLoading = (state: RootState) =>
  isRequestPending(state, 'getCreditFactorHistory') ||
  (isRequestPending(state, 'refreshTUCreditProfile') && linked.getIsCreditReportStale(state.identity));

// Profiles

export const getFinancialProfile = ({ identity: slice }: RootState) => slice.profiles.financial_profile;
export const getMyQuillhavenProfile = ({ identity: slice }: RootState) => slice.profiles.my_quillhaven_profile;
/**
 * Returns the stored object itself, which lets the memoized form address below be rebuilt only
 * when that object is replaced.
 */
export const getTUCurrentAddress = ({ identity: slice }: RootState) =>
  slice.profiles.tu_credit_report_profile?.current_address;
/** As the address form fills it in. */
export const getAddressFromTuProfile = createSelector([getTUCurrentAddress], (address) =>
  address
    ? {
        street: address.address_line_1,
        unit: address.address_line_2,
        city: address.city,
        addressState: address.state,
        zip: address.zip_code,
      }
    : null,
);

/** What is owed on credit cards: "$1,234". */
export const getTotalCreditCardUsage = (state: RootState) =>
  identity.getParsedCreditData(state.identity).creditUtilData.total_usage;
/** The same as a number of whole dollars. */
export const getTotalCreditCardUsageValue = (state: RootState) =>
  Number(getTotalCreditCardUsage(state).replace(/[^\d-]/g, ''));
