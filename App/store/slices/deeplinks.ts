import { createReducer } from 'auth-tools/core';
import { clearDeeplink, deferHandlingDeeplink } from '../actions/plain';

export interface DeeplinksState {
  uri: string | null;
}

/** @public */
export const INITIAL_STATE: DeeplinksState = { uri: null };

/** A link that arrived before the app could route it. */
export const deeplinks = createReducer(INITIAL_STATE, (on) => {
  on(deferHandlingDeeplink, (state, { uri }) => ({ ...state, uri }));
  on(clearDeeplink, () => INITIAL_STATE);
});
