import type { FeatureFlagName } from '@/constants/featureFlags';
import { useFeatureFlagDataLocalQuery, useFeatureFlagEnabledLocalQuery } from '@/graphql/generated/operations';

/** Stays current while the screen is shown. */
export const useIsFeatureFlagEnabled = (featureFlagName: FeatureFlagName, defaultValue = false): boolean => {
  const { data } = useFeatureFlagEnabledLocalQuery({
    variables: { featureFlagName, defaultValue },
    fetchPolicy: 'cache-only',
  });
  return data?._isFeatureFlagEnabled ?? defaultValue;
};

/** Stays current while the screen is shown. */
export const useFeatureFlagData = (featureFlagName: FeatureFlagName, defaultData: unknown = {}): unknown => {
  const { data } = useFeatureFlagDataLocalQuery({
    variables: { featureFlagName, defaultData },
    fetchPolicy: 'cache-only',
  });
  return data?._featureFlagData ?? defaultData;
};
