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
 * Which numbers the server's last answer failed to bring. Every change of the cache brings the answer anew, but without
 * its errors: they hold until the number is there. What was known before still is. Without any answer, those have failed
 * that were never read.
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
