import { getApolloClient } from './getApolloClient';
import { rereadWatched } from './rereadWatched';

/** Asks the server again for those of the named queries that a screen is watching. Nobody waits for them. */
export const rereadQueries = (names: readonly string[]) =>
  rereadWatched(getApolloClient(), ({ queryName = '' }) => names.includes(queryName));
