/*
 * Gives the app's shell modules a memory: texts and secrets lie in a Disk, cookies in the Network.
 * The modules keep nothing themselves, so new ones made with the same Disk find what earlier ones
 * wrote. The lock is asked about at each multiGet and fetch; writing and erasing work regardless
 * of it.
 */
import { createHash } from 'node:crypto';
import type { Cookie, Network } from '../Network';

type Done<Value = unknown> = (errors: Error[] | null, value?: Value) => void;

/** What the app has written. It outlives a restart. */
export class Disk {
  readonly texts = new Map<string, string>();
  readonly secrets = new Map<string, object>();
}

const LOCKED = new Error('The phone is locked');

/** The modules of the app's own shell that keep something. The others have stand-ins in the app. */
export const createShellModules = (
  { texts, secrets }: Disk,
  network: Network,
  isLocked: () => boolean,
): Record<string, object> => ({
  RNCAsyncStorage: {
    // While locked, the error comes together with the pairs. A key without a text gives null.
    multiGet: (keys: string[], done: Done) =>
      done(
        isLocked() ? [LOCKED] : null,
        keys.map((key) => [key, texts.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done: Done) => {
      for (const [key, text] of pairs) texts.set(key, text);
      done(null);
    },
    multiRemove: (keys: string[], done: Done) => {
      for (const key of keys) texts.delete(key);
      done(null);
    },
    getAllKeys: (done: Done) => done(null, [...texts.keys()]),
    clear: (done: Done) => {
      texts.clear();
      done(null);
    },
  },
  QHCrypto: {
    // Copied here and again in fetch, so changes to the app's own object don't reach what is
    // stored. The copy is shallow.
    store: async (key: string, record: object) => void secrets.set(key, { ...record }),
    fetch: async (key: string) => {
      if (isLocked()) throw LOCKED;
      // An unknown key gives an empty object, not undefined.
      return { ...secrets.get(key) };
    },
    erase: async (key: string) => void secrets.delete(key),
    eraseAll: async () => secrets.clear(),
    sha256: async (text: string) => createHash('sha256').update(text).digest('hex'),
  },
  QHCookies: {
    // The address is ignored throughout: there is one set of cookies, by name, shared with the
    // network.
    get: async () => Object.fromEntries(network.cookies),
    set: async (_url: string, cookie: Cookie) => void network.cookies.set(cookie.name, cookie),
    clearByName: async (_url: string, name: string) => void network.cookies.delete(name),
    clearAll: async () => network.cookies.clear(),
  },
  QHNetwork: { getState: async () => network.state },
});
