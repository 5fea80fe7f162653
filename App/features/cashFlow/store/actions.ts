import { createAsyncAction } from 'auth-tools/core';
import { GetCashFlowTopTakeawaysDocument } from '@/graphql/generated/operations';

/** `currentDate` is a day like "2024-02-01". */
export const fetchCashFlowTopTakeaways = createAsyncAction(
  'fetchCashFlowTopTakeaways',
  ({ currentDate }: { currentDate: string }) => ({
    makeRequest: (_state, { apolloClient }) =>
      apolloClient.query({
        query: GetCashFlowTopTakeawaysDocument,
        variables: { currentDate },
        fetchPolicy: 'network-only',
      }),
  }),
);
