import { cookieJar } from './cookieJar';
import { findNativeModule } from './nativeModule';

export interface Cookie {
  name: string;
  value: string;
  /** With a leading dot it also covers the hosts below it. */
  domain?: string;
  path?: string;
  /** ISO 8601; without it the cookie stays until it is cleared. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

export interface CookieStore {
  /** The cookies that a request to this address carries, by name. */
  get(url: string): Promise<Record<string, Cookie>>;
  set(url: string, cookie: Cookie): Promise<void>;
  clearByName(url: string, name: string): Promise<void>;
  clearAll(): Promise<void>;
}

const phonesOwn = findNativeModule<CookieStore>('QHCookies');

/** A phone's network layer sends and keeps cookies by itself; elsewhere the HTTP transport does it with the jar. */
export const hasNativeCookies = phonesOwn !== undefined;

export const cookies: CookieStore = phonesOwn ?? cookieJar;
