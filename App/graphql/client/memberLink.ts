import { ApolloLink } from '@apollo/client/core';
import { cache } from '@/graphql/cache';
import { ANALYTICS_OPERATION } from './errorLink';

/** Who signs out while a change is under way gets no answer: the cache is the next member's by then. */
export const memberLink = new ApolloLink((operation, forward) => {
  const { resetCount } = cache;
  return forward(operation).map((answer) => {
    const isCached = operation.operationName !== ANALYTICS_OPERATION;
    if (isCached && cache.resetCount !== resetCount) throw new Error('The session ended before the answer came');
    return answer;
  });
});
