import { isUnauthenticateAction } from '../auth';
import type { Reducer } from '../core';

/** Lets a reducer forget everything when the session ends. */
export const endWithSession =
  <State>(initialState: State, reduce: Reducer<State>): Reducer<State> =>
  (state, action) =>
    isUnauthenticateAction(action) ? initialState : reduce(state, action);
