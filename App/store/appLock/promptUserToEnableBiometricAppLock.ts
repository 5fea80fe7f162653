/*
 * Runs the biometric enrolment from prompt to result. The pending permission is set first and
 * cleared after the answer, whatever it was; the answer is written to the store, and only then is
 * the native lock brought up to date. The caller hears the result last, when store and native lock
 * have both been handled.
 */
import { QHAppLock as native } from 'shell/modules/QHAppLock';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { readPath } from '@/boot/readPath';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { PERMISSIONS } from '@/constants/permissions';
import {
  disableBiometricAppLock,
  enableBiometricAppLock,
  recordAppActivity,
  setBiometricVerificationSupported,
  setPendingPermission,
} from '../actions/plain';
import type { AppStore } from '../state';
import { QHAppLock } from './QHAppLock';

const logger = createNamedLogger('applock/utils');

const { VIEWED_PROMPT, ANSWERED_PROMPT } = LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.BIOMETRICS.NATIVE_PROMPT;

/**
 * Turns the outcome of the enrolment into a boolean. A rejected enrolment is caught here, so the
 * caller still gets to clear the pending permission.
 */
const ask = async ({ dispatch }: Pick<AppStore, 'dispatch'>) => {
  try {
    await QHAppLock.enroll();
  } catch (error) {
    const { appLockError } = native;
    const code = readPath(error, 'code');
    logger.debug(`QHAppLock.enroll() threw with code=${code}`, appLockError);

    // Only this one code means that the device has no biometrics. After any other failure the
    // support noted in the store stays as it was.
    const isSupported = code !== appLockError.biometryNotAvailable;
    if (!isSupported) dispatch(setBiometricVerificationSupported(false));
    trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted: false, supported: isSupported });
    dispatch(disableBiometricAppLock());

    const { userCancel, appCancel, systemCancel } = appLockError;
    // A cancelled prompt is no refusal, so it leaves no dismissal on record. Any other code does,
    // including an unknown one.
    if (![userCancel, appCancel, systemCancel].some((cancel) => cancel === code)) {
      logger.debug('recording the user dismissed biometric verification');
      dispatch(recordAppActivity(APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING));
    }
    return false;
  }
  trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted: true });
  dispatch(enableBiometricAppLock());
  return true;
};

/** Has the system ask for the member's face or finger, to unlock the app with it from now on. Tells whether it may. */
export const promptUserToEnableBiometricAppLock = async (
  callback?: (isAccepted: boolean) => void,
  store: Pick<AppStore, 'dispatch'> = getStore(),
) => {
  store.dispatch(setPendingPermission(PERMISSIONS.BIOMETRIC_VERIFICATION));
  trackLegacyAmplitudeEvent(VIEWED_PROMPT);
  const isAccepted = await ask(store);
  store.dispatch(setPendingPermission(null));
  // Has to follow the dispatches in ask, because the lock is derived from the setting they have
  // just stored.
  await QHAppLock.updateAppLockState();
  callback?.(isAccepted);
  return isAccepted;
};
