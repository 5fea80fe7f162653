/*
 * Turns account records into the names and balances that the app shows. Balances from the two
 * sources differ in unit and in the spelling of their types, so each has its own formatter; both
 * then share the same rule for the sign and the same final formatting. Name and mask are optional
 * throughout, and missing parts are left out.
 */
import type { YodleeAccount } from 'auth-tools/types';
import { formatMoney } from '@/formatters/formatMoney';
import { toTitleCase } from '@/formatters/letterCase';

type Maybe<Value> = Value | null | undefined;

interface NamedAccount {
  name?: Maybe<string>;
  mask?: Maybe<string>;
}

interface AccountKind {
  subtype?: Maybe<string>;
  subtypeDetails?: Maybe<string>;
}

/**
 * The match is exact and in capitals; a missing or unfamiliar type counts as no debt, so its
 * balance keeps its sign.
 */
export const getIsDebtAccountType = (type: Maybe<string>) => type === 'CREDIT_CARD' || type === 'LOAN';

/** @public */
export const getIsCheckingAccount = ({ subtype, subtypeDetails }: AccountKind) =>
  subtype === 'CHECKING' && subtypeDetails === 'CHECKING_ACCOUNT';

/** @public */
export const getIsSavingsAccount = ({ subtype, subtypeDetails }: AccountKind) =>
  subtype === 'SAVINGS' && subtypeDetails === 'SAVINGS_ACCOUNT';

/** Nothing owed is 0, never -0. */
const signed = (dollars: number, isDebt: boolean) => (isDebt && dollars ? -dollars : dollars);

/**
 * The prefix goes before the formatted amount, sign included, as in "USD -$1,200.50".
 */
const formatBalance = (dollars: number, withCents: boolean, withCurrencyPrefix: boolean) =>
  `${withCurrencyPrefix ? 'USD ' : ''}${formatMoney(dollars, withCents)}`;

/** Cents to dollars; what is owed is negative. */
export const getFDPAccountBalanceNegatedByType = (balance: Maybe<number>, type: Maybe<string>) =>
  signed((balance ?? 0) / 100, getIsDebtAccountType(type));

/**
 * A balance of 12345 on a LOAN becomes 123.45 and then -123.45. A missing balance is shown as
 * zero.
 */
export const getFormattedAccountBalance = (
  { balance, type }: { balance?: Maybe<number>; type?: Maybe<string> },
  withCents = true,
  withCurrencyPrefix = false,
) => formatBalance(getFDPAccountBalanceNegatedByType(balance, type), withCents, withCurrencyPrefix);

/**
 * Takes dollars, not cents, and compares with "creditCard" and "loan"; the capitalised types of
 * the other source would not be seen as debts here.
 */
export const getFormattedAccountBalanceYodlee = (
  { balance, yodlee_account_type: type }: Pick<YodleeAccount, 'balance' | 'yodlee_account_type'>,
  withCents = true,
  withCurrencyPrefix = false,
) => formatBalance(signed(balance ?? 0, type === 'creditCard' || type === 'loan'), withCents, withCurrencyPrefix);

/** "Everyday Checking (1234)", or as much of it as is known. */
export const getAccountDisplayName = ({ name, mask }: NamedAccount) => {
  if (name) return mask ? `${toTitleCase(name)} (${mask})` : toTitleCase(name);
  // Undefined, not an empty string, tells the caller that there is nothing to show.
  return mask ? `Account ending in ${mask}` : undefined;
};

/** "First Harbor Bank Everyday Checking (1234)". */
export const getDisplayableAccountTitle = ({
  name,
  mask,
  financialPortal,
}: NamedAccount & { financialPortal?: Maybe<{ marketplaceInstitution?: Maybe<{ name?: Maybe<string> }> }> }) =>
  [financialPortal?.marketplaceInstitution?.name, name, mask && `(${mask})`].filter(Boolean).join(' ');
