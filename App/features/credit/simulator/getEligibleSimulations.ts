/*
 * Builds the list of simulations from the member's parsed credit data and identity, drops those a
 * feature flag disables, and can move one key to the front. For key b, the list a, b, c becomes b,
 * a, c; an unknown or absent key leaves the order as it was.
 */
import { getAllSimulations } from 'auth-tools/simulations/getAllSimulations';
import { createSelector } from 'reselect';
import { readList } from '@/boot/readPath';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { getFeatureFlagData } from '@/graphql/featureFlags/readFeatureFlags';
import { getIdentityState, getParsedCreditData } from '@/store/selectors';

/** What the member's credit allows and the feature flag hasn't taken away. @public */
export const getEligibleSimulations = createSelector(
  [getParsedCreditData, getIdentityState],
  ({ creditUtilData, averageAgeData }, identity) => {
    const disabledKeys = readList(getFeatureFlagData(FeatureFlagNames.CreditSimulator), 'disabled_simulation_keys');
    // Average age data is spread after utilization data, so it wins where both have the same
    // field.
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
