/*
 * Holds the switches and the event lists of the developer menu. Each handler changes one field and
 * leaves the rest, and none reacts to a sign-out, so the settings outlast a member's session here.
 */
import { createReducer } from 'auth-tools/core';
import {
  clearTrackedEventData,
  overrideRefreshTimeout,
  setBiometricUnlockDeviceBlocklistEnabled,
  updateEffectiveDateOverride,
} from '../actions/plain';

export interface DevMenuState {
  refreshTimeoutOverridden: boolean;
  analyticsEvents: { appsFlyer: unknown[]; generic: unknown[] };
  /** The date that counts as today; a text once the state was read back from the device. */
  effectiveDateOverride?: Date | string;
  /** Absent reads as true. */
  isBiometricUnlockDeviceBlocklistEnabled?: boolean;
}

const INITIAL_STATE: DevMenuState = {
  refreshTimeoutOverridden: false,
  analyticsEvents: { appsFlyer: [], generic: [] },
};

export const devMenu = createReducer(INITIAL_STATE, (on) => {
  // Goes one way: no handler here sets it back to false.
  on(overrideRefreshTimeout, (state) => ({ ...state, refreshTimeoutOverridden: true }));
  // Puts back the very arrays of the initial state, so the lists must not be changed in place.
  on(clearTrackedEventData, (state) => ({ ...state, analyticsEvents: INITIAL_STATE.analyticsEvents }));
  on(updateEffectiveDateOverride, (state, { date }) => ({ ...state, effectiveDateOverride: date }));
  on(setBiometricUnlockDeviceBlocklistEnabled, (state, { enabled }) => ({
    ...state,
    isBiometricUnlockDeviceBlocklistEnabled: enabled,
  }));
});
