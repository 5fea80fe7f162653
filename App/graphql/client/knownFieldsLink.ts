import { ApolloLink } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { cache } from '@/graphql/cache';

/** A field that failed comes as null. What the cache knows of it stays; the caller gets that, and the errors. */
export const knownFieldsLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    if (!answer.errors || !answer.data || isMutationOperation(operation.query)) return answer;
    const { query, variables } = operation;
    const failed = new Set(answer.errors.flatMap(({ path = [] }) => path));
    const { result: known } = cache.diff<Record<string, unknown>>({
      query,
      variables,
      optimistic: false,
      returnPartialData: true,
    });
    const isKept = ([name, value]: [string, unknown]) => value === null && failed.has(name) && known?.[name] != null;
    return { ...answer, data: Object.fromEntries(Object.entries(answer.data).filter((field) => !isKept(field))) };
  }),
);
