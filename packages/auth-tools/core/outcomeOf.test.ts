/*
 * Checks how `outcomeOf` reads failures that real clients produce. Each case replaces `fetch` with
 * a made-up answer, sends a change over REST or GraphQL, and compares the outcome of what is
 * thrown. The same table runs for both transports, since callers should get the same word
 * whichever way the request went.
 */
import { setAirplaneMode } from 'shell/network';
import { getStore, provideStore } from '@/boot/getStore';
import { NETWORK_STATUS } from '@/constants/network';
import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { RefreshFinancialPortalMutationDocument } from '@/graphql/generated/operations';
import { createRestResource, ServiceSDK } from '@/sdk/http';
import { provideSession } from '@/sdk/session';
import { networkStatusChanged } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { outcomeOf } from '.';

type Answer = () => Response;

const signIn = (id: string) => provideStore(() => createTestStore({ identity: { current: { id } } }));

beforeAll(() => provideSession({ check: async () => false, ensureCsrfToken: async () => {} }));
beforeEach(() => signIn('ann'));

/** A change that is sent and can't be made twice. */
const SEND = {
  REST: () => createRestResource(ServiceSDK({}), (path) => `https://api.test/${path}`).post('bills'),
  GraphQL: () =>
    getApolloClient().mutate({
      mutation: RefreshFinancialPortalMutationDocument,
      variables: { financialPortalId: '1' },
    }),
};

/**
 * `answer` is a function because the body of a `Response` can be read only once, and because some
 * cases must throw or change the member at the moment of the request.
 */
const failWith = async (transport: keyof typeof SEND, answer: Answer) => {
  globalThis.fetch = async () => answer();
  return outcomeOf(await SEND[transport]().catch((failure: unknown) => failure));
};

const answerJson = (body: object, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
/**
 * `error.type` is what tells an answer of a service from the page of a proxy, which gives
 * "unknown" even with a 403.
 */
const service = (status: number, data = {}) => answerJson({ error: { type: 'SomeError', data } }, status);
/**
 * The path has one element, so the error is at the root: a 401 then counts as "undone". With a
 * second element it would be "unknown".
 */
const graphQL = (status: number) =>
  answerJson({ errors: [{ message: 'No', path: ['refreshFinancialPortal'], extensions: { response: { status } } }] });

describe.each(['REST', 'GraphQL'] as const)('a %s request', (transport) => {
  const refuse = transport === 'REST' ? service : graphQL;

  it.each<[string, Answer, ReturnType<typeof outcomeOf>]>([
    ['that the server refuses', () => refuse(422), 'refused'],
    ['during which the server fails', () => refuse(503), 'unknown'],
    ['for which the server has waited too long', () => refuse(408), 'unknown'],
    ['that meets the page of a proxy', () => new Response('<html>', { status: 403 }), 'unknown'],
    [
      'whose answer is lost',
      () => {
        throw new TypeError('Network request failed');
      },
      'unknown',
    ],
    [
      'of a session that has run out',
      () => (transport === 'REST' ? service(401, { user_is_logged_out: true }) : graphQL(401)),
      'undone',
    ],
    [
      'whose member has left',
      () => {
        // The member changes while the request is on its way. The 503 alone would give "unknown";
        // "late" has to win over it.
        signIn('bob');
        cache.reset();
        return refuse(503);
      },
      'late',
    ],
  ])('%s', async (_, answer, outcome) => {
    expect(await failWith(transport, answer)).toBe(outcome);
  });

  it('of a phone that is offline', async () => {
    setAirplaneMode(true);
    getStore().dispatch(networkStatusChanged({ networkStatus: NETWORK_STATUS.OFFLINE }));
    // The 422 would be "refused" if it were read, so "undone" shows that being offline decides.
    expect(await failWith(transport, () => refuse(422))).toBe('undone');
    // Otherwise the cases that follow would run in airplane mode.
    setAirplaneMode(false);
  });
});
