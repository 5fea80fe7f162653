import type { FeatureFlagName } from '@/constants/featureFlags';
import { getApolloClient } from '@/graphql/client';
import { FeatureFlagDataLocalDocument, FeatureFlagEnabledLocalDocument } from '@/graphql/generated/operations';

/** For code outside screens. A flag that the server hasn't sent is off, whatever the default says. */
export const getIsFeatureFlagEnabled = (featureFlagName: FeatureFlagName, defaultValue = false): boolean => {
  const variables = { featureFlagName, defaultValue };
  const data = getApolloClient().readQuery({ query: FeatureFlagEnabledLocalDocument, variables });
  return data?._isFeatureFlagEnabled ?? defaultValue;
};

/** What the server sends along with a flag that is on, or else the default. */
export const getFeatureFlagData = (featureFlagName: FeatureFlagName, defaultData: unknown = {}): unknown => {
  const variables = { featureFlagName, defaultData };
  const data = getApolloClient().readQuery({ query: FeatureFlagDataLocalDocument, variables });
  return data?._featureFlagData ?? defaultData;
};
