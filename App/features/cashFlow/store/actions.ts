/*
 * Defines the question that asks the server for the takeaways of one day; the reducer stores its
 * answer and the middleware sends it again after changes.
 */
import { createQuestion, queryServer } from 'auth-tools/core';
import { GetCashFlowTopTakeawaysDocument } from '@/graphql/generated/operations';

/** `currentDate` is a day like "2024-02-01". */
export const fetchCashFlowTopTakeaways = createQuestion(
  'fetchCashFlowTopTakeaways',
  ({ currentDate }: { currentDate: string }) => ({
    makeRequest: (_state, { apolloClient }) =>
      queryServer(apolloClient, {
        query: GetCashFlowTopTakeawaysDocument,
        variables: { currentDate },
        context: { mayLackDetails: true },
      }),
  }),
);
