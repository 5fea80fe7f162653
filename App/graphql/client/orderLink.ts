import { ApolloLink, Observable } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { cache } from '@/graphql/cache';
import { ANALYTICS_OPERATION } from './errorLink';

/** By operation, what ends with the change that was made last. */
const turns = new Map<string, Promise<void>>();

/**
 * Changes of one kind reach the server in the order in which the member made them: each may hold all settings, and one
 * that came late would undo the others. None waits beyond the member's own session.
 */
export const orderLink = new ApolloLink((operation, forward) => {
  const { operationName } = operation;
  if (!isMutationOperation(operation.query) || operationName === ANALYTICS_OPERATION) return forward(operation);

  const { resetCount } = cache;
  return new Observable((observer) => {
    const before = turns.get(operationName);
    let end = () => {};
    const turn = new Promise<void>((resolve) => {
      end = resolve;
    });
    turns.set(operationName, turn);
    turn.then(() => turns.get(operationName) === turn && turns.delete(operationName));

    const fail = (error: unknown) => {
      end();
      observer.error(error);
    };
    const send = () => {
      if (cache.resetCount !== resetCount) return fail(new Error('The session ended before the change was sent'));
      forward(operation).subscribe({
        next: (answer) => observer.next(answer),
        error: fail,
        complete: () => {
          end();
          observer.complete();
        },
      });
    };
    if (before) before.then(send);
    else send();
  });
});
