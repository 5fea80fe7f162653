/*
 * Answers questions about feature flags from the cached FeatureFlag records, which are keyed by
 * name. The read functions build on one another: _featureFlagData asks _isFeatureFlagEnabled,
 * which finds its record through _featureFlag, which searches the list behind _featureFlags.
 */
import type { Reference, TypePolicies } from '@apollo/client';
import { type FlagRecord, isFeatureFlagEnabled } from '../featureFlags/evaluateFeatureFlag';
import { pickFrom, ROOT_QUERY } from './fields';

/** Whether a flag is on, and with which data, answered from the list that the start-up query fetched. */
export const featureFlagPolicies: TypePolicies = {
  FeatureFlag: {
    keyFields: ['name'],
    fields: { overrideValue: (stored = null) => stored },
  },
  Query: {
    fields: {
      featureFlags: { merge: false },
      _featureFlags: (_, { readField }) => readField('featureFlags', ROOT_QUERY),
      _featureFlag: pickFrom('_featureFlags').first((read, { featureFlagName }) => read('name') === featureFlagName),
      _isFeatureFlagEnabled: (_, { args, readField }) => {
        const featureFlagName = args?.featureFlagName;
        const flag = readField<Reference>({ fieldName: '_featureFlag', args: { featureFlagName } });
        // A flag without a record is off, even when the caller passes a defaultValue of true.
        if (!flag) return false;
        const read = <Name extends keyof FlagRecord>(name: Name) => readField<FlagRecord[Name]>(name, flag);
        return isFeatureFlagEnabled(
          { value: read('value'), extraData: read('extraData'), overrideValue: read('overrideValue') },
          args?.defaultValue,
        );
      },
      _featureFlagData: (_, { args, readField }) => {
        const flag = { featureFlagName: args?.featureFlagName };
        // For a flag that is off the answer is null, even with defaultData given; that default
        // fills in when an enabled flag has no extraData.
        if (!readField({ fieldName: '_isFeatureFlagEnabled', args: flag })) return null;
        const record = readField<Reference>({ fieldName: '_featureFlag', args: flag });
        return readField('extraData', record) ?? args?.defaultData ?? null;
      },
    },
  },
};
