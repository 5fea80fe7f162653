import type { TypePolicies } from '@apollo/client';

/** What testers set in the developer menu, one record per name. */
export const developerRecordPolicies: TypePolicies = {
  SimulatedOperationError: { keyFields: ['operationName'] },
  SimulatedOperationFieldError: { keyFields: ['name'] },
  LocalFeatureOverride: { keyFields: ['name'] },
  Query: { fields: { localFeatureOverrides: { merge: false } } },
};
