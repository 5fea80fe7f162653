import { isAndroid } from 'shell/platform';
import { ROUTE_PREFIXES } from '@/constants/routes';
import type { RootState } from '../state';

export const getCurrentRoute = ({ navigation }: RootState) => navigation.currentRoute;
export const getPreviousRoute = ({ navigation }: RootState) => navigation.previousRoute ?? null;
export const getTopmostContainerId = ({ navigation }: RootState) => navigation.containerId;
export const getTopmostScreenId = ({ navigation }: RootState) => navigation.screenId;
export const getLastScreenTransitionTimestamp = ({ navigation }: RootState) =>
  navigation.lastTransitionTimestamp ?? null;
export const getTabBarIsVisible = ({ navigation }: RootState) => navigation.tabBarIsVisible;

/** A screen of the Yodlee account linking is on top. */
export const getIsYodlee = (state: RootState) => getCurrentRoute(state).startsWith(ROUTE_PREFIXES.YODLEE);

export const getKeyboardIsVisible = ({ navigation }: RootState) => navigation.keyboardIsVisible;
/** How much of the screen lies under the keyboard: none where the phone moves the screen out of its way by itself. */
export const getKeyboardHeight = ({ navigation }: RootState) => navigation.keyboardHeight;
/** On Android a picker is a dialog and covers no part of the screen. */
export const getPickerIsVisible = ({ navigation }: RootState) => !isAndroid && navigation.pickerIsVisible;
export const getPickerHeight = ({ navigation }: RootState) => navigation.pickerHeight;
export const getPickerOrKeyboardIsVisible = (state: RootState) =>
  getKeyboardIsVisible(state) || getPickerIsVisible(state);
