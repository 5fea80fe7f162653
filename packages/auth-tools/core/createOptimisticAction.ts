/*
 * Builds action creators whose actions carry, in `meta.offline`, the effect to work on and the two
 * actions that may end it. The creator is a plain function; `decorateOptimisticAction` hangs its
 * type names and `doWork` on it, so whoever holds the creator can find both. `isOptimisticAction`
 * recognises such creators by these properties.
 */
import type { Action } from './createAction';
import type { RequestOptions } from './requestOptions';

const NAMESPACE = 'OPTIMISTIC_NAMESPACE';

interface OptimisticDescription<Payload, Effect, Commit, Rollback> {
  payload?: Payload;
  /** What `doWork` needs; kept on the device until the work is done. */
  effect?: Effect;
  commit?: Commit;
  rollback?: Rollback;
}

export interface OfflineMeta<Effect = unknown> {
  offline: {
    effect: Effect;
    commit: { type: string; meta: object };
    rollback: { type: string; meta: object };
  };
}

interface OptimisticConstants {
  getType(): string;
  ROLLBACK_TYPE: string;
  COMMIT_TYPE: string;
  NAMESPACE: string;
}

type Work<Effect> = (effect: Effect, options: RequestOptions) => Promise<unknown>;

export interface OptimisticActionCreator<Args extends unknown[] = never[], Payload = unknown, Effect = never>
  extends OptimisticConstants {
  (...args: Args): Action<Payload, OfflineMeta<Effect>>;
  doWork: Work<Effect>;
}

export const decorateOptimisticAction = (
  creator: object,
  constants: OptimisticConstants,
  doWork: (effect: never, options: RequestOptions) => Promise<unknown>,
) => {
  // Changes the given creator itself and returns nothing. `never` as the parameter of `doWork`
  // lets in work for every type of effect.
  Object.assign(creator, constants, { doWork });
};

/**
 * An action that changes the store at once and leaves the real work to the offline queue, which ends it
 * with the commit or the rollback action.
 */
export const createOptimisticAction = <
  Args extends unknown[],
  Payload = object,
  Effect = object,
  Commit extends object = object,
  Rollback extends object = object,
>(
  type: string,
  describe: (...args: Args) => OptimisticDescription<Payload, Effect, Commit, Rollback>,
  doWork: Work<Effect>,
): OptimisticActionCreator<Args, Payload, Effect> => {
  // Checked when the creator is made, so the mistake shows up before any action is dispatched.
  if (typeof doWork !== 'function') {
    throw new Error('createOptimisticAction(type, fn, doWork): call must have a doWork function');
  }
  // The three types differ only by prefix: "SAVE" gives OPTIMISTIC_SAVE, ROLLBACK_SAVE and
  // COMMIT_SAVE.
  const constants: OptimisticConstants = {
    getType: () => `OPTIMISTIC_${type}`,
    ROLLBACK_TYPE: `ROLLBACK_${type}`,
    COMMIT_TYPE: `COMMIT_${type}`,
    NAMESPACE,
  };
  const creator = (...args: Args) => {
    const description = describe(...args);
    // `typeof null` is "object" too, hence the second test.
    if (typeof description !== 'object' || description === null) {
      throw new Error('createOptimisticAction(type, fn): fn must return an object');
    }
    // The defaults stand in for `undefined` only: a `null` that the description gives is passed on
    // as it is.
    const { payload = {}, effect = {}, commit = {}, rollback = {} } = description;
    return {
      type: constants.getType(),
      payload,
      meta: {
        offline: {
          effect,
          commit: { type: constants.COMMIT_TYPE, meta: commit },
          rollback: { type: constants.ROLLBACK_TYPE, meta: rollback },
        },
      },
    };
  };
  decorateOptimisticAction(creator, constants, doWork);
  return creator as unknown as OptimisticActionCreator<Args, Payload, Effect>;
};

export const isOptimisticAction = (value: unknown): value is OptimisticActionCreator => {
  const creator = value as Partial<OptimisticActionCreator> | null | undefined;
  // Takes any value, `null` and `undefined` included. It looks at the creator's properties, so an
  // action made by it doesn't pass.
  return creator?.NAMESPACE === NAMESPACE && !!creator.COMMIT_TYPE && !!creator.ROLLBACK_TYPE;
};
