import { signout, softSignout } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import { type FactoryState, factoryReducer, INITIAL_STATE } from '../factory/reducer';

/** The facts about the signed-in member. */
export const factory = (state: FactoryState | undefined, action: Action): FactoryState => {
  const isSignout = action.type === softSignout.getType() || action.type === signout.SUCCESS_TYPE;
  return factoryReducer(isSignout ? INITIAL_STATE : state, action);
};
