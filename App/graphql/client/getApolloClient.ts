import { ApolloClient, ApolloLink, type NormalizedCacheObject, type WatchQueryFetchPolicy } from '@apollo/client/core';
import { platformName } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { QHDevice } from '@/boot/native';
import { APPLICATION_ID } from '@/constants/environment';
import { APOLLO_ERROR_POLICY, APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { cache, persistor } from '@/graphql/cache';
import { resolvers } from '@/graphql/policies/portalDeletion';
import { changesLink } from './changesLink';
import { contextLink } from './contextLink';
import { createRereadLink } from './createRereadLink';
import { errorLink } from './errorLink';
import { errorSimulationLink } from './errorSimulationLink';
import { httpLink } from './httpLink';
import { knownFieldsLink } from './knownFieldsLink';
import { memberLink } from './memberLink';
import { outageLink } from './outageLink';
import { retryLink } from './retryLink';
import { sessionLink } from './sessionLink';

const logger = createNamedLogger('apollo/client');

/** A watch asks the server when it starts. From then on it follows the cache. */
const nextFetchPolicy = (current: WatchQueryFetchPolicy): WatchQueryFetchPolicy =>
  current === APOLLO_FETCH_POLICY.CACHE_AND_NETWORK || current === APOLLO_FETCH_POLICY.NETWORK_ONLY
    ? APOLLO_FETCH_POLICY.CACHE_FIRST
    : current;

const createClient = () => {
  const client: ApolloClient<NormalizedCacheObject> = new ApolloClient({
    // A request passes them in this order, its answer comes back through them.
    link: ApolloLink.from([
      createRereadLink(() => client),
      changesLink,
      knownFieldsLink,
      errorSimulationLink,
      errorLink,
      retryLink,
      outageLink,
      sessionLink,
      memberLink,
      contextLink,
      httpLink,
    ]),
    cache,
    resolvers,
    clientAwareness: { name: `${APPLICATION_ID}-${platformName}`, version: QHDevice.systemInfo.appVersion },
    defaultOptions: {
      watchQuery: {
        errorPolicy: APOLLO_ERROR_POLICY.ALL,
        fetchPolicy: APOLLO_FETCH_POLICY.CACHE_AND_NETWORK,
        nextFetchPolicy,
      },
      // Without these, single queries would take over what watches do.
      query: { errorPolicy: APOLLO_ERROR_POLICY.NONE, fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST },
    },
  });
  // The next member must not find the last one's data after a restart either.
  client.onClearStore(async () => {
    await persistor.instance
      ?.persist()
      .catch((error: unknown) => logger.error('the cleared cache was not saved', error));
  });
  return client;
};

let client: ReturnType<typeof createClient> | undefined;

/** The one GraphQL client, made at the first call. Call it when needed, never while a module loads. */
export const getApolloClient = () => {
  client ??= createClient();
  return client;
};
