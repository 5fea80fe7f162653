import { cache } from '@/graphql/cache';
import { getApolloClient } from './getApolloClient';
import { rereadDeafWatches } from './rereadWatched';

/** They were made of data that has changed: the next reader gets new ones. */
const evictAnswers = (fieldNames: readonly string[]) => {
  for (const fieldName of fieldNames) cache.evict({ fieldName });
  cache.gc();
  for (const fieldName of fieldNames) rereadDeafWatches(getApolloClient(), fieldName);
};

export const evictUserInsights = () => evictAnswers(['userInsights']);

/** What the server makes of the member's money, and no request of the store's brings. */
export const evictFigures = () => evictAnswers(['userInsights', 'cashFlowHistoryBreakdown']);
