import { isAndroid } from 'shell/platform';
import { readPath } from '@/boot/readPath';
import type { RootState } from '../state';

/** What this device remembers, or with the `onboarding` slice what the member answered while joining. */
export const getLocalData = ({ local }: { local: Readonly<Record<string, unknown>> }, key?: string): unknown =>
  key === undefined ? local : readPath(local, key);

export const getLocalOnboardingData = ({ onboarding }: RootState, key?: string) => getLocalData(onboarding, key);

export const getIsBiometricAppLockEnabled = ({ local }: RootState) => local.biometricAppLockEnabled;
export const getHasDismissedMerchantCategoryRuleAlert = ({ local }: RootState) =>
  local.hasDismissedMerchantCategoryRuleAlert;

/** Android asks no question of its own. */
export const getAskedForNativePushNotificationPermissions = ({ local }: RootState) =>
  isAndroid || !!local.askedForNativePushNotificationPermissions;
export const getAskedForBiometricVerificationPermissions = ({ local }: RootState) =>
  isAndroid || !!local.askedForBiometricVerificationPermission;

export const getEncryptionEnabled = ({ encryption }: RootState) => encryption.enabled;
