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
 * hold until all that failed is there.
 */
export const useErrorOfAnswer = ({ loading, error, data }: QueryState) => {
  const latest = useRef(error);
  if (loading || error) latest.current = error;
  const fields = new Map<string | number, unknown>(Object.entries(data ?? {}));
  const isMissing = getGraphQLErrorsPaths(latest.current).some((field) => fields.get(field) === null);
  return isMissing ? latest.current : error;
};
