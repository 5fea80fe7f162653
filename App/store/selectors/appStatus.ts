/*
 * Reads single values out of two slices: `appStatus`, the state of the process and the device, and
 * `appActivity`, the record of what was done on this device. Every selector takes the whole root
 * state and returns a stored value or a primitive made from it, so none needs memoizing to give
 * the same result for the same state.
 */
import { NETWORK_STATUS } from '@/constants/network';
import type { AppActivityType } from '../slices/appActivity';
import type { RootState } from '../state';

// The app's process and device

export const getCurrentNetworkStatus = ({ appStatus }: RootState) => appStatus.networkStatus;
export const getCurrentNetworkConnectionType = ({ appStatus }: RootState) => appStatus.networkConnectionType;
/** While the phone hasn't said, the app counts as online. */
export const getIsOffline = (state: RootState) => getCurrentNetworkStatus(state) === NETWORK_STATUS.OFFLINE;

export const getAppLaunchedDate = ({ appStatus }: RootState) => appStatus.appLaunchedDate;
/**
 * Launched means that a launch date is stored; null, undefined and 0 all give false.
 */
export const getIsAppLaunched = (state: RootState) => !!getAppLaunchedDate(state);
export const getAppIsActive = ({ appStatus }: RootState) => appStatus.appIsActive;
export const getPendingPermission = ({ appStatus }: RootState) => appStatus.pendingPermission;
export const getGlobalLoaderOverrideStatus = ({ appStatus }: RootState) => appStatus.overrideStatus;
/**
 * The double negation, here and in the flags below, makes an unset value read as false, so callers
 * get a real boolean.
 */
export const isHiddenFromStrangers = ({ appStatus }: RootState) => !!appStatus.isHiddenFromStrangers;
export const getBiometricVerificationSupported = ({ appStatus }: RootState) =>
  !!appStatus.biometricVerificationSupported;
export const didUserSeePresentationScreen = ({ appStatus }: RootState) => !!appStatus.didUserSeePresentationScreen;
export const isOnboardingFsmComplete = ({ appStatus }: RootState) => !!appStatus.isOnboardingFsmComplete;

// What was done on this device

export const getAppLaunches = ({ appActivity }: RootState) => appActivity.appLaunches;
export const getAppSessions = ({ appActivity }: RootState) => appActivity.appSessions;
export const isFirstAppLaunchPostUpgrade = ({ appActivity }: RootState) => !!appActivity.isFirstAppLaunchPostUpgrade;
/** Null means that it never happened. */
export const getActivityRecord = ({ appActivity }: RootState, activityType: AppActivityType) =>
  appActivity.activityRecords[activityType] ?? null;
