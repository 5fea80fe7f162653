/*
 * Runs request actions through the real async middleware and SDKs, with REST answered by a fake
 * transport and GraphQL by the sandbox. A dispatched request goes to the middleware, which calls a
 * service and dispatches its own actions; these are collected in a list instead of being reduced.
 * Each call builds its own account, Apollo cache and lists, so tests that call it separately share
 * none of them.
 */
import { ApolloClient, ApolloLink, type FetchResult, fromPromise, InMemoryCache, type Operation } from '@apollo/client';
import { type Action, createAsyncMiddleware, type RequestAction } from 'auth-tools/core';
import { print } from 'graphql';
import { answerGraphQL } from 'sandbox/graphql/answer';
import { createMember, type Member } from 'sandbox/members/member';
import type { HttpRequest, HttpResponse } from 'shell/http';
import { environment } from '@/constants/environment';
import { initQhApiSdk } from '@/sdk';
import { FactorySDK, MyBillsSDK } from '@/sdk/services';
import type { RootState } from '@/store/state';
import { fakeTransport } from '@/testing/fakeTransport';

/**
 * Apollo holds the query as a parsed document, so it is printed back to text, as it would be in a
 * real request body.
 */
const askSandbox = async ({ query, variables, operationName }: Operation, member: Member) => {
  const body = { query: print(query), variables, operationName };
  const address = { method: 'POST', path: '/graphql', params: {}, query: new URLSearchParams() };
  const reply = await answerGraphQL({ ...address, body, headers: {}, cookies: {}, member });
  return reply.body as FetchResult;
};

interface Services {
  /** Answers REST requests: 200 with an empty `data` unless told otherwise. */
  rest?(request: HttpRequest): Partial<HttpResponse>;
  /** What GraphQL knows of the member. */
  member?: Partial<Member>;
  /** Root fields that GraphQL answers otherwise than the sandbox would. */
  graphql?: Record<string, unknown>;
  /** What the store knows already. */
  identity?: object;
}

/** Makes requests as the store does, on behalf of a signed-in member. */
export const createTestRequests = ({ rest, member, graphql = {}, identity }: Services = {}) => {
  const { nets, requests } = fakeTransport(rest);
  const { IdentitySDK, ServiceSDK } = initQhApiSdk({ nets, identityBaseUrl: environment.IDENTITY_BASE_URL });

  const account = createMember('ann@x.test', member);
  const operations: Operation[] = [];
  const answer = async (operation: Operation): Promise<FetchResult> => {
    const { data, errors } = await askSandbox(operation, account);
    // Overrides apply only to fields that the sandbox returned. `in` lets a null count too: with {
    // bills: null }, the data { bills: [], me: {} } becomes { bills: null, me: {} }.
    const fields = Object.entries(data ?? {}).map(([name, value]) => [name, name in graphql ? graphql[name] : value]);
    // Without data, null or undefined is passed on as it came, next to the errors.
    return { data: data && Object.fromEntries(fields), errors };
  };
  const apolloClient = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink((operation) => {
      // Noted before the answer, so failed operations are listed too. A query that Apollo answers
      // from its cache never gets here.
      operations.push(operation);
      return fromPromise(answer(operation));
    }),
  });

  const actions: Action[] = [];
  // The spread is shallow: an `identity` with its own `current` replaces the whole object, the id
  // 'm1' included. The state stays the same whatever is dispatched, as no reducer runs.
  const state = { auth: {}, identity: { current: { id: 'm1' }, profiles: {}, tracking: {}, temp: {}, ...identity } };
  const send = createAsyncMiddleware({
    IdentitySDK,
    FactorySDK: FactorySDK({ ServiceSDK }),
    MyBillsSDK: MyBillsSDK({ ServiceSDK, myBillsServiceBaseUrl: 'https://bills.test' }),
    apolloClient,
    identityApp: 'quillhaven-mobile',
    identityProfilesToInclude: [],
    getGoogleOAuthToken: async () => 'google-token',
    getAppleTokenInfo: async () => ({ code: 'apple-code', user: { email: 'ann@x.test' } }),
  })({
    // The middleware takes only `getState` and `dispatch` from a store, so this pair suffices.
    // What it hands to `next` is returned, not recorded.
    getState: () => state as unknown as RootState,
    dispatch: ((action: Action) => actions.push(action)) as never,
  })((action) => action);

  return {
    dispatch: <Payload>(request: RequestAction<Payload>) => send(request as unknown as Action) as Promise<Payload>,
    /** What reached the store. */
    actions,
    requests,
    operations,
    apolloClient,
  };
};
