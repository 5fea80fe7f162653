import { changeAppState } from '../appState';
import { askDialog } from '../dialogs/dialogs';
import { sendNativeEvent } from '../nativeEvents';
import { nativeModule } from '../nativeModule';
import { isAndroid } from '../platform';
import { secureStorage } from '../secureStorage';

interface BiometricContext {
  reasonLong?: string;
  reasonShort?: string;
  type?: 'faceId' | 'touchId';
}

export type AppLockType = { type: 'PIN_CODE'; context: { pinCode: string } } | BiometricAppLock;
export type BiometricAppLock = { type: 'BIOMETRIC'; context: BiometricContext };

/** Without a list, or with an empty one, nothing is locked. */
export interface AppLockConfiguration {
  appLockTypes?: AppLockType[];
}

interface AppLockState {
  isEnabled: boolean;
  appLockTypes: { type: AppLockType['type'] }[];
}

interface QHAppLockModule {
  deviceSupportsFacialRecognition: boolean;
  /** The codes of the errors with which `unlock` and `enroll` reject. */
  appLockError: Record<keyof typeof ERRORS, string>;
  getAppLockState(): Promise<AppLockState>;
  updateAppLockState(configuration: AppLockConfiguration): Promise<void>;
  isBiometricVerificationSupported(): Promise<boolean>;
  hasBiometricVerificationPermission(): Promise<boolean>;
  /**
   * Resolves when the member passed the challenge. The phone's own prompt may make the app inactive; when it closes, the
   * answer has to come before the app is active again, or else the app asks once more. It also does so when the phone has
   * closed the prompt itself, for a call, say: then `unlock` rejects with `systemCancel`.
   */
  unlock(configuration: AppLockConfiguration): Promise<void>;
  enroll(lock: BiometricAppLock): Promise<void>;
  /** The member asked on the lock screen to be signed out. */
  isPendingLogout(): Promise<boolean>;
  acknowledgePendingLogout(): Promise<void>;
}

const ERRORS = {
  userRestart: 'userRestart',
  userCancel: 'userCancel',
  systemCancel: 'systemCancel',
  userFallback: 'userFallback',
  userLogout: 'userLogout',
  appCancel: 'appCancel',
  biometryNotAvailable: 'biometryNotAvailable',
} as const;

const refuse = (code: keyof typeof ERRORS): never => {
  throw Object.assign(new Error(`The app lock ended with ${code}`), { code: ERRORS[code] });
};

const MAX_WRONG_PINS = 5;

const storage = secureStorage('QHAppLock');

let hasWorkingSensor = true;

/** Plays a phone whose fingerprint sensor was switched off, or works again. */
export const setBiometrics = (isWorking: boolean) => {
  hasWorkingSensor = isWorking;
};

const reportChallenge = (event: 'Viewed' | 'Succeeded' | 'Failed' | 'Canceled', type: 'Pin' | 'Fingerprint') =>
  sendNativeEvent('onAppLockChallengeAction', { event, type });

const challenge = async (locks: AppLockType[]) => {
  const pinCode = locks.find((lock) => lock.type === 'PIN_CODE')?.context.pinCode;
  const hasSensor = hasWorkingSensor && locks.some((lock) => lock.type === 'BIOMETRIC');
  if (!pinCode && !hasSensor) return refuse('biometryNotAvailable');

  let failures = pinCode ? Number((await storage.get('failures')) ?? 0) : 0;
  const check = (pin: string) => {
    if (pin === pinCode) return { answer: 'Pin' as const };
    reportChallenge('Failed', 'Pin');
    failures += 1;
    // Starting the app anew brings no new attempts.
    storage.set('failures', String(failures)).catch(console.warn);
    const left = MAX_WRONG_PINS - failures;
    if (left <= 0) return { answer: 'userLogout' as const };
    return { problem: `Wrong PIN. ${left === 1 ? 'One more' : `${left} more`} and you will be logged out.` };
  };
  reportChallenge('Viewed', pinCode ? 'Pin' : 'Fingerprint');
  const answer = await askDialog<'Pin' | 'Fingerprint' | 'userCancel' | 'userLogout'>({
    isLock: true,
    icon: pinCode ? 'lock' : 'fingerprint',
    title: 'Quillhaven is locked',
    message: pinCode ? 'Enter your PIN to go on.' : 'Log in with Touch ID',
    pin: pinCode ? { length: pinCode.length, check } : undefined,
    buttons: [
      ...(hasSensor ? [{ label: 'Touch the sensor', answer: 'Fingerprint' as const }] : []),
      { label: 'Sign in with password', answer: 'userCancel', style: 'cancel' },
      { label: 'Log out', answer: 'userLogout', style: 'destructive' },
    ],
  });
  if (answer !== 'userCancel') storage.remove('failures').catch(console.warn);
  if (answer === 'Pin' || answer === 'Fingerprint') return reportChallenge('Succeeded', answer);
  if (answer === 'userLogout') await storage.set('pendingLogout', 'true');
  reportChallenge('Canceled', pinCode ? 'Pin' : 'Fingerprint');
  refuse(answer);
};

export const QHAppLock = nativeModule<QHAppLockModule>('QHAppLock', {
  deviceSupportsFacialRecognition: false,
  appLockError: ERRORS,
  async getAppLockState() {
    const types: AppLockState['appLockTypes'] = JSON.parse((await storage.get('types')) ?? '[]');
    return { isEnabled: types.length > 0, appLockTypes: types };
  },
  updateAppLockState: ({ appLockTypes = [] }) =>
    storage.set('types', JSON.stringify(appLockTypes.map(({ type }) => ({ type })))),
  isBiometricVerificationSupported: async () => hasWorkingSensor,
  hasBiometricVerificationPermission: async () => hasWorkingSensor,
  async unlock({ appLockTypes = [] }) {
    if (appLockTypes.length > 0) await challenge(appLockTypes);
  },
  async enroll({ context }) {
    if (!hasWorkingSensor) refuse('biometryNotAvailable');
    // An iPhone's prompt comes between the member and the app.
    if (!isAndroid) changeAppState('inactive');
    const isTouched = await askDialog({
      icon: 'fingerprint',
      title: context.reasonShort ?? 'Fingerprint',
      message: 'Put your finger on the sensor to unlock Quillhaven with it from now on.',
      buttons: [
        { label: 'Touch the sensor', answer: true },
        { label: 'Cancel', answer: false, style: 'cancel' },
      ],
      dismissAnswer: false,
    });
    if (!isAndroid) changeAppState('active');
    if (!isTouched) refuse('userCancel');
  },
  isPendingLogout: async () => (await storage.get('pendingLogout')) !== undefined,
  acknowledgePendingLogout: () => storage.remove('pendingLogout'),
});
