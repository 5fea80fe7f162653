/*
 * Builds the app's whole state from its slices and handles two actions that reach across them.
 * Decrypted or encrypted data for a known path is written straight into the state, before the
 * slices are asked. A rehydration goes through the slices first, and the stored values are then
 * laid over their result. All of this copies and never changes the state it was given.
 */
import type { Reducer } from 'auth-tools/core';
import { identity } from 'auth-tools/reducers';
import { netWorthReducer } from 'net-worth';
import { combineReducers } from 'redux';
import { wealthRecommenderReducer } from 'wealth-recommender';
import { stateSubscriptionReducer } from '@/devtools/stateSubscriptions';
import { cashFlowReducer } from '@/features/cashFlow/store';
import { syncEncryptionToStore } from '@/store/actions/plain';
import { offline } from '@/store/offline/reducer';
import { rehydrate, type StoredState } from '@/store/persistence';
import { analytics } from '@/store/slices/analytics';
import { appActivity } from '@/store/slices/appActivity';
import { appStatus } from '@/store/slices/appStatus';
import { articles } from '@/store/slices/articles';
import { auth } from '@/store/slices/auth';
import { cachingMetadata } from '@/store/slices/cachingMetadata';
import { creditAlerts } from '@/store/slices/creditAlerts';
import { deeplinks } from '@/store/slices/deeplinks';
import { devMenu } from '@/store/slices/devMenu';
import { encryption } from '@/store/slices/encryption';
import { factory } from '@/store/slices/factory';
import { local } from '@/store/slices/local';
import { marketplace } from '@/store/slices/marketplace';
import { navigation } from '@/store/slices/navigation';
import { onboarding } from '@/store/slices/onboarding';
import { push } from '@/store/slices/push';
import { requests } from '@/store/slices/requests';
import { statusActivity } from '@/store/slices/statusActivity';
import type { RootState } from '@/store/state';
import { ENCRYPTED_PATHS } from './epics/encryption';

const reduceSlices = combineReducers({
  identity,
  creditAlerts,
  navigation,
  local,
  appActivity,
  appStatus,
  push,
  auth,
  devMenu,
  requests,
  deeplinks,
  onboarding,
  encryption,
  cachingMetadata,
  statusActivity,
  factory,
  marketplace,
  analytics,
  articles,
  stateSubscriptions: stateSubscriptionReducer,
  wealthRecommender: wealthRecommenderReducer,
  netWorth: netWorthReducer,
  cashFlow: cashFlowReducer,
  offline,
});

/**
 * Copies only the objects along the path and keeps their neighbours as they are. For the path a.b
 * and the data 2, { a: { b: 1, c: 3 }, d: 4 } becomes { a: { b: 2, c: 3 }, d: 4 }, with the same
 * d.
 */
const replaceAt = (value: object, [key, ...rest]: string[], data: unknown): object => ({
  ...value,
  [key]: rest.length ? replaceAt(value[key as never], rest, data) : data,
});

/**
 * Needed because typeof says "object" of a list and of null alike.
 */
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** A field that is damaged, or that an earlier version used for something else, counts as missing. */
const withFields = (slice: Record<string, unknown>, stored: Record<string, unknown>) => {
  // An initial value that is missing or null tells no kind, so anything stored is taken. Where the
  // slice starts with a list, a stored object or null is dropped and the list stays.
  const isUsable = ([field, value]: [string, unknown]) =>
    slice[field] === undefined || slice[field] === null || kindOf(value) === kindOf(slice[field]);
  // Goes one level deep: a usable stored object replaces the initial one whole, without its own
  // fields being merged.
  return { ...slice, ...Object.fromEntries(Object.entries(stored).filter(isUsable)) };
};

/** Read-back slices go over the initial ones field by field; of what has no slice nothing is kept. */
const withStored = (state: RootState, stored: StoredState) =>
  Object.fromEntries(
    Object.entries(state).map(([name, slice]) => [name, stored[name] ? withFields(slice, stored[name]) : slice]),
  ) as unknown as RootState;

export const rootReducer: Reducer<RootState> = (state, action) => {
  if (state && action.type === syncEncryptionToStore.getType()) {
    const { path, data } = action.payload as ReturnType<typeof syncEncryptionToStore>['payload'];
    // A path that isn't listed gives back the same state object, so nothing counts as changed.
    // Before there is a state this branch is skipped, and the slices make their initial one.
    return ENCRYPTED_PATHS.includes(path) ? (replaceAt(state, path.split('.'), data) as RootState) : state;
  }
  const next = reduceSlices(state, action);
  return action.type === rehydrate.getType() ? withStored(next, action.payload as StoredState) : next;
};
