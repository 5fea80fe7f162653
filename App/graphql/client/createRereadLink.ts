import type { ApolloClient } from '@apollo/client/core';
import { onError } from '@apollo/client/link/error';
import isEqual from 'fast-deep-equal';
import { isFinal } from '@/sdk/changes';
import { wakeOne } from '@/sdk/reread';
import { rereadWatched } from './rereadWatched';

/** What a screen watches and could not be read stays outdated until it was. The client is made after its links. */
export const createRereadLink = (getClient: () => ApolloClient<unknown>) =>
  onError(({ operation, graphQLErrors, networkError }) => {
    const failures = networkError
      ? [{ networkError }]
      : (graphQLErrors ?? []).map((error) => ({ graphQLErrors: [error] }));
    if (failures.every(isFinal)) return;
    // The server answers, if not this question: perhaps another one.
    if (!networkError) wakeOne();
    const { operationName, variables } = operation;
    rereadWatched(
      getClient(),
      // A watch may keep them in a record without a prototype.
      (query) => query.queryName === operationName && isEqual({ ...query.variables }, variables),
      true,
    );
  });
