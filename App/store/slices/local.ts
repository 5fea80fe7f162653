/*
 * Merges arbitrary keys into a flat record and tracks the biometric lock and the last identity
 * that signed in. No handler reacts to a sign-out, so the e-mail address is still there for the
 * next sign-in.
 */
import { updateEmail } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import { addLocalData, disableBiometricAppLock, enableBiometricAppLock, removeLocalData } from '../actions/plain';
import { ONBOARDING_SIGN_IN_ACTIONS } from '../actions/signInActions';

export interface LocalState {
  biometricAppLockEnabled: boolean;
  lastSigninEmail?: string;
  lastSigninId?: string;
  [key: string]: unknown;
}

const INITIAL_STATE: LocalState = { biometricAppLockEnabled: false };

interface IdentityReply {
  data?: { identity?: { email?: string; id?: string } };
}

/** What the app remembers on this device, whoever is signed in. */
export const local = createReducer(INITIAL_STATE, (on) => {
  on(addLocalData, (state, data) => ({ ...state, ...data }));
  // Takes one key or a list of them; flat() makes both a list. Deletes from a copy, as the
  // previous state must not change.
  on(removeLocalData, (state, keys) => {
    const next = { ...state };
    for (const key of [keys].flat()) delete next[key];
    return next;
  });
  on(enableBiometricAppLock, (state) => ({ ...state, biometricAppLockEnabled: true }));
  on(disableBiometricAppLock, (state) => ({ ...state, biometricAppLockEnabled: false }));
  // A reply without an identity sets both fields to undefined instead of keeping those of the
  // previous member.
  on(ONBOARDING_SIGN_IN_ACTIONS, (state, payload) => {
    const { email, id } = (payload as IdentityReply | undefined)?.data?.identity ?? {};
    return { ...state, lastSigninEmail: email, lastSigninId: id };
  });
  on(updateEmail.success, (state, _, { newEmail }) => ({ ...state, lastSigninEmail: newEmail }));
});
