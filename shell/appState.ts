import { AppState } from 'react-native';
import { onNativeEvent, sendNativeEvent } from './nativeEvents';

export type AppStateName = 'active' | 'inactive' | 'background';

/** Also in an app that a message has woken: an iPhone says "background" only when somebody opens it. */
let current: AppStateName = 'active';

export const onAppStateChange = (handler: (state: AppStateName) => void) => onNativeEvent('appStateChanged', handler);

/** What happens when the member leaves the app or comes back. */
export const changeAppState = (next: AppStateName) => {
  // Android and browsers go straight to the background, but the app locks itself when it becomes inactive.
  if (next === 'background' && current === 'active') changeAppState('inactive');
  if (next === current) return;
  current = next;
  sendNativeEvent('appStateChanged', next);
};

AppState.addEventListener('change', (next) => {
  if (next === 'active' || next === 'inactive' || next === 'background') changeAppState(next);
});
