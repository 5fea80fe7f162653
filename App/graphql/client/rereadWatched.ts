import { type ApolloClient, NetworkStatus, type ObservableQuery } from '@apollo/client/core';
import { rootFieldsOf } from '@/graphql/cache/documents';
import { isFinal } from '@/sdk/changes';
import { reread } from '@/sdk/reread';

const haveFailed = new WeakSet<ObservableQuery>();

/**
 * A watch that asks by itself hears nothing of the cache until the answer is there: if that never comes, it goes on showing
 * a change that has failed. So only one that has a failure to get rid of does, or that keeps its answers out of the cache.
 */
const ask = (client: ApolloClient<unknown>, query: ObservableQuery) => {
  const { variables, options } = query;
  const { error, errors } = query.getCurrentResult(false);
  const fetchPolicy = options.fetchPolicy === 'no-cache' ? 'no-cache' : 'network-only';
  if (error || errors || fetchPolicy === 'no-cache') {
    // A refetch that nobody has asked for: what the screen says of the failure stays until the answer is there.
    return query.reobserve({ fetchPolicy, notifyOnNetworkStatusChange: false }, NetworkStatus.refetch);
  }
  const { errorPolicy, context } = options;
  return client.query({ query: query.query, variables, errorPolicy, context, fetchPolicy });
};

/** Asks the server again for what screens are watching, until a good answer has come. */
export const rereadWatched = (
  client: ApolloClient<unknown>,
  isOutdated: (query: ObservableQuery) => boolean,
  hasFailed = false,
) => {
  for (const query of client.getObservableQueries('active').values()) {
    // Who only reads the cache follows the others.
    if (query.options.fetchPolicy === 'cache-only' || !isOutdated(query)) continue;
    if (hasFailed) haveFailed.add(query);
    const read = async () => {
      if (!query.hasObservers()) return;
      const { errors = [] } = await ask(client, query);
      const failure = errors.find((error) => !isFinal({ graphQLErrors: [error] }));
      if (failure) throw failure;
    };
    reread(query, read, hasFailed);
  }
};

/** A watch that has failed once never hears again that a field has gone from the cache. */
export const rereadDeafWatches = (client: ApolloClient<unknown>, fieldName: string) =>
  rereadWatched(
    client,
    (query) =>
      haveFailed.has(query) && rootFieldsOf(query.query, query.variables).some(({ name }) => name.value === fieldName),
  );
