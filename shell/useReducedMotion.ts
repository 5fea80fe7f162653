import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

const store = (value: boolean) => {
  isReduced = value;
  for (const listener of listeners) listener();
};
AccessibilityInfo.isReduceMotionEnabled().then(store, console.error);
AccessibilityInfo.addEventListener('reduceMotionChanged', store);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Does the member want things to stay in place? Then show the outcome of a movement at once. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
