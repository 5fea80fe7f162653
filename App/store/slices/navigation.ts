/*
 * Follows the current and previous screen, the type of the navigation root, and the picker,
 * keyboard and tab bar. Screen changes move the current route into the previous one, while the
 * other handlers touch only their own fields. State starts at the initial route, with nothing
 * covering the screen.
 */
import { createReducer } from 'auth-tools/core';
import { RootViewType } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { INITIAL_ROUTE } from '@/constants/routes';
import { Metrics } from '@/theme';
import {
  keyboardStateChanged,
  rootSettled,
  screenTransitioned,
  tabBarVisibilityChanged,
  togglePickerVisibility,
} from '../actions/plain';

/** What the navigation layer reports of a screen that appeared. */
export interface ScreenMetadata {
  screenId?: string;
  containerId?: string;
  componentName?: string;
  /** The flow that was active, if any. */
  flowId?: string | null;
  /** The properties that the screen was opened with. */
  [property: string]: unknown;
}

export interface NavigationState {
  currentRoute: string;
  previousRoute?: string;
  containerId?: string;
  screenId?: string;
  /**
   * Absent until a screen has been reported with both of its ids.
   */
  lastTransitionTimestamp?: number;
  keyboardIsVisible: boolean;
  keyboardHeight: number;
  pickerIsVisible: boolean;
  pickerHeight: number;
  tabBarIsVisible: boolean;
  rootType: RootViewType;
}

const logger = createNamedLogger('reducer/navigation');

const INITIAL_STATE: NavigationState = {
  currentRoute: INITIAL_ROUTE,
  keyboardIsVisible: false,
  keyboardHeight: 0,
  pickerIsVisible: false,
  pickerHeight: 0,
  tabBarIsVisible: false,
  rootType: RootViewType.Single,
};

/** Where the member is, and what covers the lower part of the screen. */
export const navigation = createReducer(INITIAL_STATE, (on) => {
  on(rootSettled, (state, { type }) => {
    logger.log(`root settled with type=${type}`);
    return { ...state, rootType: type };
  });
  on(screenTransitioned, (state, { route, screenMetadata }) => {
    const { screenId, containerId, componentName } = screenMetadata;
    // A report that lacks either id is dropped whole, so route, ids and timestamp stay those of
    // one and the same screen.
    if (!screenId || !containerId) return state;
    logger.log(`[${containerId}] ${componentName} ${screenId}`);
    // The previous route is read from the old state. Two reports of the same route in a row
    // therefore make current and previous equal.
    return {
      ...state,
      lastTransitionTimestamp: Date.now(),
      previousRoute: state.currentRoute,
      currentRoute: route,
      containerId,
      screenId,
    };
  });
  // The height includes the accessory bar above the picker and falls to 0 when hidden, so it can
  // be used as an offset without checking visibility.
  on(togglePickerVisibility, (state, { visible }) => ({
    ...state,
    pickerIsVisible: visible,
    pickerHeight: visible ? Metrics.pickerHeight + Metrics.keyboardAccessoryNavigationHeight : 0,
  }));
  // Spread as it comes, so the payload must use this state's own field names.
  on(keyboardStateChanged, (state, keyboard) => ({ ...state, ...keyboard }));
  on(tabBarVisibilityChanged, (state, { visible }) => ({ ...state, tabBarIsVisible: visible }));
});
