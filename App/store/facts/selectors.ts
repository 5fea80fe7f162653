/*
 * Reads the facts and the pending counts out of `state.factory`. Most selectors come from
 * `factOf`, which binds a key and gives the stored value with the type that `KnownFacts` has for
 * it. The narrower ones take a single field of such a fact and give undefined while the fact is
 * missing. Nothing here checks a value against its type, so a caller must bear a field that the
 * service left out.
 */
import type { RootState } from '../state';
import type { CreditFactorsFact, CreditFactorTipsFact } from './creditFacts';
import { FACT_KEYS } from './factKeys';

type FactKey = keyof typeof FACT_KEYS;

/** The fields that the app reads of some facts; the service may send more. */
interface KnownFacts {
  ALL_CREDIT_FACTORS: CreditFactorsFact;
  ALL_CREDIT_FACTOR_TIPS: CreditFactorTipsFact;
  HOME_ADDRESS: {
    address?: Record<string, string>;
    zillow?: { homeValueUpdated?: string; [field: string]: unknown };
    selfReportedHomeValue?: number;
    selfReportedHomeValueUpdated?: string;
    homeValue?: number;
    valueChange?: number;
  };
  DEPOSIT_ACCOUNT_DETAILS: { low_yield_savings?: unknown; high_yield_savings?: unknown };
  DEBT_SUMMARY: {
    total_debt_amount?: number;
    annual_gross_income?: number;
    has_completed_onboarding?: boolean;
    debt_type_summaries?: { debt_tradelines?: unknown[]; [field: string]: unknown }[];
  };
}

/**
 * A key that `KnownFacts` lacks gives `unknown`, which a caller has to narrow: `DEBT_SUMMARY` has
 * typed fields, `DEBT_TRADELINES` has none.
 */
type Fact<Key extends FactKey> = Key extends keyof KnownFacts ? KnownFacts[Key] : unknown;

/** Makes the selector of one fact, which gives nothing until the fact was evaluated. */
const factOf =
  <Key extends FactKey>(key: Key) =>
  (state: RootState) =>
    state.factory.facts[key] as Fact<Key> | undefined;

/**
 * Differs from the selectors made by `factOf` in what it gives for a missing fact: null, not
 * undefined. With `??`, a fact whose value is 0, false or an empty string comes through as it is.
 */
const getFact = <Key extends FactKey>(state: RootState, key: Key) => factOf(key)(state) ?? null;

/**
 * Gives 0 for a fact not yet asked for, 1 or more while evaluations are under way, and undefined
 * once the last has ended. Compare with care: `=== 0` misses the third case.
 */
const getPendingRequestCountForFact = (state: RootState, key: FactKey) =>
  state.factory.pendingFacts[key]?.pendingRequests;

/**
 * Kept in a constant because the field selectors below build on it as well.
 */
const getHomeAddressFact = factOf(FACT_KEYS.HOME_ADDRESS);
const getMarketRecBundleBestOfFact = factOf(FACT_KEYS.MARKET_RECOMMENDATION_BUNDLE_BEST_OF_AWARDS);
const getMarketRecBundleCreditScoreOnlyFact = factOf(FACT_KEYS.MARKET_RECOMMENDATION_BUNDLE_CREDIT_SCORE_ONLY);
const getMarketRecBundleCreditScoreSpendFact = factOf(FACT_KEYS.MARKET_RECOMMENDATION_BUNDLE_CREDIT_SCORE_SPEND);

export const factorySelectors = {
  /** Null until the fact was evaluated. */
  getFact,
  getPendingRequestCountForFact,
  // Treats 0 and undefined alike, so it is false both before the first evaluation and after the
  // last.
  getHasPendingRequestsForFact: (state: RootState, key: FactKey) => !!getPendingRequestCountForFact(state, key),

  getHomeAddressFact,
  getHomeAddressZillowData: (state: RootState) => getHomeAddressFact(state)?.zillow,
  getHomeAddressSelfReportedHomeValue: (state: RootState) => getHomeAddressFact(state)?.selfReportedHomeValue,
  getHomeAddressSelfReportedHomeValueUpdatedTime: (state: RootState) =>
    getHomeAddressFact(state)?.selfReportedHomeValueUpdated,
  // The value in `homeValue` alone; it doesn't fall back on `selfReportedHomeValue`.
  getHomeAddressHomeValue: (state: RootState) => getHomeAddressFact(state)?.homeValue,
  getHomeAddressFields: (state: RootState) => getHomeAddressFact(state)?.address,
  // `||` lets an empty time in `zillow` give way to the self-reported one, just as a missing time
  // does. The result may still be undefined when neither is there.
  getHomeAddressHomeValueUpdatedTime: (state: RootState) =>
    getHomeAddressFact(state)?.zillow?.homeValueUpdated || getHomeAddressFact(state)?.selfReportedHomeValueUpdated,
  getHomeAddressHomeValueChange: (state: RootState) => getHomeAddressFact(state)?.valueChange,

  getCloFirstTransactionBonusHasRanOut: factOf(FACT_KEYS.CLO_FIRST_TRANSACTION_BONUS_02_01_2019_RAN_OUT),
  getCloFirstTransactionBonusRunningLow: factOf(FACT_KEYS.CLO_FIRST_TRANSACTION_BONUS_02_01_2019_RUNNING_LOW),
  getCloFirstTransactionBonusUserQualifies: factOf(FACT_KEYS.CLO_FIRST_TRANSACTION_BONUS_02_01_2019_USER_QUALIFIES),
  getCloFirstTransactionBonusUserReceived: factOf(FACT_KEYS.CLO_FIRST_TRANSACTION_BONUS_02_01_2019_USER_RECEIVED),

  getDebtFreeDateFact: factOf(FACT_KEYS.DEBT_FREE_DATE),
  getDebtTotalBalanceFact: factOf(FACT_KEYS.DEBT_TOTAL_BALANCE),
  getDebtTradelinesFact: factOf(FACT_KEYS.DEBT_TRADELINES),
  getPreviousDebtTotalBalanceFact: factOf(FACT_KEYS.PREVIOUS_DEBT_TOTAL_BALANCE),
  getPreviousDebtTradelinesFact: factOf(FACT_KEYS.PREVIOUS_DEBT_TRADELINES),
  getDebtSummaryFact: factOf(FACT_KEYS.DEBT_SUMMARY),
  getDebtSimulatorResultsFact: factOf(FACT_KEYS.DEBT_SIMULATOR_RESULTS),
  getMoneyTransferWealthRecommendationsFact: factOf(FACT_KEYS.WEALTH_RECOMMENDATIONS),

  getMarketRecBundleBestOfFact,
  getMarketRecBundleCreditScoreOnlyFact,
  getMarketRecBundleCreditScoreSpendFact,
  // Builds a new object at each call, though the three facts in it keep their identity. Used with
  // `useSelector`, it needs `shallowEqual`, or the component renders again after each action. A
  // bundle that wasn't evaluated is present as undefined.
  getAllMarketRecBundleFacts: (state: RootState) => ({
    [FACT_KEYS.MARKET_RECOMMENDATION_BUNDLE_BEST_OF_AWARDS]: getMarketRecBundleBestOfFact(state),
    [FACT_KEYS.MARKET_RECOMMENDATION_BUNDLE_CREDIT_SCORE_ONLY]: getMarketRecBundleCreditScoreOnlyFact(state),
    [FACT_KEYS.MARKET_RECOMMENDATION_BUNDLE_CREDIT_SCORE_SPEND]: getMarketRecBundleCreditScoreSpendFact(state),
  }),

  getAllCreditFactorsFact: factOf(FACT_KEYS.ALL_CREDIT_FACTORS),
  getAllCreditFactorTipsFact: factOf(FACT_KEYS.ALL_CREDIT_FACTOR_TIPS),
  // `getFact` gives null for a missing fact, but the optional chain turns that into undefined, as
  // in the field selectors of the home address.
  getDepositAccountLowYieldAccountsAPYDetails: (state: RootState) =>
    getFact(state, FACT_KEYS.DEPOSIT_ACCOUNT_DETAILS)?.low_yield_savings,
  getDepositAccountHighYieldAccountsAPYDetails: (state: RootState) =>
    getFact(state, FACT_KEYS.DEPOSIT_ACCOUNT_DETAILS)?.high_yield_savings,
};
