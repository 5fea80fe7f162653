/*
 * Defines the store's actions for net worth accounts, real assets and home values. Reads and
 * simple changes wrap a GraphQL operation with `query` or `mutate`, which wait for the client
 * until the request is made. The two additions instead give `sendOnce` callbacks for sending and
 * for finding an asset in the server's list, and deletion goes through `deleteOnce`. The cache's
 * policies then bring added and deleted assets into the cached list.
 */
import type { MutationOptions, OperationVariables, QueryOptions } from '@apollo/client';
import {
  createAction,
  createAsyncAction,
  createQuestion,
  deleteOnce,
  queryServer,
  type RequestOptions,
  sendOnce,
} from 'auth-tools/core';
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
import type { RealAsset } from './types';

/**
 * Called twice: first with the question when the action is built, then with state and client when
 * the request is made. The `context` set here replaces any that the question brings.
 */
const query =
  <Data, Variables extends OperationVariables>(question: QueryOptions<Variables, Data>) =>
  (_state: unknown, { apolloClient }: RequestOptions) =>
    queryServer(apolloClient, { ...question, context: { mayLackDetails: true } });

/**
 * For changes that go straight to the client. The additions and the deletion below don't use it.
 */
const mutate =
  <Data, Variables extends OperationVariables>(options: MutationOptions<Data, Variables>) =>
  (_state: unknown, { apolloClient }: RequestOptions) =>
    apolloClient.mutate(options);

export const fetchNetWorthAccounts = createQuestion('fetchNetWorthAccounts', () => ({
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

export const fetchNetWorthRealAssets = createQuestion('fetchNetWorthRealAssets', () => ({
  makeRequest: query({ query: GetNetWorthRealAssetsDocument }),
}));

/**
 * Serves the `look` callbacks below. A null answer becomes an empty list, but a failed request
 * rejects and isn't taken for "no such asset".
 */
const listAssets = async (client: RequestOptions['apolloClient']) => {
  const { data } = await queryServer(client, { query: GetNetWorthRealAssetsDocument });
  return data.netWorthRealAssets?.assets ?? [];
};

export const fetchNetWorthRealAsset = createQuestion('fetchNetWorthRealAsset', ({ id }: { id: string }) => ({
  makeRequest: query({ query: GetNetWorthRealAssetDocument, variables: { netWorthRealAssetId: id } }),
}));

/**
 * Narrow the union of assets by `__typename`, so that the finds below return the same kind of
 * asset as their mutations do.
 */
type ValuedHome = Extract<RealAsset, { __typename?: 'NetWorthHomeIntegrated' }>;
type ReportedAsset = Extract<RealAsset, { __typename?: 'NetWorthRealAssetSelfReported' }>;

/**
 * `form` is split off and goes to `sendOnce` alone; what remains are exactly the mutation's
 * variables.
 */
export const addNetWorthHomeIntegrated = createAsyncAction(
  'addNetWorthHomeIntegrated',
  ({ form, ...variables }: AddNetWorthHomeIntegratedMutationVariables & { form?: string }) => ({
    makeRequest: async (_state, { apolloClient }) => {
      const asset = await sendOnce(apolloClient, {
        kind: 'home',
        form,
        values: variables.address,
        send: async () => {
          const { data } = await apolloClient.mutate({ mutation: AddNetWorthHomeIntegratedDocument, variables });
          return data?.addNetWorthHomeIntegrated?.asset;
        },
        // Compares with the first of the tried addresses, by street line and zip code. The `in`
        // check comes before the address is read, because other kinds of asset have none.
        look: async ([{ addressLine1, zipCode }], isNew) => {
          const isSame = (one: RealAsset): one is ValuedHome =>
            isNew(one) &&
            'address' in one &&
            one.address?.addressLine1 === addressLine1 &&
            one.address.zipCode === zipCode;
          return (await listAssets(apolloClient)).find(isSame);
        },
      });
      // Rebuilds the shape of a plain mutation's result, so a reader finds the asset under `data`
      // as with the other changes. The asset is undefined if the answer had none.
      return { data: { addNetWorthHomeIntegrated: { asset } } };
    },
  }),
);

export const addNetWorthRealAssetSelfReported = createAsyncAction(
  'addNetWorthHomeSelfReported',
  ({ form, ...variables }: AddNetWorthRealAssetSelfReportedMutationVariables & { form?: string }) => ({
    makeRequest: async (_state, { apolloClient }) => {
      const asset = await sendOnce(apolloClient, {
        kind: 'asset',
        form,
        values: variables,
        send: async () => {
          const { data } = await apolloClient.mutate({
            mutation: AddNetWorthRealAssetSelfReportedDocument,
            variables,
          });
          return data?.addNetWorthRealAssetSelfReported?.asset;
        },
        // Unlike the home's, this accepts the values of any attempt, as the nickname may have
        // changed in between. Nickname and type must come from the same attempt; the amount isn't
        // compared.
        look: async (tried, isNew) => {
          const isSame = (one: RealAsset): one is ReportedAsset =>
            isNew(one) &&
            'nickname' in one &&
            tried.some(({ nickname, type }) => one.nickname === nickname && one.type === type);
          return (await listAssets(apolloClient)).find(isSame);
        },
        // Brings an asset that is already on the server up to the current values. If `Car` was
        // tried with 5,000 and the form now says `Old car` and 6,000, the edit sends the latter
        // two to the id of `Car`. The type isn't part of the edit.
        correct: async ({ id: netWorthRealAssetId }) => {
          const { amount, nickname } = variables;
          const { data } = await apolloClient.mutate({
            mutation: EditNetWorthRealAssetSelfReportedDocument,
            variables: { netWorthRealAssetId, amount, nickname },
          });
          return data?.editNetWorthRealAssetSelfReported?.asset;
        },
      });
      return { data: { addNetWorthRealAssetSelfReported: { asset } } };
    },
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

/**
 * Without an `optimisticResponse`, unlike the accounts' visibility, so the cache changes only with
 * the server's answer.
 */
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
    // The field's name and its `netWorthRealAssetId` argument are also what the cache's policy for
    // `SuccessResponse` goes by when it evicts the asset.
    makeRequest: (_state, { apolloClient }) =>
      deleteOnce(apolloClient, 'deleteNetWorthRealAsset', { mutation: DeleteNetWorthRealAssetDocument, variables }),
    meta: variables,
  };
});

export const fetchNetWorthHomeValueResultByAddress = createQuestion(
  'fetchNetWorthHomeValueResultByAddress',
  (variables: NetWorthHomeValueResultByAddressQueryVariables) => ({
    makeRequest: query({ query: NetWorthHomeValueResultByAddressDocument, variables }),
  }),
);

/**
 * Has no `makeRequest`, so nothing is asked of the server.
 */
export const clearNetWorthHomeValueResult = createAction('clearNetWorthHomeValueResult');
