/*
 * Runs the whole app on a simulated phone and checks who is signed in, what is on the screen and
 * when the PIN is asked for. A test launches the app, signs a member in, then disturbs it: replies
 * are held back, faults are added, tokens expire, clocks jump, or the app goes to the background.
 * `phone.until` and its relatives wait for a state, and `phone.rest` lets the app settle before
 * something is said not to have happened. Many tests launch twice, since the second launch shows
 * what was really saved.
 */
import {
  loginToProvider,
  refreshTUCreditProfile,
  requestIdentity,
  setSecurityQuestion,
  signout,
  updateEmail,
} from 'auth-tools/actions';
import { addFault, clearFaults } from 'sandbox/faults';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { shouldShowGlobalLoader } from '@/fsm/selectors/globalLoader';
import { GetFinancialAccountsDocument } from '@/graphql/generated/operations';
import {
  addLocalData,
  authenticateWithGoogle,
  expireAccessTokenViaMaxAge,
  removeLocalData,
  setPinLockEnabled,
  updatePinCode,
} from '@/store/actions';
import { getPinCode, hasValidAccessToken } from '@/store/selectors/auth';
import { takePhone } from '@/testing/takePhone';

/**
 * Shared by the tests below. A second `launch` within a test starts the app again on what the
 * first one saved.
 */
const phone = takePhone();

const SAM = 'sam@quillhaven.test';
/**
 * The second member, for tests in which somebody else takes over the phone.
 */
const BELA = 'broken@quillhaven.test';

/**
 * Stores a code and turns the lock on. Tests that check whether the PIN was kept look for these
 * same digits.
 */
const setPin = () => {
  phone.dispatch(updatePinCode('482913'));
  phone.dispatch(setPinLockEnabled(true));
};

/**
 * Leaves the member in the app with the lock set but not yet asked for; that takes a
 * `leaveAndReturn` or another launch.
 */
const arriveWithPin = async () => {
  phone.launch();
  await phone.signIn(SAM);
  setPin();
};

const unlock = async () => {
  // Waits for the dialog first, so a test that calls `unlock` fails if the PIN is never asked for.
  await phone.until(() => !!phone.app.currentDialog());
  phone.app.currentDialog()?.answer('Pin');
};

/**
 * Nothing is awaited between the two changes, so the app gets no time to finish anything while it
 * is away.
 */
const leaveAndReturn = () => {
  phone.app.changeAppState('inactive');
  phone.app.changeAppState('active');
};

/** Many at once, as a screen does. */
const sendRequests = () => {
  // Five rounds of two make ten requests, one half to the identity service and the other through
  // Apollo. `no-cache` makes each query go to the server. Refusals are expected here, so the
  // query's rejection is swallowed.
  for (let count = 0; count < 5; count += 1) {
    phone.dispatch(requestIdentity());
    const query = { query: GetFinancialAccountsDocument, fetchPolicy: 'no-cache' as const };
    phone.app
      .getApolloClient()
      .query(query)
      .catch(() => {});
  }
};

/**
 * Counts attempts, whether they succeeded or not.
 */
const renewals = () => phone.requests.filter((name) => name === 'login_via_refresh_token').length;

/**
 * Keeps the real functions before a test replaces them, for `afterEach` to put back.
 */
const CLOCKS = [Date, performance].map((clock) => ({ clock, now: clock.now }));

/**
 * Wraps whatever `now` is at present, so jumps add up: 5000 twice makes 10000. `call` is needed
 * because `performance.now` must run on its own object.
 */
const skip = (clock: { now(): number }, duration: number) => {
  const { now } = clock;
  clock.now = () => now.call(clock) + duration;
};

/** For what happens within seconds, however busy the machine is. */
const stop = (clock: { now(): number }) => {
  // Read once and returned from then on. A later `skip` still works on top: stopped at 1000 and
  // moved by 10000, the clock stands at 11000.
  const now = clock.now();
  clock.now = () => now;
};

afterEach(() => {
  // Without this, a stopped or shifted clock would carry over into the next test.
  for (const { clock, now } of CLOCKS) clock.now = now;
});

/**
 * Undefined when nobody is signed in, since `current` is then an empty object.
 */
const memberEmail = () => phone.state.identity.current.email;
/**
 * Searches the whole cache as text, so an id is found however deeply it is nested, and in keys as
 * well as values.
 */
const isCached = (memberId = '') => JSON.stringify(phone.app.getApolloClient().cache.extract()).includes(memberId);

it('leads from the first launch to the main tabs, and later straight back there, through the PIN', async () => {
  phone.launch();
  await phone.signIn(SAM);
  expect(memberEmail()).toBe(SAM);
  setPin();
  await phone.rest();

  // The list of seen screens begins anew with a launch. The test waits for the dialog and then for
  // rest, so a screen that slipped out behind the lock would be in the list by then.
  phone.launch();
  await phone.until(() => !!phone.app.currentDialog());
  await phone.rest();
  // Nothing of the member shows behind the lock.
  expect(phone.seen).toEqual([]);
  await unlock();
  await phone.untilInTabs();
  expect(phone.seen).not.toContain('onboarding/presentation');
  expect(memberEmail()).toBe(SAM);
});

describe('asks for the PIN', () => {
  const isAsked = () => !!phone.app.currentDialog();

  it('after the app was left while it loads', async () => {
    await arriveWithPin();
    // Takes the member out of the saved answer, so the next launch depends on the server's reply.
    // Holding that reply below keeps the app loading for as long as the test needs.
    phone.app.getApolloClient().cache.modify({ fields: { rawIdentity: () => null } });
    await phone.rest();
    phone.launch();
    // Returns the function that lets the held replies through.
    const arrive = phone.holdReplies('Startup');
    await unlock();
    await phone.until(() => phone.session === 'AUTHENTICATED');
    leaveAndReturn();
    await phone.until(isAsked);
    arrive();
  });

  it('after the app was left from the prompt of the lock itself', async () => {
    await arriveWithPin();
    leaveAndReturn();
    await phone.until(isAsked);
    // On an iPhone the prompt has done that already.
    phone.app.changeAppState('inactive');
    await unlock();
    await phone.rest();
    // The prompt had made the app inactive before the PIN was entered. That must not be mistaken
    // for this absence, which comes after the unlock and has to lock the app again.
    phone.app.changeAppState('background');
    phone.app.changeAppState('active');
    await phone.until(isAsked);
  });

  it('again when it was entered too late, even twice, in an app that was left', async () => {
    await arriveWithPin();
    leaveAndReturn();
    await phone.until(isAsked);
    phone.app.changeAppState('background');
    await unlock();
    // Waits for a dialog as well, then answers while the app is still in the background.
    await unlock();
    await phone.rest();
    // Makes both answers five seconds old by the wall clock when the member returns, without the
    // test having to wait.
    skip(Date, 5000);
    phone.app.changeAppState('active');
    await phone.until(isAsked);
  });

  it('again when the phone has closed the prompt for a call', async () => {
    await arriveWithPin();
    // Looked up now, from Jest's current module registry; an import at the top would have been
    // bound before the launch.
    const { QHAppLock }: typeof import('shell/modules/QHAppLock') = require('shell/modules/QHAppLock');
    let call = () => {};
    // Replaces one call only. The next one reaches the real `unlock`, which is what shows the
    // dialog that the test waits for at the end.
    jest.spyOn(QHAppLock, 'unlock').mockReturnValueOnce(
      new Promise((_, reject) => {
        call = () => reject({ code: QHAppLock.appLockError.systemCancel });
      }),
    );
    leaveAndReturn();
    // The session is watched instead of the dialog, because the replaced call shows none.
    await phone.until(() => phone.session === 'REQUIRE_APP_UNLOCK');
    await phone.rest();
    // The order is that of a phone call: the app becomes inactive, the prompt is cancelled, and
    // only then does the member come back.
    phone.app.changeAppState('inactive');
    call();
    await phone.rest();
    phone.app.changeAppState('active');
    await phone.until(isAsked);
  });

  it('never again when the member gave up on the lock while the session was renewed', async () => {
    await arriveWithPin();
    leaveAndReturn();
    await phone.until(isAsked);
    phone.dispatch(expireAccessTokenViaMaxAge());
    // Keeps the renewal open while the member gives up on the lock. Its success arrives afterwards
    // and must not bring the lock back.
    const arrive = phone.holdReplies('login_via_refresh_token');
    leaveAndReturn();
    await phone.until(() => renewals() === 1);
    phone.app.answerDialog('Sign in with password');
    await phone.rest();
    arrive();
    await phone.untilSeen('onboarding/sign-in');
    await phone.rest();
    expect(isAsked()).toBe(false);
  });

  it.each(['Sign in with password', 'Log out'])(
    'never again after "%s" on the lock of an iPhone that was put away meanwhile',
    async (choice) => {
      await arriveWithPin();
      leaveAndReturn();
      await phone.until(isAsked);
      // The prompt makes the app inactive, also when the member comes back to it.
      for (const state of ['inactive', 'background', 'active', 'inactive'] as const) phone.app.changeAppState(state);
      await phone.rest();
      phone.app.answerDialog(choice);
      await phone.rest();
      // Two outcomes are fine while the app is inactive: home is no longer the last screen, or the
      // loader covers it. Only an uncovered home fails.
      expect(phone.seen.at(-1) === 'home' && !shouldShowGlobalLoader(phone.state)).toBe(false);
      phone.app.changeAppState('active');
      await phone.untilSeen('onboarding/sign-in');
      await phone.rest();
      expect(isAsked()).toBe(false);
    },
  );

  it('once, also when the session is renewed meanwhile', async () => {
    await arriveWithPin();
    leaveAndReturn();
    await unlock();
    await phone.until(() => phone.session === 'READY');
    // With these two names the session can still be renewed. Further down, `expire` without names
    // is used where the service is to refuse the renewal too.
    phone.expire('access_token', 'jwt_access_token');
    sendRequests();
    await phone.until(() => renewals() === 1);
    await phone.rest();
    expect([phone.session, isAsked()]).toEqual(['READY', false]);
  });
});

it('renews a session once, however many requests are refused, keeps the PIN, and does not ask who is in', async () => {
  await arriveWithPin();
  phone.expire('access_token', 'jwt_access_token');
  sendRequests();
  // Ten requests are out, yet one renewal has to serve them all. The count is read again after the
  // rest, which would reveal a second one.
  await phone.until(() => renewals() === 1);
  await phone.rest();
  expect([phone.session, phone.app.currentDialog(), renewals()]).toEqual(['READY', undefined, 1]);
  expect([phone.seen.at(-1), memberEmail(), getPinCode(phone.state)]).toEqual(['home', SAM, '482913']);
});

it('lets a member in who leaves the app for a moment while the service answers, and keeps them', async () => {
  phone.launch();
  const arrive = phone.holdReplies('profiles');
  // Not awaited: the sign-in cannot end while the reply to `profiles` is held.
  phone.signIn(SAM);
  await phone.until(() => phone.requests.includes('profiles'));
  leaveAndReturn();
  await phone.rest();
  arrive();
  await phone.untilInTabs();
  // The predicate accepts any toast, so the empty list means that the member was told of no
  // failure.
  expect(phone.app.Navigation.toast.findBy(() => true)).toEqual([]);

  // Being let in is not enough: the session must also survive its first renewal after the
  // interruption.
  phone.expire('access_token', 'jwt_access_token');
  sendRequests();
  await phone.until(() => renewals() === 1);
  await phone.rest();
  expect([phone.session, memberEmail()]).toEqual(['READY', SAM]);
});

it('lets a member in whose sign-in is answered while the app still finds nobody signed in', async () => {
  phone.launch();
  await phone.leadTo('onboarding/presentation');
  const { QHAppLock }: typeof import('@/store/appLock') = require('@/store/appLock');
  let endClearing = () => {};
  // Holds the app in the middle of clearing the lock, which is part of finding nobody signed in.
  // The sign-in overtakes it, and the clearing that ends later must not undo it.
  jest.spyOn(QHAppLock, 'clearAppLockState').mockReturnValueOnce(
    new Promise((resolve) => {
      endClearing = resolve;
    }),
  );
  leaveAndReturn();
  await phone.signIn(SAM);
  endClearing();
  await phone.rest();
  expect([phone.session, memberEmail()]).toEqual(['READY', SAM]);
});

// Each row names the button, the screen it leads to, the address, the request that fails and its
// status. A sign-in fails at `profiles`, a registration at `login`.
it.each([
  ['signin', 'onboarding/sign-in', SAM, 'profiles', 503],
  ['signin', 'onboarding/sign-in', SAM, 'profiles', 403],
  ['register', 'onboarding/register', 'nora@example.com', 'login', 503],
])(
  'leaves nobody in whose "%s" was told as failed, also if the app was left meanwhile',
  async (way, screen, email, name, status) => {
    phone.launch();
    await phone.leadTo('onboarding/presentation');
    await phone.press(way);
    await phone.untilSeen(screen);
    addFault({ match: name, status });
    const arrive = phone.holdReplies(name);
    // Kept as a promise, since the app is left and returned to while the request is still open.
    // Awaiting it here would block, as its reply is held.
    const entrance = phone.press('submit', email, 'Quillhaven1');
    await phone.until(() => phone.requests.includes(name));
    leaveAndReturn();
    arrive();
    await expect(entrance).rejects.toBeDefined();
    await phone.rest();
    expect(phone.session).toBe('UNAUTHENTICATED');

    // The launch shows that nothing of the failed attempt was saved: the first screen is the only
    // one seen.
    phone.launch();
    await phone.rest();
    expect(phone.seen).toEqual(['onboarding/presentation']);
  },
);

it('signs a member in whose old token the service no longer takes', async () => {
  phone.launch();
  await phone.leadTo('onboarding/presentation');
  // Emptied so that the first three entries below belong to the sign-in alone.
  phone.requests.length = 0;
  // Refuses one `login`. The app then has to fetch a new visitor session and try again, which
  // gives the expected order of three requests.
  addFault({ match: 'login', status: 403 });
  await phone.signIn(SAM);
  expect(phone.requests.slice(0, 3)).toEqual(['login', 'init_csrf_session', 'login']);
});

it('logs a member out in whose place a web page has signed somebody else in', async () => {
  phone.launch();
  await phone.signIn(SAM);
  const payload = { identity: { id: 'somebody else', profiles: {} } };
  // Feeds the app a successful answer about another id, without a server that would have to give
  // it. The member on the phone no longer matches and has to go.
  phone.dispatch(requestIdentity.success({ payload, meta: { requestStartTime: 0 } }));
  await phone.untilSeen('onboarding/presentation');
});

it('asks the server who the member is when the saved answer does not say', async () => {
  phone.launch();
  await phone.signIn(SAM);
  // The cache still exists but answers null for the member, so the launch has to ask the server.
  phone.app.getApolloClient().cache.modify({ fields: { rawIdentity: () => null } });
  await phone.rest();
  phone.launch();
  await phone.untilInTabs();
  expect(memberEmail()).toBe(SAM);
});

it('launches with the address that the member has got since the last launch', async () => {
  phone.launch();
  await phone.signIn('sam+old@quillhaven.test');
  // Changes the address after sign-in, so the saved data has to be brought up to date as well.
  await phone.dispatch(updateEmail('Quillhaven1', 'other.sam@quillhaven.test'));
  await phone.rest();
  // Puts the server out of reach for the launch. The new address can then only come from what the
  // phone saved.
  addFault({ match: 'Startup', times: 1000, status: 503 });
  phone.launch();
  await phone.untilInTabs();
  expect(memberEmail()).toBe('other.sam@quillhaven.test');
});

it('keeps what is newer than the saved data when the member comes back to the app', async () => {
  phone.launch();
  await phone.signIn(SAM);
  // A copy, so that `toBe` below compares identity: data read again from the cache would fail even
  // with equal contents.
  const report = { ...phone.state.identity.profiles.tu_credit_report_profile, as_of: 'today' };
  phone.dispatch(refreshTUCreditProfile.success({ payload: report }));
  const getBank = () => phone.state.identity.profiles.yodlee_profile?.provider_accounts?.[0].provider_account_state;
  phone.dispatch(
    loginToProvider.success({ payload: { ...getBank(), id: getBank()?.id ?? '', state: 'LOGIN_IN_PROGRESS' } }),
  );
  // The session has to become ready while this reply is held, so both values are checked before
  // the server could refresh them.
  const arrive = phone.holdReplies('Startup');
  leaveAndReturn();
  await phone.until(() => phone.session === 'READY');
  expect(phone.state.identity.profiles.tu_credit_report_profile).toBe(report);
  expect(getBank()?.state).toBe('LOGIN_IN_PROGRESS');
  arrive();
});

it('renews a session that runs out after the clock was set back', async () => {
  phone.launch();
  await phone.signIn(SAM);
  // The first round renews under normal clocks, the second after they have been shifted, and the
  // total has to go from 1 to 2.
  for (const times of [1, 2]) {
    phone.expire('access_token', 'jwt_access_token');
    sendRequests();
    await phone.until(() => renewals() === times);
    await phone.until(() => phone.session === 'READY');
    // The wall clock goes back a day while the steady clock moves on an hour. By the wall clock
    // alone, the second expiry would seem to come before the first renewal.
    skip(Date, -86_400_000);
    skip(performance, 3_600_000);
  }
});

it.each(['getFinancialAccounts', 'get_logged_in_identity'])(
  'asks for the PIN once, also when %s is refused with the token of before',
  async (name) => {
    await arriveWithPin();
    phone.expire('access_token', 'jwt_access_token');
    // These requests left with the old token. Their refusal arrives when the session is ready
    // again and must neither lock the app nor end the session.
    const arrive = phone.holdReplies(name);
    sendRequests();
    leaveAndReturn();
    await unlock();
    await phone.until(() => phone.session === 'READY');
    arrive();
    await phone.rest();
    expect([phone.session, phone.app.currentDialog(), memberEmail()]).toEqual(['READY', undefined, SAM]);
  },
);

describe('when the service refuses to renew the session', () => {
  // `before` is the address of the last sign-in and defaults to SAM. In the second row it differs
  // from the address used now, yet the account is the same, so the PIN stays.
  it.each([
    { who: 'the same member', email: SAM, pinCode: '482913' },
    { who: 'the same member under a new address', email: SAM, pinCode: '482913', before: 'old.sam@quillhaven.test' },
    { who: 'somebody else', email: BELA, pinCode: '' },
  ])('$who signs in', async ({ email, pinCode, before = SAM }) => {
    await arriveWithPin();
    phone.dispatch(addLocalData('lastSigninEmail', before));
    const { id } = phone.state.identity.current;
    // Without names, so that the renewal is refused as well and the member has to sign in again.
    phone.expire();
    phone.dispatch(expireAccessTokenViaMaxAge());
    leaveAndReturn();
    await phone.signIn(email);
    expect([memberEmail(), getPinCode(phone.state)]).toEqual([email, pinCode]);
    // Data of the earlier member may stay in the cache only for that member: true for the first
    // two rows, false for the third.
    expect(isCached(id)).toBe(email === SAM);
    await phone.rest();
    // The lock's entry on the disk has to agree with the store, because the next launch reads what
    // was saved.
    const { types = '' } = phone.disk.QHAppLock;
    expect(types.includes('PIN_CODE')).toBe(pinCode !== '');
    leaveAndReturn();
    // Without a PIN no dialog comes, and `unlock` would wait for one in vain.
    if (pinCode) await unlock();
    await phone.rest();
    expect([phone.session, memberEmail()]).toEqual(['READY', email]);
  });
});

it('knows again that there is a session for visitors, after the cookies could not be read once', async () => {
  phone.launch();
  await phone.signIn(SAM);
  // Removes the mark as if it had been lost, although the session itself is intact. A request that
  // succeeds has to set it again.
  phone.dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
  await phone.dispatch(setSecurityQuestion('Pet?', 'fluffy'));
  expect(phone.state.local[CLIENT_CSRF_INITIALIZED]).toBe(true);
});

it.each([
  ['is out of order', 503, {}],
  ['is too busy', 429, { error: { type: 'TooManyRequestsError' } }],
  ['is behind a proxy that refuses', 403, '<html>Forbidden</html>'],
])('keeps a member whose session runs out while the identity service %s', async (_, status, body) => {
  await arriveWithPin();
  // Enough failures for the whole test; `clearFaults` ends them.
  addFault({ match: 'login_via_refresh_token', times: 1000, status, body });
  phone.expire('access_token', 'jwt_access_token');
  phone.dispatch(expireAccessTokenViaMaxAge());
  await phone.rest();

  // Freezes the steady clock, so that a slow machine cannot let the pause between renewals run out
  // during the checks below.
  stop(performance);
  phone.launch();
  await unlock();
  await phone.untilInTabs();
  await phone.rest();
  expect([phone.session, memberEmail()]).toEqual(['READY', SAM]);
  // Three rounds of ten requests make thirty, and still one attempt at renewal is allowed while
  // the clock stands still.
  for (const _screen of ['home', 'credit', 'spending']) {
    sendRequests();
    await phone.rest();
  }
  expect(renewals()).toBe(1);

  clearFaults();
  // Ten seconds later the app may try again, and with the faults gone the next requests get a
  // valid token.
  skip(performance, 10_000);
  sendRequests();
  await phone.until(() => hasValidAccessToken(phone.state));
  await phone.rest();
  expect([phone.session, phone.app.currentDialog()]).toEqual(['READY', undefined]);
});

it('saves what a new member enters as soon as the identity service can renew their session again', async () => {
  phone.launch();
  await phone.signIn('new@quillhaven.test', 'onboarding/choose-security-question');
  addFault({ match: 'login_via_refresh_token', times: 1000, status: 503 });
  phone.expire('access_token', 'jwt_access_token');
  const save = () => phone.dispatch(setSecurityQuestion('Pet?', 'fluffy'));
  // The save itself fails, since its token cannot be renewed, but the new member stays signed in
  // and on the same step.
  await expect(save()).rejects.toBeDefined();
  await phone.rest();
  expect(phone.session).toBe('AUTHENTICATED');

  clearFaults();
  skip(performance, 10_000);
  // The same call succeeds once the service is back, and the session becomes ready without another
  // sign-in.
  await save();
  await phone.until(() => phone.session === 'READY');
});

it('opens without a network what it knows, and waits for one at the first launch', async () => {
  phone.launch({ isOnline: false });
  await phone.rest();
  // A first launch has nothing saved to show, so it stays in the bootstrap state until there is a
  // network.
  expect([phone.session, phone.seen]).toEqual(['APP_BOOTSTRAP', ['fetching', 'failed']]);
  phone.app.setAirplaneMode(false);
  await phone.signIn(SAM);
  await phone.rest();

  phone.launch({ isOnline: false });
  await phone.untilInTabs();
  expect(memberEmail()).toBe(SAM);
  await phone.rest();
  // Emptied so that the `Startup` found below was sent after the network came back.
  phone.requests.length = 0;
  phone.app.setAirplaneMode(false);
  // What it knows may be out of date.
  await phone.until(() => phone.requests.includes('Startup'));
});

it('signs out without a network, and lets somebody else in after, whose sign-in takes them out of the app', async () => {
  phone.launch();
  await phone.signIn(SAM);
  const { id } = phone.state.identity.current;
  phone.app.setAirplaneMode(true);
  phone.dispatch(signout());
  await phone.untilSeen('onboarding/presentation');
  // Checked while still offline: the store and the cache are cleared without waiting for the
  // server.
  expect([phone.state.identity.current, isCached(id)]).toEqual([{}, false]);

  phone.app.setAirplaneMode(false);
  await phone.press('signin');
  phone.dispatch(authenticateWithGoogle({}));
  await phone.until(() => !!phone.app.currentDialog());
  // Google's own screen makes the app inactive. The member has to be known before the app is
  // active again, and returning must not disturb the sign-in.
  phone.app.changeAppState('inactive');
  phone.app.answerDialog('google@quillhaven.test');
  await phone.until(() => memberEmail() !== undefined);
  phone.app.changeAppState('active');
  await phone.untilInTabs();
  expect(memberEmail()).toBe('google@quillhaven.test');
});

it('lets no late reply touch the next member', async () => {
  phone.launch();
  await phone.signIn(SAM);
  const { id } = phone.state.identity.current;
  // This answer says that the user is logged out. It is meant for the first member but arrives
  // when the second one is in.
  addFault({ match: 'get_logged_in_identity', status: 401, body: { error: { data: { user_is_logged_out: true } } } });
  const arrivals = [phone.holdReplies('get_logged_in_identity'), phone.holdReplies('getFinancialAccounts')];
  phone.dispatch(requestIdentity());
  // `network-only` sends the query even if the cache could answer it, so there is a reply to hold.
  const query = { query: GetFinancialAccountsDocument, fetchPolicy: 'network-only' as const };
  phone.app
    .getApolloClient()
    .query(query)
    .catch(() => {});
  await phone.rest();
  phone.dispatch(signout());
  await phone.signIn(BELA);
  // Both replies arrive after the change of member. They must not log the new member out, fill the
  // cache with the old data, or mark the new token as expired.
  for (const arrive of arrivals) arrive();

  await phone.rest();
  expect([phone.session, memberEmail(), isCached(id)]).toEqual(['READY', BELA, false]);
  expect(phone.state.auth.accessTokenMaxExpiry).not.toBeNull();
  expect(phone.requests).not.toContain('login_via_refresh_token');
});

it.each(['Sign in with password', 'Log out'])(
  'has a member who chose "%s" on the lock sign in again, once',
  async (choice) => {
    await arriveWithPin();
    leaveAndReturn();
    await phone.until(() => !!phone.app.currentDialog());
    const { cookies }: typeof import('shell/cookies') = require('shell/cookies');
    // The real function, taken before the spy replaces it, so that `clear` can still run it.
    const { clearAll } = cookies;
    let clear = () => {};
    // Pending until the test calls `clear`, which stretches the moment between the choice and the
    // end of the log-out.
    const isCleared = new Promise<void>((resolve) => {
      clear = () => resolve(clearAll());
    });
    jest.spyOn(cookies, 'clearAll').mockReturnValueOnce(isCleared);
    phone.app.answerDialog(choice);
    await phone.rest();
    // Whoever it was sees nothing of the member meanwhile.
    expect(shouldShowGlobalLoader(phone.state)).toBe(true);
    clear();
    await phone.untilSeen('onboarding/sign-in');
    expect([getPinCode(phone.state), phone.state.identity.current]).toEqual(['', {}]);
    await phone.press('submit', SAM, 'Quillhaven1');
    await phone.untilInTabs();
    await phone.rest();

    // The log-out has removed the PIN, so this launch leads to the tabs without an `unlock`.
    phone.launch();
    await phone.untilInTabs();
    expect(phone.seen).not.toContain('onboarding/sign-in');
  },
);

// Each row has its own way of losing the session; the second waits until the app has noticed the
// refusal.
it.each([
  ['that has run out', () => phone.dispatch(expireAccessTokenViaMaxAge())],
  [
    'that a service has just refused',
    () => {
      phone.expire('access_token', 'jwt_access_token');
      sendRequests();
      return phone.until(() => phone.session === 'PENDING_SESSION_VERIFICATION');
    },
  ],
])('shows nothing of the member while it renews a session %s behind the lock', async (_, loseSession) => {
  await arriveWithPin();
  const answer = phone.holdReplies('login_via_refresh_token');
  await loseSession();
  leaveAndReturn();
  await phone.untilSeen('globalloader');
  await phone.rest();
  // The renewal comes before the PIN: as long as its reply is held there is only the loader, and
  // the dialog follows after `answer`.
  expect(phone.app.currentDialog()).toBeUndefined();
  answer();
  await unlock();
  await phone.until(() => phone.session === 'READY');
  expect(shouldShowGlobalLoader(phone.state)).toBe(false);
});

it('lets nobody answer an open alert or follow a link before the lock, and does both after it', async () => {
  await arriveWithPin();
  const { openAlert }: typeof import('@/fsm/base') = require('@/fsm/base');
  const { sendNativeEvent }: typeof import('shell/nativeEvents') = require('shell/nativeEvents');
  const onPress = jest.fn();
  // Opened before the app is left, so the alert is already there when the lock has to cover it.
  openAlert({ type: 'delete', title: 'Delete your home?', buttons: [{ text: 'Yes', onPress }] });
  const answer = phone.holdReplies('login_via_refresh_token');
  phone.expire('access_token', 'jwt_access_token');
  sendRequests();
  await phone.until(() => phone.session === 'PENDING_SESSION_VERIFICATION');
  phone.app.changeAppState('background');
  await phone.rest();
  // Arrives while the app is in the background and has to wait for the unlock like the alert.
  sendNativeEvent('DEEP_LINK_FIRED', { uri: 'quillhaven-app://open/settings' });
  phone.app.changeAppState('active');
  await phone.rest();
  phone.app.answerDialog('Yes');
  await phone.rest();
  // The answer given behind the lock had no effect, and the loader hides the screen below.
  expect([onPress.mock.calls, shouldShowGlobalLoader(phone.state)]).toEqual([[], true]);
  expect(phone.app.Navigation.getFrontScreen()?.route).toBe('home');
  answer();
  await unlock();
  // After the unlock the link is followed and the alert can be answered. `onPress` has run exactly
  // once, so the earlier answer was not saved up.
  await phone.untilSeen('settings');
  phone.app.answerDialog('Yes');
  await phone.rest();
  expect([onPress.mock.calls.length, phone.app.currentDialog()]).toEqual([1, undefined]);
});

const LINK = 'quillhaven-app://open/settings';

// The link survives the log-out for the member it was waiting for, and is dropped when another one
// signs in.
it.each([
  [SAM, LINK],
  [BELA, null],
])('after a log-out at the lock, where a link waited, %s finds %s', async (email, link) => {
  await arriveWithPin();
  const { sendNativeEvent }: typeof import('shell/nativeEvents') = require('shell/nativeEvents');
  phone.app.changeAppState('background');
  await phone.rest();
  sendNativeEvent('DEEP_LINK_FIRED', { uri: LINK });
  phone.app.changeAppState('active');
  await phone.until(() => !!phone.app.currentDialog());
  phone.app.answerDialog('Log out');
  await phone.untilSeen('onboarding/sign-in');
  await phone.press('submit', email, 'Quillhaven1');
  expect(phone.state.deeplinks.uri).toBe(link);
});

it.each(['Log out', 'Sign in with password'])(
  'logs a member out once, who keeps their PIN, after "%s" on the lock of a session that had ended',
  async (choice) => {
    await arriveWithPin();
    leaveAndReturn();
    await phone.until(() => !!phone.app.currentDialog());
    phone.app.changeAppState('inactive');
    // The session ends while the prompt is open. The return then logs the member out before the
    // prompt has been answered.
    phone.expire();
    phone.dispatch(expireAccessTokenViaMaxAge());
    phone.app.changeAppState('active');
    await phone.untilSeen('onboarding/presentation');
    // The prompt of an iPhone is still there.
    phone.app.changeAppState('inactive');
    // Answers a prompt whose session is already gone. Treated as a second log-out it would remove
    // the PIN, and the `unlock` at the end would wait in vain.
    phone.app.answerDialog(choice);
    await phone.rest();
    phone.app.changeAppState('active');
    await phone.signIn(SAM);
    leaveAndReturn();
    await unlock();
    await phone.until(() => phone.session === 'READY');
  },
);

it('has logged out a member who closed the app before the service answered, and lets them in again', async () => {
  await arriveWithPin();
  phone.expire();
  phone.dispatch(expireAccessTokenViaMaxAge());
  // Only the start of the log-out is dispatched, so the next launch finds it begun but not
  // finished.
  phone.dispatch(signout.start());
  await phone.rest();

  phone.launch();
  await phone.untilSeen('onboarding/presentation');
  expect([phone.seen.includes('home'), memberEmail(), getPinCode(phone.state)]).toEqual([false, undefined, '']);
  await phone.signIn(SAM);
  expect(memberEmail()).toBe(SAM);
});

it('keeps a member logged out whose session is renewed too late', async () => {
  phone.launch();
  await phone.signIn(SAM);
  phone.expire('access_token', 'jwt_access_token');
  const arrive = phone.holdReplies('login_via_refresh_token');
  sendRequests();
  await phone.until(() => renewals() === 1);
  phone.dispatch(signout());
  await phone.untilSeen('onboarding/presentation');
  // The renewed session arrives after the log-out. The launch that follows shows that it was not
  // saved either.
  arrive();
  await phone.rest();

  phone.launch();
  await phone.rest();
  expect(phone.seen).toEqual(['onboarding/presentation']);
});

it('lets no late answer to a log-out sign out the same member, who is back', async () => {
  phone.launch();
  await phone.signIn(SAM);
  // The reply to the log-out is held until the same member is signing in again, so it could hit
  // the new session.
  const arrive = phone.holdReplies('logout');
  phone.dispatch(signout());
  await phone.rest();
  leaveAndReturn();
  await phone.untilSeen('onboarding/presentation');
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  phone.press('submit', SAM, 'Quillhaven1');
  await phone.rest();
  arrive();
  await phone.untilInTabs();
  // Asks the identity service once more, to show that the session holds there as well and not just
  // in the store.
  phone.dispatch(requestIdentity());
  await phone.rest();
  expect([phone.session, memberEmail(), phone.seen.at(-1)]).toEqual(['READY', SAM, 'home']);
});

it('shows one first screen to a member who leaves the app while it starts', async () => {
  phone.launch();
  await phone.until(() => phone.session === 'UNAUTHENTICATED');
  leaveAndReturn();
  await phone.untilSeen('onboarding/presentation');
  leaveAndReturn();
  await phone.rest();
  // The whole list is compared, so a first screen opened a second time would fail the test.
  expect(phone.seen).toEqual(['onboarding/presentation']);
});

it('goes on when the server or the network is back', async () => {
  phone.launch();
  // `Startup` loses its connection four times, after which the airplane mode cuts off the rest.
  addFault({ match: 'Startup', times: 4, disconnect: true });
  await phone.untilSeen('onboarding/presentation');
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  await phone.press('submit', SAM, 'Quillhaven1');
  phone.app.setAirplaneMode(true);
  await phone.rest();
  // Signed in but without data: the member waits in this state and is not sent back to the
  // sign-in.
  expect(phone.session).toBe('AUTHENTICATED');
  phone.app.setAirplaneMode(false);
  await phone.untilInTabs();
});

it.each([
  ['', []],
  [', and again when the session has run out meanwhile', [{ match: 'Startup', status: 401 }]],
])('lets a member try again when their data did not come%s', async (_, more) => {
  phone.launch();
  await phone.untilSeen('onboarding/presentation');
  addFault({ match: 'Startup', times: 4, disconnect: true });
  // The second row adds a 401 to the four broken connections, so trying again also meets a session
  // that has to be renewed.
  for (const fault of more) addFault(fault);
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  await phone.press('submit', SAM, 'Quillhaven1');
  await phone.untilSeen('failed');
  await phone.untilInTabs();
});

it('renews a session that something before the GraphQL server refuses', async () => {
  phone.launch();
  await phone.untilSeen('onboarding/presentation');
  // The body is HTML and no GraphQL error, so the status alone has to start the renewal.
  addFault({ match: 'Startup', times: 4, status: 401, body: '<html>Unauthorized</html>' });
  await phone.signIn(SAM);
  expect(phone.requests).toContain('login_via_refresh_token');
  expect(phone.seen).not.toContain('failed');
});

it('asks for all that the first screen needs at once, waits briefly for it, and signs in with the session alone', async () => {
  const asked = ['init_csrf_session', 'AnonymousStartupData', 'AbTestData'];
  const arrivals = asked.map(phone.holdReplies);
  phone.launch();
  // All three requests are out before one of them is answered, which shows that none waits for
  // another.
  await phone.until(() => asked.every((name) => phone.requests.includes(name)));
  await phone.untilSeen('onboarding/presentation');
  await phone.press('signin');
  await phone.untilSeen('onboarding/sign-in');
  const signedIn = phone.press('submit', SAM, 'Quillhaven1');
  await phone.rest();
  // The visitor session is still on its way, and `login` must not be sent without it. The other
  // two replies are held as well, but they are not checked here.
  expect(phone.requests).not.toContain('login');
  for (const arrive of arrivals) arrive();
  await signedIn;
  await phone.untilInTabs();
});

it.each(['in time', 'late'])(
  'lets nobody into an app that is too old for the server, which says so %s',
  async (time) => {
    const flag = {
      __typename: 'FeatureFlag',
      name: 'AppUpdate',
      value: true,
      extraData: { minRequiredVersion: '99.0' },
    };
    addFault({ match: 'AnonymousStartupData', status: 200, body: { data: { featureFlags: [flag] } } });
    // Held, the answer comes when the first screen is already open; otherwise it is there before
    // any screen.
    const arrive = time === 'late' ? phone.holdReplies('AnonymousStartupData') : undefined;
    phone.launch();
    if (arrive) await phone.untilSeen('onboarding/presentation');
    arrive?.();
    await phone.untilSeen('update-version');
    await phone.rest();
    // The whole list is compared: the first screen appears only in the late case, and nothing
    // follows the request to update.
    expect(phone.seen).toEqual([...(arrive ? ['onboarding/presentation'] : []), 'update-version']);
  },
);

it('gives up on a session whose tokens never last', async () => {
  phone.launch();
  await phone.signIn(SAM);
  // Each round must begin at home, so the member still has to be in after fourteen forced
  // renewals. After the fifteenth round the app stops trying and shows the first screen.
  for (let refreshes = 1; refreshes <= 15; refreshes += 1) {
    expect(phone.seen.at(-1)).toBe('home');
    phone.dispatch(expireAccessTokenViaMaxAge());
    leaveAndReturn();
    await phone.until(() => phone.session === 'READY' || phone.session === 'UNAUTHENTICATED');
  }
  await phone.untilSeen('onboarding/presentation');
});
