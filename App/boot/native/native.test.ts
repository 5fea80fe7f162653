/*
 * Exercises the native wrappers, with the upper layers replaced by functions that write analytics
 * calls into one list. The event tests send native events to a listener registered once for their
 * group and compare that list. They share the navigation id and depend on their order: the first
 * test sets it, the second relies on it. The remaining tests call the wrappers directly.
 */
import { QHDevice as phone } from 'shell/modules/QHDevice';
import { sendNativeEvent } from 'shell/nativeEvents';
import { provideUpperLayers } from '@/boot/upperLayers';
import { QHCore, QHCrypto, QHDeepLink, QHDevice } from '.';

/**
 * Emptied in place before each test, because the fakes below hold on to this very array.
 */
const tracked: unknown[][] = [];
/**
 * What the fake getState answers from. It is not reset between tests.
 */
const state: Record<string, unknown> = {};

const START_EVENT = { eventName: 'Perf.TimeToInteraction' };
provideUpperLayers({
  analytics: {
    track: async (...event: unknown[]) => {
      tracked.push(event);
    },
    getState: (key: string) => state[key],
  },
  LEGACY_AMPLITUDE_EVENT_CONFIGS: { PERF: { TIME_TO_INTERACTION: START_EVENT } },
  trackLegacyEvent: (eventName: string, data: object) => tracked.push(['legacy', eventName, data]),
  trackLegacyAmplitudeEvent: (event: object, data: object) => tracked.push(['amplitude', event, data]),
} as never);

beforeEach(() => {
  tracked.length = 0;
});

describe('events of the phone', () => {
  QHCore.registerNativeAnalyticsEventListener();
  const sendUtm = (data: Record<string, string>) =>
    sendNativeEvent('NATIVE_ANALYTICS_EVENT', { eventName: 'UTM_DATA_RECEIVED_EVENT', data });

  it('tell once where the member came from, as soon as there is a navigation id', () => {
    // Without a source there is nothing to tell, so this one must not leave an event behind.
    sendUtm({});
    sendUtm({ utmSource: 'letter' });
    // The same source again: only one event may come out of the two.
    sendUtm({ utmSource: 'letter' });
    expect(tracked).toEqual([]);

    state.navigation_id = 'n1';
    QHCore.flushQueuedAnalyticsEventsThatRequireNavigationId();
    // The second flush must add nothing, since the first has emptied the queue.
    QHCore.flushQueuedAnalyticsEventsThatRequireNavigationId();
    expect(tracked).toEqual([['traffic_source_identified', { utm_source: 'letter', navigation_id: 'n1' }]]);
  });

  it('are passed on to the data warehouse with what they say of the campaign', () => {
    const data = { utmSource: 'friend', pageUrl: '/' };
    // The navigation id is still 'n1' from the test before, so the traffic source is told at once,
    // without a flush.
    sendNativeEvent('NATIVE_ANALYTICS_EVENT', { eventName: 'PAGE_VIEW_EVENT', data, timestamp: 5 });
    expect(tracked).toEqual([
      ['traffic_source_identified', { utm_source: 'friend', navigation_id: 'n1' }],
      ['legacy', 'PAGE_VIEW_EVENT', data],
    ]);
  });

  it('give the time of the start, with what the script measured', () => {
    // The script's 120 must win over the 1 that the phone sends for the same property.
    QHCore.injectTimeToInteractEventProps({ accessTokenRefresh: 120, wasUserDataFetched: true });
    sendNativeEvent('NATIVE_ANALYTICS_EVENT', {
      amplitudeEventPath: 'PERF.TIME_TO_INTERACTION',
      data: { totalDuration: 900, accessTokenRefresh: 1 },
    });
    // The data's camel case names become snake case here, while the legacy event below keeps them.
    // A js_load nobody gave counts as 0.
    const timings = { total_duration: 900, access_token_refresh: 120, was_user_data_fetched: true, js_load: 0 };
    expect(tracked).toEqual([
      ['app_became_interactive', { additional_attributes: expect.objectContaining(timings) }],
      ['amplitude', START_EVENT, { totalDuration: 900, accessTokenRefresh: 120, wasUserDataFetched: true }],
    ]);
  });
});

it('keeps the first handler of a deep link, and knows which links are ours', () => {
  const opened: string[] = [];
  QHDeepLink.register({ DEEP_LINK_FIRED: ({ uri }) => opened.push(`first ${uri}`) });
  QHDeepLink.register({ DEEP_LINK_FIRED: ({ uri }) => opened.push(`second ${uri}`) });

  const answers: boolean[] = [];
  QHDeepLink.route('quillhaven-app://open/credit', (wasRouted) => answers.push(wasRouted));
  QHDeepLink.route('https://example.com', (wasRouted) => answers.push(wasRouted));
  // The callback has answered by now without an await, so route must call back synchronously here.
  expect(answers).toEqual([true, false]);
  expect(opened).toEqual(['first quillhaven-app://open/credit']);
});

it('asks the phone for its memory at most every two seconds', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(phone, 'getCurrentMemoryUsage');
  await QHDevice.getCurrentMemoryUsage();
  await QHDevice.getCurrentMemoryUsage();
  expect(ask).toHaveBeenCalledTimes(1);
  // Exactly 2000 ms is enough: a reading counts as fresh only while its age is below that.
  jest.advanceTimersByTime(2000);
  await QHDevice.getCurrentMemoryUsage();
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

it('keeps secrets by key, texts only, and passes failures on', async () => {
  await QHCrypto.store('auth', { value: '{"pinCode":"1234"}' });
  expect(await QHCrypto.fetch('auth')).toEqual({ value: '{"pinCode":"1234"}' });
  // The cast gets a number past the type check, so that the refusal at run time is what is tested.
  await expect(QHCrypto.store('auth', { value: 5 } as never)).rejects.toThrow('"value" is not a text');
  await QHCrypto.eraseAll();
  expect(await QHCrypto.fetch('auth')).toEqual({});
  // The start of the well-known SHA-256 digest of "abc", in hexadecimal.
  expect(await QHCrypto.sha256('abc')).toMatch(/^ba7816bf/);
});

it('names itself to the servers', () => {
  expect(QHDevice.defaultUserAgent()).toMatch(/^Quillhaven\/9\.15\.0 \(ios; \S+; en\)$/);
  expect(QHCore.BUILD_NUMBER).toBe('dev');
});
