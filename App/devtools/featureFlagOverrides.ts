import { cache } from '@/graphql/cache';
import {
  FeatureFlagOverrideValueFieldFragmentDoc,
  FeatureFlagsLocalDocument,
  type FeatureFlagsLocalQuery,
} from '@/graphql/generated/operations';

type FeatureFlag = NonNullable<FeatureFlagsLocalQuery['_featureFlags'][number]>;

/** Forces a flag on or off on this device, whatever the server says. */
export const setFeatureFlagOverride = (flag: Pick<FeatureFlag, 'name'>, overrideValue: boolean | null = true) => {
  cache.writeFragment({
    id: cache.identify({ __typename: 'FeatureFlag', name: flag.name }),
    fragment: FeatureFlagOverrideValueFieldFragmentDoc,
    data: { __typename: 'FeatureFlag', overrideValue },
  });
};

/** @public */
export const clearFeatureFlagOverride = (flag: Pick<FeatureFlag, 'name'>) => setFeatureFlagOverride(flag, null);

export const clearFeatureFlagOverrides = () => {
  const flags = cache.readQuery({ query: FeatureFlagsLocalDocument })?._featureFlags ?? [];
  cache.batch({
    update: () => {
      for (const flag of flags) if (flag) clearFeatureFlagOverride(flag);
    },
  });
};
