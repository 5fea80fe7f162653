import { ApolloLink, type FetchResult, fromPromise, toPromise } from '@apollo/client/core';
import { outcomeOf } from 'auth-tools/core';
import { areServersDown } from '@/sdk/reread';
import { readChange } from './readChange';

const PATIENCE_MS = 2000;

/** How the question ends that finds out for the others: with a failure, or without. */
let scout: Promise<unknown> | undefined;

/** While no server answers, of all that is asked at once one question is sent. The others follow it, or fail with it. */
export const outageLink = new ApolloLink((operation, forward) => {
  if (!areServersDown() || readChange(operation)) return forward(operation);
  const send = () => toPromise(forward(operation));
  const follow = async (first: Promise<unknown>): Promise<FetchResult> => {
    const failure = await Promise.race([first, new Promise((end) => setTimeout(end, PATIENCE_MS))]);
    if (failure && outcomeOf(failure) === 'unknown') throw failure;
    return send();
  };
  if (scout) return fromPromise(follow(scout));
  const answer = send();
  scout = answer.then(
    () => undefined,
    (failure: unknown) => failure,
  );
  scout.then(() => {
    scout = undefined;
  });
  return fromPromise(answer);
});
