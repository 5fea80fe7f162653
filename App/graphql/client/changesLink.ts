import { ApolloLink, type FetchResult, fromPromise, Observable, type Operation, toPromise } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { cache } from '@/graphql/cache';
import { ANALYTICS_OPERATION } from './errorLink';

/** Changes nothing of the member's. Who asks for it reads the new report after it. */
const CREDIT_REFRESH = 'RefreshCreditProfile';

type Send = () => Observable<FetchResult>;

/** By subject, the change that was made last. */
const turns = new Map<string, Promise<unknown>>();
/** Goes up whenever a change has ended, well or not. */
let endedChanges = 0;

/** The member, the kind of change, and the record if it names one: two banks are refreshed side by side. */
const subjectOf = ({ operationName, variables }: Operation) =>
  JSON.stringify([cache.resetCount, operationName, Object.entries(variables).filter(([name]) => name.endsWith('Id'))]);

/** Each change may hold all settings: one that reached the server late would undo the others. */
const changeInTurn = (subject: string, send: Send) => {
  const before = turns.get(subject)?.catch(() => {}) ?? Promise.resolve();
  const turn = before
    .then(() => toPromise(send()))
    .finally(() => {
      endedChanges += 1;
      if (turns.get(subject) === turn) turns.delete(subject);
    });
  turns.set(subject, turn);
  return fromPromise(turn);
};

/** What the server read before a change would undo it here. Once is enough: changes may go on and on. */
const askUpToDate = (send: Send) => {
  const endedBefore = endedChanges;
  return send().flatMap((answer) => (endedChanges === endedBefore ? Observable.of(answer) : send()));
};

/** Keeps the server's answers in step with what the member does. */
export const changesLink = new ApolloLink((operation, forward) => {
  if (operation.operationName === ANALYTICS_OPERATION) return forward(operation);
  const { resetCount } = cache;
  // For `memberLink`, which may run long after this.
  operation.setContext({ hasMemberLeft: () => cache.resetCount !== resetCount });
  const send = () => forward(operation);
  if (operation.operationName === CREDIT_REFRESH) return send();
  return isMutationOperation(operation.query) ? changeInTurn(subjectOf(operation), send) : askUpToDate(send);
});
