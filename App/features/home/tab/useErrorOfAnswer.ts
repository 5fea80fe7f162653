import type { ApolloError } from '@apollo/client';
import { useRef } from 'react';
import { getGraphQLErrorsPaths } from '@/graphql/graphqlResults';

interface QueryState {
  loading: boolean;
  error?: ApolloError;
  /** By root field. */
  data?: object;
}

/**
 * What failed in the server's last answer. Every change of the cache brings the answer anew, but without its errors: they
 * hold until all that failed is there. What was known before still is.
 */
export const useErrorOfAnswer = ({ loading, error, data }: QueryState) => {
  const latest = useRef(error);
  if (loading || error) latest.current = error;
  const fields = new Map<string | number, unknown>(Object.entries(data ?? {}));
  const failed = getGraphQLErrorsPaths(latest.current);
  if (failed.length === 0) return error;
  return failed.some((field) => fields.get(field) === null) ? latest.current : undefined;
};
