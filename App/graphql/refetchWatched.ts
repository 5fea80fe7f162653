import { createNamedLogger } from '@/boot/logging';
import { getApolloClient } from './client';

const logger = createNamedLogger('apollo/refetchWatched');

/** Asks the server again for those of the named queries that a screen is watching. Nobody waits for them. */
export const refetchWatched = (names: readonly string[]) => {
  for (const query of getApolloClient().getObservableQueries('active').values()) {
    if (!names.includes(query.queryName ?? '')) continue;
    query.refetch().catch((error) => logger.log(`${query.queryName} stays as it was`, error));
  }
};
