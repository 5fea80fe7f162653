import { createMemoryStore } from './memoryStore';
import type { SecureStore } from './secureStorage';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY = 'key';

/** Browsers encrypt only for pages from https or localhost. */
export const secureStorage = (area: string) => (isSecureContext ? createEncryptedStore(area) : createMemoryStore());

/** Texts in the browser's database, encrypted with a key that the browser keeps and never gives out. */
const createEncryptedStore = (area: string): SecureStore => {
  const nameOf = (key: string) => `${area}/${key}`;
  return {
    get: (key) =>
      inTurn(async () => {
        const sealed = await run<Sealed | undefined>('entries', 'readonly', (entries) => entries.get(nameOf(key)));
        if (!sealed) return undefined;
        const { iv, data } = sealed;
        return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await secretKey(), data));
      }),
    set: (key, value) =>
      inTurn(async () => {
        const iv = crypto.getRandomValues(new Uint8Array(12));
        const text = new TextEncoder().encode(value);
        const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await secretKey(), text);
        await run('entries', 'readwrite', (entries) => entries.put({ iv, data } satisfies Sealed, nameOf(key)));
      }),
    remove: (key) =>
      inTurn(async () => {
        await run('entries', 'readwrite', (entries) => entries.delete(nameOf(key)));
      }),
    clear: () =>
      inTurn(async () => {
        const wholeArea = IDBKeyRange.bound(nameOf(''), nameOf('\uffff'));
        await run('entries', 'readwrite', (entries) => entries.delete(wholeArea));
      }),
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
  const request = indexedDB.open('quillhaven-secure', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('entries');
  };
  return settled(request);
};

const run = async <Result>(
  table: 'keys' | 'entries',
  mode: IDBTransactionMode,
  ask: (table: IDBObjectStore) => IDBRequest,
): Promise<Result> => {
  database ??= open();
  const transaction = (await database).transaction(table, mode);
  return settled<Result>(ask(transaction.objectStore(table)));
};

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
