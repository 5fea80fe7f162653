import { AccessibilityInfo, type HostInstance } from 'react-native';
import { DOUBLE_TAP_MS } from '../PassingShield';
import { frontStack, isTabBarVisible, stepsBack, topScreen } from './model';
import { getNavigationState } from './store';

/** The screens that a screen reader has begun with. It isn't taken from what it reads there later on. */
const startedIn = new Set<string>();
let lastStart: ReturnType<typeof setTimeout> | undefined;

/**
 * The ref of a title or heading. A screen reader begins with a new screen at the first one, or at what stands in for it:
 * all screens lie in one window, and the phone would leave it at what they cover. With a tab's first screen it stays at the
 * tab.
 */
export const readerStart = (view: HostInstance | null, isStandIn = false) => {
  const state = getNavigationState();
  const screen = topScreen(frontStack(state));
  if (!view || !screen || startedIn.has(screen.id) || (isTabBarVisible(state) && !stepsBack(state))) return;
  if (!isStandIn) startedIn.add(screen.id);
  clearTimeout(lastStart);
  // It finds nothing that is still on its way in.
  const timer = setTimeout(() => {
    startedIn.add(screen.id);
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, DOUBLE_TAP_MS);
  lastStart = timer;
  return () => clearTimeout(timer);
};
