/*
 * Models what a member owns and owes, and works out net worth today and over time. Assets such as
 * homes and cars are stored here in dollars, while linked accounts come from the member's money in
 * cents and are converted on reading. balancesOf adds up whatever is not hidden, and historyOf
 * projects those sums backwards by fixed growth rates instead of storing past values. Throughout,
 * null means that nothing of a kind exists, and zero is a real amount.
 */
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { createRandom } from '../random';
import { type Account, accountsOf, type Money } from './money';

/** Dollars, as everything about net worth. */
interface Asset {
  id: string;
  isHiddenFromNetWorth: boolean;
  amount: number;
  lastReportedOrSyncedAt: string;
}

export interface Address {
  addressLine1: string;
  addressLine2?: string | null;
  city: string;
  state: string;
  zipCode: string;
}

/**
 * Both shapes can have the type HOME, so __typename or isSelfReported, not type, tells them apart.
 */
export interface ValuedHome extends Asset {
  __typename: 'NetWorthHomeIntegrated';
  type: 'HOME';
  isSelfReported: false;
  address: Address;
  externalInfo: { source: string; propertyId: string; url?: string | null; value: number };
}

export interface ReportedAsset extends Asset {
  __typename: 'NetWorthRealAssetSelfReported';
  type: 'HOME' | 'AUTO' | 'PERSONAL_PROPERTY';
  isSelfReported: true;
  nickname: string;
}

export interface Wealth {
  assets: (ValuedHome | ReportedAsset)[];
  /** Linked accounts that the member leaves out of their net worth. */
  hiddenAccountIds: Set<string>;
  /** What the recommender was told, in its own words. */
  recommenderUser: Record<string, unknown>;
  /** How many days the history has. Less than a year counts as incomplete. */
  historyDays: number;
}

export const FULL_HISTORY_DAYS = 366;

/**
 * The array is kept, not copied, so the caller must not reuse it for another member.
 */
export const createWealth = (assets: Wealth['assets'] = []): Wealth => ({
  assets,
  hiddenAccountIds: new Set(),
  recommenderUser: { is_debt_warning_dismissed: false },
  historyDays: FULL_HISTORY_DAYS,
});

const newAsset = (amount: number): Asset => ({
  id: randomUUID(),
  isHiddenFromNetWorth: false,
  amount,
  lastReportedOrSyncedAt: new Date().toISOString(),
});

/**
 * The amount is copied from the external value once. Sums read only the amount, so a later change
 * of the value has to update both.
 */
export const createValuedHome = (address: Address, externalInfo: ValuedHome['externalInfo']): ValuedHome => ({
  ...newAsset(externalInfo.value),
  __typename: 'NetWorthHomeIntegrated',
  type: 'HOME',
  isSelfReported: false,
  address,
  externalInfo,
});

export const createReportedAsset = (facts: Pick<ReportedAsset, 'type' | 'amount' | 'nickname'>): ReportedAsset => ({
  ...newAsset(facts.amount),
  __typename: 'NetWorthRealAssetSelfReported',
  isSelfReported: true,
  ...facts,
});

export const HOME_ADDRESS: Address = {
  addressLine1: '48 Wren Street',
  addressLine2: null,
  city: 'Portland',
  state: 'OR',
  zipCode: '97205',
};

export const createSettledWealth = () =>
  createWealth([
    createValuedHome(HOME_ADDRESS, { source: 'REDFIN', propertyId: 'property-48-wren-street', value: 342000 }),
    createReportedAsset({ type: 'AUTO', amount: 13800, nickname: 'Blue hatchback' }),
  ]);

/** Nothing of a kind gives no amount, which is shown differently from zero. */
const sum = (amounts: number[]): number | null =>
  amounts.length === 0 ? null : Math.round(amounts.reduce((total, amount) => total + amount, 0) * 100) / 100;

/**
 * Nulls are left out, not counted as zero: add(null, 5) is 5, and add(null, null) stays null.
 */
const add = (...amounts: (number | null)[]) => sum(amounts.filter((amount) => amount !== null));

export const balancesOf = (money: Money, wealth: Wealth) => {
  // An account can be hidden in two ways, by its own flag or only from net worth, and either one
  // keeps it out of every sum below.
  const accounts = accountsOf(money).filter(({ id, isHidden }) => !isHidden && !wealth.hiddenAccountIds.has(id));
  const assets = wealth.assets.filter(({ isHiddenFromNetWorth }) => !isHiddenFromNetWorth);
  // Balances are in cents: 341255 becomes 3412.55.
  const inAccounts = (test: (account: Account) => boolean) =>
    sum(accounts.filter(test).map(({ balance }) => balance / 100));
  const inAssets = (type: string) => sum(assets.filter((asset) => asset.type === type).map(({ amount }) => amount));

  const assetSums = {
    checkingSum: inAccounts(({ subtype }) => subtype === 'CHECKING'),
    savingsSum: inAccounts(({ subtype }) => subtype === 'SAVINGS'),
    investmentSum: inAccounts(({ subtype }) => subtype === 'INVESTMENT'),
    retirementSum: inAccounts(({ subtype }) => subtype === 'RETIREMENT'),
    homeValueSum: inAssets('HOME'),
    autoValueSum: inAssets('AUTO'),
    personalPropertyValueSum: inAssets('PERSONAL_PROPERTY'),
  };
  // loanSum takes in every account of type LOAN, so the totals below use nonMortgageLoanSum and
  // mortgageSum instead, lest a mortgage count twice.
  const debtSums = {
    creditCardSum: inAccounts(({ type }) => type === 'CREDIT_CARD'),
    loanSum: inAccounts(({ type }) => type === 'LOAN'),
    mortgageSum: inAccounts(({ subtypeDetails }) => subtypeDetails === 'MORTGAGE'),
    nonMortgageLoanSum: inAccounts(({ type, subtypeDetails }) => type === 'LOAN' && subtypeDetails !== 'MORTGAGE'),
  };

  // Takes the three property sums out, so that totalAssets covers just the four account sums. A
  // new key in assetSums would flow into that total unless it is named here.
  const { homeValueSum, autoValueSum, personalPropertyValueSum, ...financialAssets } = assetSums;
  const totalAssets = add(...Object.values(financialAssets));
  const assetsButHomes = add(totalAssets, autoValueSum, personalPropertyValueSum);
  const totalDebtsExcludingMortgages = add(debtSums.creditCardSum, debtSums.nonMortgageLoanSum);
  const totalHomeEquity = minus(homeValueSum, debtSums.mortgageSum);
  // Homes and mortgages stay out until the last total. With 1000 in savings, a car of 500, 200 on
  // a card, a home of 3000 and a mortgage of 1000, this is 1300, the equity is 2000 and the net
  // worth with equity 3300.
  const totalNetWorth = minus(assetsButHomes, totalDebtsExcludingMortgages);
  return {
    assetSums,
    debtSums,
    totalAssets,
    totalAssetsIncludingHomeValues: add(assetsButHomes, homeValueSum),
    totalDebts: add(totalDebtsExcludingMortgages, debtSums.mortgageSum),
    totalDebtsExcludingMortgages,
    totalHomeEquity,
    totalNetWorth,
    totalNetWorthIncludingHomeEquity: add(totalNetWorth, totalHomeEquity),
  };
};

/**
 * With no amount, the debt alone remains as a negative number: minus(null, 200) is -200. If both
 * are null, so is the result.
 */
const minus = (amount: number | null, less: number | null) => add(amount, less === null ? null : -less);

/** How much each kind grew within a year, as a fraction of what it is now. */
const GROWTH = { CASH: 0.18, INVESTMENTS: 0.22, PROPERTY: 0.04, CREDIT_CARDS: 0.12, LOANS: -0.07 };

export type HistoryFilter = keyof typeof GROWTH | 'TOTAL';

/** Days that end with today's balances, oldest first. What is owed is negative. */
export const historyOf = (money: Money, wealth: Wealth, filter: HistoryFilter, until: string) => {
  const { assetSums, debtSums } = balancesOf(money, wealth);
  const today: Record<keyof typeof GROWTH, number | null> = {
    CASH: add(assetSums.checkingSum, assetSums.savingsSum),
    INVESTMENTS: add(assetSums.investmentSum, assetSums.retirementSum),
    PROPERTY: add(assetSums.homeValueSum, assetSums.autoValueSum, assetSums.personalPropertyValueSum),
    CREDIT_CARDS: minus(null, debtSums.creditCardSum),
    LOANS: minus(null, debtSums.loanSum),
  };
  // Scales today's amount down a straight line: cash of 1000 was about 820 a year ago. The
  // negative rate of LOANS makes the past debt larger, about 1.07 times today's.
  const valueOn = (kind: keyof typeof GROWTH, daysAgo: number) => {
    // The same day has the same value in the history of its kind and in the total.
    const noise = daysAgo === 0 ? 0 : createRandom(`${kind}${daysAgo}`).between(-10, 10) / 20_000;
    // Both parts are zero for today, so the last point equals the current balance exactly. The
    // sine swings by at most a twenty-fifth of the yearly growth.
    const wobble = noise + (Math.sin(daysAgo / kind.length) * GROWTH[kind]) / 25;
    return (today[kind] ?? 0) * (1 - (GROWTH[kind] * daysAgo) / 365 + wobble);
  };
  const totalOn = (daysAgo: number) =>
    valueOn('CASH', daysAgo) +
    valueOn('INVESTMENTS', daysAgo) +
    valueOn('PROPERTY', daysAgo) +
    valueOn('CREDIT_CARDS', daysAgo) +
    valueOn('LOANS', daysAgo);

  // A kind the member has nothing of gives an empty history, not a line of zeros; the total needs
  // just one known kind.
  const isKnown = filter === 'TOTAL' ? Object.values(today).some((amount) => amount !== null) : today[filter] !== null;
  if (!isKnown) return [];
  return Array.from({ length: wealth.historyDays }, (_, index) => {
    // With 366 days, index 0 is 365 days ago and index 365 is today.
    const daysAgo = wealth.historyDays - 1 - index;
    const value = filter === 'TOTAL' ? totalOn(daysAgo) : valueOn(filter, daysAgo);
    return { date: dayjs(until).subtract(daysAgo, 'day').toISOString(), value: Math.round(value * 100) / 100 };
  });
};
