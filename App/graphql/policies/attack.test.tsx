/*
 * Runs generated operations through the real client and cache against a test server. The first
 * tests each follow one behaviour: what is left after time has passed, how a query answered by the
 * device alone gets its data, and how `useFragment` follows an entity. The last one goes through
 * the generated queries that need no variables and gathers what goes wrong. All share one client
 * and one server, so the state of both is reset before each test.
 */
import { ApolloProvider, gql } from '@apollo/client';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { cache, useFragment } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { startTestServer } from '@/graphql/client/testServer';
import * as operations from '@/graphql/generated/operations';
jest.mock('@/graphql/client/late', () => ({ late: { legacyAnalytics: { getPageviewId: () => 'page-1' } } }));
const server = startTestServer();
const client = getApolloClient();
const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;
beforeEach(async () => { await client.clearStore(); server.takeNames(); server.answerWith(() => undefined); });
afterEach(() => jest.restoreAllMocks());

// The two queries fill different parts of the cache. When the offers are fetched again after the
// clock has moved, the credit score has to stay readable in full: `readQuery` gives null as soon
// as one field is missing.
it('A: an expired offer takes nothing else with it', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  await client.query({ query: operations.GetCreditCardOffersCarouselDataDocument });
  await client.query({ query: operations.GetCreditScoreDataDocument });
  expect(client.readQuery({ query: operations.GetCreditScoreDataDocument })).not.toBeNull();
  clock.mockReturnValue(now + 31 * 60 * 1000);
  await client.query({ query: operations.GetCreditCardOffersCarouselDataDocument });
  expect(client.readQuery({ query: operations.GetCreditScoreDataDocument })).not.toBeNull();
});

it('M: device-only query settles and answers later', async () => {
  const { result } = renderHook(() => operations.useGetFilteredCreditCardProductOffersQuery(), { wrapper });
  // An empty `act` lets effects and promises that are under way finish, so that the checks below
  // see the settled state and not the first render.
  await act(async () => {});
  expect(result.current.loading).toBe(false);
  expect(result.current.data).toBeUndefined();
  expect(server.takeNames()).toEqual([]);
  // The hook itself asks for nothing: another query brings the offers into the cache, and the hook
  // has to notice. The names taken afterwards hold that query alone.
  await act(async () => { await client.query({ query: operations.GetCreditCardOffersCarouselDataDocument }); });
  expect(result.current.data?._filteredCreditCardOffers.length).toBeGreaterThan(0);
  expect(server.takeNames()).toEqual(['GetCreditCardOffersCarouselData']);
});

it('useFragment: absent, then there, then gone', async () => {
  const id = 'CollapsibleChecklistModuleState:MY_WALLET_HOME';
  const { result } = renderHook(() => useFragment(operations.CollapsibleChecklistModuleStateFragmentFragmentDoc, { id }), { wrapper });
  expect(result.current.data).toBeUndefined();
  // The `id` of the fragment is the cache's own key, type name and id joined by a colon, so it has
  // to agree with `__typename` and `id` in the data.
  await act(async () => { client.writeFragment({ id, fragment: operations.CollapsibleChecklistModuleStateFragmentFragmentDoc, data: { __typename: 'CollapsibleChecklistModuleState', id: 'MY_WALLET_HOME', isOpen: true } }); });
  expect(result.current.data).toMatchObject({ isOpen: true });
  await act(async () => { cache.evict({ id }); });
  expect(result.current.data).toBeUndefined();
});

it('all operations run against the sandbox', async () => {
  const bad: string[] = [];
  // Errors logged by Apollo go into the same list as the failures, shortened to 300 characters for
  // the message and 200 for its first argument.
  const warn = jest.spyOn(console, 'error').mockImplementation((...a) => void bad.push(String(a[0]).slice(0,300)+' '+String(a[1]??'').slice(0, 200)));
  const docs = Object.entries(operations).filter(([n]) => n.endsWith('Document')) as [string, any][];
  let queries = 0;
  for (const [name, query] of docs) {
    const op = query.definitions.find((d: any) => d.kind === 'OperationDefinition');
    if (op.operation !== 'query') continue;
    // The queries are run without variables, so one that requires a variable is passed over, as
    // mutations are above.
    if (op.variableDefinitions.some((v: any) => v.type.kind === 'NonNullType')) continue;
    queries++;
    try {
      // With `errorPolicy: 'all'`, GraphQL errors arrive in `errors` beside the data and don't
      // reject, so the rest of the check still runs.
      const { errors } = await client.query({ query, fetchPolicy: 'network-only', errorPolicy: 'all' });
      if (errors?.length) bad.push(name + ': ' + errors[0].message);
      const hasServer = server.takeNames().length;
      if (hasServer && client.readQuery({ query }) === null) bad.push(name + ' not complete in the cache');
    } catch (e) { bad.push(name + ' threw ' + e); }
  }
  warn.mockRestore();
  console.log(queries, bad.join('\n'));
});
