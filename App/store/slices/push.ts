import { createReducer } from 'auth-tools/core';
import { askForPushPermissions, deviceTokenReceived, pushEnabledReceived } from '../actions/plain';

export interface PushState {
  deviceToken: string | null;
  /** Whether the app may show notifications; null until known. */
  pushEnabled: boolean | null;
  /** The subscription for which permission was last asked. */
  pushType: string | null;
}

const INITIAL_STATE: PushState = { deviceToken: null, pushEnabled: null, pushType: null };

export const push = createReducer(INITIAL_STATE, (on) => {
  on(deviceTokenReceived, (state, deviceToken) => ({ ...state, deviceToken }));
  on(pushEnabledReceived, (state, pushEnabled) => ({ ...state, pushEnabled }));
  on(askForPushPermissions, (state, { pushType }) => ({ ...state, pushType }));
});
