import { requestIdentity, signout, softSignout } from 'auth-tools/actions';
import { isAuthenticateAction } from 'auth-tools/auth';
import { type Action, createReducer } from 'auth-tools/core';
import {
  clearMemberData,
  expireAccessTokenViaInactivity,
  expireAccessTokenViaMaxAge,
  setPinLockEnabled,
  updatePinCode,
} from '../actions/plain';

/** Times are milliseconds since the epoch. Saved on the device in the encrypted store only: it holds the PIN. */
export interface AuthState {
  accessTokenGrantedTimestamp: number | null;
  accessTokenInactivityExpiry: number | null;
  accessTokenMaxExpiry: number | null;
  /** In seconds, as granted with the token. */
  accessTokenInactivityDuration: number | null;
  pinCode: string | null;
  isPinLockEnabled: boolean;
  /** The member has logged out, and the service has not answered yet. */
  isSigningOut?: boolean;
}

interface SessionReply {
  meta?: { token_inactivity_duration?: number; token_max_age?: number };
}

const NO_TOKEN = {
  accessTokenGrantedTimestamp: null,
  accessTokenInactivityExpiry: null,
  accessTokenMaxExpiry: null,
  accessTokenInactivityDuration: null,
};

/** @public */
export const INITIAL_STATE: AuthState = { ...NO_TOKEN, pinCode: null, isPinLockEnabled: false };

const withNewToken = (state: AuthState, { meta }: SessionReply): AuthState => {
  if (!meta) return state;
  const now = Date.now();
  const { token_inactivity_duration: inactivityDuration = 0, token_max_age: maxAge = 0 } = meta;
  return {
    ...state,
    accessTokenGrantedTimestamp: now,
    accessTokenInactivityExpiry: now + 1000 * inactivityDuration,
    accessTokenMaxExpiry: now + 1000 * maxAge,
    accessTokenInactivityDuration: inactivityDuration,
  };
};

const reduceOther = createReducer(INITIAL_STATE, (on) => {
  on(signout.start, (state) => ({ ...state, isSigningOut: true }));
  on([signout.success, clearMemberData], () => INITIAL_STATE);
  // The member may come back: the lock stays until they have really left.
  on(softSignout, (state) => ({ ...state, ...NO_TOKEN }));
  on(requestIdentity.success, (state) => ({
    ...state,
    accessTokenInactivityExpiry: Date.now() + 1000 * (state.accessTokenInactivityDuration ?? 0),
  }));
  on(expireAccessTokenViaInactivity, (state) => ({ ...state, accessTokenInactivityExpiry: 0 }));
  on(expireAccessTokenViaMaxAge, (state) => ({ ...state, accessTokenMaxExpiry: 0 }));
  on(updatePinCode, (state, { pinCode }) => ({ ...state, pinCode }));
  on(setPinLockEnabled, (state, { enabled }) => ({ ...state, isPinLockEnabled: enabled }));
});

/** How long the member's session lasts, and the PIN that locks the app. */
export const auth = (state: AuthState = INITIAL_STATE, action: Action): AuthState => {
  if (isAuthenticateAction(action)) return withNewToken(state, action.payload as SessionReply);
  return reduceOther(state, action);
};
