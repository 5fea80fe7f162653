import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import type { AppStateName } from './appState';
import type { NetworkState } from './network';

export interface NativeAnalyticsEvent {
  amplitudeEventPath?: string;
  eventName?: string;
  data?: Record<string, unknown>;
  /** Milliseconds. */
  timestamp?: number;
}

/** Everything that the phone tells the script by itself. */
export interface NativeEvents {
  NATIVE_ANALYTICS_EVENT: NativeAnalyticsEvent;
  DEEP_LINK_FIRED: { uri: string };
  HOME_SCREEN_SETTLED: undefined;
  APPSFLYER_ATTRIBUTION_DATA: Record<string, unknown>;
  onAppLockChallengeAction: { event: string; type: string };
  showDevMenu: undefined;
  appStateChanged: AppStateName;
  networkChanged: NetworkState;
  memoryWarning: undefined;
  trimMemoryWarning: { hintType: string };
  /** The height counts from the screen's lower edge. */
  keyboardWillShow: { endCoordinates: { height: number } };
  keyboardWillHide: undefined;
  /** The height counts from the bar of Android's buttons. */
  keyboardDidShow: { endCoordinates: { height: number; screenY: number } };
  keyboardDidHide: undefined;
  /** What the app has to draw in: the host reports it. */
  windowResized: { height: number };
  pushRegistered: undefined;
  pushRegistrationFailed: { message: string };
  pushStatusChanged: { enabled: boolean };
  internalUserEvent: { eventName?: string; eventValues?: Record<string, unknown> };
}

/** iOS sends an event only while its own module knows that somebody listens. */
const SENDERS: Partial<Record<keyof NativeEvents, string>> = {
  NATIVE_ANALYTICS_EVENT: 'QHCore',
  DEEP_LINK_FIRED: 'QHDeepLink',
  HOME_SCREEN_SETTLED: 'QHDeepLink',
  APPSFLYER_ATTRIBUTION_DATA: 'QHDeepLink',
  onAppLockChallengeAction: 'QHAppLock',
  showDevMenu: 'QHDebug',
  networkChanged: 'QHNetwork',
  memoryWarning: 'AppState',
  trimMemoryWarning: 'QHDebug',
  keyboardWillShow: 'KeyboardObserver',
  keyboardWillHide: 'KeyboardObserver',
  keyboardDidShow: 'KeyboardObserver',
  keyboardDidHide: 'KeyboardObserver',
  pushRegistered: 'QHNotification',
  pushRegistrationFailed: 'QHNotification',
  pushStatusChanged: 'QHNotification',
  internalUserEvent: 'QHWebViewManager',
};

/** Calls the handler for each event of the phone, until the answered function is called. */
export const onNativeEvent = <Name extends keyof NativeEvents>(
  name: Name,
  handler: (event: NativeEvents[Name]) => void,
): (() => void) => {
  const senderName = SENDERS[name];
  const sender = senderName && NativeModules[senderName];
  const events = sender ? new NativeEventEmitter(sender) : DeviceEventEmitter;
  const subscription = events.addListener(name, handler);
  return () => subscription.remove();
};

/** Plays the phone: the stand-ins, the browser's console and tests send events with it. */
export const sendNativeEvent = <Name extends keyof NativeEvents>(
  name: Name,
  ...[event]: NativeEvents[Name] extends undefined ? [] : [event: NativeEvents[Name]]
) => {
  DeviceEventEmitter.emit(name, event);
};
