import { createContext, useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { isAndroid } from 'shell/platform';
import { WindowInsets } from 'shell/windowInsets';
import { getKeyboardHeight, getPickerHeight } from '@/store/selectors/navigation';

/** Whether a view further out keeps above the keyboard, and this one with it. */
export const LiftedContext = createContext(false);

const PICKER_DELAY_MS = 100;

/** The screen stays in place while one picker closes and the next one opens. */
const useSettledPickerHeight = () => {
  const height = useSelector(getPickerHeight);
  const [settledHeight, setSettledHeight] = useState(height);
  useEffect(() => {
    const timer = setTimeout(() => setSettledHeight(height), PICKER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [height]);
  return settledHeight;
};

/**
 * The bottom margin that keeps a view of this style above the keyboard, or above the picker that took its place.
 * `roomBelow` is what lies between the view and the end of the screen.
 */
export const useKeyboardMargin = (style: StyleProp<ViewStyle>, roomBelow: number): ViewStyle | undefined => {
  const { bottom } = useContext(WindowInsets);
  const isLifted = useContext(LiftedContext);
  const keyboardHeight = useSelector(getKeyboardHeight);
  const pickerHeight = useSettledPickerHeight();
  // A screen ends above the phone's home bar. An iPhone's keyboard covers that; Android's and the wheels stand above it.
  const coveredHeight = (keyboardHeight ? keyboardHeight - (isAndroid ? 0 : bottom) : pickerHeight) - roomBelow;
  if (isLifted || coveredHeight <= 0) return undefined;
  const { margin, marginVertical = margin, marginBottom = marginVertical } = StyleSheet.flatten(style) ?? {};
  return { marginBottom: (typeof marginBottom === 'number' ? marginBottom : 0) + coveredHeight };
};
