import type { TypePolicies } from '@apollo/client';

/** What testers set in the developer menu, one record per name. */
export const developerRecordPolicies: TypePolicies = {
  SimulatedOperationError: { keyFields: ['operationName'] },
  SimulatedOperationFieldError: { keyFields: ['name'] },
  LocalFeatureOverride: { keyFields: ['name'] },
  Query: {
    fields: {
      // Both are read all the time, and a missing field would make an error each time.
      localFeatureOverrides: { merge: false, read: (overrides = []) => overrides },
      simulatedOperationErrors: { read: (simulated = []) => simulated },
    },
  },
};
