import { AccessibilityInfo, type HostInstance } from 'react-native';
import { DOUBLE_TAP_MS } from '../PassingShield';
import { frontStack, isTabBarVisible, stepsBack, topScreen } from './model';
import { getNavigationState } from './store';

/** The last screen at whose heading a screen reader began. */
let startedIn: string | undefined;

/**
 * The ref of a title or heading. A screen reader begins with a new screen at the first one, or at what stands in for it:
 * all screens lie in one window, and the phone would leave it at what they cover. With a tab's first screen it stays at the
 * tab.
 */
export const readerStart = (view: HostInstance | null, isStandIn = false) => {
  const state = getNavigationState();
  const screen = topScreen(frontStack(state));
  if (!view || !screen || screen.id === startedIn || (isTabBarVisible(state) && !stepsBack(state))) return;
  if (!isStandIn) startedIn = screen.id;
  // It finds nothing that is still on its way in.
  const timer = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'), DOUBLE_TAP_MS);
  return () => clearTimeout(timer);
};
