import { onAppStateChange } from 'shell/appState';
import { type AppLockConfiguration, type BiometricAppLock, QHAppLock as native } from 'shell/modules/QHAppLock';
import { onNativeEvent } from 'shell/nativeEvents';
import { isAndroid } from 'shell/platform';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { readPath } from '@/boot/readPath';
import { t } from '@/i18n';
import { getServiceClients } from '@/sdk';
import { getPinCode, isPinLockEnabled } from '../selectors/auth';
import { getIsBiometricAppLockEnabled } from '../selectors/local';
import type { RootState } from '../state';
import { isBiometricAuthEnabled } from './biometrics';

const logger = createNamedLogger('QHAppLock');

export const NativeAppLockType = { BIOMETRIC: 'BIOMETRIC', PIN_CODE: 'PIN_CODE' } as const;

const { APP_LOCK_CHALLENGE } = LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH;
/** By the name that the phone gives to what happened on the lock screen. A wrong PIN isn't tracked. */
const CHALLENGE_EVENTS = new Map([
  ['Viewed', APP_LOCK_CHALLENGE.VIEWED],
  ['Succeeded', APP_LOCK_CHALLENGE.SUCCEEDED],
  ['Canceled', APP_LOCK_CHALLENGE.CANCELED],
  ['FailedToQueryBiometrics', APP_LOCK_CHALLENGE.FAILED_TO_QUERY_BIOMETRICS],
]);

onNativeEvent('onAppLockChallengeAction', ({ event, type }) => {
  const config = CHALLENGE_EVENTS.get(event);
  if (config) trackLegacyAmplitudeEvent(config, { appLockType: type });
});

const getBiometricLock = (): BiometricAppLock => {
  if (isAndroid) return { type: 'BIOMETRIC', context: {} };
  const context = native.deviceSupportsFacialRecognition
    ? ({ reasonLong: t('faceIDSigninLong'), reasonShort: t('faceIDSigninShort'), type: 'faceId' } as const)
    : ({ reasonLong: t('touchIDSigninLong'), reasonShort: t('touchIDSigninShort'), type: 'touchId' } as const);
  return { type: 'BIOMETRIC', context };
};

/** What the member set up. Nothing is locked while the list is empty. */
const getConfiguration = async (state: RootState): Promise<AppLockConfiguration> => {
  const pinCode = isPinLockEnabled(state) && getPinCode(state);
  // While the phone doesn't say whether it has a sensor, the PIN will do. Without one, the lock stays what it was.
  const hasBiometrics = await isBiometricAuthEnabled().catch(() => !pinCode && getIsBiometricAppLockEnabled(state));
  return {
    appLockTypes: [
      ...(pinCode ? [{ type: 'PIN_CODE' as const, context: { pinCode } }] : []),
      ...(hasBiometrics ? [getBiometricLock()] : []),
    ],
  };
};

const reportToIdentity = async (isEnabled: boolean) => {
  logger.debug('sending applock enabled to identity', isEnabled);
  try {
    await getServiceClients().IdentitySDK.setAppLockEnabled(isEnabled);
  } catch (error) {
    logger.error('failed to report app lock state to identity', error);
  }
};

const codeOf = (error: unknown) => readPath(error, 'code');

/** Who has passed the lock, or signed in, is in until they leave the app. */
let isIn = false;
/** A prompt of the phone itself makes an iPhone's app inactive, too. */
let isPrompting = false;
let isInBackground = false;
onAppStateChange((appState) => {
  isInBackground = appState === 'background';
  if (isInBackground || (appState === 'inactive' && !isPrompting)) isIn = false;
});

const prompt = async <Answer>(show: () => Promise<Answer>) => {
  isPrompting = true;
  try {
    return await show();
  } finally {
    isPrompting = false;
  }
};

const LOCK_WINDOW_CLOSES_MS = 1000;

/** Resolves when the app is open again. Tells whether that was at once, as after a window of the lock itself. */
const isOpenAtOnce = async () => {
  // A clock that goes on while the phone sleeps.
  const answeredAt = Date.now();
  await new Promise<void>((resolve) => {
    const stop = onAppStateChange((appState) => {
      if (appState !== 'active') return;
      stop();
      resolve();
    });
  });
  return Math.abs(Date.now() - answeredAt) < LOCK_WINDOW_CLOSES_MS;
};

/** Without an answer the member would have to sign in again, and lose their PIN. */
const askTwice = <Answer>(ask: () => Promise<Answer>) => ask().catch(ask);

const challenge = async (state: RootState, isRepeated = false): Promise<void> => {
  if (isIn) return;
  const configuration = await getConfiguration(state);
  const isLocked = !!configuration.appLockTypes?.length;
  // After some wrong fingers, even in another app, the sensor counts as missing. That must not open a lock.
  if (!isLocked && (await askTwice(() => native.getAppLockState())).isEnabled) {
    throw Object.assign(new Error('The lock has lost its sensor'), {
      code: native.appLockError.biometryNotAvailable,
    });
  }
  await prompt(() => native.unlock(configuration));
  // Whoever opens the app next could be anybody. The second time, it may be a window of the lock that puts the app there.
  if (isLocked && isInBackground && !(isRepeated && (await isOpenAtOnce()))) return challenge(state, true);
  isIn = !isInBackground;
};

/** A call, say, or the prompt of the lock itself makes the app inactive: it asks again, and waits for the same answer. */
let openChallenge: Promise<void> | undefined;

/** The lock of the app: a PIN, the device's biometrics, or both. The phone shows the lock screen. */
export const QHAppLock = {
  NativeAppLockType,
  getAppLockState: () => native.getAppLockState(),
  isBiometricVerificationSupported: () => native.isBiometricVerificationSupported(),
  hasBiometricVerificationPermission: () => native.hasBiometricVerificationPermission(),
  /** The member asked on the lock screen to be signed out. Acknowledge it when that is done. */
  isPendingLogout: () => askTwice(() => native.isPendingLogout()),
  acknowledgePendingLogout: () => native.acknowledgePendingLogout(),

  /** Shows a question of the phone itself. Whoever answers it hasn't left the app. */
  prompt,

  /** Who has just signed in has shown who they are. */
  letIn() {
    isIn = !isInBackground;
  },
  /** Resolves when the member has unlocked the app; the questions below tell what a rejection means. */
  unlock(state: RootState) {
    openChallenge ??= challenge(state).finally(() => {
      openChallenge = undefined;
    });
    return openChallenge;
  },
  /** The member can't get in this way any more. */
  wasUnrecoverableAppLockError(error: unknown) {
    const { userRestart, userCancel, systemCancel, userFallback } = native.appLockError;
    return ![userRestart, userCancel, systemCancel, userFallback].some((code) => code === codeOf(error));
  },
  /** The phone itself has closed its prompt, for a call, say. */
  wasInterrupted: (error: unknown) => codeOf(error) === native.appLockError.systemCancel,
  wasLogoutRequested: (error: unknown) => codeOf(error) === native.appLockError.userLogout,

  /** Resolves when the member has passed the system's biometric prompt. */
  enroll() {
    isIn = true;
    return prompt(() => native.enroll(getBiometricLock()));
  },
  /** Call it after every change of the PIN or the biometric switch. `force` reports the state even if it is the same. */
  async updateAppLockState(force = false) {
    const state = getStore().getState();
    const { isEnabled: wasEnabled } = await native.getAppLockState();
    await native.updateAppLockState(await getConfiguration(state));
    const { isEnabled } = await native.getAppLockState();
    if (force || isEnabled !== wasEnabled) {
      logger.debug('app lock enabled state changed from', wasEnabled, isEnabled);
      reportToIdentity(isEnabled);
    }
  },
  clearAppLockState: () => native.updateAppLockState({}),
  async reportCurrentAppLockStateToIdentity() {
    await reportToIdentity((await native.getAppLockState()).isEnabled);
  },
};
