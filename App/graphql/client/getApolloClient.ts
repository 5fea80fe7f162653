import { ApolloClient, HttpLink, type NormalizedCacheObject } from '@apollo/client';
import { environment } from '@/constants/environment';
import { cache } from '@/graphql/cache';

let client: ApolloClient<NormalizedCacheObject> | undefined;

/** The one GraphQL client, made at the first call. */
export const getApolloClient = () => {
  client ??= new ApolloClient({ cache, link: new HttpLink({ uri: environment.APOLLO_BASE_URL }) });
  return client;
};
