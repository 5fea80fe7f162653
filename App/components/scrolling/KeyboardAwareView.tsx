import { View, type ViewProps } from 'react-native';
import { Metrics } from '@/theme';
import { ROOM_BELOW_SCREEN, useKeyboardMargin } from './useKeyboardMargin';

interface Props extends ViewProps {
  /** How much of the room below the view the keyboard covers anyway. */
  bottomOffset?: number;
  /** The view stands above the tab bar. */
  tabBarIsVisible?: boolean;
}

/** Keeps its content above the keyboard, or above the picker that took its place. */
export function KeyboardAwareView({
  bottomOffset = ROOM_BELOW_SCREEN,
  tabBarIsVisible = false,
  style,
  ...props
}: Props) {
  const roomBelow = bottomOffset + (tabBarIsVisible ? Metrics.tabBarHeight : 0);
  return <View {...props} style={[style, useKeyboardMargin(style, roomBelow)]} />;
}
