/*
 * Plays the app lock against the simulated phone of the shell modules: a test sets the store,
 * starts an operation of the lock, answers the dialog it opens and checks the native state, the
 * store or the reports. The store, the phone and the two spies are shared by the file, so the
 * setup before each test puts them back to a known start. Operations that open a dialog are
 * started without awaiting them, since they settle only once the dialog is answered.
 */
import { changeAppState } from 'shell/appState';
import { currentDialog } from 'shell/dialogs/dialogs';
import { setBiometrics } from 'shell/modules/QHAppLock';
import { failNext } from 'shell/nativeModule';
import { reports } from 'shell/reports';
import { analytics } from '@/analytics';
import { provideStore } from '@/boot/getStore';
import { QHDevice } from '@/boot/native';
import { getServiceClients } from '@/sdk';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import {
  appLaunched,
  enableBiometricAppLock,
  setBiometricUnlockDeviceBlocklistEnabled,
  setPinLockEnabled,
  updatePinCode,
} from '../actions/plain';
import type { AppStore } from '../state';
import {
  biometricSupportMiddleware,
  isBiometricAuthEnabled,
  promptUserToEnableBiometricAppLock,
  QHAppLock,
  reportAppLockEnrollment,
} from '.';

// A copy, so that a test can play another phone.
jest.mock('shell/platform', () => ({ ...jest.requireActual('shell/platform') }));

/**
 * Created once for the file. The setup clears its recorded calls with mockClear, which keeps the
 * resolved value, so no test has to stub it again.
 */
const reportToIdentity = jest.spyOn(getServiceClients().IdentitySDK, 'setAppLockEnabled').mockResolvedValue(undefined);
const track = jest.spyOn(analytics, 'track').mockResolvedValue(undefined);

let store: AppStore;

beforeEach(async () => {
  // Who was asked for a finger has left.
  changeAppState('background');
  // The phone has to be back in the foreground before a test starts, or its first unlock would
  // begin in an app that is in the background.
  changeAppState('active');
  // The middleware under test goes in explicitly, because dispatching appLaunched has to reach the
  // device check. The getter below makes getStore() in the lock's own code return this same store.
  store = createTestStore({}, [biometricSupportMiddleware]);
  provideStore(() => store);
  setBiometrics(true);
  await QHAppLock.clearAppLockState();
  reportToIdentity.mockClear();
  reports.length = 0;
});

/**
 * Waits for the dialog to open, presses the button with this label and waits for the consequences.
 * When no dialog is open it does nothing, and a label that no button has answers with undefined.
 */
const answer = async (label: string) => {
  await untilCalm();
  const open = currentDialog();
  open?.answer(open.dialog.buttons.find((button) => button.label === label)?.answer);
  await untilCalm();
};

it('locks with what the member set up, and reports each change once', async () => {
  // Switching the PIN lock on is not enough: as long as no code is set, the native state has no
  // lock.
  store.dispatch(setPinLockEnabled(true));
  await QHAppLock.updateAppLockState();
  expect(await QHAppLock.getAppLockState()).toEqual({ isEnabled: false, appLockTypes: [] });

  store.dispatch(updatePinCode('1234'));
  store.dispatch(enableBiometricAppLock());
  await QHAppLock.updateAppLockState();
  // The second update finds nothing changed, so the identity service must still have heard only
  // once.
  await QHAppLock.updateAppLockState();
  expect((await QHAppLock.getAppLockState()).appLockTypes).toEqual([{ type: 'PIN_CODE' }, { type: 'BIOMETRIC' }]);
  expect(reportToIdentity.mock.calls).toEqual([[true]]);
  await reportAppLockEnrollment();
  expect(track).toHaveBeenLastCalledWith(
    'app_lock_enrollment_changed',
    expect.objectContaining({
      enrollment_change_type: 'enroll',
      additional_attributes: { app_lock_types: ['pin_code', 'fingerprint'] },
    }),
  );
  // With true the update reports even though the locks are the same as before, which makes the
  // second call.
  await QHAppLock.updateAppLockState(true);
  expect(reportToIdentity).toHaveBeenCalledTimes(2);
});

it.each([
  ['Touch the sensor', undefined, undefined],
  ['Sign in with password', false, false],
  ['Log out', true, true],
])('tells what came of the lock screen: %s', async (button, isUnrecoverable, wantsLogout) => {
  store.dispatch(enableBiometricAppLock());
  // Both handlers are attached before the dialog is answered, so the rejection is never left
  // unhandled. A successful unlock yields undefined, which is why the first row expects undefined
  // twice.
  const failure = QHAppLock.unlock(store.getState()).then(
    () => undefined,
    (error) => ({ is: QHAppLock.wasUnrecoverableAppLockError(error), wants: QHAppLock.wasLogoutRequested(error) }),
  );
  await answer(button);
  const result = await failure;
  expect([result?.is, result?.wants]).toEqual([isUnrecoverable, wantsLogout]);
});

it('asks once, also when the app became inactive before the answer', async () => {
  store.dispatch(enableBiometricAppLock());
  // Both calls run before any answer is given. One answer has to settle the two of them and leave
  // no second dialog open.
  const answers = [QHAppLock.unlock(store.getState()), QHAppLock.unlock(store.getState())];
  await answer('Touch the sensor');
  await Promise.all(answers);
  expect(currentDialog()).toBeUndefined();
});

it.each([
  ['Touch the sensor', true, true, false],
  ['Sign in with password', false, true, false],
  ['nothing: the sensor is off', false, false, true],
])('asks for the finger: %s', async (button, isAccepted, isSupported, isDismissed) => {
  store.dispatch(appLaunched());
  await untilCalm();
  // The sensor changes only after the launch check has settled with biometrics present. The store
  // can therefore learn of the loss only from the failed enrolment.
  setBiometrics(isSupported);
  const accepted = promptUserToEnableBiometricAppLock();
  // Without a sensor the enrolment fails by itself, so there is no button to press.
  if (isSupported) await answer(button);
  expect(await accepted).toBe(isAccepted);
  const { appActivity, appStatus, local } = store.getState();
  expect(local.biometricAppLockEnabled).toBe(isAccepted);
  expect(appStatus).toMatchObject({ biometricVerificationSupported: isSupported, pendingPermission: null });
  // Choosing the password ends in one of the cancel codes and leaves no record. A missing sensor
  // is no cancel code, so it is recorded as a dismissal.
  expect('dismissed-biometric-verification-priming' in appActivity.activityRecords).toBe(isDismissed);
  expect((await QHAppLock.getAppLockState()).isEnabled).toBe(isAccepted);
});

it('asks nobody who has just set up their finger until they leave the app, if only for a call', async () => {
  const accepted = promptUserToEnableBiometricAppLock();
  await answer('Touch the sensor');
  await accepted;
  // Nobody answers here: the finger just given for the enrolment must count, or this await would
  // never end.
  await QHAppLock.unlock(store.getState());
  // Being inactive for a moment, without reaching the background, is already enough to make the
  // next unlock ask again.
  changeAppState('inactive');
  changeAppState('active');
  const unlocked = QHAppLock.unlock(store.getState());
  await untilCalm();
  expect(currentDialog()).toBeDefined();
  await answer('Touch the sensor');
  await unlocked;
});

it('asks twice at most where a window of the lock itself puts the app in the background', async () => {
  store.dispatch(enableBiometricAppLock());
  const unlocked = QHAppLock.unlock(store.getState());
  // The app goes to the background while the unlock is still waiting, as it does when the system
  // draws its own window over it.
  changeAppState('background');
  // However busy the machine is, the app is open again at once.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await answer('Touch the sensor');
  // Covers a second question if there is one. With no dialog open this does nothing, so the test
  // passes with one question or two, while a third would leave the unlock pending.
  await answer('Touch the sensor');
  changeAppState('active');
  await unlocked;
  // Gives the real time back, since the spy would otherwise stay frozen for the tests that follow.
  clock.mockRestore();
});

it('lets nobody in when the device has lost its biometrics, and does without them from then on', async () => {
  store.dispatch(enableBiometricAppLock());
  await QHAppLock.updateAppLockState();
  setBiometrics(false);
  // The launch makes the middleware ask the device, which it does without holding up the action.
  // The store may be read only after things have calmed down.
  store.dispatch(appLaunched());
  await untilCalm();
  expect(store.getState().local.biometricAppLockEnabled).toBe(false);
  // Turns the rejection into a value. Had the unlock succeeded, this would be undefined and the
  // instance check below would fail.
  const failure = await QHAppLock.unlock(store.getState()).catch((error: unknown) => error);
  expect(QHAppLock.wasUnrecoverableAppLockError(failure)).toBe(true);
  expect(failure).toBeInstanceOf(Error);
});

it.each([
  ['1234', ['PIN_CODE']],
  [null, ['BIOMETRIC']],
])('stays locked while the phone does not say what sensor it has: with the PIN %s', async (pin, locks) => {
  store.dispatch(setPinLockEnabled(!!pin));
  store.dispatch(updatePinCode(pin));
  store.dispatch(enableBiometricAppLock());
  // With a PIN the silent sensor is left out and the PIN still locks. Without one the biometric
  // lock stays listed, because dropping it would leave the app open.
  failNext('QHAppLock.isBiometricVerificationSupported');
  await QHAppLock.updateAppLockState();
  expect((await QHAppLock.getAppLockState()).appLockTypes.map(({ type }) => type)).toEqual(locks);

  failNext('QHAppLock.isBiometricVerificationSupported');
  // Becomes true only if the unlock was rejected by a request to log out. An unlock that let the
  // member in would give undefined.
  const ended = QHAppLock.unlock(store.getState()).catch(QHAppLock.wasLogoutRequested);
  await answer('Log out');
  expect(await ended).toBe(true);
});

it.each(['isPendingLogout', 'getAppLockState'])('lets a member in when %s fails once', async (operation) => {
  await QHAppLock.acknowledgePendingLogout();
  failNext(`QHAppLock.${operation}`);
  // The setup left no locks and no logout is pending, so a single failed native call must neither
  // claim a logout nor keep the member out.
  expect(await QHAppLock.isPendingLogout()).toBe(false);
  await QHAppLock.unlock(store.getState());
});

it('trusts no sensor that lets anybody in', async () => {
  // Changes the copy made by the mock at the top, which biometrics.ts reads at each check. Nothing
  // sets it back, so a test added after this one would run on Android.
  Object.assign(jest.requireMock('shell/platform'), { isAndroid: true, platformName: 'android' });
  store.dispatch(enableBiometricAppLock());
  expect(await isBiometricAuthEnabled()).toBe(true);
  // The mixed case is deliberate: lowered it reads sm-g973f, which is in the Android list.
  // Switching the blocklist off below makes the same model acceptable again.
  jest.replaceProperty(QHDevice, 'systemInfo', { ...QHDevice.systemInfo, model: 'sm-G973F' });
  expect(await isBiometricAuthEnabled()).toBe(false);
  store.dispatch(setBiometricUnlockDeviceBlocklistEnabled(false));
  expect(await isBiometricAuthEnabled()).toBe(true);
});
