import { ApolloLink, Observable, type Operation } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { cache } from '@/graphql/cache';
import { ANALYTICS_OPERATION } from './errorLink';

/** By subject, what ends with the change that was made last. */
const turns = new Map<string, Promise<void>>();

/** The kind of change, and the record if it names one: two banks are refreshed side by side. */
const subjectOf = ({ operationName, variables }: Operation) =>
  JSON.stringify([operationName, Object.entries(variables).filter(([name]) => name.endsWith('Id'))]);

/**
 * Changes of one thing reach the server in the order in which the member made them: each may hold all settings, and one
 * that came late would undo the others. None waits beyond the member's own session.
 */
export const orderLink = new ApolloLink((operation, forward) => {
  if (!isMutationOperation(operation.query) || operation.operationName === ANALYTICS_OPERATION) {
    return forward(operation);
  }
  const subject = subjectOf(operation);
  const { resetCount } = cache;
  return new Observable((observer) => {
    const send = () =>
      new Promise<void>((end) => {
        const fail = (error: unknown) => {
          end();
          observer.error(error);
        };
        if (cache.resetCount !== resetCount) return fail(new Error('The session ended before the change was sent'));
        forward(operation).subscribe({
          next: (answer) => observer.next(answer),
          error: fail,
          complete: () => {
            end();
            observer.complete();
          },
        });
      });
    const turn = turns.get(subject)?.then(send) ?? send();
    turns.set(subject, turn);
    turn.then(() => turns.get(subject) === turn && turns.delete(subject));
  });
});
