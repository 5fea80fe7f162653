import type { Action } from 'auth-tools/core';
import isEqual from 'fast-deep-equal';
import { filter, map, type OperatorFunction } from 'rxjs';
import { v4 as uuid } from 'uuid';
import type { RootState } from '@/store/state';

/** By subscription key: the paths to watch in place of the subscription's own. */
export type StateSubscriptionsState = Record<string, { paths?: string[] } | undefined>;

export interface StateChange {
  path: string;
  /** What the subscription asked for: "a.*.b" stands for that place in every entry of `a`. */
  pathPattern: string;
  /** Absent when the path is seen for the first time. */
  prevState?: unknown;
  /** Absent when nothing is left at the path. */
  nextState?: unknown;
}

/** @public */
export const makeActionCreator = <Payload>(type: string) =>
  Object.assign((payload: Payload) => ({ type, payload }), { type });

export const overrideStateSubscriptionPaths = makeActionCreator<{ key: string; paths: { paths?: string[] } }>(
  'UPDATE_STATE_SUBSCRIPTION_PATHS',
);

/** @public */
export const initialState: StateSubscriptionsState = {};

export const stateSubscriptionReducer = (state = initialState, action: Action): StateSubscriptionsState => {
  if (action.type !== overrideStateSubscriptionPaths.type) return state;
  const { key, paths } = action.payload as ReturnType<typeof overrideStateSubscriptionPaths>['payload'];
  return { ...state, [key]: paths };
};

/** @public */
export const getStateSubscriptionOverridePaths = ({ stateSubscriptions }: RootState, key: string) =>
  stateSubscriptions[key]?.paths;

/** By subscription key and pattern: each path with the value that was last seen there. */
export const stateSubscriptionPathCache = new Map<string, Map<string, Map<string, unknown>>>();

export const getCachedPathsForSubscription = (key: string) =>
  [...(stateSubscriptionPathCache.get(key) ?? [])].flatMap(([pathPattern, values]) =>
    [...values.keys()].map((path) => ({ path, pathPattern })),
  );

/** The paths that a pattern stands for, with what is there now. */
const findValues = (state: RootState, pathPattern: string) => {
  let places: [path: string[], value: unknown][] = [[[], state]];
  for (const segment of pathPattern.split('.')) {
    places = places.flatMap(([path, value]) => {
      const record = (value ?? {}) as Record<string, unknown>;
      const keys = segment === '*' ? Object.keys(record) : [segment];
      return keys.map((key): (typeof places)[number] => [[...path, key], record[key]]);
    });
  }
  return new Map(places.filter(([, value]) => value !== undefined).map(([path, value]) => [path.join('.'), value]));
};

/**
 * What has changed at the watched paths since the last call with this key. Patterns no longer watched are forgotten.
 * @public
 */
export const findUpdatedStateSubscriptionPaths = (key: string, patterns: readonly string[], state: RootState) => {
  const before = stateSubscriptionPathCache.get(key);
  const now = new Map(patterns.map((pathPattern) => [pathPattern, findValues(state, pathPattern)]));
  stateSubscriptionPathCache.set(key, now);
  return [...now].flatMap(([pathPattern, values]) => {
    const seen = before?.get(pathPattern) ?? new Map<string, unknown>();
    return [...new Set([...seen.keys(), ...values.keys()])]
      .map((path): StateChange => ({ path, pathPattern, prevState: seen.get(path), nextState: values.get(path) }))
      .filter(({ prevState, nextState }) => !isEqual(prevState, nextState));
  });
};

/**
 * Looks at the store each time something arrives, and emits what has changed at the watched paths since the last look.
 * Subscriptions with the same key share what they have seen.
 */
export const createStateSubscription =
  (
    states: { readonly value: RootState },
    { key = uuid(), paths = [] }: { key?: string; paths?: readonly string[] },
  ): OperatorFunction<unknown, StateChange[]> =>
  (source) =>
    source.pipe(
      map(() => {
        const patterns = getStateSubscriptionOverridePaths(states.value, key) ?? paths;
        return findUpdatedStateSubscriptionPaths(key, patterns, states.value);
      }),
      filter((changes) => changes.length > 0),
    );
