export {
  biometricSupportMiddleware,
  getBiometricTypeDisplayString,
  isBiometricAppLockBlocklistedForCurrentDeviceModel,
  isBiometricAuthEnabled,
  updateBiometricVerificationSupported,
} from './biometrics';
export { promptUserToEnableBiometricAppLock } from './promptUserToEnableBiometricAppLock';
export { arePushNotificationsEnabled, OSPushNotificationState } from './pushPermission';
export { NativeAppLockType, QHAppLock } from './QHAppLock';
export { reportAppLockEnrollment } from './reportAppLockEnrollment';
