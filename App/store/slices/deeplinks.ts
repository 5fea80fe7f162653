import { createReducer } from 'auth-tools/core';
import { clearDeeplink, clearMemberData, deferHandlingDeeplink, leaveDeeplinkBehind } from '../actions/plain';

export interface DeeplinksState {
  uri: string | null;
  /** Whoever it waited for has left. */
  isLeftBehind: boolean;
}

/** @public */
export const INITIAL_STATE: DeeplinksState = { uri: null, isLeftBehind: false };

/** A link that arrived before the app could route it. */
export const deeplinks = createReducer(INITIAL_STATE, (on) => {
  on(deferHandlingDeeplink, (_, { uri }) => ({ uri, isLeftBehind: false }));
  on(clearDeeplink, () => INITIAL_STATE);
  on(leaveDeeplinkBehind, (state) => ({ ...state, isLeftBehind: true }));
  // Comes at a log-out, and again if the next to sign in is somebody else. Who comes back still gets to their link.
  on(clearMemberData, ({ uri, isLeftBehind }) => (isLeftBehind ? INITIAL_STATE : { uri, isLeftBehind: true }));
});
