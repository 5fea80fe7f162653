/*
 * Reads the locks from the native module, not from the store, and sends them as one event, so the
 * native state has to be updated first.
 */
import { QHAppLock as native } from 'shell/modules/QHAppLock';
import { analytics } from '@/analytics';

/** Tells analytics with what the member now locks the app. */
export const reportAppLockEnrollment = async () => {
  // No list counts as no locks, which is reported as unenroll.
  const { appLockTypes = [] } = await native.getAppLockState();
  const biometrics = native.deviceSupportsFacialRecognition ? 'facial_recognition' : 'fingerprint';
  await analytics.track('app_lock_enrollment_changed', {
    enrollment_change_type: appLockTypes.length > 0 ? 'enroll' : 'unenroll',
    feature_name: 'app_lock',
    additional_attributes: {
      app_lock_types: appLockTypes.map(({ type }) => (type === 'PIN_CODE' ? 'pin_code' : biometrics)),
    },
  });
};
