import { ApolloLink, type FetchResult, fromPromise, Observable, type Operation, toPromise } from '@apollo/client/core';
import { outcomeOf } from 'auth-tools/core';
import { cache } from '@/graphql/cache';
import { changeInTurn, countEndedChanges } from '@/sdk/changes';
import { noteAnswer } from '@/sdk/reread';
import { readChange } from './readChange';

type Send = () => Observable<FetchResult>;

/** The member, the kind of change, and the record if it names one: two banks are refreshed side by side. */
const subjectOf = ({ operationName, variables }: Operation) =>
  JSON.stringify([cache.resetCount, operationName, Object.entries(variables).filter(([name]) => name.endsWith('Id'))]);

/** What the server read before a change would undo it here. Once is enough: changes may go on and on. */
const askUpToDate = (send: Send) => {
  const endedBefore = countEndedChanges();
  return send().flatMap((answer) => {
    if (countEndedChanges() === endedBefore) return Observable.of(answer);
    const unlessLate = (failure: unknown) => {
      if (outcomeOf(failure) === 'late') throw failure;
      return answer;
    };
    return fromPromise(toPromise(send()).catch(unlessLate));
  });
};

/** Keeps the server's answers in step with what the member does. */
export const changesLink = new ApolloLink((operation, forward) => {
  const { resetCount } = cache;
  // For `memberLink`, which may run long after this.
  operation.setContext({ hasMemberLeft: () => cache.resetCount !== resetCount });
  const send = () =>
    forward(operation).map((answer) => {
      if (!answer.errors) noteAnswer();
      return answer;
    });

  const change = readChange(operation);
  if (!change) return askUpToDate(send);
  if (change === 'report') return send();
  return fromPromise(
    changeInTurn({
      subject: subjectOf(operation),
      hasFigures: change === 'adds' || change === 'sets',
      send: () => toPromise(send()),
      findFailure: (outcome) =>
        outcome.status === 'rejected'
          ? { networkError: outcome.reason }
          : outcome.value.errors && { graphQLErrors: outcome.value.errors },
    }),
  );
});
