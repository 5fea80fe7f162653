import type { ApolloError } from '@apollo/client';

/** True also for an answer that holds nothing but the name of its type. */
export const isApolloQueryDataEmpty = (data: object | null | undefined): boolean =>
  Object.keys(data ?? {}).every((field) => field === '__typename');

/** Where the failed fields of a query stand: all their paths in one list. */
export const getGraphQLErrorsPaths = (error: ApolloError | null | undefined): (string | number)[] =>
  error?.graphQLErrors.flatMap(({ path }) => path ?? []) ?? [];

/** What the service behind a failed field answered, as far as our server tells. */
export const getGraphQLErrorResponseByPath = (error: ApolloError | null | undefined, field: string): unknown =>
  error?.graphQLErrors.find(({ path }) => path?.includes(field))?.extensions?.response;
