import { FeatureFlagNames } from '@/constants/featureFlags';
import { getFeatureFlagData } from '@/graphql/featureFlags';

const DEFAULTS = { minCreditCheckLoadingTimeoutMs: 2000, maxCreditCheckLoadingTimeoutMs: 10_000 };

/** How long the waiting screen stands at least, and how long its balloon takes to rise. */
export const getCreditCheckTimeouts = () => {
  const data = getFeatureFlagData(FeatureFlagNames.CreditCheckLoadingTimeouts, DEFAULTS) as Partial<typeof DEFAULTS>;
  return {
    minimumMs: data.minCreditCheckLoadingTimeoutMs ?? 0,
    riseMs: data.maxCreditCheckLoadingTimeoutMs ?? DEFAULTS.maxCreditCheckLoadingTimeoutMs,
  };
};
