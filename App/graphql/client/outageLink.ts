import { ApolloLink, fromPromise, toPromise } from '@apollo/client/core';
import { outcomeOf } from 'auth-tools/core';
import { askForAll } from '@/sdk/askForAll';
import { areServersDown } from '@/sdk/reread';
import { readChange } from './readChange';

/** Spares servers that are down the questions of a whole screen. All others can be called off, as ever. */
export const outageLink = new ApolloLink((operation, forward) => {
  const change = readChange(operation);
  if (!areServersDown() || (change && change !== 'renewal')) return forward(operation);
  return fromPromise(
    askForAll(
      () => toPromise(forward(operation)),
      (outcome) => outcome.status === 'rejected' && outcomeOf({ networkError: outcome.reason }) === 'unknown',
    ),
  );
});
