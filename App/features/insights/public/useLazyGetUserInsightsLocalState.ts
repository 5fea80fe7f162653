import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { useGetUserInsightsLazyQuery } from '@/graphql/generated/hooks';

/** Reads the insights that the cache holds, when asked to. It never asks the server. */
export const useLazyGetUserInsightsLocalState = () => {
  const [getUserInsights, { data }] = useGetUserInsightsLazyQuery({ fetchPolicy: APOLLO_FETCH_POLICY.CACHE_ONLY });
  return [getUserInsights, { userInsights: data?.userInsights?.userInsights }] as const;
};
