/*
 * Follows links through parsing, migration, checks and routing, and looks at what a member would
 * then see: a screen, an alert or nothing. `enter` provides the store and the front container
 * before each test, and tests that need another state replace it. `outcome` reads the open dialog
 * and the faked navigation, while `events` reads the mocked analytics, so a refusal can be checked
 * by both its alert and its reason. Later tests turn to migrated links, to links that wait until
 * the app is ready, and to links from outside, which may open fewer pages.
 */
import { currentDialog } from 'shell/dialogs/dialogs';
import { Navigation } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore, provideStore } from '@/boot/getStore';
import { createTestStore } from '@/testing/createTestStore';
import {
  GENERIC_DEEP_LINKABLE_SCREEN_KEYS,
  getMigratedDeepLinkUri,
  hasDeferredCreditScoreDeepLink,
  parseDeepLink,
  routeDeepLink,
  routeOrDeferDeepLink,
  setReadyToRouteDeepLinks,
  validateDeepLink,
} from '.';
import { createGenericDeepLinkVariantsForScreen, createStateBasedTestableVariantsForScreen } from './testableVariants';

jest.mock('@/analytics/legacy', () => ({ trackLegacyAmplitudeEvent: jest.fn() }));

fakeNavigation();

const APP = 'quillhaven-app://open';

/** The member looks at a screen in "container", and may have a credit score. */
const enter = ({ creditScore }: { creditScore?: number } = {}) => {
  jest.spyOn(Navigation, 'getFrontContainerId').mockReturnValue('container');
  // The first store only lends its state. The store that the tests use is made of a copy in which
  // the credit profile is replaced.
  const store = createTestStore({ navigation: { containerId: 'container' } });
  const state = store.getState();
  // Without an argument the score is undefined, which is why `/creditreport` is refused as
  // ineligible below.
  const profiles = { ...state.identity.profiles, tu_credit_report_profile: { vantage_score_3: creditScore } };
  provideStore(() => createTestStore({ ...state, identity: { profiles } } as Parameters<typeof createTestStore>[0]));
};

/**
 * Keeps the second argument of each call, so the tests compare an event's details and not its
 * name.
 */
const events = () => jest.mocked(trackLegacyAmplitudeEvent).mock.calls.map(([, details]) => details);

/** What the member sees after following a link. */
const outcome = () => {
  const dialog = currentDialog();
  if (dialog) return `alert: ${dialog.dialog.title}`;
  // Gives the first call of the first function in this order that was called. How often something
  // opened has to be checked on `Navigation` itself.
  for (const name of ['push', 'present', 'showWebView', 'switchToTab'] as const) {
    const call = jest.mocked(Navigation[name]).mock.calls[0];
    if (call) return { [name]: call };
  }
  return 'nothing';
};

beforeEach(() => {
  jest.mocked(trackLegacyAmplitudeEvent).mockClear();
  enter();
});
// `outcome` looks at the dialog first, so an alert left open would be taken for the result of the
// next test.
afterEach(() => currentDialog()?.answer(undefined));

/**
 * Other options of the screen may differ, but `passProps` has to match as a whole. That is how the
 * row with `utm=b` shows that unknown values of the query are dropped.
 */
const pushed = (route: string, passProps = {}) => ({
  push: [
    'container',
    expect.objectContaining({ route, passProps, topBar: expect.objectContaining({ hideBackButton: false }) }),
  ],
});
const selected = (index: number, passProps = {}) => ({
  switchToTab: [
    { index, popToRoot: true },
    { ...passProps, lastSwitchToTabTimestamp: expect.any(Number) },
  ],
});

// `/transactions/food` takes two steps: the migration makes it `/transactions?category=FOOD`, and
// the alias `transactions` then leads to `transactionsscreen`. In the row with a backslash, the
// screen gets the address as it was parsed, with `bank.test` in the path and not as the host.
it.each([
  ['/settings', pushed('settings')],
  ['/SETTINGS', pushed('settings')],
  ['/credit-score-tip?tipKey=a&utm=b', pushed('credit-score-tip', { tipKey: 'a' })],
  ['/transactions/food', pushed('transactionsscreen', { category: 'FOOD' })],
  ['/accounts', selected(3)],
  ['/credit?currentSegmentKey=credit-score-history', selected(1, { currentSegmentKey: 'credit-score-history' })],
  [
    '/credit-score',
    selected(1, { currentSegmentKey: 'credit-score-profile', shouldForceRefreshCreditScoreProfile: true }),
  ],
  ['/rewards?x=1', selected(4)],
  [
    '/my-wallet/identification-failed',
    { present: ['container', expect.objectContaining({ route: 'my-wallet/identification-failed' })] },
  ],
  ['/webviewscreen?url=https://bank.test/', pushed('webviewscreen', { url: 'https://bank.test/' })],
  [
    '/webviewscreen?url=https://www.quillhaven.example\\@bank.test/',
    pushed('webviewscreen', { url: 'https://www.quillhaven.example/@bank.test/' }),
  ],
  ['', 'nothing'],
  ['/webview?url=https://bank.test/', 'nothing'],
  ['/webview?url=javascript://www.quillhaven.example/%250aalert(1)', 'nothing'],
])('%s opens its place', async (path, expected) => {
  // True doesn't mean that a screen opened: both `/webview` rows return it and show nothing.
  expect(routeDeepLink(APP + path)).toBe(path !== '');
  expect(outcome()).toEqual(expected);
});

// `constructor` and `__proto__` exist on every plain object, so looking up a screen by name must
// not find them. `Food` fails because only the listed spellings of a category count, and a
// category named twice is no single accepted value.
it.each([
  ['/', 'unsupported_path'],
  ['/nowhere', 'unsupported_path'],
  ['/constructor', 'unsupported_path'],
  ['/__proto__', 'unsupported_path'],
  ['/onboarding/sign-in', 'blocklisted'],
  ['/credit-score-tip', 'invalid_props'],
  ['/transactions?category=Food', 'invalid_props'],
  ['/transactions?category=FOOD&category=FEES', 'invalid_props'],
  ['/webviewscreen?url=javascript:alert(1)', 'invalid_props'],
  ['/creditreport', 'ineligible'],
  ['/bills', 'ineligible'],
  ['/content-search', 'ineligible'],
  ['/developermenuscreen', 'ineligible'],
  ['/DeveloperMenuScreen', 'ineligible'],
  ['/EnvConfigurationScreen', 'ineligible'],
  ['/transferList', 'unknown'],
])('%s is refused with one alert', (path, errorType) => {
  expect(routeDeepLink(APP + path)).toBe(false);
  expect(outcome()).toBe('alert: Oops, something went wrong.');
  expect(events()).toContainEqual({ deepLink: APP + path, errorType });
});

it('opens a tab on top of a modal, which stays', () => {
  // Without the modal the same link switches to tab 1, as in the table above.
  jest.spyOn(Navigation, 'isModal').mockReturnValueOnce(true);
  expect(routeDeepLink(`${APP}/credit?currentSegmentKey=credit-score-history`)).toBe(true);
  expect(outcome()).toEqual(pushed('credit', { currentSegmentKey: 'credit-score-history' }));
});

it('lets a member with a credit score see the report', () => {
  enter({ creditScore: 700 });
  expect(routeDeepLink(`${APP}/credit-report`)).toBe(true);
  expect(outcome()).toEqual(pushed('creditreport'));
});

it('ignores what is no link, and asks without telling anybody', () => {
  for (const text of ['', 'credit', 'http://[']) expect(routeDeepLink(text)).toBe(false);
  expect(validateDeepLink(parseDeepLink(`${APP}/nowhere`))).toBe(false);
  expect(validateDeepLink(parseDeepLink('https://www.quillhaven.example/settings'))).toBe(true);
  expect([outcome(), events()]).toEqual(['nothing', []]);
});

it('keeps the token of an e-mail link out of the events', () => {
  routeDeepLink(`${APP}/email-verification?verify_token=secret`);
  // Shows that an event was recorded at all; otherwise the next check would also pass on an empty
  // list.
  expect(JSON.stringify(events())).toContain('email-verification');
  expect(JSON.stringify(events())).not.toContain('secret');
});

// Paths are compared whole and by letter case, so `/rewards/all-cards` and `/transactions/Food`
// stay as they are. Query and fragment survive the move, except that the new link's own values
// win: `category=c` becomes `category=GROCERIES`.
it.each([
  ['/maximize?x=1', '/market?x=1'],
  ['/rewards/all-cards', '/rewards/all-cards'],
  ['/homeownership/profile#top', '/net-worth#top'],
  ['/transactions/groceries?a=b&category=c', '/transactions?a=b&category=GROCERIES'],
  ['/transactions/Food', '/transactions/Food'],
  ['/market/banking?categoryIdentifier=cd-rates&x=1', '/market/banking-all-offers?x=1&categoryIdentifier=cd-rates'],
  ['/market/banking?categoryIdentifier=gold', '/market/banking?categoryIdentifier=gold'],
  ['/article-screen?url=https%3A%2F%2Fa.test', '/webview?url=https%3A%2F%2Fa.test'],
])('%s is now %s', (old, current) => {
  expect(getMigratedDeepLinkUri(APP + old, getStore().getState())).toBe(APP + current);
  expect(events()).toEqual(old === current ? [] : [{ originalUri: APP + old }]);
});

it('holds the newest link until the app is ready, and follows it once', () => {
  const deferred = () => getStore().getState().deeplinks.uri;
  routeOrDeferDeepLink({ uri: `${APP}/settings` });
  // Counts as a credit link despite its capitals and its query, and takes the place of the link to
  // the settings.
  routeOrDeferDeepLink({ uri: `${APP}/CreditReport?x` });
  expect(hasDeferredCreditScoreDeepLink(getStore().getState())).toBe(true);
  routeOrDeferDeepLink({ uri: `${APP}/support` });
  expect(hasDeferredCreditScoreDeepLink(getStore().getState())).toBe(false);
  expect(outcome()).toBe('nothing');

  setReadyToRouteDeepLinks(true);
  expect([outcome(), deferred()]).toEqual([pushed('support'), null]);
  // The link was cleared when it was followed, so getting ready again opens nothing more.
  setReadyToRouteDeepLinks(true);
  expect(Navigation.push).toHaveBeenCalledTimes(1);

  setReadyToRouteDeepLinks(false);
  routeOrDeferDeepLink({ uri: 'no link at all' });
  expect(hasDeferredCreditScoreDeepLink(getStore().getState())).toBe(false);
  // This link came with the store and never went through `routeOrDeferDeepLink`. It is still there
  // after the app gets ready.
  provideStore(() => createTestStore({ deeplinks: { uri: `${APP}/support` } }));
  setReadyToRouteDeepLinks(true);
  expect(deferred()).toBe(`${APP}/support`);
});

// `bank.test` opened by way of `routeDeepLink` above, but not here. In the last row `%25252F`
// decodes step by step to `%252F`, `%2F` and `/`. Likewise `%2525%32%44` ends as a hyphen, and the
// line break from `%25250A` is removed before the name is compared.
it.each([
  ['https://bank.test/', false],
  ['https://www.quillhaven.example/help?saved=100%25', true],
  // Signs in whoever has sent the link.
  ['https://www.quillhaven.example/home/token-signin?token=1', false],
  ['https://me@www.quillhaven.example\\.\\home//%74oken%252DSign\tIn;x?token=1', false],
  ['https://www.quillhaven.example/go?to=%25252Fhome%25252Ftoken%25250A%2525%32%44signin', false],
])('opens %s for a link that may come from anybody: %s', (url, isOpened) => {
  setReadyToRouteDeepLinks(true);
  routeOrDeferDeepLink({ uri: `${APP}/webviewscreen?url=${encodeURIComponent(url)}` });
  expect(events()[0]).toMatchObject(isOpened ? {} : { errorType: 'invalid_props' });
  expect(Navigation.push).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

// With `%3` repeated, the final 1 completes the last code, and its result completes the one
// before: `%3%31` becomes `%31`, then `1`. Decoding has to work through such a chain in one pass,
// not start over for each code.
it.each([
  ['addresses, each in another', '?a='],
  ['one name again and again', 'a=1&'],
  ['codes that end in others', '%3'],
])('is not held up by a stranger who fills a link with %s', (_, part) => {
  setReadyToRouteDeepLinks(true);
  const url = encodeURIComponent(`https://www.quillhaven.example/?${part.repeat(40_000)}1&token=2`);
  routeOrDeferDeepLink({ uri: `${APP}/webviewscreen?url=${url}` });
  expect(Navigation.push).toHaveBeenCalledTimes(1);
});

it('offers developers example links that work', () => {
  const links = GENERIC_DEEP_LINKABLE_SCREEN_KEYS.flatMap((key) =>
    Object.values(createGenericDeepLinkVariantsForScreen(key)).flatMap((variants) => Object.entries(variants)),
  );
  // A `BASIC` link carries no values, so screens that require some would refuse it. The other
  // examples may fail only because of the member's state.
  for (const [label, uri] of links) {
    if (label !== 'BASIC')
      validateDeepLink(parseDeepLink(uri), ({ errorType }) => expect(errorType).toBe('ineligible'));
  }
  expect(createGenericDeepLinkVariantsForScreen('cash-flow').ZodeDazu).toEqual({ BASIC: `${APP}/ZodeDazu` });
  // An empty object means that the screen takes examples from the state but this state has none;
  // null means that it has no such examples.
  expect(createStateBasedTestableVariantsForScreen(getStore().getState(), 'credit-score-tradeline')).toEqual({
    'credit-score-tradeline': {},
  });
  expect(createStateBasedTestableVariantsForScreen(getStore().getState(), 'settings')).toBeNull();
});
