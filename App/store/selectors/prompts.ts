/*
 * Decides which prompts the member may still see, from activity records, local settings and
 * feature flags. The mere presence of a record marks a prompt as dismissed, whatever its timestamp
 * says. The update prompt goes further and compares the version in its record with the one that
 * the flag asks for.
 */
import { isAndroid } from 'shell/platform';
import { compareVersionStrings } from '@/boot/appVersion';
import { readPath, readText } from '@/boot/readPath';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { doesAppNeedUpdate, getFeatureFlagData } from '@/graphql/featureFlags';
import type { RootState } from '../state';
import { getActivityRecord, getBiometricVerificationSupported } from './appStatus';
import { getIsBiometricAppLockEnabled } from './local';

const {
  DISMISSED_BIOMETRIC_VERIFICATION_PRIMING,
  DISMISSED_LOCATION_PROMPT,
  DISMISSED_PUSH_NOTIFICATION_PRIMING,
  SEEN_UPDATE_PROMPT,
} = APP_ACTIVITY_TYPES;

export const hasDismissedLocationPrompt = (state: RootState) => !!getActivityRecord(state, DISMISSED_LOCATION_PROMPT);
export const hasDismissedBiometricPrompt = (state: RootState) =>
  !!getActivityRecord(state, DISMISSED_BIOMETRIC_VERIFICATION_PRIMING);
export const hasDismissedPushNotifications = (state: RootState) =>
  !!getActivityRecord(state, DISMISSED_PUSH_NOTIFICATION_PRIMING);

/** The system asks once, and only on iOS. */
export const canAskSystemForPushNotifications = ({ local }: RootState) =>
  !isAndroid && !local.askedForNativePushNotificationPermissions;

export const shouldShowPushNotificationPrimingPrompt = (state: RootState) =>
  canAskSystemForPushNotifications(state) && !hasDismissedPushNotifications(state);
/**
 * The device must support it, and neither an earlier dismissal nor an app lock that is already on
 * may stand in the way.
 */
export const shouldShowBiometricVerificationPrimingPrompt = (state: RootState) =>
  getBiometricVerificationSupported(state) &&
  !hasDismissedBiometricPrompt(state) &&
  !getIsBiometricAppLockEnabled(state);

export const getSeenUpdatePromptTargetVersion = (state: RootState) =>
  readPath(getActivityRecord(state, SEEN_UPDATE_PROMPT), 'promptTargetVersion');

/** The app is older than it should be, and the member hasn't been told of this version yet. */
export const getShouldPromptForAppUpdate = (state: RootState) => {
  // The flag is read from outside `state`, so this must stay a plain function: memoized on state,
  // it would miss flags that arrive later.
  const target = readText(getFeatureFlagData('AppUpdate'), 'minSupportedVersion');
  if (!target || !doesAppNeedUpdate('minSupportedVersion')) return false;
  const seen = getSeenUpdatePromptTargetVersion(state);
  // With a target of 9.16.0, having seen 9.15.5 prompts again and having seen 9.16.0 doesn't.
  return seen == null || compareVersionStrings(target, seen) === 1;
};
