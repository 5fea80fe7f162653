/*
 * Reads the push settings and assembles the device record for the back end from push, identity,
 * local state and the launch time. The record is memoized, so it stays the same object until one
 * of its five inputs changes.
 */
import { createSelector } from 'reselect';
import { platformName } from 'shell/platform';
import { APP_VERSION } from '@/constants/environment';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import type { MobileAppProfileDeviceInput } from '@/graphql/generated/schema';
import type { RootState } from '../state';
import { getAppLaunchedDate } from './appStatus';

export const getDeviceToken = ({ push }: RootState) => push.deviceToken;
/** Whether the app may show notifications; null until known. */
export const getPushEnabled = ({ push }: RootState) => push.pushEnabled;
/**
 * The same function under a second name, not a copy.
 */
export const getPushNotificationsEnabled = getPushEnabled;
export const getPushType = ({ push }: RootState) => push.pushType;

/** This device as the back end knows it, once everything is there that it must be told. */
export const getCurrentDeviceInfo = createSelector(
  [
    getDeviceToken,
    getPushEnabled,
    getAppLaunchedDate,
    ({ identity }: RootState) => identity.isSignedIn,
    ({ local }: RootState) => !!local[CLIENT_CSRF_INITIALIZED],
  ],
  (deviceId, pushNotificationsEnabled, launchedAt, isSignedIn, canSend): MobileAppProfileDeviceInput | undefined => {
    // Only null holds the record back for `pushNotificationsEnabled`; false goes through, so a
    // device with notifications turned off is still reported.
    if (!deviceId || pushNotificationsEnabled === null || !launchedAt || !isSignedIn || !canSend) return undefined;
    return {
      deviceId,
      deviceType: platformName,
      pushNotificationsEnabled,
      appVersion: APP_VERSION,
      deviceLastLogin: launchedAt.toISOString(),
    };
  },
);
