import { getAllSimulations } from 'auth-tools/simulations/getAllSimulations';
import { createSelector } from 'reselect';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { getFeatureFlagData, getIsFeatureFlagEnabled } from '@/graphql/featureFlags/readFeatureFlags';
import { getIdentityState, getParsedCreditData } from '@/store/selectors';

const getDisabledKeys = (): unknown[] => {
  const data =
    getIsFeatureFlagEnabled(FeatureFlagNames.CreditSimulator) && getFeatureFlagData(FeatureFlagNames.CreditSimulator);
  const keys = data && typeof data === 'object' && 'disabled_simulation_keys' in data && data.disabled_simulation_keys;
  return Array.isArray(keys) ? keys : [];
};

/** What the member's credit allows and the feature flag hasn't taken away. @public */
export const getEligibleSimulations = createSelector(
  [getParsedCreditData, getIdentityState],
  ({ creditUtilData, averageAgeData }, identity) => {
    const disabledKeys = getDisabledKeys();
    return getAllSimulations({ ...creditUtilData, ...averageAgeData, identity }).filter(
      ({ simulationKey }) => !disabledKeys.includes(simulationKey),
    );
  },
);

/** The simulation that a link asks for comes first. */
export const makeGetOrderedFilteredCreditSimulations = (initialSimulationKey?: string) =>
  createSelector([getEligibleSimulations], (simulations) => [
    ...simulations.filter(({ simulationKey }) => simulationKey === initialSimulationKey),
    ...simulations.filter(({ simulationKey }) => simulationKey !== initialSimulationKey),
  ]);
