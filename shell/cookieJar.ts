/*
 * Keeps cookies as one JSON list in secure storage, with a copy in memory that all calls share.
 * Replies come in through `keep`, which parses their lines, drops those for foreign domains and
 * fills in what is missing; requests get theirs from `headerFor`. Every change goes through
 * `change`, which loads the list first and stores it whole afterwards.
 */
import type { Cookie, CookieStore } from './cookies';
import { secureStorage } from './secureStorage';

interface StoredCookie extends Cookie {
  domain: string;
  path: string;
}

interface CookieJar extends CookieStore {
  /** The value of a Cookie header. */
  headerFor(url: string): Promise<string>;
  /** Keeps what the Set-Cookie lines of a reply say. */
  keep(url: string, lines: string[]): Promise<void>;
}

/** Cookies for where the script can't reach the real ones: a page never sees those marked HttpOnly. */
export const cookieJar: CookieJar = {
  async get(url) {
    const found = (await load()).cookies.filter((cookie) => applies(cookie, new URL(url)));
    return Object.fromEntries(found.map((cookie) => [cookie.name, cookie]));
  },
  set: (url, cookie) => change((cookies) => put(cookies, complete(cookie, new URL(url)))),
  clearByName: (url, name) =>
    change((cookies) => cookies.filter((cookie) => cookie.name !== name || !applies(cookie, new URL(url)))),
  clearAll: () => change(() => []),

  async headerFor(url) {
    const found = Object.values(await cookieJar.get(url));
    return found.map(({ name, value }) => `${name}=${value}`).join('; ');
  },
  // A line without a name is ignored, and so is one whose domain doesn't cover the host that sent
  // it.
  async keep(url, lines) {
    const { hostname } = new URL(url);
    const accepted = lines
      .map(parseSetCookie)
      .filter(({ name, domain }) => name && (!domain || covers(domain, hostname)));
    if (accepted.length === 0) return;
    await change((cookies) => accepted.reduce((kept, cookie) => put(kept, complete(cookie, new URL(url))), cookies));
  },
};

const parseSetCookie = (text: string): Cookie => {
  const [pair = '', ...attributes] = text.split(';');
  const [name, value] = splitPair(pair);
  const cookie: Cookie = { name, value };
  for (const attribute of attributes) {
    const [key, setting] = splitPair(attribute);
    switch (key.toLowerCase()) {
      case 'domain':
        cookie.domain = `.${setting.replace(/^\./, '').toLowerCase()}`;
        break;
      case 'path':
        cookie.path = setting;
        break;
      case 'expires':
        // Max-Age wins over Expires in either order: this fills only a gap, while Max-Age
        // overwrites.
        cookie.expires ??= isoDate(Date.parse(setting));
        break;
      case 'max-age':
        cookie.expires = isoDate(Date.now() + Number(setting) * 1000);
        break;
      case 'secure':
        cookie.secure = true;
        break;
      case 'httponly':
        cookie.httpOnly = true;
    }
  }
  return cookie;
};

const splitPair = (text: string): [name: string, value: string] => {
  const at = text.indexOf('=');
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + 1).trim()];
};

const isoDate = (time: number) => (Number.isNaN(time) ? undefined : new Date(time).toISOString());

/**
 * Without a usable path the cookie gets the folder of the request: `/a/b/c` gives `/a/b`, and
 * `/login` gives `/`.
 */
const complete = (cookie: Cookie, { hostname, pathname }: URL): StoredCookie => ({
  ...cookie,
  domain: cookie.domain ?? hostname,
  path: cookie.path?.startsWith('/') ? cookie.path : pathname.slice(0, pathname.lastIndexOf('/')) || '/',
});

/**
 * Name, domain and path together identify a cookie. Expired ones are dropped after the exchange,
 * so a reply with `Max-Age=0` deletes the cookie it names.
 */
const put = (cookies: StoredCookie[], cookie: StoredCookie) => {
  const isSame = ({ name, domain, path }: StoredCookie) =>
    name === cookie.name && domain === cookie.domain && path === cookie.path;
  return [...cookies.filter((other) => !isSame(other)), cookie].filter(isAlive);
};

const isAlive = ({ expires }: Cookie) => !expires || Date.parse(expires) > Date.now();

/**
 * The dot put before the host keeps whole labels together: `.example.com` covers `example.com` and
 * `api.example.com`, but not `myexample.com`.
 */
const covers = (domain: string, hostname: string) =>
  domain.startsWith('.') ? `.${hostname}`.endsWith(domain) : hostname === domain;

/**
 * Slashes at both ends make `/docs` match `/docs` and `/docs/a`, but not `/docs2`.
 */
const applies = (cookie: StoredCookie, { protocol, hostname, pathname }: URL) =>
  isAlive(cookie) &&
  covers(cookie.domain, hostname) &&
  `${pathname}/`.startsWith(cookie.path.endsWith('/') ? cookie.path : `${cookie.path}/`) &&
  (!cookie.secure || protocol === 'https:' || hostname === 'localhost');

const storage = secureStorage('cookies');
let jar: Promise<{ cookies: StoredCookie[] }> | undefined;

const load = () => {
  jar ??= storage.get('jar').then((saved) => ({ cookies: saved ? JSON.parse(saved) : [] }));
  // A failed load is forgotten, so that the next call tries again; this caller still gets the
  // error.
  jar.catch(() => {
    jar = undefined;
  });
  return jar;
};

/**
 * Nothing waits between reading the list and replacing it, so overlapping changes build on each
 * other.
 */
const change = async (update: (cookies: StoredCookie[]) => StoredCookie[]) => {
  const current = await load();
  current.cookies = update(current.cookies);
  await storage.set('jar', JSON.stringify(current.cookies));
};
