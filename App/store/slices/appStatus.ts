import { createReducer } from 'auth-tools/core';
import { NETWORK_CONNECTION_TYPE, NETWORK_STATUS } from '@/constants/network';
import type { PERMISSIONS } from '@/constants/permissions';
import type { ValueOf } from '@/constants/ValueOf';
import {
  appLaunched,
  appMadeActive,
  appMadeInactive,
  clearGlobalLoaderOverride,
  networkStatusChanged,
  screenTransitionedToPresentation,
  setBiometricVerificationSupported,
  setGlobalLoaderOverride,
  setHiddenFromStrangers,
  setIsOnboardingFsmComplete,
  setPendingPermission,
} from '../actions/plain';

export type Permission = ValueOf<typeof PERMISSIONS>;

export interface NetworkState {
  networkStatus: ValueOf<typeof NETWORK_STATUS>;
  /** Absent while offline. */
  networkConnectionType?: ValueOf<typeof NETWORK_CONNECTION_TYPE>;
}

export interface AppStatusState extends NetworkState {
  appLaunchedDate: Date | null;
  /** The permission whose system question is open. */
  pendingPermission: Permission | null;
  /** Null until the device has answered. */
  biometricVerificationSupported: boolean | null;
  appIsActive: boolean;
  /** Forces the global loader on or off; null leaves it to the usual rule. */
  overrideStatus: boolean | null;
  /** Somebody is here who has not passed the lock, which doesn't show yet. */
  isHiddenFromStrangers?: boolean;
  didUserSeePresentationScreen?: boolean;
  isOnboardingFsmComplete?: boolean;
}

/** @public */
export const INITIAL_STATE: AppStatusState = {
  networkStatus: NETWORK_STATUS.UNKNOWN,
  networkConnectionType: NETWORK_CONNECTION_TYPE.UNKNOWN,
  appLaunchedDate: null,
  pendingPermission: null,
  biometricVerificationSupported: null,
  appIsActive: true,
  overrideStatus: null,
};

/** What the app knows about its own process and device. */
export const appStatus = createReducer(INITIAL_STATE, (on) => {
  on(networkStatusChanged, (state, { networkStatus, networkConnectionType }) => ({
    ...state,
    networkStatus,
    networkConnectionType,
  }));
  on(appLaunched, (state) => ({ ...state, appLaunchedDate: new Date() }));
  on(setPendingPermission, (state, pendingPermission) => ({ ...state, pendingPermission }));
  on(setBiometricVerificationSupported, (state, biometricVerificationSupported) => ({
    ...state,
    biometricVerificationSupported,
  }));
  on(setGlobalLoaderOverride, (state, { overrideStatus }) => ({ ...state, overrideStatus }));
  on(clearGlobalLoaderOverride, (state) => ({ ...state, overrideStatus: null }));
  on(setHiddenFromStrangers, (state, { isHidden }) => ({ ...state, isHiddenFromStrangers: isHidden }));
  on(appMadeActive, (state) => ({ ...state, appIsActive: true }));
  on(appMadeInactive, (state) => ({ ...state, appIsActive: false }));
  on(screenTransitionedToPresentation, (state) => ({ ...state, didUserSeePresentationScreen: true }));
  on(setIsOnboardingFsmComplete, (state, { complete }) => ({ ...state, isOnboardingFsmComplete: complete }));
});
