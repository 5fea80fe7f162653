/*
 * Tests the address helpers: changing queries, hiding secrets, telling the company's site from
 * others, taking addresses apart and building the sign-in redirect. All but the last need nothing
 * but their input. The redirect tests put in a store whose `dispatch` sets cookies, because
 * `fetchAuthRedirectUrl` dispatches two actions and then reads its tokens from the cookies.
 */
import { createHash } from 'node:crypto';
import { LateReplyError } from 'auth-tools/core';
import { cookies } from 'shell/cookies';
import { provideStore } from '@/boot/getStore';
import { environment } from '@/constants/environment';
import type { AppStore } from '@/store/state';
import {
  addParamsToUrl,
  fetchAuthRedirectUrl,
  getQHUrl,
  isQuillhavenUrl,
  parse,
  parseArticleSlugOrIdFromUrl,
  parseWebsiteNameFromUrl,
  redact,
  redactUrl,
} from '.';

/**
 * Paths are joined straight to this, so it has to end with a slash.
 */
const SITE = environment.QH_SITE_URL;

// In the first row `a` is replaced, null and undefined are left out and the fragment stays last.
// The third shows a plus read as a blank and written as `%20`, and a repeated name kept as two
// pairs.
it.each([
  ['https://a.test/x?a=1#end', { a: 2, b: null, c: undefined }, 'https://a.test/x?a=2#end'],
  ['https://a.test/x', {}, 'https://a.test/x'],
  ['https://a.test/?q=a+b&l=1&l=2', { flag: true }, 'https://a.test/?q=a%20b&l=1&l=2&flag=true'],
  ['mailto:help@a.test', { subject: 'My card' }, 'mailto:help@a.test?subject=My%20card'],
])('%s with %j is %s', (url, params, result) => {
  expect(addParamsToUrl(url, params)).toBe(result);
});

it('hides secrets in addresses and records', () => {
  // `Token` is found in spite of its capital, and `hashed_device_id` because it contains
  // `device_id`.
  expect(redactUrl('https://a.test/in?Token=abc&hashed_device_id=f00&page=2')).toBe(
    'https://a.test/in?Token=REDACTED&hashed_device_id=REDACTED&page=2',
  );
  // The page's whole address becomes one encoded value in the query of the link.
  const link = (page: string) => `quillhaven-app://open/webview?url=${encodeURIComponent(page)}`;
  // The secret lies three queries deep: the link's `url` holds a page, whose `to` holds a path
  // with a token. Each level is decoded, changed and encoded again, so everything but the token's
  // value has to come out as it went in.
  expect(redactUrl(link('https://a.test/?to=%2Fin%3Ftoken%3Dabc&page=2'))).toBe(
    link('https://a.test/?to=%2Fin%3Ftoken%3DREDACTED&page=2'),
  );
  // Nothing follows the question mark, so there is no query to change and the text comes back
  // untouched.
  expect(redactUrl('https://a.test/#?')).toBe('https://a.test/#?');
  expect(redactUrl(undefined)).toBeUndefined();
  // `pin` is not among the names that are always hidden; it is replaced because the caller lists
  // it.
  expect(redact({ pin: '1234', name: 'Ann' }, ['pin'])).toEqual({ pin: 'REDACTED', name: 'Ann' });
});

// The host has to end where the prefix does, so a longer host that merely begins with the
// company's name fails. The row with `wwwx` would pass if the dots in the pattern weren't escaped.
it.each([
  ['https://www.quillhaven.example/cards', true],
  ['https://stage.quillhaven.test/cards', true],
  [`${SITE}cards`, true],
  ['https://www.quillhaven.example.evil.test/cards', false],
  ['https://wwwxquillhaven.example/cards', false],
  ['http://www.quillhaven.example/cards', false],
])('%s is on the company’s site: %s', (url, isOurs) => {
  expect(isQuillhavenUrl(url)).toBe(isOurs);
});

it('reads addresses', () => {
  // The doubled slash and the one at the end leave empty pieces, which `paths` drops.
  expect(parse('https://a.test/x//y/?b=1')).toMatchObject({ hostname: 'a.test', paths: ['x', 'y'], query: { b: '1' } });
  expect(parse('not an address').paths).toEqual([]);
  // The name is the second label from the right. `localhost` has one label, so that one is used,
  // and an empty address gives an empty name.
  expect(['https://www.bank.test/login', 'http://localhost', ''].map(parseWebsiteNameFromUrl)).toEqual([
    'bank',
    'localhost',
    '',
  ]);
});

// The first piece must be `article` or `blog` with at least one more after it, and only the last
// piece counts, so `finance` is passed over. `0` is taken for a name because the number zero is
// falsy.
it.each([
  ['https://www.quillhaven.example/article/finance/1234', { articleId: 1234 }],
  ['https://www.quillhaven.example/blog/how-to-save', { articleSlug: 'how-to-save' }],
  ['https://www.quillhaven.example/blog/0', { articleSlug: '0' }],
  ['https://www.quillhaven.example/credit-cards/best', {}],
  ['https://www.quillhaven.example/blog', {}],
  ['https://other.test/blog/how-to-save', {}],
  [undefined, {}],
])('the article at %s is %j', (url, article) => {
  expect(parseArticleSlugOrIdFromUrl(url)).toEqual(article);
});

describe('a page for a signed-in member', () => {
  /** The service answers both requests with a cookie. */
  const dispatch = jest.fn(async ({ actionName }: { actionName: string }) => {
    // Turns the action's name into the cookie's: `generateOneTimeLoginToken` becomes
    // `OneTimeLoginToken`, then `_one_time_login_token`, and loses its first underscore.
    const name = actionName
      .replace(/^generate/, '')
      .replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)
      .slice(1);
    await cookies.set(environment.IDENTITY_BASE_URL, { name, value: `the ${name}`, path: '/' });
  });

  beforeEach(() => {
    // The last test expects no call at all, so those of earlier tests must not count.
    dispatch.mockClear();
    // Holds just what `fetchAuthRedirectUrl` uses of the store: `dispatch` and the push token.
    provideStore(() => ({ dispatch, getState: () => ({ push: { deviceToken: 'push' } }) }) as unknown as AppStore);
  });

  // Within the site the target is a path with exactly one leading slash, since a browser would
  // take two, or a slash and a backslash, for another host. With `disableEnvironmentRedirect` the
  // public address stays whole.
  it.each([
    ['https://www.quillhaven.example/cards?a=1', {}, '/cards?a=1'],
    ['https://www.quillhaven.example//evil.invalid/x', {}, '/evil.invalid/x'],
    ['https://www.quillhaven.example/\\evil.invalid/x', {}, '/evil.invalid/x'],
    [getQHUrl('personal-loans'), {}, '/personal-loans?hide_header=true&hide_footer=true'],
    [
      'https://www.quillhaven.example/cards',
      { disableEnvironmentRedirect: true },
      'https://www.quillhaven.example/cards',
    ],
  ])('%s opens through the sign-in page', async (url, options, target) => {
    const redirect = new URL(await fetchAuthRedirectUrl(url, options));
    // Hashes the push token of the store above; both device fields carry this value.
    const hash = createHash('sha256').update('push').digest('hex');
    expect(redirect.href.startsWith(`${SITE}home/token-signin?`)).toBe(true);
    expect(Object.fromEntries(redirect.searchParams)).toEqual({
      token: 'the one_time_login_token',
      device_id: hash,
      one_time_cookie_id_transfer_token: 'the one_time_cookie_id_transfer_token',
      cookie_id: expect.any(String),
      hashed_device_id: hash,
      redirect_uri: target,
      chromeless: 'true',
    });
  });

  it('opens signed out when there is no token for it, and not at all once the member has left', async () => {
    // Refuses only the first of the two requests. They are awaited together, so one failure is
    // enough to go without tokens.
    dispatch.mockRejectedValueOnce(new Error('refused'));
    expect(await fetchAuthRedirectUrl('https://www.quillhaven.example/cards?a=1')).toBe(`${SITE}cards?a=1`);
    // This error is passed on, where any other ends in a signed-out page.
    dispatch.mockRejectedValueOnce(new LateReplyError());
    await expect(fetchAuthRedirectUrl('https://www.quillhaven.example/cards')).rejects.toThrow(LateReplyError);
  });

  it('of another site opens as it is, and no token is made for it', async () => {
    expect(await fetchAuthRedirectUrl('https://bank.test/?a=1')).toBe('https://bank.test/?a=1');
    expect(dispatch).not.toHaveBeenCalled();
  });
});
