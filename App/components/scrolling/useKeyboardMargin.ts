import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { QHDevice } from '@/boot/native';
import { getKeyboardHeight, getPickerHeight } from '@/store/selectors/navigation';
import { SAFE_AREA_VIEW_DIMENSIONS } from '@/theme';

/** Of a phone with a notch, the screen ends above its lower edge; the keyboard begins at the edge. */
export const ROOM_BELOW_SCREEN = QHDevice.systemInfo.hasTopNotch ? SAFE_AREA_VIEW_DIMENSIONS.bottom : 0;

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
 * `roomBelow` is what lies between the view and the lower edge of the phone.
 */
export const useKeyboardMargin = (style: StyleProp<ViewStyle>, roomBelow: number): ViewStyle | undefined => {
  const pickerHeight = useSettledPickerHeight();
  const coveredHeight = useSelector(getKeyboardHeight) || pickerHeight;
  if (!coveredHeight) return undefined;
  const { margin, marginVertical = margin, marginBottom = marginVertical } = StyleSheet.flatten(style) ?? {};
  return { marginBottom: (typeof marginBottom === 'number' ? marginBottom : 0) + coveredHeight - roomBelow };
};
