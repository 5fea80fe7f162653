import { cache } from '@/graphql/cache';

/** Insights were made of data that has changed: the next reader gets new ones. */
export const evictUserInsights = () => {
  cache.evict({ fieldName: 'userInsights' });
  cache.gc();
};
