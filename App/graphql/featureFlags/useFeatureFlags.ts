import type { FeatureFlagName } from '@/constants/featureFlags';
import { FeatureFlagDataLocalDocument, FeatureFlagEnabledLocalDocument } from '@/graphql/generated/operations';
import { queryHook } from '@/graphql/wrappers/hooks';

// Made here, because the start loads this file, and all the generated hooks would come with it.
const useFeatureFlagDataLocalQuery = queryHook(FeatureFlagDataLocalDocument);
const useFeatureFlagEnabledLocalQuery = queryHook(FeatureFlagEnabledLocalDocument);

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
