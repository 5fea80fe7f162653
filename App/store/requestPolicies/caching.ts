import { type ActionCreator, type AsyncActionCreator, createAction, type RequestAction } from 'auth-tools/core';
import isEqual from 'fast-deep-equal';
import { createNamedLogger } from '@/boot/logging';
import { clearAllRetriableActionCache, clearRetriableActionCache, updateRetriableActionCache } from '../actions/plain';
import type { CacheEntry } from '../slices/cachingMetadata';
import type { AppMiddleware, RootState } from '../state';

const logger = createNamedLogger('lib/caching');

interface CachingConfiguration<Args extends unknown[] = unknown[]> {
  /** Lifetime of a result in milliseconds. */
  cacheTTL: number;
  /** Without it, the action has one cached result. */
  extractCacheKey?(args: Args): unknown;
  /** Whether the store still holds what the request once brought. */
  isCachedDataValid(state: RootState, cacheKey: unknown, args: Args): boolean;
}

interface CachingOptions {
  /** Makes the request even when a fresh result is there. */
  ignoreCache?: boolean;
}

/** Its promise brings nothing: the result may have been in the store already. */
interface CachedRequestAction extends RequestAction<void> {
  cachingMeta?: CachingOptions;
  caching(options: CachingOptions): this;
}

type ClearCachedResult = ActionCreator<[metadataInfo: CacheEntry], { metadataInfo: CacheEntry }>;

interface CachedActionCreator<Args extends unknown[], Payload, Failure, Meta>
  extends AsyncActionCreator<Args, Payload, Failure, Meta> {
  (...args: Args): CachedRequestAction;
  clearCachedResult: ClearCachedResult;
}

interface CacheableActionCreator<Args extends unknown[], Payload, Failure, Meta>
  extends AsyncActionCreator<Args, Payload, Failure, Meta> {
  /** Announces that a cached result is dropped: the slice that holds its data drops that, too. */
  clearCachedResult: ClearCachedResult;
  configureCaching(configuration: CachingConfiguration<Args>): CachedActionCreator<Args, Payload, Failure, Meta>;
}

type RegisteredConfiguration = Required<CachingConfiguration> & { clearCachedResult: ClearCachedResult };

const configurations = new Map<string, RegisteredConfiguration>();

/** How long the results of each request are kept, by the request's name. @public */
export const getCachingConfigs = (): ReadonlyMap<string, RegisteredConfiguration> => configurations;

const isValidConfiguration = ({ cacheTTL, extractCacheKey, isCachedDataValid }: Partial<CachingConfiguration>) =>
  typeof cacheTTL === 'number' &&
  typeof isCachedDataValid === 'function' &&
  (extractCacheKey === undefined || typeof extractCacheKey === 'function');

const isValidOptions = ({ ignoreCache }: CachingOptions = {}) => ['boolean', 'undefined'].includes(typeof ignoreCache);

/** Lets a request creator say that, and how long, its results are kept. */
export const decorateCachedAction = <Args extends unknown[], Payload, Failure, Meta>(
  creator: AsyncActionCreator<Args, Payload, Failure, Meta>,
): CacheableActionCreator<Args, Payload, Failure, Meta> => {
  const { NAME } = creator;
  const clearCachedResult = createAction(`CACHE_EXPIRED_${NAME}`, (metadataInfo: CacheEntry) => ({ metadataInfo }));

  const configureCaching = (configuration: CachingConfiguration<Args>) => {
    if (isValidConfiguration(configuration)) {
      configurations.set(NAME, { extractCacheKey: () => NAME, ...configuration, clearCachedResult });
    } else {
      logger.error('Wrong caching configuration provided, caching will be ignored', { actionCreatorName: NAME });
    }
    const cached = (...args: Args): CachedRequestAction => ({
      ...creator(...args),
      caching(options) {
        if (!isValidOptions(options)) logger.error('Wrong caching args provided, caching metadata skipped.');
        else this.cachingMeta = { ...this.cachingMeta, ...options };
        return this;
      },
    });
    return Object.assign(cached, creator, { clearCachedResult });
  };
  return Object.assign(creator, { clearCachedResult, configureCaching });
};

/** Stops a request whose result is in the store and still fresh. */
export const cachingMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    if (action.type === clearAllRetriableActionCache.getType()) {
      for (const [name, entries] of Object.entries(getState().cachingMetadata)) {
        const configuration = configurations.get(name);
        if (configuration) for (const entry of entries) dispatch(configuration.clearCachedResult(entry));
      }
      return next(action);
    }

    const { actionName, actionCreatorArgs, cachingMeta } = action as unknown as CachedRequestAction;
    const configuration = configurations.get(actionName);
    if (!configuration) return next(action);

    const { cacheTTL, extractCacheKey, isCachedDataValid, clearCachedResult } = configuration;
    const cacheKey = extractCacheKey(actionCreatorArgs);
    const entry = getState().cachingMetadata[actionName]?.find((one) => isEqual(one.cacheKey, cacheKey));

    if (entry && !cachingMeta?.ignoreCache && isCachedDataValid(getState(), entry.cacheKey, actionCreatorArgs)) {
      if (entry.expiration >= Date.now()) return Promise.resolve();
      dispatch(clearRetriableActionCache(actionName, entry));
      dispatch(clearCachedResult(entry));
    }

    const recorded = Promise.resolve(next(action)).then(() => {
      const expiration = Date.now() + cacheTTL;
      dispatch(updateRetriableActionCache(actionName, { cacheKey, expiration, actionArgs: actionCreatorArgs }));
    });
    recorded.catch(() => {});
    return recorded;
  };
