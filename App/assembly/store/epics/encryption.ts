import { auditTime, buffer, catchError, concat, concatMap, defer, EMPTY, ignoreElements, map, merge, of } from 'rxjs';
import { v4 as uuid } from 'uuid';
import { createNamedLogger } from '@/boot/logging';
import { QHCrypto } from '@/boot/native';
import { readPath } from '@/boot/readPath';
import {
  createStateSubscription,
  getCachedPathsForSubscription,
  type StateChange,
  stateSubscriptionPathCache,
} from '@/devtools/stateSubscriptions';
import { disableEncryption, syncEncryptionToStore } from '@/store/actions/plain';
import type { AppEpic, RootState } from '@/store/state';

const logger = createNamedLogger('store/encryption');

const ACTION_BUFFER_INTERVAL = 50;
/** Parts of the store that have an encrypted copy. */
export const ENCRYPTED_PATHS: readonly string[] = ['auth', 'onboarding.local'];

/** Under this key the subscription remembers what it has seen. A fresh one makes every path count as new. */
let subscriptionKey = uuid();

const withoutNulls = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

/** Fills what is missing in the store from the encrypted copy; what the store holds by then is newer. */
const restore = (path: string, states: { value: RootState }) =>
  defer(() => QHCrypto.fetch(path)).pipe(
    map(({ value = '{}' }) => {
      const current = readPath(states.value, path) as object;
      return syncEncryptionToStore(path, { ...current, ...JSON.parse(value), ...withoutNulls(current) });
    }),
    catchError(() => EMPTY),
  );

const save = ({ path, nextState }: StateChange) =>
  nextState === undefined ? QHCrypto.erase(path) : QHCrypto.store(path, { value: JSON.stringify(nextState) });

const mirror = (changes: StateChange[], states: { value: RootState }) =>
  concat(
    merge(...changes.filter(({ prevState }) => prevState === undefined).map(({ path }) => restore(path, states))),
    defer(() => Promise.allSettled(changes.map(save))).pipe(ignoreElements()),
  );

/** Empties the encrypted store, and forgets the answers of which it had a copy. */
const clear = (states: { value: RootState }) =>
  defer(() => QHCrypto.eraseAll()).pipe(
    catchError((error) => {
      logger.error('Could not erase the encrypted store', error);
      return of(undefined);
    }),
    concatMap(() => {
      const mirrored = getCachedPathsForSubscription(subscriptionKey).map(({ path }) => path);
      stateSubscriptionPathCache.delete(subscriptionKey);
      subscriptionKey = uuid();
      // A sign-out has emptied `auth` itself. Who only has to sign in again keeps the PIN: this has it saved anew.
      const auth = syncEncryptionToStore('auth', { ...states.value.auth });
      return mirrored.includes('onboarding.local') ? [auth, syncEncryptionToStore('onboarding.local', {})] : [auth];
    }),
  );

/** While encryption is enabled, keeps an encrypted copy of the sensitive store paths. */
export const encryptionEpic: AppEpic = (actions, states) =>
  actions.pipe(
    buffer(actions.pipe(auditTime(ACTION_BUFFER_INTERVAL))),
    concatMap((burst) => {
      if (states.value.encryption.enabled) {
        return of(burst).pipe(
          createStateSubscription(states, { key: subscriptionKey, paths: ENCRYPTED_PATHS }),
          concatMap((changes) => mirror(changes, states)),
        );
      }
      return burst.some(({ type }) => type === disableEncryption.getType()) ? clear(states) : EMPTY;
    }),
  );
