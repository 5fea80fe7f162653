import { cache } from '@/graphql/cache';
import { getApolloClient } from './getApolloClient';
import { rereadDeafWatches } from './rereadWatched';

const fieldName = 'userInsights';

/** Insights were made of data that has changed: the next reader gets new ones. */
export const evictUserInsights = () => {
  cache.evict({ fieldName });
  cache.gc();
  rereadDeafWatches(getApolloClient(), fieldName);
};
