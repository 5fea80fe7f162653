/*
 * Chooses the page about a new feature to show a member, and decides whether to show one now. The
 * configs come from a feature flag or, in test mode, from data kept for the member's email
 * address. Those for another app version or with unmet criteria are dropped and the rest are
 * ranked. Nothing is memoized, so the choice is made again on each call.
 */
import { getAllFinancialAccounts } from 'auth-tools/selectors';
import { readList } from '@/boot/readPath';
import { APP_VERSION } from '@/constants/environment';
import {
  FEATURE_DISCOVERY_ACTIVATION_TYPE,
  FEATURE_DISCOVERY_TEST_DATA,
  type FeatureDiscoveryConfig,
} from '@/constants/featureDiscovery';
import { IS_TEST_MODE } from '@/constants/testMode';
import { getFeatureFlagData } from '@/graphql/featureFlags';
import type { RootState } from '../state';
import { didUserSeePresentationScreen, isFirstAppLaunchPostUpgrade } from './appStatus';
import { getLocalOnboardingData } from './local';
import { getEmailAddress } from './member';
import { getCreditScoreProfileCompletionData } from './profileCompletion';

/** What a page about a feature may ask of the member. @public */
export const getFeatureDiscoveryActivatedFeatures = (state: RootState): Partial<Record<string, boolean>> => ({
  [FEATURE_DISCOVERY_ACTIVATION_TYPE.CREDIT_SCORE]: getCreditScoreProfileCompletionData(state).status === 'Activated',
  [FEATURE_DISCOVERY_ACTIVATION_TYPE.FINANCIAL_ACCOUNTS]: getAllFinancialAccounts(state.identity).length > 1,
  [FEATURE_DISCOVERY_ACTIVATION_TYPE.CLO]: false,
  [FEATURE_DISCOVERY_ACTIVATION_TYPE.PYCR]: false,
  [FEATURE_DISCOVERY_ACTIVATION_TYPE.HOME_PROFILE]: false,
});

const getConfigs = (state: RootState): readonly FeatureDiscoveryConfig[] => {
  const testData = IS_TEST_MODE ? FEATURE_DISCOVERY_TEST_DATA[getEmailAddress(state) ?? ''] : undefined;
  // Test data replaces the flag as a whole and isn't merged with it; without an entry for the
  // address the flag is used in test mode too.
  const data = testData ?? getFeatureFlagData('FeatureDiscovery');
  return readList(data, 'featureDiscoveryConfigs') as readonly FeatureDiscoveryConfig[];
};

/** A page that asks for more comes before all that ask for less, whatever their priorities. */
const withAbsolutePriority = (config: FeatureDiscoveryConfig) => {
  const criteria = Object.keys(config.featureActivationCritera ?? {}).length;
  // The power of ten keeps the groups apart: no criteria start at 1000, one at 10000, two at
  // 100000. A page with one criterion and priority 0 thus beats one with none and priority 5,
  // which gets 1005. This holds while priorities stay well below 9000, the gap between the first
  // two groups.
  return { ...config, absolutePriority: 10 ** (criteria + 3) + (config.priority ?? 0) };
};

/** The page about a new feature that suits the member best, if any does. */
export const getHighestPriorityFeatureDiscoveryFeature = (state: RootState) => {
  const activated = getFeatureDiscoveryActivatedFeatures(state);
  // A feature that `activated` doesn't list reads as undefined, which equals neither true nor
  // false, so a page that names one suits nobody unless its value is null.
  const isEligible = ({ appVersion, featureActivationCritera }: FeatureDiscoveryConfig) =>
    appVersion === APP_VERSION &&
    Object.entries(featureActivationCritera ?? {}).every(
      ([feature, isWanted]) => isWanted == null || isWanted === activated[feature],
    );
  // `filter` and `map` make new arrays, so the sort in place leaves the flag data as it was. The
  // sort is stable: of two pages that rank equal, the one listed first is chosen.
  return getConfigs(state)
    .filter(isEligible)
    .map(withAbsolutePriority)
    .sort((one, other) => other.absolutePriority - one.absolutePriority)
    .at(0);
};

/** Right after an upgrade, for members who come back. */
export const shouldShowFeatureDiscovery = (state: RootState) =>
  !getLocalOnboardingData(state, 'featureDiscoveryCompleted') &&
  !didUserSeePresentationScreen(state) &&
  isFirstAppLaunchPostUpgrade(state) &&
  !!getHighestPriorityFeatureDiscoveryFeature(state);
