import { getApolloClient } from './client';
import { renewWatched } from './client/renewWatched';

/** Asks the server again for those of the named queries that a screen is watching. Nobody waits for them. */
export const refetchWatched = (names: readonly string[]) =>
  renewWatched(getApolloClient(), ({ queryName = '' }) => names.includes(queryName));
