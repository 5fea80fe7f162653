import { changeAppState } from './appState';
import { answerDialog } from './dialogs/dialogs';
import { setBiometrics } from './modules/QHAppLock';
import { onNativeEvent, sendNativeEvent } from './nativeEvents';
import { failNext } from './nativeModule';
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

const FONTS_TIMEOUT = 600;
const FADE = 150;

const after = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Takes the launch picture away when the texts beneath have their faces: none changes under the reader's eyes. */
const revealFirstScreen = async () => {
  const picture = document.getElementById('launch');
  if (!picture) return;
  // Until now it lay beneath: a message may come before there is a screen.
  picture.style.zIndex = '1';
  // The screen is laid out in the next frame, and only then asks for its fonts.
  await new Promise(requestAnimationFrame);
  await Promise.race([document.fonts.ready, after(FONTS_TIMEOUT)]);
  picture.style.opacity = '0';
  await after(FADE);
  picture.remove();
  // Those of later screens come while the first one is read.
  for (const face of document.fonts) face.load().catch(() => {});
};

const jsLoad = performance.now();
let didUserUnlockApp = false;

const stopUnlocks = onNativeEvent('onAppLockChallengeAction', ({ event }) => {
  didUserUnlockApp ||= event === 'Succeeded';
});

const stopScreens = Navigation.onScreenDidAppear(({ route }) => {
  if (route === 'globalloader') return;
  stopUnlocks();
  stopScreens();
  revealFirstScreen().catch(console.error);
  const totalDuration = performance.now();
  sendNativeEvent('NATIVE_ANALYTICS_EVENT', {
    amplitudeEventPath: 'PERF.TIME_TO_INTERACTION',
    data: { totalDuration, calculatedDuration: totalDuration, didUserUnlockApp, jsLoad, packagesInit: 0 },
    timestamp: Date.now(),
  });
});
