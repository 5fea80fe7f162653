import { ApolloError } from '@apollo/client';
import { useRef } from 'react';
import { getGraphQLErrorsPaths } from '@/graphql/graphqlResults';

interface QueryState {
  loading: boolean;
  error?: ApolloError;
  /** By root field. */
  data?: object;
}

const failureOf = (fields: readonly string[]) =>
  new ApolloError({ graphQLErrors: fields.map((field) => ({ message: 'No answer', path: [field] })) });

/**
 * What failed in the server's last answer. Every change of the cache brings the answer anew, but without its errors: they
 * hold until all that failed is there. What was known before still is. Without any answer, those of `fields` have failed
 * that were never read.
 */
export const useErrorOfAnswer = ({ loading, error, data }: QueryState, fields: readonly string[]) => {
  const latest = useRef(error);
  if (loading || error) latest.current = error;
  if (!latest.current) return undefined;
  const known = new Map<string | number, unknown>(Object.entries(data ?? {}));
  const failed = getGraphQLErrorsPaths(latest.current);
  if (failed.length === 0) return failureOf(fields.filter((field) => known.get(field) === undefined));
  return failed.some((field) => known.get(field) === null) ? latest.current : undefined;
};
