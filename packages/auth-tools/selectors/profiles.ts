/*
 * Reads the profiles kept for the member: the app's own, the financial, investing, onboarding,
 * home and mortgage ones. A profile may be missing, so fields are read through optional access or
 * through a shared empty object. Those shared fallbacks keep references stable, which the memoised
 * bank account selector and comparing screens rely on.
 */
import { createSelector } from 'reselect';
import type { IdentityState } from '../reducers';
import type { FinancialProfile } from '../types';

/** One object for all callers: screens compare by identity. */
const NOTHING = {};
/**
 * A literal written inside the selector would be a new array on each call and make
 * `getFinancialProfileBankAccounts` compute anew.
 */
const NO_ACCOUNTS: NonNullable<FinancialProfile['accounts']> = [];

export const getProfiles = (identity: IdentityState) => identity.profiles;

export const getMyQuillhavenProfile = (identity: IdentityState) => identity.profiles.my_quillhaven_profile;
export const getMyQuillhavenGoals = (identity: IdentityState) => getMyQuillhavenProfile(identity)?.goals;
/**
 * The fallback is shared between callers and typed as read-only here; writing to it would show up
 * wherever else it is handed out.
 */
export const getMyQuillhavenOnboardingFlags = (identity: IdentityState): Readonly<Record<string, unknown>> =>
  getMyQuillhavenProfile(identity)?.onboarding_flags || NOTHING;
export const getCreditFactorChangesSeenAtTime = (identity: IdentityState) =>
  getMyQuillhavenProfile(identity)?.credit_factor_changes_seen_at;
export const getHideTransactionTipSeenAtTime = (identity: IdentityState) =>
  getMyQuillhavenProfile(identity)?.hide_transaction_tip_seen_at;
export const getAccountAggCtaDismissedFlags = (identity: IdentityState) =>
  getMyQuillhavenProfile(identity)?.account_agg_cta_dismissed;
export const getNetWorthHideAccountTipDismissedAt = (identity: IdentityState) =>
  getMyQuillhavenProfile(identity)?.net_worth_hide_account_tip_dismissed_at;

/**
 * Gives an object even before the profile is there, so the selectors below read its fields without
 * optional access.
 */
export const getFinancialProfile = (identity: IdentityState): FinancialProfile =>
  identity.profiles.financial_profile || NOTHING;
export const getFinancialProfileAccounts = (identity: IdentityState) =>
  getFinancialProfile(identity).accounts ?? NO_ACCOUNTS;
/**
 * Keeps only savings and checking accounts. The filtered array stays the same object until the
 * account list is replaced.
 */
export const getFinancialProfileBankAccounts = createSelector([getFinancialProfileAccounts], (accounts) =>
  accounts.filter(({ type }) => type === 'SAVINGS' || type === 'CHECKING'),
);
export const getUserPreferredIncomeEstimateSource = (identity: IdentityState) =>
  getFinancialProfile(identity).user_preferred_income_source;
export const getFinancialAnnualIncome = (identity: IdentityState) => getFinancialProfile(identity).annual_income;
/**
 * A second name for the same function, so a change to the annual income selector reaches both.
 */
export const getIncome = getFinancialAnnualIncome;
export const getMonthlyNetIncome = (identity: IdentityState) => getFinancialProfile(identity).monthly_net_income;
export const getSpousalIncome = (identity: IdentityState) =>
  getFinancialProfile(identity).current_spouses_annual_income;
export const getFinancialSavingTypes = (identity: IdentityState) => getFinancialProfile(identity).saving_types;
export const getFinancialSpendingPattern = (identity: IdentityState) =>
  getFinancialProfile(identity).current_spending_pattern;
export const getFinancialSavingPattern = (identity: IdentityState) =>
  getFinancialProfile(identity).current_saving_pattern;
export const getFinancialAmountOwed = (identity: IdentityState) => getFinancialProfile(identity).amount_owed;
export const getFinancialDebtTypes = (identity: IdentityState) => getFinancialProfile(identity).debt_types;
/**
 * Each call returns a new selector, but nothing is cached in it. The result is stable because it
 * is either the stored value or the one shared fallback.
 */
export const makeGetFinancialDebtTypes = () => (identity: IdentityState) => getFinancialDebtTypes(identity) || NOTHING;
export const getFinancialSelfReportedCreditRange = (identity: IdentityState) =>
  getFinancialProfile(identity).credit_score_range;

/**
 * May be undefined, unlike the financial profile, so the selectors below keep their optional
 * access.
 */
const getInvestingProfile = (identity: IdentityState) => identity.profiles.investing_profile;
export const getAnnualRothIRAContribution = (identity: IdentityState) =>
  getInvestingProfile(identity)?.annual_roth_ira_contribution;
export const getAnnualIRAContribution = (identity: IdentityState) =>
  getInvestingProfile(identity)?.annual_ira_contribution;
export const get401kContributionRate = (identity: IdentityState) =>
  getInvestingProfile(identity)?.annual_401k_contribution_percentage;
/**
 * Easily confused with the next one: this reads the dollar match,
 * `get401kEmployerContributionRate` the contribution match.
 */
export const get401kEmployerMatchRate = (identity: IdentityState) =>
  getInvestingProfile(identity)?.company_401k_dollar_match;
export const get401kEmployerContributionRate = (identity: IdentityState) =>
  getInvestingProfile(identity)?.company_401k_contribution_match;

export const getOnboardingType = (identity: IdentityState) => identity.profiles.onboarding_profile?.onboarding_type;
export const getOnboardingInterest = (identity: IdentityState) =>
  identity.profiles.onboarding_profile?.onboarding_interest;
/**
 * Looks up one entry of the stored app state by its key. Undefined can mean that the profile, its
 * state or the entry is missing.
 */
export const getHomeAppState = (identity: IdentityState, key: string) =>
  identity.profiles.home_consumer_profile?.app_state?.[key];
export const getMortgageProfile = (identity: IdentityState) => identity.profiles.mortgage_profile;
