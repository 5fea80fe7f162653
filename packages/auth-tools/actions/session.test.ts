/*
 * Checks how sessions begin and end, by dispatching real actions against a faked service and
 * looking at the requests, the actions and the settled promise. The first group covers signing in
 * and registering, including that credentials reach the service but not the store. The second
 * covers which answers count as a sign-out and which don't. A last case covers resetting a
 * password.
 */
import { environment } from '@/constants/environment';
import { createTestRequests } from '@/testing/createTestRequests';
import { isAuthenticateAction, isUnauthenticateAction } from '../auth';
import type { RequestAction } from '../core';
import { resetPassword } from './account';
import { searchProviders } from './accountLinking';
import {
  authenticateWithApple,
  authenticateWithCorpIdp,
  authenticateWithGoogle,
  register,
  requestIdentity,
  signin,
  signinWithOneTimeToken,
  signinWithRefreshToken,
  signout,
  softSignout,
} from './session';

const signedIn = () => ({ body: { data: { identity: { id: 'm1', profiles: {} } }, meta: { token_max_age: 86400 } } });

/**
 * Returns a function, because `rest` is called for its answer. `refusal(429, {})` answers with
 * status 429 and empty error data.
 */
const refusal = (statusCode: number, data: object) => () => ({ statusCode, body: { error: { data } } });

describe('signing in', () => {
  // Each row holds an action, the last part of its route and the `meta` expected. The word
  // 'secret' stands in whichever argument is the credential, password or token, so one search
  // serves all rows.
  it.each<[RequestAction, string, object]>([
    [signin('ann@x.test', 'secret', true, undefined, true), 'login', { rememberMe: true, enableHeadersAndMeta: true }],
    [signinWithOneTimeToken('secret', 'hash'), 'login_via_one_time_login_token', {}],
    [register('ann@x.test', 'secret', null, null), 'register', {}],
    [
      authenticateWithGoogle(undefined, true, 'secret'),
      'login_via_google',
      { authType: 'signin', usingPassword: true, usingExistingToken: false },
    ],
    [
      authenticateWithGoogle('register', true, undefined, undefined, undefined, 'secret'),
      'login_via_google',
      { authType: 'register', usingPassword: false, usingExistingToken: true },
    ],
    [authenticateWithApple({ password: 'secret' }), 'login_via_apple', { authType: 'signin', usingPassword: true }],
    [authenticateWithCorpIdp(undefined, true, 'secret', 'client'), 'login_via_corp_idp', { usingPassword: false }],
    [signinWithRefreshToken('secret'), 'login_via_refresh_token', {}],
  ])('%j begins a session and tells the store no secret', async (action, route, meta) => {
    const { dispatch, actions, requests } = createTestRequests({ rest: signedIn });
    await dispatch(action);

    // The `$` matters: without it 'login' would also match the routes that merely begin with it.
    expect(requests[0]?.url).toMatch(new RegExp(`/${route}$`));
    // Shows that the credential was really used; otherwise its absence from the actions below
    // would prove little.
    expect(JSON.stringify(requests[0]?.json)).toContain('secret');
    // The start action must not count as signed in, only the success after it.
    expect(actions.map(isAuthenticateAction)).toEqual([false, true]);
    expect(actions[1]?.meta).toMatchObject(meta);
    // Searches the start and success actions whole, payload and `meta` alike.
    expect(JSON.stringify(actions)).not.toContain('secret');
  });

  it.each([
    ['too many attempts', refusal(429, {}), { isBlocked: true }],
    ['a wrong password', refusal(401, { attempts_remaining: 2 }), { signinAttemptsRemaining: 2 }],
    ['no answer of the service', () => ({ body: '<html>' }), { signinAttemptsRemaining: undefined }],
  ])('fails after %s', async (_, rest, payload) => {
    const { dispatch, actions } = createTestRequests({ rest });
    // The caller gets the same content as the payload of the failure. `toEqual` ignores undefined
    // properties, so the row with the HTML answer also accepts a payload without any count.
    await expect(dispatch(signin('ann@x.test', 'secret'))).rejects.toEqual(payload);
    expect(actions[1]).toMatchObject({ type: 'FAIL_signin', payload });
  });

  it('registers with the profiles of the caller over what is known of the visit', async () => {
    // The first call passes no profiles, so the tracking profile comes from this state:
    // `trk_source` is taken over and the impression id turns up as `page_impression_id`. The
    // second brings its own `trk_channel`, which must be in what is sent.
    const identity = { tracking: { trk: { trk_source: 'ad' }, registerImpressionId: 'i1' } };
    const { dispatch, requests } = createTestRequests({ rest: signedIn, identity });
    await dispatch(register('ann@x.test', 'pw', null, null));
    await dispatch(register('ann@x.test', 'pw', 'Ann', 'Lee', { registration_tracking_profile: { trk_channel: 'm' } }));
    // Missing names are expected as null, not left out.
    expect(requests.map(({ json }) => json)).toMatchObject([
      {
        profiles: {
          global_profile: { first_name: null, last_name: null },
          registration_tracking_profile: { trk_source: 'ad', page_impression_id: 'i1' },
        },
      },
      {
        profiles: {
          global_profile: { first_name: 'Ann', last_name: 'Lee' },
          registration_tracking_profile: { trk_channel: 'm' },
        },
      },
    ]);
  });

  it('keeps what Apple said for another attempt with a password', async () => {
    const { dispatch } = createTestRequests({ rest: refusal(401, { requires_password: true }) });
    // Besides the service's answer, the error carries the address and Apple's code under `temp`,
    // which a second attempt with the password needs.
    await expect(dispatch(authenticateWithApple())).rejects.toMatchObject({
      data: { error: { data: { requires_password: true } } },
      temp: { email: 'ann@x.test', code: 'apple-code' },
    });
  });
});

describe('the end of a session', () => {
  const loggedOut = refusal(401, { user_is_logged_out: true });

  it('is a sign-out, or the identity service saying so to any request', async () => {
    const { dispatch, actions } = createTestRequests({ rest: loggedOut });
    // The request fails on purpose; its rejection is swallowed because only the actions matter
    // here. A search for banks has nothing to do with sessions, so the sign-out must come from the
    // answer.
    await dispatch(searchProviders({ query: 'bank' })).catch(() => {});
    expect(actions.map(isUnauthenticateAction)).toEqual([false, true]);
    expect(isUnauthenticateAction(softSignout())).toBe(true);
    expect(isUnauthenticateAction(signout.success())).toBe(true);
  });

  // The first row's answer also says that the user is logged out, but its URL merely starts with
  // the identity service's base URL, so a plain prefix check would not be enough. The second comes
  // without that flag, and status 401 alone must not end the session.
  it.each([
    ['another service', () => ({ ...loggedOut(), url: `${environment.IDENTITY_BASE_URL}.example.com/api` })],
    ['a refusal for another reason', refusal(401, {})],
  ])('is not %s', async (_, rest) => {
    const { dispatch, actions } = createTestRequests({ rest });
    await dispatch(requestIdentity()).catch(() => {});
    // The exact list rules out a further action sent after the failure.
    expect(actions.map((action) => action.type)).toEqual(['START_requestIdentity', 'FAIL_requestIdentity']);
    expect(actions.some(isUnauthenticateAction)).toBe(false);
  });
});

it('takes a reset to the same password for done, and nothing else', async () => {
  // Both answers have status 422 and the same shape, so the message alone decides.
  const says = (user_message: string) => refusal(422, { fields: { password: [{ user_message }] } });
  const reset = (message: string) =>
    createTestRequests({ rest: says(message) }).dispatch(resetPassword('new', 'token'));
  // The password is already what the member asked for, so the refusal becomes a success without a
  // value; other refusals keep the response under `resp`.
  await expect(reset('New password must be different from old password.')).resolves.toBeUndefined();
  await expect(reset('Too short.')).rejects.toMatchObject({ resp: { statusCode: 422 } });
});
