/*
 * Works out the headers that the client lays over a request's own, so that these win where names
 * clash. One call reads the cookies through the config and keeps those on a short list, which the
 * cookie, CSRF and test state headers may draw on. The rest depends on `serverRequest`: with one,
 * many values are passed on from the request being answered; without one, they come from the page,
 * the device and the config. Nothing is kept here between calls, so ids that outlive a request are
 * handed in by the client.
 */
import { v4 as uuid } from 'uuid';
import { QHDevice } from '@/boot/native';
import { apiConfig } from '../apiConfig';
import type { Cookies, RequestContext } from './config';

export const CORE_HTTP_HEADERS = {
  COOKIE: 'Cookie',
  REFERRER: 'Referrer',
  USER_AGENT: 'User-Agent',
  X_BROWSER_SESSION_ID: 'X-Browser-Session-ID',
  X_CALLER_CLIENT_ID: 'X-Caller-Client-ID',
  X_CLIENT_VERSION: 'X-Client-Version',
  X_COOKIE_ID: 'X-Cookie-ID',
  X_HEADER_CSRF_TOKEN: 'X-Header-CSRF-Token',
  X_KOUNT_SESSION_ID: 'X-Kount-Session-ID',
  X_MEMBER_IDENTITY_ASSERTION_TOKEN: 'X-Member-Identity-Assertion-Token',
  X_ORIGINATING_APPLICATION_ID: 'X-Originating-Application-ID',
  X_ORIGINATING_IP: 'X-Originating-IP',
  X_ORIGINATING_REFERRER: 'X-Originating-Referrer',
  X_ORIGINATING_URL: 'X-Originating-URL',
  X_ORIGINATING_USER_AGENT: 'X-Originating-User-Agent',
  X_PAGEVIEW_ID: 'X-Pageview-ID',
  X_REFERRING_CALLER_CLIENT_ID: 'X-Referring-Caller-Client-ID',
  X_REQUEST_ID: 'X-Request-ID',
  X_TEST_STATE: 'X-Test-State',
  X_VISITOR_TOKEN: 'X-Visitor-Token',
  X_VISITOR_IDENTITY_ASSERTION_TOKEN: 'X-Visitor-Identity-Assertion-Token',
} as const;

interface CoreHeaderInputs extends RequestContext {
  /**
   * The request's own cookies. They count for a server's cookie header alone, and a core cookie of
   * the same name replaces them.
   */
  cookies?: Cookies;
  referringClientID?: string;
  /**
   * While this is unset, the global `__KOUNT_SESSION_ID__` is used, if there is one.
   */
  kountSessionID?: string;
}

/** The cookies that apply to a request; none for a client that was given no way to read them. */
export const readCookies = async (context: RequestContext): Promise<Cookies> =>
  (await context.config.getCookies?.(context)) ?? {};

const CORE_COOKIES = ['access_token', 'jwt_access_token', 'csrf_token', 'test_state', 'visitor_token'];

/**
 * A listed cookie with an empty value is dropped, so an empty `csrf_token` leads to no header
 * rather than a blank one. The `wordpress_` cookies pass even when empty.
 */
const isCoreCookie = ([name, value]: [string, string]) =>
  (CORE_COOKIES.includes(name) && Boolean(value)) || name.startsWith('wordpress_');

/**
 * A line break can't stand in a header's value. Each control character becomes one space: "c\n1"
 * turns into "c 1".
 */
const withoutControlCharacters = (text: string) => text.replace(/\p{Cc}/gu, ' ');

/**
 * A semicolon would end its pair early, so it is escaped: {a: '1', b: 'x;y'} gives "a=1;b=x%3By;".
 * No cookies give an empty text, which the caller turns into no header.
 */
const cookieHeader = ({ test_state: _sentAsHeader, ...cookies }: Cookies) => {
  const plain = (text: string) => withoutControlCharacters(text).replaceAll(';', '%3B');
  return Object.entries(cookies)
    .map(([name, value]) => `${plain(name)}=${plain(value)};`)
    .join('');
};

/** The page that a request comes from: a server asks on behalf of its caller's. */
const originOf = ({ config: { qha }, serverRequest }: RequestContext) => {
  if (!serverRequest) {
    // Any of these may be absent outside a browser, and what can't be read from them stays
    // undefined.
    const { document, location, navigator } = globalThis as Partial<typeof globalThis>;
    return {
      url: qha?.getGlobalProp('url') ?? location?.href,
      referrer: qha && (qha.getGlobalProp('referrer') ?? document?.referrer),
      // A phone's script has a navigator that doesn't say.
      userAgent: navigator?.userAgent ?? QHDevice.defaultUserAgent(),
    };
  }
  const { protocol, originalUrl } = serverRequest;
  const header = (name: string) => serverRequest.get(name);
  return {
    url: header(CORE_HTTP_HEADERS.X_ORIGINATING_URL) ?? `${protocol}://${header('Host')}${originalUrl}`,
    referrer: header(CORE_HTTP_HEADERS.X_ORIGINATING_REFERRER) ?? header(CORE_HTTP_HEADERS.REFERRER),
    userAgent: header(CORE_HTTP_HEADERS.X_ORIGINATING_USER_AGENT) ?? header(CORE_HTTP_HEADERS.USER_AGENT),
  };
};

/** Who calls, from where, and in which session. Made anew for each request; headers without a value are left out. */
export const getCoreHTTPHeaders = async (inputs: CoreHeaderInputs): Promise<Record<string, string>> => {
  const { config, serverRequest, cookies, referringClientID, kountSessionID } = inputs;
  const context = { url: inputs.url, config, serverRequest };
  // If the cookies can't be read, this rejects and the request is never sent.
  const coreCookies = Object.fromEntries(Object.entries(await readCookies(context)).filter(isCoreCookie));
  const H = CORE_HTTP_HEADERS;
  const forwarded = (name: string) => serverRequest?.get(name);
  const origin = originOf(context);

  // An override in the config decides even when it returns undefined: the forwarded value is then
  // not tried. An empty forwarded request ID or test state counts as missing, hence `||` there.
  const headers = {
    // The app's transport adds the cookies by itself; only a server has to pass its caller's on.
    [H.COOKIE]: serverRequest && (cookieHeader({ ...cookies, ...coreCookies }) || undefined),
    [H.X_BROWSER_SESSION_ID]: config.getBrowserSessionIdOverride
      ? config.getBrowserSessionIdOverride(context)
      : forwarded(H.X_BROWSER_SESSION_ID),
    [H.X_CALLER_CLIENT_ID]: config.clientID,
    [H.X_CLIENT_VERSION]: apiConfig._meta.version,
    [H.X_COOKIE_ID]: config.getCookieIdOverride ? config.getCookieIdOverride(context) : forwarded(H.X_COOKIE_ID),
    [H.X_HEADER_CSRF_TOKEN]: serverRequest ? forwarded(H.X_HEADER_CSRF_TOKEN) : coreCookies.csrf_token,
    [H.X_KOUNT_SESSION_ID]: kountSessionID ?? (globalThis as { __KOUNT_SESSION_ID__?: string }).__KOUNT_SESSION_ID__,
    [H.X_MEMBER_IDENTITY_ASSERTION_TOKEN]: forwarded(H.X_MEMBER_IDENTITY_ASSERTION_TOKEN),
    [H.X_ORIGINATING_APPLICATION_ID]: config.applicationID,
    [H.X_ORIGINATING_IP]: serverRequest?.ip,
    [H.X_ORIGINATING_REFERRER]: origin.referrer,
    [H.X_ORIGINATING_URL]: config.getUrl ? config.getUrl() : origin.url,
    [H.X_ORIGINATING_USER_AGENT]: origin.userAgent,
    [H.X_PAGEVIEW_ID]: config.getPageviewId ? config.getPageviewId() : config.qha?.getGlobalProp('pageViewId'),
    [H.X_REFERRING_CALLER_CLIENT_ID]: referringClientID,
    [H.X_REQUEST_ID]: forwarded(H.X_REQUEST_ID) || uuid(),
    [H.X_TEST_STATE]: forwarded(H.X_TEST_STATE) || coreCookies.test_state,
    [H.X_VISITOR_TOKEN]: forwarded(H.X_VISITOR_TOKEN),
    [H.X_VISITOR_IDENTITY_ASSERTION_TOKEN]: forwarded(H.X_VISITOR_IDENTITY_ASSERTION_TOKEN),
  };

  // Null and undefined drop the header; an empty text stays.
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      value == null ? [] : [[name, withoutControlCharacters(value)]],
    ),
  );
};
