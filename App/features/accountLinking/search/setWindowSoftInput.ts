/*
 * Gives the rest of the app Android's keyboard modes without platform checks: elsewhere the modes
 * are undefined.
 */
import { QHWindowUtils } from 'shell/modules/QHWindowUtils';
import { isAndroid } from 'shell/platform';

/** What Android's window does when the keyboard comes. */
export const WindowSoftInput: { ADJUST_RESIZE?: number; ADJUST_PAN?: number } = isAndroid
  ? {
      ADJUST_RESIZE: QHWindowUtils.INPUT_MODE_SOFT_INPUT_ADJUST_RESIZE,
      ADJUST_PAN: QHWindowUtils.INPUT_MODE_SOFT_INPUT_ADJUST_PAN,
    }
  : {};

export const setWindowSoftInput = (mode: number | undefined) => {
  // Off Android nothing is called, so callers can pass a mode unconditionally.
  if (isAndroid && mode !== undefined) QHWindowUtils.setWindowSoftInput(mode);
};
