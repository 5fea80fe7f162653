/*
 * Plays restarts of the app: a test fills one cache, has it saved to the encrypted store, then
 * sets up a fresh cache and reads what came back. `start` stands for a launch, and `write` and
 * `read` go through the same query, which needs the member and the score together. The store and
 * `persistor` are shared by the whole module, so `persistor.instance` belongs to whichever cache
 * was set up last.
 */
import { gql } from '@apollo/client/core';
import { QHCrypto } from 'shell/modules/QHCrypto';
import { storage } from 'shell/storage';
import { InvalidationPolicyCache } from './InvalidationPolicyCache';
import { persistor, setupCachePersist } from './persistence';

const HOUR_MS = 60 * 60 * 1000;
const QUERY = gql`query { member { id name } score { value } }`;

const createCache = () =>
  new InvalidationPolicyCache({
    invalidationPolicies: { Member: { timeToLive: HOUR_MS }, Score: { timeToLive: HOUR_MS } },
  });

const write = (cache: InvalidationPolicyCache, name: string, value = 700) =>
  cache.writeQuery({
    query: QUERY,
    data: { member: { __typename: 'Member', id: '1', name }, score: { __typename: 'Score', value } },
  });

const read = (cache: InvalidationPolicyCache) =>
  cache.readQuery<{ member: { name: string } }>({ query: QUERY })?.member.name;

/** The first start sets the saved copy up; every later one finds it. */
const start = async () => {
  const cache = createCache();
  await setupCachePersist(cache);
  return cache;
};

// This first setup writes the format version to `storage`. The erasing before each test concerns
// `QHCrypto` alone, so later setups find the version and restore instead of purging.
beforeAll(start);
beforeEach(() => QHCrypto.eraseAll());
afterEach(() => jest.restoreAllMocks());

it('shows after a restart what the last run knew, until that is too old', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  write(await start(), 'Sam');
  await persistor.instance?.persist();

  const cache = await start();
  expect(read(cache)).toBe('Sam');
  // A record exactly as old as its time-to-live still counts; one millisecond more makes it
  // missing.
  clock.mockReturnValue(now + HOUR_MS);
  expect(read(cache)).toBe('Sam');
  clock.mockReturnValue(now + HOUR_MS + 1);
  expect(read(cache)).toBeUndefined();
});

it('puts what it finds underneath what has arrived meanwhile, and tells the watchers', async () => {
  write(await start(), 'Sam');
  await persistor.instance?.persist();

  const cache = createCache();
  cache.writeQuery({
    query: gql`query { member { id name } }`,
    data: { member: { __typename: 'Member', id: '1', name: 'Samuel' } },
  });
  const seen: unknown[] = [];
  cache.watch({ query: QUERY, optimistic: true, callback: ({ result }) => seen.push(result) });
  await setupCachePersist(cache);
  expect(seen.at(-1)).toMatchObject({ member: { name: 'Samuel' }, score: { value: 700 } });
});

it('keeps nothing of a member who signs out, not even while it is still reading', async () => {
  write(await start(), 'Sam');
  await persistor.instance?.persist();

  const cache = createCache();
  // Not awaited, so that the reset lands during the reading. `restore` then sees another
  // `resetCount` and saves the emptied cache over the old copy, which is why the second start
  // finds nothing either.
  const isSetUp = setupCachePersist(cache);
  await cache.reset();
  await isSetUp;
  expect(read(cache)).toBeUndefined();
  expect(read(await start())).toBeUndefined();
});

it('saves by itself, also what no screen is told of', async () => {
  jest.useFakeTimers();
  const cache = await start();
  write(cache, 'Sam');
  await jest.advanceTimersByTimeAsync(1000);
  // Without a broadcast no watcher hears of this, yet a save must still be scheduled.
  cache.modify({ id: 'Member:1', fields: { name: () => 'Samuel' }, broadcast: false });
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  expect(read(await start())).toBe('Samuel');
});

it('starts empty when the saved copy is unreadable', async () => {
  jest.spyOn(QHCrypto, 'fetch').mockRejectedValue(new Error('locked'));
  expect(read(await start())).toBeUndefined();
});

it('starts empty when the saved copy has grown too long', async () => {
  // Three letters two million times make 6,000,000 characters, above the limit of 5,000,000.
  write(await start(), 'Sam'.repeat(2_000_000));
  await persistor.instance?.persist();
  expect(read(await start())).toBeUndefined();
});

it('starts empty when the saved copy has another format', async () => {
  write(await start(), 'Sam');
  await persistor.instance?.persist();
  await storage.setItem('apollo-cache-persist-version', '0');
  expect(read(await start())).toBeUndefined();
  expect(await QHCrypto.fetch('apollo-cache')).toEqual({});
});
