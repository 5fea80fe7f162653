import { ApolloError } from '@apollo/client';
import { useRef } from 'react';
import { getGraphQLErrorsPaths } from '@/graphql/graphqlResults';

interface QueryState {
  loading: boolean;
  error?: ApolloError;
  /** By root field. */
  numbers: Record<string, unknown>;
}

/**
 * Names the numbers that the server's last answer failed to bring, each until it is there: the query itself forgets its
 * errors with the next change of the cache. When no answer came at all, only what was never read is missing.
 */
export const useErrorOfAnswer = ({ loading, error, numbers }: QueryState) => {
  const latest = useRef(error);
  if (loading || error) latest.current = error;
  if (!latest.current) return undefined;
  const failed = getGraphQLErrorsPaths(latest.current);
  const missing = Object.keys(numbers).filter((field) =>
    failed.length > 0 ? failed.includes(field) && !numbers[field] : numbers[field] === undefined,
  );
  return new ApolloError({ graphQLErrors: missing.map((field) => ({ message: 'No answer', path: [field] })) });
};
