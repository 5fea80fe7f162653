/*
 * Runs the slices together in a test store, by dispatching actions and comparing the state that
 * results. Most cases go through one helper that builds a store, dispatches in order and returns
 * the final state; those that look at the state midway hold on to a store themselves. The clock is
 * frozen, so timestamps can be compared exactly.
 */
import { requestIdentity, signin, signout, softSignout, updateEmail } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import { APP_VERSION } from '@/constants/environment';
import { createTestStore } from '@/testing/createTestStore';
import { fetchArticleSearchResults, fetchTopArticlesForCategory, getCreditProfileAlertsForDateRange } from '../actions';
import * as actions from '../actions/plain';
import type { RootState } from '../state';

const NOW = Date.parse('2026-03-01T12:00:00Z');
// The reducers call Date.now() themselves; with the fake clock it returns NOW until a test
// advances it.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/**
 * Builds a new store on each call, so no case sees what another left behind. The preloaded part
 * lets a case start from stored state, such as 5 earlier launches.
 */
const stateAfter = (preloaded: Parameters<typeof createTestStore>[0], ...dispatched: Action[]): RootState => {
  const store = createTestStore(preloaded);
  for (const action of dispatched) store.dispatch(action);
  return store.getState();
};

/**
 * Carries only what these tests need, hence the cast. The durations are in seconds: 1800 is half
 * an hour and 86,400 is a day.
 */
const signedIn = signin.success({
  payload: {
    data: { identity: { id: 'a1', email: 'ada@quillhaven.test' } },
    meta: { token_inactivity_duration: 1800, token_max_age: 86_400 },
  } as never,
  meta: { enableHeadersAndMeta: true },
});

describe('the session', () => {
  // Signing in comes first, so that there is an expiry to lose and the null checked below isn't
  // just the initial value.
  const locked = [signedIn, actions.updatePinCode('482913'), actions.setPinLockEnabled(true)];

  it('lasts as long as the service says, and longer with each identity request', () => {
    const store = createTestStore();
    store.dispatch(signedIn);
    // The reducer turns seconds into milliseconds: 1800 * 1000 = 1,800,000 and 86,400 * 1000 =
    // 86,400,000.
    expect(store.getState().auth).toMatchObject({
      accessTokenGrantedTimestamp: NOW,
      accessTokenInactivityExpiry: NOW + 1_800_000,
      accessTokenMaxExpiry: NOW + 86_400_000,
    });
    jest.advanceTimersByTime(60_000);
    store.dispatch(requestIdentity.success());
    // One minute later the inactivity limit is counted afresh: 60,000 + 1,800,000 = 1,860,000
    // after NOW. The maximum age doesn't move, so identity requests can't prolong a session
    // without end.
    expect(store.getState().auth).toMatchObject({
      accessTokenInactivityExpiry: NOW + 1_860_000,
      accessTokenMaxExpiry: NOW + 86_400_000,
    });
  });

  // The token goes in all three cases; only the lock differs. The expected PIN also tells the
  // expected switch: enabled where the PIN survives, off where it is null.
  it.each([
    { name: 'survives a session that is renewed', end: softSignout(), pinCode: '482913' },
    { name: 'goes with a sign-out', end: signout.success(), pinCode: null },
    { name: 'goes with a member who has left', end: actions.clearMemberData(), pinCode: null },
  ])('has a PIN lock that $name', ({ end, pinCode }) => {
    const { auth } = stateAfter({}, ...locked, end);
    expect(auth).toMatchObject({ accessTokenMaxExpiry: null, pinCode, isPinLockEnabled: pinCode !== null });
  });

  it('leaves the e-mail address for the next sign-in', () => {
    expect(stateAfter({}, signedIn, signout.success()).local.lastSigninEmail).toBe('ada@quillhaven.test');
    // Starts from an empty store, so the address can only come from the action's meta, not from an
    // earlier sign-in.
    const changed = updateEmail.success({ meta: { newEmail: 'bea@quillhaven.test' } });
    expect(stateAfter({}, changed).local.lastSigninEmail).toBe('bea@quillhaven.test');
  });
});

it.each([
  { name: 'the first launch ever', stored: {}, launches: 1, isUpgrade: false },
  { name: 'a version that did not remember itself', stored: { appLaunches: 5 }, launches: 6, isUpgrade: true },
  {
    name: 'the same version',
    stored: { appLaunches: 5, lastAppVersionUsed: APP_VERSION },
    launches: 6,
    isUpgrade: false,
  },
  { name: 'an older version', stored: { appLaunches: 5, lastAppVersionUsed: '0.1.0' }, launches: 6, isUpgrade: true },
  { name: 'a newer version', stored: { appLaunches: 5, lastAppVersionUsed: '99.0.0' }, launches: 6, isUpgrade: false },
])('tells a launch after an upgrade: after $name', ({ stored, launches, isUpgrade }) => {
  expect(stateAfter({ appActivity: stored }, actions.appLaunched()).appActivity).toMatchObject({
    appLaunches: launches,
    lastAppVersionUsed: APP_VERSION,
    isFirstAppLaunchPostUpgrade: isUpgrade,
  });
});

it('forgets at a sign-out what the member has seen, but not what was asked of the device', () => {
  // Two records go in, one of a kind that sign-out drops and one of a kind that it keeps.
  const { appActivity } = stateAfter(
    {},
    actions.recordAppActivity('seen-update-prompt', { promptTargetVersion: '10.0.0' }),
    actions.recordAppActivity('dismissed-push-notification-priming'),
    signout.success(),
  );
  // Compares the whole map, so a surviving update prompt record would fail here. The timestamp is
  // NOW because the clock hasn't moved.
  expect(appActivity.activityRecords).toEqual({ 'dismissed-push-notification-priming': { lastTimestamp: NOW } });
});

// The second screen lacks a screenId and must be ignored; if it counted, the current route would
// be 'half-reported' and the previous one 'home'.
it('follows screens, pickers and modals', () => {
  const { navigation, statusActivity } = stateAfter(
    {},
    actions.screenTransitioned('home', { screenId: 's1', containerId: 'c1' }),
    actions.screenTransitioned('half-reported', { containerId: 'c1' }),
    actions.togglePickerVisibility(true),
    actions.showModal(),
    actions.dismissModal(),
    actions.dismissModal(),
  );
  // The previous route is the initial one, which the first transition moved there. The height is
  // the sum of picker and accessory bar.
  expect(navigation).toMatchObject({ currentRoute: 'home', previousRoute: 'app-bootstrap', pickerHeight: 245 });
  // One modal was shown and two dismissals followed, so the depth has to stop at 0 instead of
  // going to -1.
  expect(statusActivity.modalDepth).toBe(0);
});

it('expires one cached result, or all of an action', () => {
  // The starting expiration is 5 and not 0, so an entry that was expired can be told from one left
  // alone.
  const entry = (cacheKey: string) => ({ cacheKey, expiration: 5, actionArgs: [] });
  const cachingMetadata = { search: [entry('a'), entry('b'), entry('c')], other: [entry('a')] };
  // The order matters in this comparison: the expired entry moves behind the two that were kept.
  expect(
    stateAfter({ cachingMetadata }, actions.expireRetriableActionCache('search', 'a')).cachingMetadata.search,
  ).toEqual([entry('b'), entry('c'), { ...entry('a'), expiration: 0 }]);
  const { search, other } = stateAfter(
    { cachingMetadata },
    actions.expireRetriableActionCache('search'),
  ).cachingMetadata;
  expect(search?.map(({ expiration }) => expiration)).toEqual([0, 0, 0]);
  // The same key under another action stays as it was, since entries are looked up by action name
  // first.
  expect(other).toEqual([entry('a')]);
});

it('lists past searches, latest first, and forgets them with their member', () => {
  // A count of 0 makes a search that found nothing.
  const found = (query: string, count = 1) =>
    fetchArticleSearchResults.success({
      payload: { query, articleSearchResults: Array(count).fill({ id: 1, title: query }) },
    });
  const store = createTestStore();
  // The list grows to ['rates'], then ['cards', 'rates'], stays so after the empty 'zzz', and ends
  // as ['rates', 'cards'] because the repeated query moves to the front.
  for (const action of [found('rates'), found('cards'), found('zzz', 0), found('rates')]) store.dispatch(action);
  expect(store.getState().articles.pastSearchQueries).toEqual(['rates', 'cards']);

  // Clearing one cached search must remove its results and its past query together, and leave
  // 'rates' alone.
  store.dispatch(fetchArticleSearchResults.clearCachedResult({ cacheKey: 'cards', expiration: 0, actionArgs: [] }));
  expect(store.getState().articles.pastSearchQueries).toEqual(['rates']);
  expect(store.getState().articles.articleSearchResultsByQuery).not.toHaveProperty('cards');

  // Puts an alert in first; without it, the null expected after clearing would hold from the
  // start.
  store.dispatch(getCreditProfileAlertsForDateRange.success({ payload: { alerts: ['new card'] } }));
  store.dispatch(actions.clearMemberData());
  expect(store.getState()).toMatchObject({ articles: { pastSearchQueries: [] }, creditAlerts: { alerts: null } });
});

// Only the start is dispatched, with no success or failure after it, so the request must still be
// listed as pending, along with the category from its meta.
it('tracks the requests of the app', () => {
  const { requests } = stateAfter(
    {},
    fetchTopArticlesForCategory.start({ meta: { asyncType: 'start', category: 'cards' } }),
  );
  expect(requests.fetchTopArticlesForCategory?.pendingRequests).toMatchObject([{ category: 'cards' }]);
});
