import { useCallback, useState } from 'react';
import { cache } from '@/graphql/cache';
import { GetUserInsightsDocument } from '@/graphql/generated/operations';
import type { UserInsight } from './UserInsight';

/** Reads the insights that the cache holds, when asked to. It never asks the server. */
export const useLazyGetUserInsightsLocalState = () => {
  const [userInsights, setUserInsights] = useState<readonly UserInsight[] | null>();
  // A query of its own would answer as before: marking an insight as seen tells no query.
  const getUserInsights = useCallback(
    () => setUserInsights(cache.readQuery({ query: GetUserInsightsDocument })?.userInsights?.userInsights),
    [],
  );
  return [getUserInsights, { userInsights }] as const;
};
