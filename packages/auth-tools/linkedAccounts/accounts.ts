/*
 * Answers questions about accounts in the store's shape: what to call them, which class and
 * sub-type they have, whether their data has arrived and how they rank by balance. The functions
 * keep no state and leave the accounts they are given unchanged.
 */
import dayjs from 'dayjs';
import type { ValueOf } from '@/constants/ValueOf';
import { toTitleCase } from '@/formatters/letterCase';
import type { YodleeAccount } from '../types';
import { type QHFinancialAccountTypes, YodleeAccountSubTypePropertyName } from './constants';

/** "Total Checking (1234)", or as much of it as the institution told. */
export function getYodleeAccountName({ account_name: name, account_number_last_4: digits }: YodleeAccount) {
  // Only the name is put in title case. With neither name nor digits the result is undefined, so
  // callers need a text of their own.
  if (name) return digits ? `${toTitleCase(name)} (${digits})` : toTitleCase(name);
  return digits ? `Account ending in ${digits}` : undefined;
}

export const getYodleeAccountIsRefreshing = (account: YodleeAccount) => account.account_status === 'LOGIN_IN_PROGRESS';

/**
 * The account's type names the field to read. Types without an entry, such as investment, give
 * null even when the account has a sub-type.
 */
export function getYodleeAccountSubType(account: YodleeAccount) {
  const field = YodleeAccountSubTypePropertyName[account.yodlee_account_type ?? ''];
  return (field && account[field]) ?? null;
}

export const getRefreshTimestampForAccount = (account?: YodleeAccount) => account?.last_refreshed;

export function getSyncTimestampForAccount(account?: YodleeAccount) {
  const refreshedAt = getRefreshTimestampForAccount(account);
  // Written as "January 05, 2026", by the device's time zone. An account that was never refreshed
  // gives null.
  return refreshedAt ? dayjs(refreshedAt).format('MMMM DD, YYYY') : null;
}

export const getIsAccountEnabled = (account: YodleeAccount) => account.qh_enabled;

export const getIsYodleeAccountQHAccountofType = (account: YodleeAccount, type: QHFinancialAccountTypes) =>
  account.qh_type === type;
export const getIsQHCheckingAccount = (account: YodleeAccount) => account.qh_type === 'CHECKING';
export const getIsQHSavingsAccount = (account: YodleeAccount) => account.qh_type === 'SAVINGS';
export const getIsQHInvestmentAccount = (account: YodleeAccount) => account.qh_type === 'INVESTMENT';
export const getIsQHRetirementAccount = (account: YodleeAccount) => account.qh_type === 'RETIREMENT';

/** An overdrawn account doesn't count as synced. */
export const getHasAccountSyncedBalances = ({ balance }: YodleeAccount) => typeof balance === 'number' && balance >= 0;
/**
 * The field may hold `true` instead of a time, which counts as synced as well; null does not.
 */
export const getHasAccountSyncedTransactions = (account: YodleeAccount) => !!account.transactions_last_synced_at;
export const getHasAccountSyncedBalancesAndTransactions = (account: YodleeAccount) =>
  getHasAccountSyncedBalances(account) && getHasAccountSyncedTransactions(account);

const SUM_FIELDS = {
  bank: 'sum_bank_balances',
  creditCard: 'sum_credit_card_balances',
  loan: 'sum_loan_balances',
  investment: 'sum_investment_balances',
} as const;

/** The total of the profile in which the balance of such an account counts. */
export const getSumFieldForAccountType = (type?: string | null) =>
  (SUM_FIELDS as Partial<Record<string, ValueOf<typeof SUM_FIELDS>>>)[type ?? ''];

/**
 * Sorts a copy, because `sort` reorders the array it is called on. A missing balance ranks as 0:
 * 50 comes first, then the missing one, then -20.
 */
export const sortAccountsByDescendingBalance = (accounts: readonly YodleeAccount[]) =>
  [...accounts].sort((one, other) => (other.balance ?? 0) - (one.balance ?? 0));
