import { QHAppLock as native } from 'shell/modules/QHAppLock';
import { isAndroid, platformName } from 'shell/platform';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHDevice } from '@/boot/native';
import { t } from '@/i18n';
import {
  appLaunched,
  appMadeActive,
  disableBiometricAppLock,
  setBiometricVerificationSupported,
} from '../actions/plain';
import { isBiometricUnlockDeviceBlocklistEnabled } from '../selectors/devMenu';
import { getIsBiometricAppLockEnabled } from '../selectors/local';
import type { AppMiddleware, AppStore, RootState } from '../state';

const logger = createNamedLogger('applock/utils');

/** Their sensors let anybody in. By model, in lower case. */
const BLOCKLISTED_MODELS: Record<typeof platformName, readonly string[]> = {
  android: ['sm-g973u', 'sm-g973f/ds', 'sm-g973n', 'sm-g973f', 'sm-g9738', 'sm-g9730', 'sm-g973w'],
  ios: [],
};

export const isBiometricAppLockBlocklistedForCurrentDeviceModel = (state: RootState) =>
  isBiometricUnlockDeviceBlocklistEnabled(state) &&
  BLOCKLISTED_MODELS[platformName].includes((QHDevice.systemInfo.model ?? '').toLowerCase());

/** The member wants it, and the device can do it now. */
export const isBiometricAuthEnabled = async () => {
  const state = getStore().getState();
  if (isBiometricAppLockBlocklistedForCurrentDeviceModel(state)) return false;
  return (await native.isBiometricVerificationSupported()) && getIsBiometricAppLockEnabled(state);
};

/** "Face ID", or what else this phone calls it. */
export const getBiometricTypeDisplayString = () => {
  const hasFaceRecognition = native.deviceSupportsFacialRecognition;
  if (isAndroid) return t(hasFaceRecognition ? 'androidFaceUnlock' : 'androidFingerprint');
  return t(hasFaceRecognition ? 'faceID' : 'touchID');
};

/** A device that has lost its biometrics can't be unlocked with them. */
export const updateBiometricVerificationSupported = async ({ dispatch }: Pick<AppStore, 'dispatch'>) => {
  const isSupported = await native.isBiometricVerificationSupported();
  dispatch(setBiometricVerificationSupported(isSupported));
  if (!isSupported) dispatch(disableBiometricAppLock());
};

/** Asks the device at each launch and each return whether it has biometrics. */
export const biometricSupportMiddleware: AppMiddleware = (store) => (next) => (action) => {
  if (action.type === appLaunched.getType() || action.type === appMadeActive.getType()) {
    updateBiometricVerificationSupported(store).catch((error) =>
      logger.warn('the device does not say whether it has biometrics', error),
    );
  }
  return next(action);
};
