/*
 * Keeps, per action name, a list of cache entries with their expiry, at most one for each key as
 * long as they are added here. Expiring sets an entry's time to 0 and leaves it in the list, while
 * clearing removes it. Both kinds of sign-out drop everything.
 */
import { signout, softSignout } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import isEqual from 'fast-deep-equal';
import {
  clearAllRetriableActionCache,
  clearRetriableActionCache,
  expireAllRetriableActionCache,
  expireRetriableActionCache,
  updateRetriableActionCache,
} from '../actions/plain';

export interface CacheEntry {
  /** Compared by value. */
  cacheKey: unknown;
  /** Milliseconds since the epoch; 0 is expired. */
  expiration: number;
  actionArgs: unknown[];
}

/** By action name. */
export type CachingMetadataState = Record<string, CacheEntry[]>;

/** @public */
export const INITIAL_STATE: CachingMetadataState = {};

/**
 * Keys are compared deeply, so an object built anew with the same content still matches. The
 * default covers an action that has no entries yet.
 */
const without = (entries: CacheEntry[] = [], cacheKey: unknown) =>
  entries.filter((entry) => !isEqual(entry.cacheKey, cacheKey));

const expired = (entry: CacheEntry): CacheEntry => ({ ...entry, expiration: 0 });

/** How long the cached results of requests stay fresh. */
export const cachingMetadata = createReducer(INITIAL_STATE, (on) => {
  // The old entry goes first, so a repeated request replaces it instead of adding a second one.
  on(updateRetriableActionCache, (state, { actionName, metadataInfo }) => ({
    ...state,
    [actionName]: [...without(state[actionName], metadataInfo.cacheKey), metadataInfo],
  }));
  on(clearRetriableActionCache, (state, { actionName, metadataInfo }) => ({
    ...state,
    [actionName]: without(state[actionName], metadataInfo.cacheKey),
  }));
  // Without a key, all entries of the action expire. With one, the match moves to the end:
  // expiring a in [a, b, c] gives [b, c, a].
  on(expireRetriableActionCache, (state, { actionName, cacheKey }) => {
    const entries = state[actionName] ?? [];
    if (!cacheKey) return { ...state, [actionName]: entries.map(expired) };
    const chosen = entries.filter((entry) => isEqual(entry.cacheKey, cacheKey));
    return { ...state, [actionName]: [...without(entries, cacheKey), ...chosen.map(expired)] };
  });
  on(expireAllRetriableActionCache, (state) =>
    Object.fromEntries(Object.entries(state).map(([name, entries]) => [name, entries.map(expired)])),
  );
  on([clearAllRetriableActionCache, softSignout, signout.success], () => INITIAL_STATE);
});
