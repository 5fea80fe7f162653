import type { AppDispatch, AppMiddleware, RootState } from '@/store/state';
import type { Action } from './createAction';

interface Change {
  action: Action;
  /** The state that the action found, and the one that it left. */
  before: RootState;
  after: RootState;
  dispatch: AppDispatch;
}

/** A middleware that reacts to what an action has done: it comes after the reducers, and lets every action through. */
export const watchActions =
  (react: (change: Change) => void): AppMiddleware =>
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const before = getState();
    const result = next(action);
    react({ action, before, after: getState(), dispatch });
    return result;
  };
