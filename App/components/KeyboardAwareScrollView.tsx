import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { QHDevice } from '@/boot/native';
import {
  getKeyboardHeight,
  getKeyboardIsVisible,
  getPickerHeight,
  getPickerIsVisible,
} from '@/store/selectors/navigation';
import type { RootState } from '@/store/state';
import { AutoScrollView, type AutoScrollViewHandle, type AutoScrollViewProps } from './AutoScrollView';
import { useAutomationLabel } from './automation';
import { SAFE_AREA_VIEW_DIMENSIONS } from './theme';

export type KeyboardAwareScrollViewHandle = AutoScrollViewHandle;

interface Props extends AutoScrollViewProps {
  /** How much of the room below the view the keyboard covers anyway. */
  bottomOffset?: number;
  /** Of the view around the children. */
  childStyles?: StyleProp<ViewStyle>;
}

const DEFAULT_BOTTOM_OFFSET = QHDevice.systemInfo.hasTopNotch ? SAFE_AREA_VIEW_DIMENSIONS.bottom : 0;
const PICKER_DELAY_MS = 100;

const getRoomOfKeyboard = (state: RootState) => (getKeyboardIsVisible(state) ? getKeyboardHeight(state) : 0);
const getRoomOfPicker = (state: RootState) => (getPickerIsVisible(state) ? getPickerHeight(state) : 0);

/** The screen stays in place while one picker closes and the next one opens. */
const useRoomOfPicker = () => {
  const height = useSelector(getRoomOfPicker);
  const [settledHeight, setSettledHeight] = useState(height);
  useEffect(() => {
    const timer = setTimeout(() => setSettledHeight(height), PICKER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [height]);
  return settledHeight;
};

/** The scroll view of a screen with inputs. It ends above the keyboard, or above the picker that took its place. */
export function KeyboardAwareScrollView({
  children,
  style,
  childStyles,
  bottomOffset = DEFAULT_BOTTOM_OFFSET,
  ...props
}: Props) {
  const roomOfPicker = useRoomOfPicker();
  const coveredHeight = useSelector(getRoomOfKeyboard) || roomOfPicker;
  const offset = coveredHeight > 0 ? coveredHeight - bottomOffset : 0;
  const { marginBottom } = StyleSheet.flatten(style) ?? {};
  const ownMargin = typeof marginBottom === 'number' ? marginBottom : 0;

  return (
    <AutoScrollView
      // A tap beside the inputs and buttons closes the keyboard.
      keyboardShouldPersistTaps="handled"
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      {...props}
      style={[style, { marginBottom: ownMargin + offset }]}
    >
      <View {...useAutomationLabel('TouchableContainer')} style={childStyles}>
        {children}
      </View>
    </AutoScrollView>
  );
}
