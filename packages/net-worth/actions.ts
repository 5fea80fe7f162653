import type { MutationOptions, OperationVariables, QueryOptions } from '@apollo/client';
import { createAction, createAsyncAction, queryServer, type RequestOptions } from 'auth-tools/core';
import {
  AddNetWorthHomeIntegratedDocument,
  type AddNetWorthHomeIntegratedMutationVariables,
  AddNetWorthRealAssetSelfReportedDocument,
  type AddNetWorthRealAssetSelfReportedMutationVariables,
  DeleteNetWorthRealAssetDocument,
  EditNetWorthRealAssetSelfReportedDocument,
  GetNetWorthAccountsDocument,
  GetNetWorthRealAssetDocument,
  GetNetWorthRealAssetsDocument,
  NetWorthHomeValueResultByAddressDocument,
  type NetWorthHomeValueResultByAddressQueryVariables,
  UpdateNetWorthAccountVisibilityDocument,
  type UpdateNetWorthAccountVisibilityMutationVariables,
  UpdateNetWorthRealAssetIsHiddenFromNetWorthDocument,
} from '@/graphql/generated/operations';

const query =
  <Data, Variables extends OperationVariables>(question: QueryOptions<Variables, Data>) =>
  (_state: unknown, { apolloClient }: RequestOptions) =>
    queryServer(apolloClient, question);

const mutate =
  <Data, Variables extends OperationVariables>(options: MutationOptions<Data, Variables>) =>
  (_state: unknown, { apolloClient }: RequestOptions) =>
    apolloClient.mutate(options);

export const fetchNetWorthAccounts = createAsyncAction('fetchNetWorthAccounts', () => ({
  makeRequest: query({ query: GetNetWorthAccountsDocument }),
}));

/** `financialAccountId` only serves to show the change before the server has answered. */
export const updateNetWorthAccountVisibility = createAsyncAction(
  'updateNetWorthAccountVisibility',
  ({
    financialAccountId,
    ...visibility
  }: UpdateNetWorthAccountVisibilityMutationVariables & { financialAccountId: string }) => ({
    makeRequest: mutate({
      mutation: UpdateNetWorthAccountVisibilityDocument,
      variables: visibility,
      optimisticResponse: {
        __typename: 'Mutation',
        updateNetWorthAccountVisibility: {
          __typename: 'UpdateNetWorthAccountVisibilityResponse',
          account: {
            __typename: 'NetWorthAccount',
            id: visibility.netWorthAccountId,
            financialAccountId,
            isHiddenFromNetWorth: visibility.isHiddenFromNetWorth,
          },
        },
      },
    }),
    meta: visibility,
  }),
);

export const fetchNetWorthRealAssets = createAsyncAction('fetchNetWorthRealAssets', () => ({
  makeRequest: query({ query: GetNetWorthRealAssetsDocument }),
}));

export const fetchNetWorthRealAsset = createAsyncAction('fetchNetWorthRealAsset', ({ id }: { id: string }) => ({
  makeRequest: query({ query: GetNetWorthRealAssetDocument, variables: { netWorthRealAssetId: id } }),
}));

export const addNetWorthHomeIntegrated = createAsyncAction(
  'addNetWorthHomeIntegrated',
  (variables: AddNetWorthHomeIntegratedMutationVariables) => ({
    makeRequest: mutate({ mutation: AddNetWorthHomeIntegratedDocument, variables }),
  }),
);

export const addNetWorthRealAssetSelfReported = createAsyncAction(
  'addNetWorthHomeSelfReported',
  (variables: AddNetWorthRealAssetSelfReportedMutationVariables) => ({
    makeRequest: mutate({ mutation: AddNetWorthRealAssetSelfReportedDocument, variables }),
  }),
);

export const editNetWorthRealAssetSelfReported = createAsyncAction(
  'editNetWorthRealAssetSelfReported',
  ({ id, amount, nickname }: { id: string; amount?: number; nickname?: string }) => ({
    makeRequest: mutate({
      mutation: EditNetWorthRealAssetSelfReportedDocument,
      variables: { netWorthRealAssetId: id, amount, nickname },
    }),
    meta: { netWorthRealAssetId: id },
  }),
);

export const updateNetWorthRealAssetIsHiddenFromNetWorth = createAsyncAction(
  'updateNetWorthRealAssetIsHiddenFromNetWorth',
  ({ id, isHiddenFromNetWorth }: { id: string; isHiddenFromNetWorth: boolean }) => {
    const variables = { netWorthRealAssetId: id, isHiddenFromNetWorth };
    return {
      makeRequest: mutate({ mutation: UpdateNetWorthRealAssetIsHiddenFromNetWorthDocument, variables }),
      meta: variables,
    };
  },
);

export const deleteNetWorthRealAsset = createAsyncAction('deleteNetWorthRealAsset', ({ id }: { id: string }) => {
  const variables = { netWorthRealAssetId: id };
  return {
    makeRequest: async (_state, { apolloClient }) => {
      const reply = await apolloClient.mutate({ mutation: DeleteNetWorthRealAssetDocument, variables });
      if (!reply.data?.deleteNetWorthRealAsset?.success) throw new Error('The asset was not deleted');
      return reply;
    },
    meta: variables,
  };
});

export const fetchNetWorthHomeValueResultByAddress = createAsyncAction(
  'fetchNetWorthHomeValueResultByAddress',
  (variables: NetWorthHomeValueResultByAddressQueryVariables) => ({
    makeRequest: query({ query: NetWorthHomeValueResultByAddressDocument, variables }),
  }),
);

export const clearNetWorthHomeValueResult = createAction('clearNetWorthHomeValueResult');
