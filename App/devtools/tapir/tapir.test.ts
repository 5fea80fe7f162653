/*
 * Runs the client against a debugging tool that keeps the connections and messages it gets, and
 * checks what arrives there. openApp loads the modules afresh, so that client, queues and store
 * belong to one test; openConnectedApp goes on from there until the tool has seen a connection.
 * Messages arrive asynchronously: what must come is awaited with until, and what must not come is
 * checked after untilCalm.
 */
import { waitFor } from '@testing-library/react-native';
import { takeDebuggingTool } from '@/testing/takeDebuggingTool';
import { untilCalm } from '@/testing/untilCalm';

const until = (isReached: () => boolean) => waitFor(() => expect(isReached()).toBe(true));

const tool = takeDebuggingTool();
const networkFetch = globalThis.fetch;
afterEach(() => {
  // One test puts its own fetch in place, which must not reach the next test.
  globalThis.fetch = networkFetch;
});

/** The client in an app that has just been opened. */
const openApp = async (stage = 'staging') => {
  // The requires below must follow this reset. Imports at the top of the file would share one
  // client and one waiting list among the tests.
  jest.resetModules();
  const { buildConfiguration }: typeof import('shell/buildConfiguration') = require('shell/buildConfiguration');
  // Set before the modules below are loaded, since a module may read the stage just once, as it
  // loads.
  buildConfiguration.RELEASE_STAGE = stage;
  // A phone's release has no stand-ins for what the native part lacks.
  jest.replaceProperty(require('react-native').Platform, 'OS', 'web');
  const { createTestStore }: typeof import('@/testing/createTestStore') = require('@/testing/createTestStore');
  const { provideStore }: typeof import('@/boot/getStore') = require('@/boot/getStore');
  const tapir: typeof import('./tapir') = require('./tapir');
  const redux: typeof import('./redux') = require('./redux');
  const { TapirModule }: typeof import('shell/modules/TapirModule') = require('shell/modules/TapirModule');
  const store = createTestStore();
  provideStore(() => store);
  await TapirModule?.setConfiguration({ hostname: '', forceEnabled: false });
  return { ...tapir, redux, store, TapirModule };
};

/**
 * Goes through tellTapir and not the client, so the same helper works before the client runs, when
 * messages wait, and after.
 */
const sendNumbers = ({ tellTapir }: Awaited<ReturnType<typeof openApp>>, from: number, to: number) => {
  for (let number = from; number <= to; number++) {
    tellTapir(({ eventLog }) => eventLog.send({ type: 'console', level: 'info', title: 'count', data: number }));
  }
};
/**
 * The title sorts out other console events. Order and repeats are kept, so that a comparison with
 * a range finds lost, doubled and swapped numbers alike.
 */
const numbers = () => tool.eventsOf('console').flatMap(({ title, data }) => (title === 'count' ? [data] : []));
/**
 * Both ends belong to it: from 2 to 4 makes a length of 3 and gives 2, 3, 4.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

it('keeps the newest messages until a tool is set up, and loses and doubles none when the connection drops', async () => {
  const app = await openApp();
  await app.startTapir();
  // Without an enabled configuration startTapir loads no client, so the numbers sent next have to
  // wait in tapir.ts.
  expect(app.getTapirClient()).toBeUndefined();
  // One more than the 250 that may wait: the push of 251 makes the list too long, and its oldest
  // entry, 1, is dropped.
  sendNumbers(app, 1, 251);

  const client = await app.loadTapirClient();
  await client.configuration.set({ hostname: tool.hostname });
  await until(() => numbers().length === 250);
  expect(numbers()).toEqual(range(2, 251));
  const { deviceId, sessionId } = (await client.configuration.get()) ?? {};
  expect(tool.connections).toEqual([`/?type=javascript&deviceId=${deviceId}`]);
  // A set of one: each message so far carries the session id of the configuration.
  expect(new Set(tool.messages.map((message) => message.sessionId))).toEqual(new Set([sessionId]));

  sendNumbers(app, 252, 260);
  tool.dropConnections();
  // These may find the socket closed. They then stay in its queue until the next connection opens,
  // which is tried 1000 ms after the close.
  sendNumbers(app, 261, 270);
  await untilCalm();
  sendNumbers(app, 271, 280);
  await until(() => tool.connections.length === 2);
  // The tool may count the connection before the client's socket reports that it is open, so these
  // numbers may still be queued behind the earlier ones.
  sendNumbers(app, 281, 290);
  await until(() => numbers().includes(290));
  expect(numbers()).toEqual(range(2, 290));

  // The parse error is caught as the message is received, and a name without listeners calls
  // nobody.
  tool.send('no JSON');
  tool.send({ name: '/unknown' });
  await client.configuration.set({ hostname: '' });
  sendNumbers(app, 291, 291);
  await untilCalm();
  expect(numbers()).not.toContain(291);
});

// Both stages must stay unconnected even with a host set. They differ in whether the tool is
// available at all, which shows in the store's dispatch and in what forceEnabled does.
it.each(['production', 'beta'])('connects in no %s build', async (stage) => {
  const { TapirModule, startTapir, loadTapirClient, redux, store } = await openApp(stage);
  const { dispatch } = store;
  await TapirModule?.setConfiguration({ hostname: tool.hostname });
  redux.initialize(store);
  await startTapir();
  const client = await loadTapirClient();
  await client.configuration.set({ hostname: tool.hostname });
  store.dispatch({ type: 'test', payload: undefined });
  await untilCalm();
  expect(tool.connections).toEqual([]);
  // In production initialize returns before it touches the store. In beta it wraps dispatch
  // although nothing is connected.
  expect(store.dispatch === dispatch).toBe(stage === 'production');

  // Testers of a beta build may ask for it.
  await client.configuration.set({ forceEnabled: true });
  await untilCalm();
  expect(tool.connections).toHaveLength(stage === 'beta' ? 1 : 0);
  await client.configuration.set({ hostname: '' });
});

/** An app that the tool is connected to. */
const openConnectedApp = async () => {
  const app = await openApp();
  // Must come before startTapir, which reads the configuration once and loads the client only if
  // that is enabled.
  await app.TapirModule?.setConfiguration({ hostname: tool.hostname });
  await app.startTapir();
  await until(() => tool.connections.length === 1);
  // Gives the client that startTapir has loaded, because the promise of the first load is kept.
  const client = await app.loadTapirClient();
  return { ...app, client };
};

it('sends what JSON can carry, without loops and secrets', async () => {
  const { client } = await openConnectedApp();
  const error = new Error('failed');
  // A fixed stack, as a real one names paths of the machine. It arrives as a list with one entry
  // for each line.
  error.stack = 'Error: failed\n at home';
  const action: Record<string, unknown> = {
    list: [Number.NaN, () => 1, error, Number.POSITIVE_INFINITY, Promise.resolve(), Symbol('a')],
    day: new Date(0),
    flow: { FSM: { name: 'Auth' } },
    text: '{"user":{"new_password":"Quillhaven1","name":"Sam"}}',
    url: 'https://quillhaven.test/reset?reset_token=hush&page=2',
    form: 'name=Sam&password=Quillhaven1',
    bank: { fields: [{ id: 'LOGIN', value: 'bank-name-77' }] },
    'auth.*': { 'auth.pinCode': '4829', 'auth.isPinLockEnabled': true },
  };
  // JSON.stringify throws on an object that contains itself, so the loop has to be replaced before
  // sending.
  action.self = action;
  client.eventLog.send({ type: 'redux/action', level: 'info', data: action });
  await until(() => tool.eventsOf('redux/action').length === 1);
  // Compares the whole event, so an extra field fails too. The timestamp is the one field that the
  // sender did not give.
  expect(tool.eventsOf('redux/action')[0]).toEqual({
    type: 'redux/action',
    level: 'info',
    timestamp: expect.any(Number),
    data: {
      list: ['<NaN>', '<function>', ['Error: failed', ' at home'], '<Infinity>', '<Promise>', '<Symbol>'],
      day: '1970-01-01T00:00:00.000Z',
      flow: { FSM: '<redacted>' },
      text: '{"user":{"new_password":"<redacted>","name":"Sam"}}',
      url: 'https://quillhaven.test/reset?reset_token=<redacted>&page=2',
      form: 'name=Sam&password=<redacted>',
      bank: { fields: '<redacted>' },
      'auth.*': { 'auth.pinCode': '<redacted>', 'auth.isPinLockEnabled': true },
      self: '<circular>',
    },
  });
});

it('records each request once, and changes nothing in it', async () => {
  const sent: unknown[] = [];
  // In place before the client starts, so that this function is the network beneath whatever the
  // client does with fetch.
  globalThis.fetch = async (...request) => {
    sent.push(request);
    if (String(request[0]).includes('/lost')) throw new Error('no network');
    return new Response('{"token":"hush","page":2}', { status: 201, headers: { 'Set-Cookie': 'a=b' } });
  };
  const { client } = await openConnectedApp();
  // Setting the same host again must not make the client record twice; the count of two requests
  // below would show it.
  await client.configuration.set({ hostname: tool.hostname });

  const options: RequestInit = {
    method: 'POST',
    headers: [
      ['Accept', 'a'],
      ['Accept', 'b'],
      ['Authorization', 'Bearer hush'],
    ],
    body: '{"password":"Quillhaven1"}',
  };
  const response = await fetch('https://quillhaven.test/login', options);
  // A response's body can be read only once. This read fails if the client used up the app's own
  // response for its report.
  expect(await response.json()).toEqual({ token: 'hush', page: 2 });
  // A request to the tool itself is not recorded: three calls are made, but only two appear as
  // events.
  await fetch(`http://${tool.hostname}/status`);
  await expect(fetch('https://quillhaven.test/lost?login_token=hush')).rejects.toThrow('no network');
  expect(sent[0]).toEqual(['https://quillhaven.test/login', options]);

  await until(() => tool.eventsOf('http/response').length === 2);
  const [request, lostRequest] = tool.eventsOf('http/request').map(({ data }) => data);
  const [reply, lostReply] = tool.eventsOf('http/response').map(({ data }) => data);
  // A header given twice becomes a list, and secrets are blanked in the report alone: the network
  // got the original options.
  expect(request).toMatchObject({
    url: 'https://quillhaven.test/login',
    parameters: {
      method: 'POST',
      headers: { Accept: ['a', 'b'], Authorization: '<redacted>' },
      body: '{"password":"<redacted>"}',
    },
  });
  expect(reply).toMatchObject({
    id: (request as { id: string }).id,
    parameters: { status: 201, data: '{"token":"<redacted>","page":2}', headers: { 'set-cookie': '<redacted>' } },
  });
  // A request that fails without a response is still answered in the log, with status 0 and the id
  // of its request.
  expect(lostReply).toMatchObject({ id: (lostRequest as { id: string }).id, parameters: { status: 0 } });
  expect(tool.eventsOf('http/request')).toHaveLength(2);
  const { reports }: typeof import('shell/reports') = require('shell/reports');
  // The word was in a request header, a response body and an address, so this covers all three, in
  // the messages and in the native reports.
  expect(JSON.stringify([reports, tool.messages])).not.toContain('hush');
});

it('reports each action of the store once', async () => {
  const { redux, store } = await openConnectedApp();
  redux.initialize(store, (action) => action && [{ ...action, payload: 'short' }]);
  // Does nothing, since the store's dispatch is by now the monitored one. A second wrapper would
  // report each action twice.
  redux.initialize(store);
  store.dispatch({ type: 'long', payload: 'long' });
  // The second argument is missing from the report because the transformer returns a list of one,
  // which is sent as its single element.
  Reflect.apply(store.dispatch, store, [{ type: 'two' }, 'arguments']);
  await until(() => tool.eventsOf('redux/action').length > 1);
  expect(tool.eventsOf('redux/action').map(({ title, data }) => [title, data])).toEqual([
    ['long', { type: 'long', payload: 'short' }],
    ['two', { type: 'two', payload: 'short' }],
  ]);
});

it('answers what the tool asks for', async () => {
  await openConnectedApp();
  // Each clearing is answered with a dump as well, so one request for a dump and two clearings
  // make three dumps; the deep links are the fourth answer.
  for (const name of ['/apollo/getCacheDump', '/apollo/clearCache', '/apollo/clearCache', '/deeplinks/dump']) {
    tool.send({ name });
  }
  await until(() => tool.messages.filter(({ name }) => name !== '/eventLog/send').length === 4);
  const answers = (name: string) => tool.messages.filter((message) => message.name === name).map(({ data }) => data);
  expect(answers('/apollo/cacheDump')).toEqual(Array(3).fill({ cache: expect.anything() }));
  const [{ deepLinks }] = answers('/deeplinks/dump');
  expect(deepLinks).toContainEqual({ settings: { BASIC: 'quillhaven-app://open/settings' } });
});

it('measures timers and hands them what they were given', async () => {
  const { client } = await openConnectedApp();
  // Kept by hand, because afterEach puts back only fetch.
  const startTimer = globalThis.setTimeout;
  await client.start({ settimeout: true });
  // A delay of 5 is above the limit of 1, so this timer takes the measured path, where the wrapper
  // itself must pass on 1 and 'two'.
  const values = await new Promise((resolve) => setTimeout((...given: unknown[]) => resolve(given), 5, 1, 'two'));
  globalThis.setTimeout = startTimer;
  expect(values).toEqual([1, 'two']);
  const { reports }: typeof import('shell/reports') = require('shell/reports');
  // The promise resolves inside the callback, but the code after the await runs only once the
  // wrapper has also stopped its measurement.
  const measured = reports.filter(({ values: [stopwatch] }) => stopwatch === 'setTimeout');
  expect(measured.map(({ operation }) => operation)).toContain('TapirModule.stop');
});
