/*
 * Gives the credit screens their analytics events and the data that goes with those about a
 * factor, with the factor's key turned into its name.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { CREDIT_FACTOR_NAMES } from '@/constants/credit';
import { LOWERCASE_FEATURE_STRINGS } from '@/constants/featureActivation';
import type { CreditFactorKey } from '@/store/facts/creditFacts';

export const CREDIT_EVENTS = LEGACY_AMPLITUDE_EVENT_CONFIGS.CREDIT_SCORE;

/** What every event about a factor says. */
export const getFactorTrackingData = (creditFactor: CreditFactorKey) => ({
  creditFactor: CREDIT_FACTOR_NAMES[creditFactor],
  feature: LOWERCASE_FEATURE_STRINGS.CREDIT_SCORE,
});
