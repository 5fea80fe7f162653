import { createReducer } from 'auth-tools/core';
import { disableEncryption, enableEncryption } from '../actions/plain';

export interface EncryptionState {
  /** Whether an encrypted copy of the sensitive store paths is kept. */
  enabled: boolean;
  paths: Record<string, never>;
}

/** @public */
export const defaultState: EncryptionState = { enabled: false, paths: {} };

export const encryption = createReducer(defaultState, (on) => {
  on(enableEncryption, (state) => ({ ...state, enabled: true }));
  on(disableEncryption, (state) => ({ ...state, enabled: false }));
});
