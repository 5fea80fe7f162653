import { cookies as cookieStore } from 'shell/cookies';
import { QHDevice } from '@/boot/native';
import { environment } from '@/constants/environment';
import { HTTP_COOKIE_NAMES, HTTP_HEADER_NAMES } from '@/constants/http';
import type { Cookies } from './http/config';

/** Stands for this device towards every service, signed in or not. Empty if a phone that is still locked has given none. */
export const getDeviceId = (): string =>
  process.env.JEST_WORKER_ID ? 'device-id-under-test' : (QHDevice.systemInfo.uniqueId ?? '');

/** @public */
export const toCookieDictionary = (cookies: Record<string, { value: string } | string>): Cookies =>
  Object.fromEntries(
    Object.entries(cookies).map(([name, item]) => [name, typeof item === 'string' ? item : item.value]),
  );

export const getCookiesAsDictionary = async (url: string): Promise<Cookies> =>
  toCookieDictionary(await cookieStore.get(url));

/** The cookies of the identity service: they are the member's session. */
export const getCookies = () => getCookiesAsDictionary(environment.IDENTITY_BASE_URL);

const HEADERS_FROM_COOKIES = [
  [HTTP_HEADER_NAMES.X_ACCESS_TOKEN, HTTP_COOKIE_NAMES.ACCESS_TOKEN],
  [HTTP_HEADER_NAMES.X_JWT_ACCESS_TOKEN, HTTP_COOKIE_NAMES.JWT_ACCESS_TOKEN],
  [HTTP_HEADER_NAMES.X_HEADER_CSRF_TOKEN, HTTP_COOKIE_NAMES.CSRF_TOKEN],
] as const;

/** For requests that don't take their cookies from the device: the session as headers. */
export const getAuthHeaders = async (): Promise<Record<string, string>> => {
  const cookies = await getCookies();
  const present = HEADERS_FROM_COOKIES.filter(([, cookie]) => cookies[cookie]);
  if (present.length === 0) return {};
  return {
    ...Object.fromEntries(present.map(([header, cookie]) => [header, cookies[cookie]])),
    [HTTP_HEADER_NAMES.COOKIE]: present.map(([, cookie]) => `${cookie}=${cookies[cookie]}`).join(';'),
  };
};

/** The site that the identity service belongs to: https://identity.example.com gives https://example.com. */
const identitySiteUrl = () => {
  const url = new URL(environment.IDENTITY_BASE_URL);
  const isIpAddress = /\d$/.test(url.hostname);
  if (!isIpAddress) url.hostname = url.hostname.split('.').slice(-2).join('.');
  return url.origin;
};

const KEPT_AT_LOGOUT = ['visitor_token', 'visitor_identity_assertion_token', 'cookie_id'];

/** Ends the session on this device. Who the visitor is stays known. */
export const clearCookiesForLogout = async () => {
  const cookies = await cookieStore.get(environment.IDENTITY_BASE_URL);
  await cookieStore.clearAll();
  for (const name of KEPT_AT_LOGOUT) {
    if (cookies[name]) await cookieStore.set(identitySiteUrl(), cookies[name]);
  }
};
