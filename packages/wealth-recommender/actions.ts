/*
 * Defines the requests to the wealth recommender: reading balances and the user, changing the
 * user, and asking for a fresh look. The user is read through GraphQL, the rest goes through
 * WealthRecommenderSDK. The reducer hands this whole module to asyncCreatorsOf to keep its request
 * records.
 */
import { createAsyncAction, createQuestion, queryServer } from 'auth-tools/core';
import { snakeCase } from '@/formatters/letterCase';
import { GetWealthRecommenderUserDocument } from '@/graphql/generated/operations';

export const fetchWealthRecommenderAccountBalances = createQuestion('fetchWealthRecommenderAccountBalances', () => ({
  makeRequest: (_state, { WealthRecommenderSDK }) => WealthRecommenderSDK.getAccountBalances(),
}));

/** The store keeps the user as the service itself writes it: with names in snake case. */
export const fetchWealthRecommenderUser = createQuestion('fetchWealthRecommenderUser', () => ({
  makeRequest: async (_state, { apolloClient }) => {
    const { data } = await queryServer(apolloClient, { query: GetWealthRecommenderUserDocument });
    // A null user becomes an empty object, which getUser then reports as no user. Only the
    // top-level names are converted; nested values pass through unchanged.
    const { __typename, ...user } = data.wealthRecommenderUser ?? {};
    return Object.fromEntries(Object.entries(user).map(([name, value]) => [snakeCase(name), value]));
  },
}));

export const updateWealthRecommenderUser = createAsyncAction(
  'updateWealthRecommenderUser',
  (changes: Record<string, unknown>) => ({
    makeRequest: (_state, { WealthRecommenderSDK }) => WealthRecommenderSDK.updateUser(changes),
    meta: changes,
  }),
);

/** Has the service look at the member's accounts again. */
export const manualRefreshWealthRecommender = createAsyncAction('manualRefreshWealthRecommender', () => ({
  makeRequest: (_state, { WealthRecommenderSDK }) => WealthRecommenderSDK.manualRefresh(),
  meta: { isQuiet: true },
}));
