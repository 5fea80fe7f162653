import { ApolloError, makeVar, useReactiveVar } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { useRef } from 'react';

interface QueryState {
  loading: boolean;
  error?: ApolloError;
  /** By root field. */
  numbers: Record<string, unknown>;
}

/** Of the server's last answer. The query itself forgets them with the next change of the cache. */
export const errorsOfAnswer = makeVar<readonly GraphQLFormattedError[]>([]);

/**
 * Names the numbers that the server's last answer failed to bring, each until it is there. When no answer came at all, what
 * was never read is missing, too.
 */
export const useErrorOfAnswer = ({ loading, error, numbers }: QueryState) => {
  const failed = useReactiveVar(errorsOfAnswer).flatMap(({ path }) => path ?? Object.keys(numbers));
  const latest = useRef(error);
  if (loading || error) latest.current = error;
  const missing = Object.keys(numbers).filter((field) =>
    failed.includes(field) ? !numbers[field] : latest.current?.networkError && numbers[field] === undefined,
  );
  return new ApolloError({ graphQLErrors: missing.map((field) => ({ message: 'No answer', path: [field] })) });
};
