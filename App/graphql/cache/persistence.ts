import { QHCrypto } from 'shell/modules/QHCrypto';
import { readWhenUnlocked } from 'shell/readWhenUnlocked';
import { storage } from 'shell/storage';
import { createNamedLogger } from '@/boot/logging';
import type { InvalidationPolicyCache, SavedCache } from './InvalidationPolicyCache';

const logger = createNamedLogger('apollo/cache');

const CACHE_PERSIST_VERSION_KEY = 'apollo-cache-persist-version';
/** To be raised when a saved cache can't be read any more. */
const CACHE_PERSIST_VERSION = '1';
const CACHE_KEY = 'apollo-cache';
const SAVE_DELAY_MS = 1000;
/** Answers by day and by page pile up over the months. From this length on, asking anew is quicker than reading. */
const MAX_LENGTH = 5_000_000;

/** The cache's copy in the phone's encrypted store. */
interface CachePersistor {
  /** Saves what the cache holds now. */
  persist(): Promise<void>;
  purge(): Promise<void>;
  restore(): Promise<void>;
}

/** Empty for the first moments after the start. */
export const persistor: { instance?: CachePersistor } = {};

const read = async (): Promise<string | undefined> => {
  logger.info('fetching cache from QHCrypto...');
  try {
    const { value } = await readWhenUnlocked(() => QHCrypto.fetch(CACHE_KEY));
    logger.info(value ? `cache fetched successfully. length=${value.length}` : 'cache is empty');
    return value;
  } catch (error) {
    logger.warnWithAnalytics('failed to fetch cache', error);
    return undefined;
  }
};

const createPersistor = (cache: InvalidationPolicyCache, resetCount: number): CachePersistor => {
  let last: Promise<unknown> = Promise.resolve();
  /** One after the other: no save may overtake the first read. */
  const inTurn = (work: () => Promise<void>) => {
    const done = last.then(work);
    last = done.catch(() => {});
    return done;
  };

  const save = async () => {
    const value = JSON.stringify(cache.extract());
    logger.info(`saving cache with length=${value.length}`);
    await QHCrypto.store(CACHE_KEY, { value });
  };

  return {
    persist: () => inTurn(save),
    purge: () =>
      inTurn(async () => {
        logger.info(`clearing cache item with key ${CACHE_KEY}`);
        await QHCrypto.erase(CACHE_KEY);
      }),
    restore: () =>
      inTurn(async () => {
        const text = await read();
        // Whoever signed out meanwhile must not come back.
        if (cache.resetCount !== resetCount) return save();
        if (!text || text.length > MAX_LENGTH) return;
        const saved: SavedCache = JSON.parse(text);
        cache.restoreUnderneath(saved);
      }),
  };
};

/** Brings back what the last run saved, and saves what changes from then on. */
export const setupCachePersist = async (cache: InvalidationPolicyCache) => {
  const { resetCount } = cache;
  const version = await readWhenUnlocked(() => storage.getItem(CACHE_PERSIST_VERSION_KEY));
  const instance = createPersistor(cache, resetCount);
  persistor.instance = instance;

  let isScheduled = false;
  cache.afterChange = () => {
    if (isScheduled) return;
    isScheduled = true;
    setTimeout(() => {
      isScheduled = false;
      instance.persist().catch((error: unknown) => logger.warn('the cache was not saved', error));
    }, SAVE_DELAY_MS);
  };

  if (version === CACHE_PERSIST_VERSION) return instance.restore();
  await instance.purge();
  await storage.setItem(CACHE_PERSIST_VERSION_KEY, CACHE_PERSIST_VERSION);
};
