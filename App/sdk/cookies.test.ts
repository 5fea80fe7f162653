/*
 * Checks, against the cookie store, how session cookies become request headers and which cookies
 * outlive a logout.
 */
import { cookies } from 'shell/cookies';
import { environment } from '@/constants/environment';
import { clearCookiesForLogout, getAuthHeaders, getCookies } from './cookies';

const keep = (values: Record<string, string>) =>
  Promise.all(
    Object.entries(values).map(([name, value]) =>
      cookies.set(environment.IDENTITY_BASE_URL, { name, value, path: '/' }),
    ),
  );

beforeEach(() => cookies.clearAll());

// An empty cookie counts as missing, so `access_token: ''` yields no header. `refresh_token` is
// never passed on.
it.each([
  [{}, {}],
  [
    { csrf_token: 'C', access_token: '' },
    { 'X-Header-CSRF-Token': 'C', Cookie: 'csrf_token=C' },
  ],
  [
    { csrf_token: 'C', access_token: 'A', jwt_access_token: 'J', refresh_token: 'R' },
    {
      'X-Access-Token': 'A',
      'X-JWT-Access-Token': 'J',
      'X-Header-CSRF-Token': 'C',
      Cookie: 'access_token=A;jwt_access_token=J;csrf_token=C',
    },
  ],
])('the cookies %j become the headers %j', async (values, headers) => {
  await keep(values);
  expect(await getAuthHeaders()).toEqual(headers);
});

// Hosts that end in a digit keep their name, and `localhost` has only one part. Otherwise the last
// two parts remain: `identity.api.quillhaven.example` gives `quillhaven.example`.
it.each([
  ['http://localhost:8081/sandbox/identity', 'http://localhost:8081'],
  ['http://192.168.0.7:8081/sandbox/identity', 'http://192.168.0.7:8081'],
  ['https://identity.api.quillhaven.example', 'https://quillhaven.example'],
])('signing out of %s leaves who the visitor is, at %s', async (identityBaseUrl, site) => {
  const address = jest.replaceProperty(environment, 'IDENTITY_BASE_URL', identityBaseUrl);
  const set = jest.spyOn(cookies, 'set');
  await keep({ access_token: 'A', refresh_token: 'R', csrf_token: 'C', cookie_id: 'I', visitor_token: 'V' });
  // `keep` writes through `set` too, so its calls are forgotten before logout. Those that follow
  // come in the order of `KEPT_AT_LOGOUT`.
  set.mockClear();

  await clearCookiesForLogout();
  expect(await getCookies()).toEqual({ visitor_token: 'V', cookie_id: 'I' });
  expect(set.mock.calls.map(([url, { name }]) => [url, name])).toEqual([
    [site, 'visitor_token'],
    [site, 'cookie_id'],
  ]);
  set.mockRestore();
  address.restore();
});
