import { cache } from '@/graphql/cache';
import { getApolloClient } from './getApolloClient';
import { rereadDeafWatches } from './rereadWatched';

/** What the server makes of the member's data, and no request of the store's brings. */
const FIGURES = ['userInsights', 'cashFlowHistoryBreakdown'];

/** They were made of data that has changed: the next reader gets new ones. */
export const evictFigures = () => {
  for (const fieldName of FIGURES) cache.evict({ fieldName });
  cache.gc();
  for (const fieldName of FIGURES) rereadDeafWatches(getApolloClient(), fieldName);
};
