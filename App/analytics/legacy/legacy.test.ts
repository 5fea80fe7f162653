/*
 * Runs legacy tracking from the call or the dispatched action down to what the native side is
 * handed, using a test store with both legacy middlewares. A test acts, waits through sent() until
 * pending work is done, and then reads the recorded reports. Reports and the calls of two spies
 * are emptied before each test, but the store and the current page are shared by the whole file.
 * Order therefore matters: the first test expects the starting route and event_id 1.
 */
import { authenticateWithGoogle, signin } from 'auth-tools/actions';
import type { RequestMeta } from 'auth-tools/core';
import { QHDevice } from 'shell/modules/QHDevice';
import { reports } from 'shell/reports';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { legacyAnalyticsEventMiddleware } from '@/assembly/store/middlewares/legacyAnalyticsEvents';
import { provideStore } from '@/boot/getStore';
import { setUpLogging } from '@/boot/logging/setUpLogging';
import { getPageviewId, getUrl } from '@/sdk/pageView';
import { screenTransitioned } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import {
  generateApplyLink,
  legacyAnalyticsRequestMiddleware,
  trackLegacyAmplitudeEvent,
  trackLegacyCCImpression,
  trackLegacyEvent,
} from '.';

const { AUTH, CREDIT_CARDS, DWH, PERF } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

/**
 * The first test sees this score of 700 as the category "good".
 */
const profiles = { tu_credit_report_profile: { vantage_score_3: 700 } };
const store = createTestStore({ identity: { profiles } }, [
  legacyAnalyticsRequestMiddleware,
  legacyAnalyticsEventMiddleware,
]);
// Tracking functions take the store from getStore, so it must be provided before any of them runs.
provideStore(() => store);
setUpLogging();
/**
 * Keeps these events from being sent and lets them be counted apart from those for Amplitude.
 */
const track = jest.spyOn(analytics, 'track').mockResolvedValue(undefined);
for (const level of ['log', 'info', 'debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockReturnValue();

const reportsOf = (operation: string) => reports.filter((report) => report.operation === operation);
/** What Amplitude got: name and properties. */
const sent = async () => {
  // Sending goes on after the tracking call has returned, so reading the reports at once could
  // miss events.
  await untilCalm();
  return reportsOf('QHAmplitude.trackEvent').map(({ values }) => values as [string, Record<string, unknown>]);
};

beforeEach(() => {
  // An imported binding can't be reassigned, so the array is emptied in place.
  reports.length = 0;
  track.mockClear();
  jest.mocked(console.warn).mockClear();
});

it('sends an event of the tree under its name, with what it may say and what all events say', async () => {
  // The wrong authType is sent with a warning, while the password is left out without one.
  trackLegacyAmplitudeEvent(AUTH.BUTTON_PRESSED, { authType: 'sms', authProvider: 'GOOGLE', password: 'secret' });
  const [[name, props]] = await sent();
  // An event of the tree gets a suffix after its name; PAGE_VIEW_EVENT in the next test has none.
  expect(name).toBe('Auth.ButtonPressed:FERNLEDGER');
  expect(props).toMatchObject({
    authType: 'sms',
    authProvider: 'GOOGLE',
    currentRoute: 'app-bootstrap',
    totalSystemMemoryMb: 4096,
    creditScoreCategory: 'good',
    event_id: 1,
    url: 'fernledger://',
    referrer: null,
    platform: 'ios',
  });
  expect(JSON.stringify(props)).not.toContain('secret');
  // The first three are reserved names, and mobileDetailsHeader goes with warehouse events, as a
  // later test shows.
  for (const field of ['appName', 'formName', 'additionalData', 'mobileDetailsHeader'])
    expect(props).not.toHaveProperty(field);
  // The message is the second argument of each console call. The allowed values are joined by
  // commas because the list is put into a template string.
  expect(jest.mocked(console.warn).mock.calls.map(([, message]) => message)).toEqual([
    'Auth.ButtonPressed has a wrong "authType", expected: email,google,apple',
  ]);
});

it('makes a page view of each screen, and the event of its own', async () => {
  const show = (route: string, more?: object) =>
    store.dispatch(screenTransitioned(route, { screenId: route, containerId: 'tab', ...more }));
  show('home');
  const first = getPageviewId();
  show('market/credit-card-offer-details', { originFeedCardId: 7 });
  expect(getPageviewId()).not.toBe(first);
  // The originFeedCardId of 7 comes back as a parameter of the page's address.
  expect(getUrl()).toBe('fernledger://market/credit-card-offer-details?qh_feed_referrer_id=7');

  const events = await sent();
  // Two screens make two page views, but only the offer details also have an event of their own.
  // Sorting leaves the order of sending out of the check.
  expect(events.map(([name]) => name).sort()).toEqual([
    'Market.OfferDetails.ViewedPage:FERNLEDGER',
    'PAGE_VIEW_EVENT',
    'PAGE_VIEW_EVENT',
  ]);
  // The filter keeps the order of sending, so index 1 is the page view of the second screen.
  const [, pageView] = events.filter(([name]) => name === 'PAGE_VIEW_EVENT')[1];
  expect(pageView).toMatchObject({
    pageViewId: getPageviewId(),
    referrer: 'fernledger://home',
    eventData: { prevRoute: 'home', timePrevRouteShown: expect.any(Number), usedNativeMemoryMb: 180 },
  });
});

it('reports a failed request without what its address holds', async () => {
  // The token must vanish from all that is reported, while the harmless app=1 should survive.
  const resp = {
    err: { code: 'ENETWORK' },
    resp: { url: 'https://id.test/login?token=secret&app=1', method: 'POST', statusCode: 503 },
  };
  const meta = {
    asyncType: 'fail',
    actionName: 'signin',
    requestStartTime: 1,
    requestDuration: 5,
    resp,
  } as RequestMeta;
  store.dispatch(signin.fail({ payload: {}, meta }));

  const [[, event]] = track.mock.calls;
  // A single call shows that logging the failure doesn't track it a second time.
  expect(track.mock.calls).toEqual([['network_request_error_occurred', expect.anything()]]);
  expect(event).toMatchObject({
    error_code: 'ENETWORK',
    additional_attributes: { http_method: 'post', is_recoverable: true },
  });
  const events = await sent();
  expect(events.map(([name]) => name).sort()).toEqual(['Auth.Error:FERNLEDGER', 'RequestError:FERNLEDGER']);
  // The sort above worked on a mapped copy, so index 0 is still the event sent first.
  expect(events[0][1].requestUrl).toBe('https://id.test/login?token=REDACTED&app=1');
  expect(JSON.stringify([event, events, reports])).not.toContain('secret');
});

// An account created a second after the request began was made by it, and one created a second
// before was there already.
it.each([
  ['a new account', 1000, 'Auth.Register:FERNLEDGER'],
  ['an old account', -1000, 'Auth.SignIn:FERNLEDGER'],
])('tells a sign-in with Google to %s', async (_, createdAfter, name) => {
  const requestStartTime = Date.now();
  const identity = { id: '1', profiles, created_at: new Date(requestStartTime + createdAfter).toISOString() };
  // Without a start time isNewMember counts from a minute ago, and the account that is one second
  // older would pass for new.
  store.dispatch(authenticateWithGoogle.success({ payload: { identity }, meta: { requestStartTime } }));
  expect((await sent()).map(([sentName]) => sentName)).toEqual([name]);
});

it('ties an apply link to the impression of its offer and to the page', async () => {
  store.dispatch(screenTransitioned('market/main', { screenId: 'market', containerId: 'tab' }));
  // The empty cta.link gives way to applyLink. The value "theirs", here and in cta_type below,
  // must lose to the app's own.
  const offer = { id: 7, slug: 'gold', cta: { link: '' }, applyLink: 'https://apply.test/?offer=7&url=theirs' };
  const impressionId = trackLegacyCCImpression(offer, { category: 'Travel' });
  const link = new URL(generateApplyLink(offer, impressionId, { cta_type: 'theirs', position: 2 }));
  // The offer comes from the link and the position from the params; both stay, as no parameter of
  // the app's own has these names.
  expect(Object.fromEntries(link.searchParams)).toMatchObject({
    offer: '7',
    position: '2',
    cta_type: 'apply_now_button',
    clickHeader_productSlug: 'gold',
    product_impression_id: impressionId,
    header_pageViewId: getPageviewId(),
    url: 'fernledger://market/main',
  });
  const impression = (await sent()).find(([name]) => name === 'CC_IMPRESSION_EVENT')?.[1];
  // The given category replaces the default "Credit Card", while productLocation keeps its default
  // "body".
  expect(impression?.impressionHeader).toEqual({
    impressionId,
    productId: 7,
    productSlug: 'gold',
    productLocation: 'body',
    category: 'Travel',
  });
});

it('keeps the time of an event that the phone recorded', async () => {
  trackLegacyEvent('PAGE_VIEW_EVENT', {}, 1234);
  trackLegacyEvent('SESSION_START_EVENT', {});
  const events = await sent();
  // Of the two events only the page view gets to Amplitude.
  expect(events).toHaveLength(1);
  expect(events[0][1].mobileDetailsHeader).toMatchObject({ occurrenceTimestamp: 1234, platform: 'IOS' });
});

it('never tracks an error of tracking', async () => {
  // Nothing at all, a whole category, and a warehouse event handed to the wrong function: each
  // ends in one crash report, and none throws.
  trackLegacyAmplitudeEvent(undefined as never);
  trackLegacyAmplitudeEvent(PERF as never);
  trackLegacyAmplitudeEvent(DWH['Client side'].PAGE_VIEW_EVENT);
  expect(await sent()).toEqual([]);
  expect(reportsOf('QHCrashReporter.notify')).toHaveLength(3);
  expect(track).not.toHaveBeenCalled();

  // readMemoryUsage turns this rejection into an empty object, so the event must still go out.
  jest.spyOn(QHDevice, 'getCurrentMemoryUsage').mockRejectedValue(new Error('no memory'));
  // The spy still calls the real clock while its argument is worked out; from then on time stands
  // still five seconds ahead.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  trackLegacyAmplitudeEvent(CREDIT_CARDS.UNDO_I_ALREADY_HAVE_THIS_CARD);
  expect((await sent()).map(([name]) => name)).toEqual(['CreditCards.UndoIAlreadyHaveThisCard:FERNLEDGER']);
});
