import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { QHDevice } from '@/boot/native';
import { getKeyboardHeight, getPickerHeight } from '@/store/selectors/navigation';
import { Metrics, SAFE_AREA_VIEW_DIMENSIONS } from './theme';

interface Props extends ViewProps {
  /** How much of the room below the view the keyboard covers anyway. */
  bottomOffset?: number;
  /** The view stands above the tab bar. */
  tabBarIsVisible?: boolean;
}

/** Keeps its content above the keyboard, or above the picker that took its place. */
export function KeyboardAwareView({
  bottomOffset = QHDevice.systemInfo.hasTopNotch ? SAFE_AREA_VIEW_DIMENSIONS.bottom : 0,
  tabBarIsVisible = false,
  style,
  ...props
}: Props) {
  const keyboardHeight = useSelector(getKeyboardHeight);
  const pickerHeight = useSelector(getPickerHeight);
  const coveredHeight = keyboardHeight || pickerHeight;
  const offset = coveredHeight > 0 ? coveredHeight - bottomOffset - (tabBarIsVisible ? Metrics.tabBarHeight : 0) : 0;

  const { margin, marginVertical = margin, marginBottom = marginVertical } = StyleSheet.flatten(style) ?? {};
  const ownMargin = typeof marginBottom === 'number' ? marginBottom : 0;
  return <View {...props} style={[style, offset !== 0 && { marginBottom: ownMargin + offset }]} />;
}
