import { changeAppState } from './appState';
import { answerDialog } from './dialogs/dialogs';
import { failNext } from './modules/nativeModule';
import { setBiometrics } from './modules/QHAppLock';
import { onNativeEvent, sendNativeEvent } from './nativeEvents';
import { Navigation } from './navigation';
import { setAirplaneMode } from './network';
import { reports } from './reports';

/** The phone, in the browser's console and for tests of the whole app: `shell.setAirplaneMode(true)`. */
const shell = {
  /** What the app told the phone: analytics, attribution, crash reports. */
  reports,
  /** `shell.send('DEEP_LINK_FIRED', { uri: 'quillhaven-app://open/credit' })` */
  send: sendNativeEvent,
  /** Presses a button of the dialog that the phone shows. */
  answerDialog,
  setAirplaneMode,
  setBiometrics,
  changeAppState,
  /** `shell.failNext('QHCrypto.fetch')` */
  failNext,
};

declare global {
  interface Window {
    shell?: typeof shell;
  }
}

window.shell = shell;

const jsLoad = performance.now();
let didUserUnlockApp = false;

const stopUnlocks = onNativeEvent('onAppLockChallengeAction', ({ event }) => {
  didUserUnlockApp ||= event === 'Succeeded';
});

const stopScreens = Navigation.onScreenDidAppear(({ route }) => {
  if (route === 'globalloader') return;
  stopUnlocks();
  stopScreens();
  document.getElementById('launch')?.remove();
  const totalDuration = performance.now();
  sendNativeEvent('NATIVE_ANALYTICS_EVENT', {
    amplitudeEventPath: 'PERF.TIME_TO_INTERACTION',
    data: { totalDuration, calculatedDuration: totalDuration, didUserUnlockApp, jsLoad, packagesInit: 0 },
    timestamp: Date.now(),
  });
});
