/*
 * Drives the real client against a test server on a fake clock, and checks what is sent, what the
 * caller gets, what the cache keeps and what the member is told. A test chooses the answers with
 * `server.answerWith`, where `undefined` leaves the server to its ordinary answer, and `settle`
 * runs the clock until an operation has ended. Client, cache and store are shared by all tests,
 * and only answers, recorded requests and mocks are reset between them. A test that must start
 * with nothing known therefore clears the store itself.
 */
import { LateReplyError } from 'auth-tools/core';
import { getStore } from '@/boot/getStore';
import { provideUpperLayers } from '@/boot/upperLayers';
import { provideSession } from '@/sdk/session';
import { networkStatusChanged } from '@/store/actions/plain';
import { startTestServer } from '@/testing/startTestServer';
import {
  AcknowledgeTermsOfServiceDocument,
  GetErrorSimulationDataDocument,
  GetFinancialAccountsDocument,
  GetHideTransactionTipSeenAtFdpTransactionDetailsScreenDocument,
  GetTermsOfServiceDocument,
  GetTotalNetWorthBalanceDocument,
  PublishWrenMessagesDocument,
  RefreshFinancialPortalMutationDocument,
  UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchDocument,
} from '../generated/operations';
import { getApolloClient } from '.';
import { getEnvironment } from './contextLink';
import { isClientErrorHttpResponse, isServerErrorHttpResponse } from './httpStatus';

const told = {
  toast: jest.fn(),
  event: jest.fn(async () => {}),
  legacyEvent: jest.fn(),
};

// Only these parts of the upper layers are filled in, and `as never` hides the gaps from the type
// check. Client code that comes to use another part needs it added here.
provideUpperLayers({
  tellFailureUnlessTold: (_failure: unknown, text: string) => told.toast(text),
  analytics: { track: told.event },
  trackLegacyAmplitudeEvent: told.legacyEvent,
  LEGACY_AMPLITUDE_EVENT_CONFIGS: {},
} as never);

const server = startTestServer();
const client = getApolloClient();

/**
 * 'network-only' makes each call reach the server even when the answer is cached, and still writes
 * to the cache. With 'all', failed fields come as `errors` next to the data instead of rejecting.
 */
const query = () => client.query({ query: GetTermsOfServiceDocument, fetchPolicy: 'network-only', errorPolicy: 'all' });
const mutate = (version = '1', context = {}) =>
  client.mutate({
    mutation: AcknowledgeTermsOfServiceDocument,
    context,
    variables: { input: { type: 'PLAID_LINK', source: 'MY_QUILLHAVEN', version } },
  });

/**
 * Refreshes with the same id wait for each other, since the id is part of the subject by which
 * changes queue; different ids don't.
 */
const refreshBank = (financialPortalId = 'a') =>
  client.mutate({ mutation: RefreshFinancialPortalMutationDocument, variables: { financialPortalId } });

const FIELD = 'termsOfServiceIdentityProfile';
const serverError = (status?: number, code = 'INTERNAL_SERVER_ERROR') => ({
  data: { [FIELD]: null },
  errors: [{ message: 'the service is out of order', path: [FIELD], extensions: { code, response: { status } } }],
});

/** Runs an operation to its end, however long it waits between attempts. */
const settle = async <Result>(operation: Promise<Result>) => {
  // Both outcomes are handled before the clock moves, so a rejection on the way is never left
  // unhandled, and tests can look at `error` without a try block.
  const outcome = operation.then(
    (result) => ({ result, error: undefined }),
    (error: Error) => ({ result: undefined, error }),
  );
  // Has to outlast four attempts with their waits and timeouts; an operation that took longer
  // would leave the test hanging.
  await jest.advanceTimersByTimeAsync(60_000);
  return outcome;
};

beforeEach(() => {
  // Node's streams go on by way of `nextTick`; faked, they would wait for the test's clock.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  server.answerWith(() => undefined);
  // Empties the list in place, as tests read the same `server.requests` throughout.
  server.requests.length = 0;
  for (const one of Object.values(told)) one.mockClear();
});
afterEach(() => jest.useRealTimers());

describe('an attempt that fails', () => {
  it('is repeated with new headers until the server is well again', async () => {
    const times: number[] = [];
    // `push` returns the new length: 1 and 2 are below 3, so two attempts fail and the third is
    // answered.
    server.answerWith(() => (times.push(Date.now()) < 3 ? serverError(503) : undefined));
    const { result } = await settle(query());
    expect(result?.data.termsOfServiceIdentityProfile?.acknowledgements).toHaveLength(1);
    // The waits double: 300 ms after the first failure, then 600 ms, which puts the third attempt
    // at 900.
    expect(times.map((time) => time - times[0])).toEqual([0, 300, 900]);
    const [first, second] = server.requests.map(({ headers }) => headers);
    // Each attempt is a request of its own with its own id, while the cookie id stays the same
    // across attempts.
    expect(first['x-request-id']).not.toBe(second['x-request-id']);
    expect(first['x-cookie-id']).toBe(second['x-cookie-id']);
  });

  it('is given up after four, and what did arrive is handed on', async () => {
    // Otherwise the cache would fill the failed field with what earlier tests fetched, and the
    // null expected below would not appear.
    await client.clearStore();
    server.answerWith(() => serverError(503));
    const { result } = await settle(query());
    expect(server.requests).toHaveLength(4);
    expect(result).toMatchObject({ data: { termsOfServiceIdentityProfile: null }, errors: [{}] });
    expect(told.toast).not.toHaveBeenCalled();
  });

  // `ofQuery` is how often a query is sent in all: 4 where trying again may help, 1 where it is
  // pointless. `toast` is what the member reads when a change fails in that way; without it they
  // read nothing.
  it.each<[string, () => unknown, { ofQuery: number; toast?: RegExp }]>([
    ['the server says it failed', () => serverError(503), { ofQuery: 4, toast: /went wrong/ }],
    ['a service behind it failed', () => serverError(502, 'BAD_GATEWAY'), { ofQuery: 1, toast: /went wrong/ }],
    ['the request was refused', () => serverError(422), { ofQuery: 1 }],
    ['the GraphQL server itself failed', () => serverError(undefined), { ofQuery: 4 }],
    ['the connection breaks', () => new TypeError('Network request failed'), { ofQuery: 4 }],
    ['no answer comes', () => new Promise(() => {}), { ofQuery: 4 }],
  ])('when %s', async (_, answer, { ofQuery, toast }) => {
    server.answerWith(answer);
    await settle(query());
    // Taking the names also empties the list, so the count for the change below starts from zero.
    expect(server.takeNames()).toHaveLength(ofQuery);
    expect(told.toast).not.toHaveBeenCalled();

    const { error } = await settle(refreshBank());
    expect(error).toBeDefined();
    // It may have been done: sent again, it would be done twice.
    expect(server.takeNames()).toHaveLength(1);
    expect(told.toast.mock.calls).toEqual(toast ? [[expect.stringMatching(toast)]] : []);
  });

  it.each([
    ['fails', () => serverError(503)],
    ["is behind a hotel's login page", () => new Response('<html>')],
  ])('while the server %s, is repeated for a change that can be made twice', async (_, answer) => {
    // A request is recorded before it is answered, so the lengths 1, 2 and 3 fail and the fourth
    // request succeeds.
    server.answerWith(() => (server.requests.length < 4 ? answer() : undefined));
    // A fixed time makes the change repeatable: written twice, it leaves the same value.
    const seen = { seenAt: '2024-02-01T00:00:00.000Z' };
    const mutation = UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchDocument;
    expect((await settle(client.mutate({ mutation, variables: seen }))).error).toBeUndefined();
    expect(server.takeNames()).toHaveLength(4);
  });

  // In the second case the headers arrive but the body never does, so the time limit has to cover
  // the reading of the body too.
  it.each([
    ['nothing comes', new Promise(() => {})],
    ['the answer breaks off', new Response(new ReadableStream())],
  ])('ends after the time that the operation allows: %s', async (_, answer) => {
    server.answerWith(() => answer);
    const outcome = client
      .mutate({
        mutation: RefreshFinancialPortalMutationDocument,
        variables: { financialPortalId: 'a' },
        context: { fetchOptions: { timeout: 2000 } },
      })
      .catch((error) => error.networkError.name);
    // Exactly the allowed time. Were the operation's own timeout ignored, `outcome` would still be
    // pending and the test would hang.
    await jest.advanceTimersByTimeAsync(2000);
    expect(await outcome).toBe('RequestTimeout');
  });
});

it('quotes nothing of an answer that it cannot read', async () => {
  server.answerWith(() => new Response('{"address":Elm Street'));
  const { error } = await settle(query());
  expect(error?.message).toBe('The reply is not JSON');
  // Makes sure that something was tracked at all; otherwise the next check would pass on an empty
  // list.
  expect(told.event).toHaveBeenCalled();
  expect(JSON.stringify(told.event.mock.calls)).not.toContain('Elm');
});

it('takes nothing away that is known when a field fails', async () => {
  // Fills the cache, from which the failed field is then completed: the caller gets the old data
  // together with the error, and the cache is not overwritten with null.
  const { result: before } = await settle(query());
  server.answerWith(() => serverError(503));
  const { result } = await settle(query());
  expect(result).toMatchObject({ data: before?.data, errors: [{ path: [FIELD] }] });
  expect(client.readQuery({ query: GetTermsOfServiceDocument })).toEqual(before?.data);
});

it('keeps what is known of a figure that fails inside its record', async () => {
  const { result: before } = await settle(query());
  // Here the null sits deep inside a list, and the path of the error leads to it by index. Only
  // `version` is missing, and it has to come back from the record known before.
  const acknowledgements = [{ ...before?.data.termsOfServiceIdentityProfile?.acknowledgements?.[0], version: null }];
  const error = { message: 'no', path: [FIELD, 'acknowledgements', 0, 'version'], extensions: {} };
  const profile = { ...before?.data.termsOfServiceIdentityProfile, acknowledgements };
  server.answerWith(() => ({ data: { [FIELD]: profile }, errors: [error] }));
  const { result } = await settle(query());
  expect(result?.data).toEqual(before?.data);
});

it('gives no record the figure that another had in its place', async () => {
  const ask = () =>
    settle(client.query({ query: GetFinancialAccountsDocument, fetchPolicy: 'network-only', errorPolicy: 'all' }));
  const { result: before } = await ask();
  const [known] = before?.data.financialAccounts?.accounts ?? [];
  // If the known balance were null or absent, the comparison at the end would prove nothing.
  expect(known.balance).toBeGreaterThan(0);
  // The new account takes index 0, where the known one stood. Filling the gap by position would
  // give it the balance of the other; matched by record, it stays null and the known account keeps
  // its own.
  const accounts = [{ ...known, id: 'new', balance: null }, known];
  const error = { message: 'no', path: ['financialAccounts', 'accounts', 0, 'balance'], extensions: {} };
  server.answerWith(() => ({
    data: { financialAccounts: { ...before?.data.financialAccounts, accounts } },
    errors: [error],
  }));
  const { result } = await ask();
  expect(result?.data.financialAccounts?.accounts.map(({ balance }) => balance)).toEqual([null, known.balance]);
});

// Each row gives the path of the error below `financialAccounts`, what becomes of the accounts,
// whether the answer is accepted, and further context. A detail may be null, but not a whole
// record; a whole list only with `mayLackLists`. An error at a path that has no gap in the data is
// refused in either case.
it.each<[unknown[], (account?: object) => unknown, boolean, object]>([
  [['accounts', 0, 'name'], (account) => [{ ...account, name: null }], true, {}],
  [['accounts', 0, 'name'], () => [null], false, {}],
  [['accounts', 0, 'name'], () => null, false, {}],
  [['elsewhere'], (account) => [account], false, {}],
  [['accounts', 0, 'name'], () => null, true, { mayLackLists: true }],
  [['elsewhere'], (account) => [account], false, { mayLackLists: true }],
])('may lack %j of an answer if the rest of the record is there', async (path, spoil, isGood, orMore) => {
  const query = GetFinancialAccountsDocument;
  const context = { mayLackDetails: true, ...orMore };
  const ask = () => settle(client.query({ query, fetchPolicy: 'network-only', context }));
  const known = (await ask()).result?.data.financialAccounts;
  // With the complete answer still cached, the gaps could be filled from it, and the last check
  // couldn't tell what this answer wrote.
  await client.clearStore();
  const financialAccounts = { ...known, accounts: spoil(known?.accounts[0]) };
  const error = { message: 'no', path: ['financialAccounts', ...path], extensions: {} };
  server.answerWith(() => ({ data: { financialAccounts }, errors: [error] }));
  expect((await ask()).error === undefined).toBe(isGood);
  // Nor does the next launch take for known what did not come.
  expect(client.readQuery({ query })?.financialAccounts).toEqual(isGood ? financialAccounts : undefined);
});

it('asks again when the member has changed something since, once', async () => {
  const answers: ((answer?: unknown) => void)[] = [];
  // Holds back each answer to this one query until the test calls its resolver, while changes are
  // answered at once and so end in between.
  server.answerWith(({ operationName }) =>
    operationName === 'GetTermsOfService' ? new Promise((resolve) => void answers.push(resolve)) : undefined,
  );
  const ask = async (change: () => Promise<unknown>) => {
    const asked = query();
    // Lets the question leave before the change is made, without moving the clock.
    await jest.advanceTimersByTimeAsync(0);
    await change();
    answers.pop()?.({ data: { [FIELD]: null } });
    await jest.advanceTimersByTimeAsync(0);
    // One request means that the first answer was taken as it came, two that it was thrown away
    // and asked for anew.
    return { asked, requests: server.takeNames().filter((name) => name === 'GetTermsOfService').length };
  };
  const published = () => client.mutate({ mutation: PublishWrenMessagesDocument, variables: { messages: [] } });
  // Publishing messages doesn't make an answer out of date, so one request is enough.
  expect((await ask(published)).requests).toBe(1);

  const { asked, requests } = await ask(() => mutate('2'));
  expect(requests).toBe(2);
  // Another change ends while the second request is still open. The answer to that one is accepted
  // all the same, so the last list holds only this change and no third question.
  await mutate('3');
  answers.pop()?.();
  const { data } = await asked;
  expect(data[FIELD]?.acknowledgements).toContainEqual(expect.objectContaining({ version: '2' }));
  expect(server.takeNames()).toEqual(['AcknowledgeTermsOfService']);
});

it('sends nothing while the phone is offline', async () => {
  getStore().dispatch(networkStatusChanged({ networkStatus: 'OFFLINE' }));
  expect((await settle(query())).error?.message).toBe('NO_CONNECTION');
  // `isQuiet` keeps the toast away; the same change without it, two lines down, brings one.
  await settle(mutate('1', { isQuiet: true }));
  expect(told.toast).not.toHaveBeenCalled();
  await settle(mutate());
  expect(told.toast).toHaveBeenCalledWith(expect.stringMatching(/offline/));
  expect(server.requests).toEqual([]);

  // Clears what the failures above have left, so that the counts below concern the publishing
  // alone. Its failure goes to the legacy event, once, and neither to `track` nor to a toast.
  told.event.mockClear();
  told.toast.mockClear();
  told.legacyEvent.mockClear();
  await settle(client.mutate({ mutation: PublishWrenMessagesDocument, variables: { messages: [] } }));
  expect(told.legacyEvent).toHaveBeenCalledTimes(1);
  expect(told.event).not.toHaveBeenCalled();
  expect(told.toast).not.toHaveBeenCalled();
  // The store outlives this test; left offline, the client would send nothing in the tests that
  // follow.
  getStore().dispatch(networkStatusChanged({ networkStatus: 'UNKNOWN' }));
});

it('sends one of the questions that are asked together while no server answers, and all as soon as one does', async () => {
  const ask = async () => {
    server.takeNames();
    const documents = [GetTermsOfServiceDocument, GetTotalNetWorthBalanceDocument, GetFinancialAccountsDocument];
    await settle(
      Promise.allSettled(documents.map((document) => client.query({ query: document, fetchPolicy: 'network-only' }))),
    );
    return server.takeNames().length;
  };
  server.answerWith(() => new TypeError('Network request failed'));
  const counts = [];
  for (let times = 0; times < 10; times += 1) counts.push(await ask());
  // In the first round three questions make four attempts each, 12 requests. By the tenth, a
  // single request goes out for all three together. The rounds between are not checked.
  expect([counts[0], counts.at(-1)]).toEqual([12, 1]);
  server.answerWith(() => undefined);
  expect(await ask()).toBe(3);
});

it('leaves what a screen says of a failure until the next attempt is answered', async () => {
  server.answerWith(() => serverError(503));
  const seen: string[] = [];
  const watch = client
    .watchQuery({ query: GetTermsOfServiceDocument, fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true })
    .subscribe(({ loading, errors }) => seen.push(loading ? 'loading' : errors ? 'failed' : 'loaded'));
  // Long enough for the first attempts to be used up and the failure to show. After that the test
  // only changes the server's answer: the next attempt comes by itself within the minute.
  await jest.advanceTimersByTimeAsync(10_000);
  server.answerWith(() => undefined);
  await jest.advanceTimersByTimeAsync(60_000);
  watch.unsubscribe();
  // There is no 'loading' between the two, although the watcher asked to be told of it: the
  // screen's message stays until the new answer is there.
  expect(seen).toEqual(['failed', 'loaded']);
});

/** It asks at once. The function closes it. */
const openScreen = () => {
  const watch = client.watchQuery({ query: GetTermsOfServiceDocument, fetchPolicy: 'network-only' }).subscribe({});
  return () => watch.unsubscribe();
};

it('calls off what a closed screen has asked', async () => {
  // The spy lets requests through, and `calls` is its live list, so later requests appear in it
  // too.
  const sent = jest.spyOn(globalThis, 'fetch').mock.calls;
  server.answerWith(() => new Promise(() => {}));
  const closeScreen = openScreen();
  await jest.advanceTimersByTimeAsync(0);
  expect(sent[0][1]?.signal?.aborted).toBe(false);
  closeScreen();
  // The request need not be aborted in the same instant as the screen closes; up to 100 ms are
  // allowed.
  await jest.advanceTimersByTimeAsync(100);
  expect(sent[0][1]?.signal?.aborted).toBe(true);
});

describe('a request whose session has run out', () => {
  // Says by default that the session was not renewed. `mockClear` forgets the calls but keeps this
  // default, so a test overrides it for one call only.
  const check = jest.fn(async (_request: object): Promise<boolean> => false);

  beforeEach(() => {
    check.mockClear();
    provideSession({ check, ensureCsrfToken: async () => {} });
    // The list holds a single refusal: the first request gets the 401, and `pop` then yields
    // `undefined`, the ordinary answer, for any later one.
    const refusals = [serverError(401, 'UNAUTHENTICATED')];
    server.answerWith(() => refusals.pop());
  });

  it('goes again once, also a change, when the session is renewed', async () => {
    check.mockResolvedValueOnce(true);
    expect((await settle(mutate())).error).toBeUndefined();
    expect(server.requests).toHaveLength(2);
    expect(check.mock.calls).toEqual([
      [
        expect.objectContaining({
          requestName: 'AcknowledgeTermsOfService',
          requestId: server.requests[0].headers['x-request-id'],
          httpStatusCode: 401,
        }),
      ],
    ]);
  });

  it('is not made again when only a part of its answer was refused', async () => {
    // The path leads below the root field, so the change itself may have been made, and sending it
    // again could make it twice. The session is not even checked.
    server.answerWith(() => ({ errors: [{ ...serverError(401).errors[0], path: [FIELD, 'version'] }] }));
    expect((await settle(mutate())).error).toBeDefined();
    expect(server.requests).toHaveLength(1);
    expect(check).not.toHaveBeenCalled();
  });

  it('is not made again when its screen has closed meanwhile', async () => {
    const closeScreen = openScreen();
    // The screen closes during the check, which reports a renewed session only 100 ms later.
    // Whether anyone still waits for the answer therefore has to be looked at after the check, not
    // just before it.
    check.mockImplementationOnce(async () => {
      closeScreen();
      await new Promise((resolve) => setTimeout(resolve, 100));
      return true;
    });
    await jest.advanceTimersByTimeAsync(60_000);
    expect(check).toHaveBeenCalled();
    expect(server.requests).toHaveLength(1);
  });

  it('fails when the session is not renewed', async () => {
    expect((await settle(mutate())).error).toBeDefined();
    expect(server.requests).toHaveLength(1);
  });
});

it('sends the changes of a member one after the other, and none once they have left', async () => {
  const answers: (() => void)[] = [];
  server.answerWith(() => new Promise<void>((resolve) => void answers.push(resolve)));
  // The rejections are turned into messages at once, as the third change fails long before the
  // test comes to read it.
  const changes = ['1', '2', '3'].map((version) => mutate(version).catch((error: Error) => error.message));
  const sent = () => server.requests.map(({ variables }) => Reflect.get(Object(variables.input), 'version'));
  await jest.advanceTimersByTimeAsync(0);
  expect(sent()).toEqual(['1']);
  answers[0]();
  await jest.advanceTimersByTimeAsync(0);
  expect(sent()).toEqual(['1', '2']);

  // Clearing the store raises `resetCount`, which is part of the subject. The change of the next
  // member thus has a queue of its own and goes out although version 2 is still unanswered.
  await client.clearStore();
  const changeOfNext = mutate('4');
  await jest.advanceTimersByTimeAsync(0);
  expect(sent()).toEqual(['1', '2', '4']);
  // The end of version 2 would be the turn of version 3, which is rejected instead of sent,
  // because its member has left.
  answers[1]();
  expect(await changes[2]).toMatch(/session ended/);
  // The third resolver belongs to version 4, since version 3 never reached the server.
  answers[2]();
  await changeOfNext;
  expect(sent()).toEqual(['1', '2', '4']);
});

it('never repeats a change in the name of the next member, nor tells them that it failed', async () => {
  let fail = () => {};
  server.answerWith(
    () =>
      new Promise((resolve) => {
        fail = () => resolve(serverError(503));
      }),
  );
  const change = mutate();
  // The request must be on its way before the store is cleared; `fail` does nothing until the
  // server has received it.
  await jest.advanceTimersByTimeAsync(0);
  await client.clearStore();
  fail();
  // The server's 503 is replaced by a `LateReplyError`, which tells that the member had gone
  // before the answer came.
  expect((await settle(change)).error).toMatchObject({ networkError: expect.any(LateReplyError) });
  expect(server.requests).toHaveLength(1);
  expect(told.toast).not.toHaveBeenCalled();
});

it('keeps an answer that was asked for again out of the cache of the next member', async () => {
  const answers: (() => void)[] = [];
  server.answerWith(({ operationName }) =>
    operationName === 'GetTermsOfService' ? new Promise<void>((resolve) => void answers.push(resolve)) : undefined,
  );
  const asked = query().catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(0);
  // Makes the first answer out of date, so that its arrival below sends the question a second
  // time. The store is cleared while that second request is open, and only then is it answered.
  await mutate();
  answers[0]();
  await jest.advanceTimersByTimeAsync(0);
  await client.clearStore();
  answers[1]();
  await jest.advanceTimersByTimeAsync(0);
  // How the query ends doesn't matter here, only that it has ended before the cache is read.
  await asked;
  expect(client.readQuery({ query: GetTermsOfServiceDocument })).toBeNull();
});

it('refreshes several banks side by side', async () => {
  server.answerWith(() => new Promise<void>(() => {}));
  for (const id of ['a', 'b']) refreshBank(id).catch(() => {});
  await jest.advanceTimersByTimeAsync(0);
  // Both are out with neither answered: the ids 'a' and 'b' give different subjects, so neither
  // waits for the other.
  expect(server.requests).toHaveLength(2);
});

it('keeps what a member changed last out of the cache of the next one', async () => {
  let answer = () => {};
  server.answerWith(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  const change = client
    .mutate({
      mutation: UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchDocument,
      variables: { seenAt: '2024-02-01T00:00:00.000Z' },
    })
    .catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(0);
  // Comes between sending and answering. The server then reports success, yet the caller gets an
  // error and the time is not written, as it would show the next member a tip as already seen.
  await client.clearStore();
  answer();
  expect(await change).toMatch(/session ended/);
  expect(client.readQuery({ query: GetHideTransactionTipSeenAtFdpTransactionDetailsScreenDocument })).toBeNull();
});

it('lets the fields fail that testers chose', async () => {
  const field = { __typename: 'SimulatedOperationFieldError' as const, name: 'termsOfServiceIdentityProfile' };
  // The choice of the testers lies in the cache itself, by operation and field, so writing the
  // same entry with `false` lifts it again.
  const write = (isSimulatedError: boolean) =>
    client.writeQuery({
      query: GetErrorSimulationDataDocument,
      data: {
        simulatedOperationErrors: [
          {
            __typename: 'SimulatedOperationError',
            operationName: 'GetTermsOfService',
            simulatedOperationFieldErrors: [{ ...field, isSimulatedError }],
          },
        ],
      },
    });
  write(true);
  const { result } = await settle(query());
  expect(result?.data).toEqual({ termsOfServiceIdentityProfile: null });
  expect(result?.errors).toMatchObject([{ path: ['termsOfServiceIdentityProfile'] }]);
  // An operation that isn't named in the entry keeps its answer.
  const other = await settle(client.query({ query: GetTotalNetWorthBalanceDocument }));
  expect(other.result?.errors).toBeUndefined();
  write(false);
  expect((await settle(query())).result?.errors).toBeUndefined();
  // Failures made on purpose must not be tracked as real ones.
  expect(told.event).not.toHaveBeenCalled();
});

it('knows environments and statuses', () => {
  expect(getEnvironment('https://api.quillhaven.example/content')).toBe('prod');
  expect(getEnvironment('https://api.quillhaven.test/content')).toBe('stage');
  expect(getEnvironment()).toBe('stage');
  // Server errors aren't cut off at 599, a missing status is no server error, and 500 no longer
  // counts as the client's fault.
  expect([isServerErrorHttpResponse(600), isServerErrorHttpResponse(), isClientErrorHttpResponse(500)]).toEqual([
    true,
    false,
    false,
  ]);
});
