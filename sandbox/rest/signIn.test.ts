/*
 * Starts one sandbox for all the tests and drives its sign-in routes through visitors: refusals,
 * the lock, the CSRF token, sessions, Google and one-time tokens. Each test makes its own visitor,
 * who carries the cookies from call to call. The sandbox itself is shared, and the test that locks
 * an account uses an address that no other test here signs in with.
 */
import { startSandbox } from '../testVisitor';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
});

afterAll(() => sandbox.stop());

const LOGIN = '/identity/api/v1/login';

// toMatchObject checks only the keys it is given, so an empty data object asks nothing of the
// details. The last row sends the text "null" to a member without a password, which must not count
// as a match.
test.each([
  ['a wrong password', 'halfway', 'wrong', 401, { attempts_remaining: 4 }],
  ['an unknown address', 'nobody', 'Quillhaven1', 404, {}],
  ['a locked account', 'locked', 'Quillhaven1', 429, {}],
  ['a password for a member who has none', 'google', 'null', 401, {}],
])('%s is refused', async (_, name, password, status, data) => {
  const answer = await sandbox.newVisitor().signIn(`${name}@quillhaven.test`, password);
  expect(answer).toMatchObject({ status, body: { error: { data } } });
});

test('five wrong passwords lock the account, also for the right one', async () => {
  const visitor = sandbox.newVisitor();
  const statuses: number[] = [];
  // The fifth wrong password already gets 429, because the count reaches 0 on that try. The sixth
  // try has the right password but is refused before it is compared.
  for (const password of ['a', 'b', 'c', 'd', 'e', 'Quillhaven1']) {
    statuses.push((await visitor.signIn('thinfile@quillhaven.test', password)).status);
  }
  expect(statuses).toEqual([401, 401, 401, 401, 429, 429]);
});

test('nothing can be changed without the token that this host hands out', async () => {
  const visitor = sandbox.newVisitor();
  // No init_csrf_session comes before this call, so it is the guard that answers and not the
  // password check.
  const answer = await visitor.call('POST', LOGIN, { email: 'sam@quillhaven.test', password: 'Quillhaven1' });
  expect(answer).toMatchObject({ status: 403, body: { error: { type: 'CsrfError' } } });
});

test('a session ends with the sign-out', async () => {
  const visitor = sandbox.newVisitor();
  const identity = () => visitor.call('GET', '/identity/api/v1/get_logged_in_identity');
  await visitor.signIn('sam@quillhaven.test');
  // Kept from before the sign-out, to show later that the old token itself is refused and not just
  // that its cookie is gone.
  const token = { 'x-access-token': String(visitor.cookies.access_token) };
  expect((await identity()).status).toBe(200);

  await visitor.call('POST', '/identity/api/v1/logout', {});
  const signedOut = { user_is_logged_out: true };
  expect(await identity()).toMatchObject({ status: 401, body: { error: { data: signedOut } } });
  expect((await visitor.call('GET', '/identity/api/v1/get_logged_in_identity', undefined, token)).status).toBe(401);
  // GraphQL carries the refusal in the extensions of its first error, with the same status and
  // data as the REST answer.
  const { body } = await visitor.call('POST', '/graphql', { query: '{ financialAccounts { accounts { id } } }' });
  expect(body.errors?.[0]?.extensions).toMatchObject({
    response: { status: 401, body: { error: { data: signedOut } } },
  });
});

test('an expired access token is refused until the refresh token has renewed it', async () => {
  const visitor = sandbox.newVisitor();
  const identity = async () => (await visitor.call('GET', '/identity/api/v1/get_logged_in_identity')).status;
  await visitor.signIn('sam@quillhaven.test');
  await visitor.call('POST', '/identity/api/v1/expire_access_token');
  expect(await identity()).toBe(401);
  // The route reads the refresh token from the body, so it has to be copied out of the cookies.
  const { refresh_token } = visitor.cookies;
  await visitor.call('POST', '/identity/api/v1/login_via_refresh_token', { refresh_token });
  expect(await identity()).toBe(200);
});

test('Google is added to an account only with its password', async () => {
  const visitor = sandbox.newVisitor();
  await visitor.call('GET', '/identity/api/v1/init_csrf_session');
  const login = (password?: string) =>
    visitor.call('POST', '/identity/api/v1/login_via_google', {
      google_oauth_token: 'google:broken@quillhaven.test',
      password,
    });
  // This account has a password but no Google yet. The first call is asked for the password, the
  // second gives it and adds Google, and the third gets in without one because the provider is now
  // on the member.
  expect(await login()).toMatchObject({ status: 401, body: { error: { data: { requires_password: true } } } });
  expect((await login('Quillhaven1')).status).toBe(200);
  expect((await login()).status).toBe(200);
});

test('the phone that gets a code is the member’s from then on', async () => {
  const visitor = sandbox.newVisitor();
  await visitor.signIn('new@quillhaven.test');
  // No code is confirmed in this test: the sending alone puts the number into the profile.
  await visitor.call('POST', '/identity/api/v1/send_sms_verification', { phone_number: '15035550147' });
  const { body } = await visitor.call('GET', '/identity/api/v1/identities/me/profiles/global_profile');
  expect(body.data).toMatchObject({ phone_number: '15035550147' });
});

test('a page of the site takes the token of a member once', async () => {
  const visitor = sandbox.newVisitor();
  await visitor.signIn('sam@quillhaven.test');
  await visitor.call('POST', '/identity/api/v1/generate_one_time_login_token', {});
  // The same path is called twice. The first visit uses up the token and is redirected to the
  // settings; the second gets the sign-in page.
  const path = `/site/home/token-signin?token=${visitor.cookies.one_time_login_token}&redirect_uri=/settings`;
  expect(await visitor.call('GET', path)).toMatchObject({
    status: 302,
    headers: { location: '/sandbox/site/settings' },
  });
  expect((await visitor.call('GET', path)).text).toContain('Please sign in');
});
