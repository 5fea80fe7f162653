import type { FeatureFlagName } from '@/constants/featureFlags';
import { getApolloClient } from '@/graphql/client';
import { FeatureFlagsDocument } from '@/graphql/generated/operations';

/** For tests: the server has these feature flags switched on, each with its data. */
export const writeTestFlags = (flags: Partial<Record<FeatureFlagName, object>>) =>
  getApolloClient().writeQuery({
    query: FeatureFlagsDocument,
    data: {
      featureFlags: Object.entries(flags).map(([name, extraData]) => ({
        __typename: 'FeatureFlag' as const,
        name,
        value: true,
        extraData,
        overrideValue: null,
      })),
    },
  });
