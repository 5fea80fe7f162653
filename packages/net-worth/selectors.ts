/*
 * Reads the net worth slice for the screens, with one getter built on another so that the shape of
 * the state is known in few places. Missing links on the way give null or undefined, not an error.
 * Selectors that build new arrays are memoized, which keeps their result identical until their
 * input changes. The tip check is the exception in its source: it looks at the identity slice.
 */
import { YodleeAccountTypes } from 'auth-tools/linkedAccounts';
import {
  getAllCreditCardAccounts,
  getAllLoanAccounts,
  getAllQHInvestmentAccounts,
  getAllQHRetirementAccounts,
  getNetWorthHideAccountTipDismissedAt,
} from 'auth-tools/selectors';
import { createSelector } from 'reselect';
import type { NetWorthBalances } from '@/graphql/generated/schema';
import type { RootState } from '@/store/state';
import { ACCOUNT_GROUP_TYPE, ASSET_GROUP_TYPES, REAL_ASSET_TYPES } from './constants';
import { withAmountsFirst } from './sortRules';

export const getNetWorth = ({ netWorth }: RootState) => netWorth;
export const getAccounts = (state: RootState) => getNetWorth(state).accounts;

/**
 * False also covers an action that has never been requested, so it does not prove that a request
 * has finished.
 */
export const getHasPendingRequestsForActionName = (state: RootState, actionName: string) =>
  getNetWorth(state).requests[actionName]?.hasPendingRequests ?? false;

export const getNetWorthRealAssets = (state: RootState) => getNetWorth(state).assets;
/**
 * Object.values makes a new array on each call; memoizing it spares subscribers a new reference
 * while the map is the same. Null passes through, which keeps "not fetched" apart from "no
 * assets".
 */
export const getNetWorthRealAssetsArray = createSelector(
  [getNetWorthRealAssets],
  (assets) => assets && Object.values(assets),
);
/**
 * Null stays null here too, while a fetched map without homes gives an empty array.
 */
export const getNetWorthHomeAssets = createSelector([getNetWorthRealAssetsArray], (assets) =>
  assets ? assets.filter(({ type }) => type === REAL_ASSET_TYPES.HOME) : assets,
);

export const getNetWorthHomeValueResult = (state: RootState) => getNetWorth(state).homeValueResult;
export const getNetWorthHomeValueResultData = (state: RootState) => getNetWorthHomeValueResult(state)?.data;
export const getNetWorthHomeValueResultError = (state: RootState) => getNetWorthHomeValueResult(state)?.error;
export const getNetWorthHomeValueResultErrorType = (state: RootState) =>
  getNetWorthHomeValueResultError(state)?.errorType;

/** Debts and investments are what members tend to leave out. */
export const getShouldShowNetWorthHideAccountNotification = ({ identity }: RootState) =>
  !getNetWorthHideAccountTipDismissedAt(identity) &&
  [getAllCreditCardAccounts, getAllLoanAccounts, getAllQHInvestmentAccounts, getAllQHRetirementAccounts].some(
    (getList) => getList(identity).length > 0,
  );

// The slice has no balances, so all that follows yields nothing. Screens read them from the GraphQL cache.

export const getBalances = (state: RootState) => getNetWorth(state).balances;
export const getTotalAssets = (state: RootState) => getBalances(state)?.totalAssets;
export const getTotalDebts = (state: RootState) => getBalances(state)?.totalDebts;
export const getTotalNetWorth = (state: RootState) => getBalances(state)?.totalNetWorth;
export const getTotalNetWorthIncludingHomeEquity = (state: RootState) =>
  getBalances(state)?.totalNetWorthIncludingHomeEquity;
export const getAssetSums = (state: RootState) => getBalances(state)?.assetSums;
export const getDebtSums = (state: RootState) => getBalances(state)?.debtSums;
/**
 * Undefined when either the balances or their asset sums are missing, so an unknown sum is not
 * taken for 0. The sums below work alike.
 */
export const getCheckingSum = (state: RootState) => getAssetSums(state)?.checkingSum;
export const getSavingsSum = (state: RootState) => getAssetSums(state)?.savingsSum;
export const getInvestmentSum = (state: RootState) => getAssetSums(state)?.investmentSum;
export const getRetirementSum = (state: RootState) => getAssetSums(state)?.retirementSum;
export const getLoanSum = (state: RootState) => getDebtSums(state)?.loanSum;
export const getCreditCardSum = (state: RootState) => getDebtSums(state)?.creditCardSum;

/**
 * Each call makes a selector with its own memo. Amounts become rows in the order in which the keys
 * are written, then rows without an amount move to the end. With checking 0, savings null,
 * investment 500 and retirement null, the rows are checking 0, investment 500, savings null,
 * retirement null. Without balances the result is null, not an empty list.
 */
const createBreakdown = (getAmounts: (balances: NetWorthBalances) => Record<string, number | null | undefined>) =>
  createSelector([getBalances], (balances) =>
    balances
      ? withAmountsFirst(Object.entries(getAmounts(balances)).map(([type, amount]) => ({ type, amount })))
      : null,
  );

export const getAssetBreakdownData = createBreakdown(({ assetSums }) => ({
  [ASSET_GROUP_TYPES.CHECKING]: assetSums?.checkingSum,
  [ASSET_GROUP_TYPES.SAVINGS]: assetSums?.savingsSum,
  [ASSET_GROUP_TYPES.INVESTMENT]: assetSums?.investmentSum,
  [ASSET_GROUP_TYPES.RETIREMENT]: assetSums?.retirementSum,
}));

/**
 * These types come from the linked accounts vocabulary, not from the group constants used by the
 * other two breakdowns.
 */
export const getDebtBreakdownData = createBreakdown(({ debtSums }) => ({
  [YodleeAccountTypes.CREDIT_CARD]: debtSums?.creditCardSum,
  [YodleeAccountTypes.LOAN]: debtSums?.loanSum,
}));

/**
 * Home value, mortgage and non-mortgage loans have rows here and in neither breakdown above.
 * Assets and debts share one list with no sign to tell them apart, so a reader must go by the
 * type.
 */
export const getAllBreakdownData = createBreakdown(({ assetSums, debtSums }) => ({
  [ACCOUNT_GROUP_TYPE.CHECKING]: assetSums?.checkingSum,
  [ACCOUNT_GROUP_TYPE.SAVINGS]: assetSums?.savingsSum,
  [ACCOUNT_GROUP_TYPE.INVESTMENT]: assetSums?.investmentSum,
  [ACCOUNT_GROUP_TYPE.RETIREMENT]: assetSums?.retirementSum,
  [ACCOUNT_GROUP_TYPE.CREDIT_CARD]: debtSums?.creditCardSum,
  [ACCOUNT_GROUP_TYPE.LOAN]: debtSums?.loanSum,
  [ACCOUNT_GROUP_TYPE.NON_MORTGAGE_LOAN]: debtSums?.nonMortgageLoanSum,
  [ACCOUNT_GROUP_TYPE.HOME_VALUE]: assetSums?.homeValueSum,
  [ACCOUNT_GROUP_TYPE.MORTGAGE]: debtSums?.mortgageSum,
}));
