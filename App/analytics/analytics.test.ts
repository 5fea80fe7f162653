/*
 * Tests the way of an event from `analytics.track` through the queue to the server, with `fetch`
 * replaced and the clock faked. Each request is recorded in `requests`, and `answer` decides how
 * the server responds. The `analytics` object and its queue live on through all tests, so each
 * test begins by letting leftovers go out. The last group drives a queue of its own, without the
 * network.
 */
import { cookies } from 'shell/cookies';
import { sendNativeEvent } from 'shell/nativeEvents';
import { provideStore } from '@/boot/getStore';
import { environment } from '@/constants/environment';
import { networkStatusChanged } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { analytics } from '.';
import { createEventQueue } from './createEventQueue';

/**
 * Tracking reads the network state from the provided store, so the offline test can change it by
 * dispatching here.
 */
const store = createTestStore();
provideStore(() => store);

interface Message {
  type: string;
  payload: { frame: Record<string, unknown> } & Record<string, unknown>;
}

/** The messages of each request. */
const requests: Message[][] = [];
/**
 * Looked up at each request, so a test can let the server fail first and recover later.
 */
let answer: (messages: Message[]) => Response | Promise<Response>;

const accept = () => new Response(JSON.stringify({ data: { publishMessages: { success: true } } }));
/**
 * Gives a function rather than a response, because the body of a `Response` can be read just once.
 */
const refuse = (status: number) => () => new Response('{}', { status });
/** Takes the request, and says of each message how it went. */
const judge = (statusOf: (type: string) => number) => (messages: Message[]) => {
  // One result per message, in the same order; an empty object means that the message went
  // through.
  const results = messages.map(({ type }) =>
    statusOf(type) === 200 ? {} : { error: { extensions: { response: { status: statusOf(type) } } } },
  );
  const extensions = { code: 'MULTI_STATUS_ERROR', results };
  return new Response(JSON.stringify({ data: null, errors: [{ message: 'partly', extensions }] }));
};

beforeAll(() => {
  jest.useFakeTimers();
  // Records the messages before answering, so requests that fail are counted too.
  globalThis.fetch = async (_url, options) => {
    const { messages } = JSON.parse(String(options?.body)).variables;
    requests.push(messages);
    return answer(messages);
  };
});

/**
 * The async variant also lets promises settle between timers, which sending needs, as it waits for
 * answers.
 */
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const sent = () => requests.flat().map(({ type }) => type);

// What the previous test left has 5 seconds to go out, still under that test's `answer`. The
// record is emptied after that, or those messages would be counted here.
beforeEach(async () => {
  await wait(5000);
  requests.length = 0;
  answer = accept;
});

it('sends events once, in a frame, tied to the screen on which they happened', async () => {
  analytics.setPendingNavigationSourceImpressionId('tile-1');
  analytics.track('user_navigated', {
    url: 'quillhaven-app://open/credit',
    native_legacy_url: 'fernledger://credit',
    viewport_width: 390,
    viewport_height: 844,
  });
  // Kept in a variable to check at the end that `track` doesn't write its ids into the caller's
  // object.
  const shared = { entity_name: 'score' };
  analytics.track('credit_score_page_impression', shared);
  // An `interaction_id` that the caller gives has to survive.
  analytics.track('toggle_interacted', { interaction_id: 'mine', action: 'toggle', interaction_type: 'press' });
  analytics.track('form_submitted', { form_name: 'search' });
  await wait(10_000);

  expect(requests).toHaveLength(1);
  const [navigated, impression, interaction, form] = requests[0];
  const { navigation_id } = navigated.payload;
  expect(navigation_id).toBe(analytics.getState('navigation_id'));
  expect(navigated.payload.navigation_source_impression_id).toBe('tile-1');
  expect(impression.payload).toMatchObject({ navigation_id, impression_id: expect.any(String), entity_name: 'score' });
  expect(interaction.payload).toMatchObject({ navigation_id, interaction_id: 'mine' });
  // `toEqual` also proves what is absent: a form event gets no `navigation_id`. The age of 2000
  // shows that the events went out two seconds after they happened, though the test waits for ten.
  expect(form.payload).toEqual({
    form_name: 'search',
    frame: {
      deployable_name: expect.any(String),
      deployable_environment: 'dev',
      deployable_version: '9.15.0-dev',
      event_seqno: 4,
      network_connectivity: 'UNKNOWN',
      device_id: 'device-id-under-test',
      event_occurred_msec_ago: 2000,
    },
  });
  expect(shared).toEqual({ entity_name: 'score' });
});

it('sends many events in small requests, one after the other', async () => {
  for (let index = 0; index < 120; index++) analytics.track('event', { index });
  await wait(10_000);
  expect(requests.map((messages) => messages.length)).toEqual([50, 50, 20]);
  // The indexes run on from 0 to 119 across the three requests, so the order holds between batches
  // too.
  expect(requests.flat().map(({ payload }) => payload.index)).toEqual(Array.from({ length: 120 }, (_, index) => index));
});

// The last column is what arrives once the server accepts again. A 5xx status or no answer keeps a
// message for another try, a 4xx drops it, and with a mixed answer this is decided for each
// message.
it.each([
  ['the server fails', refuse(503), ['first', 'second', 'third']],
  ['the server refuses them', refuse(400), ['third']],
  ['no answer comes', () => Promise.reject(new Error('gone')), ['first', 'second', 'third']],
  ['one of them meets a failure', judge((type) => (type === 'second' ? 502 : 200)), ['second', 'third']],
  ['one of them is refused', judge((type) => (type === 'second' ? 422 : 200)), ['third']],
])('when %s, sends with the next event what may still go through', async (_, failure, resent) => {
  answer = failure;
  analytics.track('first');
  analytics.track('second');
  await wait(60_000);
  // After a minute there has still been one try: a failed batch waits for the next event.
  expect(sent()).toEqual(['first', 'second']);

  requests.length = 0;
  answer = accept;
  analytics.track('third');
  await wait(60_000);
  // Sorted, since the order between resent and new events isn't part of the promise.
  expect(sent().sort()).toEqual(resent);
  for (const { type, payload } of requests.flat()) {
    // The age counts from the moment an event happened, not from the last try, so the first two
    // are more than a minute old.
    expect(payload.frame.event_occurred_msec_ago).toBeGreaterThan(type === 'third' ? 0 : 60_000);
  }
});

it('keeps quiet while the phone is offline, and sends everything as soon as it is back', async () => {
  store.dispatch(networkStatusChanged({ networkStatus: 'OFFLINE' }));
  // More than two batches of 50, so coming back online has to empty the queue and not just send
  // one batch.
  for (let index = 0; index < 150; index++) analytics.track('event');
  await wait(60_000);
  expect(requests).toEqual([]);

  // The store changes before the native event, so whoever hears the event already finds the phone
  // online.
  store.dispatch(networkStatusChanged({ networkStatus: 'ONLINE', networkConnectionType: 'WIFI' }));
  sendNativeEvent('networkChanged', { type: 'wifi' });
  await wait(3000);
  expect(sent()).toHaveLength(150);
  expect(requests[0][0].payload.frame.network_connectivity).toBeNull();
});

it.each([
  ['fails', refuse(503)],
  ["is behind a hotel's login page", () => new Response('<html>')],
  ['never answers', () => new Promise<Response>((_, reject) => setTimeout(reject, 10_000, new Error('timed out')))],
])('leaves a service that %s alone, and sends everything once it is back', async (_, failure) => {
  // Counts the requests under way; `mostAtOnce` shows whether two ever overlapped.
  let running = 0;
  let mostAtOnce = 0;
  answer = async () => {
    running += 1;
    mostAtOnce = Math.max(mostAtOnce, running);
    return Promise.resolve(failure()).finally(() => {
      running -= 1;
    });
  };
  for (let count = 0; count < 150; count++) analytics.track('event');
  // An hour without new events, in which the failing service gets just the first batch.
  await wait(60 * 60_000);
  const idleHour = requests.length;
  // Now an event comes every minute, but the service isn't tried for each of them: the bounds
  // below allow 13 to 29 requests for 60 events.
  for (let minute = 0; minute < 60; minute++) {
    analytics.track('event');
    await wait(60_000);
  }
  const busyHour = requests.length - idleHour;
  // A batch makes two requests.
  expect({ idleHour, mostAtOnce }).toEqual({ idleHour: 2, mostAtOnce: 1 });
  expect(busyHour).toBeGreaterThan(12);
  expect(busyHour).toBeLessThan(30);

  requests.length = 0;
  answer = accept;
  analytics.track('event');
  await wait(10 * 60_000);
  // Nothing was lost on the way: 150 + 60 + 1 = 211.
  expect(sent()).toHaveLength(211);
});

it('says whose an event is, whoever is signed in when it is sent', async () => {
  const signIn = (value: string) =>
    cookies.set(environment.IDENTITY_BASE_URL, { name: 'member_identity_assertion_token', value });
  await signIn('ada');
  analytics.track('event');
  // Lets the token of the first member be read before the second signs in.
  await wait(0);
  await signIn('bela');
  await wait(3000);
  expect(requests[0][0].payload.frame.member_identity_assertion_token).toBe('ada');
  // The cookies outlive the test, and the token would otherwise turn up in later frames.
  await cookies.clearAll();
});

// Going from inactive to background is part of the same leave, so three changes of state give two
// events.
it('tracks when the member leaves the app and returns', async () => {
  sendNativeEvent('appStateChanged', 'inactive');
  sendNativeEvent('appStateChanged', 'background');
  sendNativeEvent('appStateChanged', 'active');
  await wait(3000);
  expect(sent()).toEqual(['app_made_inactive', 'app_made_active']);
});

describe('the event queue', () => {
  // The time comes from the faked clock, so `wait` makes these events older.
  const event = (eventType: string) => ({ eventType, payload: { frame: { event_occurred_at: Date.now() } } });

  it('has after a restart what was not sent, unless it is a day old', async () => {
    const queue = createEventQueue();
    // A new queue first loads what was stored, which takes a turn; until then it hands out
    // nothing, as the restarted one shows below.
    await wait(0);
    await queue.enqueue(event('old'));
    await wait(60_000);
    await queue.enqueue(event('handed out'), event('done'), event('waiting'));
    // Takes the first three and leaves 'waiting' in the queue. The second, 'handed out', gets no
    // verdict, so it has to come back after the restart.
    const [old, , done] = await queue.dequeue(3);
    // The frame now has an age in place of the time, yet the queue must still know when 'old'
    // happened.
    old.payload.frame = { event_occurred_msec_ago: 60_000 };
    queue.onEventPublishSucceeded(done);
    // Together with the minute above this makes 'old' exactly 24 hours old, while the others lack
    // a minute and are kept.
    await wait(24 * 60 * 60_000 - 60_000);

    const restarted = createEventQueue();
    await restarted.enqueue(event('new'));
    expect(await restarted.dequeue()).toEqual([]);
    await wait(0);
    expect((await restarted.dequeue()).map(({ eventType }) => eventType)).toEqual(['handed out', 'waiting', 'new']);
  });

  it('takes no more than it can hold', async () => {
    const queue = createEventQueue();
    await wait(0);
    await queue.dequeue();
    // Events left in storage by earlier tests may have been loaded and handed out, and they take
    // up room as well, so they are subtracted from the number to add.
    const held = queue.getDiagnosticData().events.processing.length;
    await queue.enqueue(...Array.from({ length: 2097 - held }, () => event('one')));
    expect(await queue.enqueue(event('last'))).toBe(2098 - held);
    // With 2098 events held, those handed out included, these two don't get in: the length below
    // is the same as before.
    expect(await queue.enqueue(event('too many'), event('too many'))).toBe(2);
    expect(await queue.toArray()).toHaveLength(2098 - held);
  });
});
