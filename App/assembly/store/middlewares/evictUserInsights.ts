import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { renewDeafWatches } from '@/graphql/client/renewWatched';

const fieldName = 'userInsights';

/** Insights were made of data that has changed: the next reader gets new ones. */
export const evictUserInsights = () => {
  cache.evict({ fieldName });
  cache.gc();
  renewDeafWatches(getApolloClient(), fieldName);
};
