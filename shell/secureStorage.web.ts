import { createMemoryStore } from './memoryStore';
import type { SecureStore } from './secureStorage';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const DATABASE = 'quillhaven-secure';
const KEY = 'key';
/** Some browsers never say that they can't open a database, or open one that never answers. */
const LIMIT_MS = 10_000;
/** One that has answered is only busy, such as with another tab that stands at a breakpoint. */
let hasAnswered = false;

/** Browsers encrypt only for pages from https or localhost. */
let canEncrypt = isSecureContext;

/** Kept in the browser's database, encrypted. A browser that fails at that keeps them in memory from then on. */
export const secureStorage = (area: string): SecureStore => {
  const encrypted = createEncryptedStore(area);
  const memory = createMemoryStore();
  const use = <Result>(operate: (store: SecureStore) => Promise<Result>) =>
    inTurn(async () => {
      try {
        if (canEncrypt) return await operate(encrypted);
      } catch (error) {
        console.warn('The browser keeps no secrets: they last until the page is closed', error);
        canEncrypt = false;
        await forgetDatabase();
      }
      return operate(memory);
    });
  return {
    get: (key) => use((store) => store.get(key)),
    set: (key, value) => use((store) => store.set(key, value)),
    remove: (key) => use((store) => store.remove(key)),
    clear: () => use((store) => store.clear()),
  };
};

/** Texts in the browser's database, encrypted with a key that the browser keeps and never gives out. */
const createEncryptedStore = (area: string): SecureStore => {
  const nameOf = (key: string) => `${area}/${key}`;
  return {
    async get(key) {
      // At once: a save of another tab, which may stand at a breakpoint, holds up one of them alone. The other answers.
      const [secret, sealed] = await Promise.all([
        secretKey(),
        run<Sealed | undefined>('entries', 'readonly', (entries) => entries.get(nameOf(key))),
      ]);
      if (!sealed) return undefined;
      const { iv, data } = sealed;
      return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, secret, data));
    },
    async set(key, value) {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = new TextEncoder().encode(value);
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await secretKey(), text);
      await run('entries', 'readwrite', (entries) => entries.put({ iv, data } satisfies Sealed, nameOf(key)));
    },
    remove: (key) => run('entries', 'readwrite', (entries) => entries.delete(nameOf(key))),
    clear: () =>
      run('entries', 'readwrite', (entries) => entries.delete(IDBKeyRange.bound(nameOf(''), nameOf('\uffff')))),
  };
};

let lastTurn: Promise<unknown> = Promise.resolve();

/** One operation after the other: a slow encryption must not put an old value over a newer one. */
const inTurn = <Result>(operation: () => Promise<Result>): Promise<Result> => {
  const turn = lastTurn.then(operation);
  lastTurn = turn.catch(() => undefined);
  return turn;
};

let key: CryptoKey | undefined;

const secretKey = async () => {
  key ??= await run<CryptoKey | undefined>('keys', 'readonly', (keys) => keys.get(KEY));
  if (!key) {
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Two tabs may start together: the first key stays.
    await run('keys', 'readwrite', (keys) => keys.add(fresh, KEY)).catch(() => undefined);
    key = (await run<CryptoKey>('keys', 'readonly', (keys) => keys.get(KEY))) ?? fresh;
  }
  return key;
};

let database: Promise<IDBDatabase> | undefined;

const open = () => {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('entries');
  };
  return settled(request);
};

/** What can't be changed any more would be outdated at the next start: a member who signed out would be back. */
const forgetDatabase = async () => {
  const opened = await database?.catch(() => undefined);
  opened?.close();
  try {
    indexedDB.deleteDatabase(DATABASE);
  } catch {
    // There is none.
  }
};

const run = async <Result>(
  table: 'keys' | 'entries',
  mode: IDBTransactionMode,
  ask: (table: IDBObjectStore) => IDBRequest,
): Promise<Result> => {
  database ??= open();
  const transaction = (await database).transaction(table, mode);
  const result = await settled<Result>(ask(transaction.objectStore(table)));
  hasAnswered = true;
  return result;
};

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
    setTimeout(() => hasAnswered || reject(new Error('The database does not answer')), LIMIT_MS);
  });
