import { View, type ViewProps } from 'react-native';
import { Metrics } from '@/theme';
import { LiftedContext, useKeyboardMargin } from './useKeyboardMargin';

interface Props extends ViewProps {
  /** What lies between the view and the end of the screen: the keyboard covers it anyway. */
  bottomOffset?: number;
  /** The view stands above the tab bar. */
  tabBarIsVisible?: boolean;
}

/**
 * Keeps its content above the keyboard, or above the picker that took its place. It goes around a scroll view and the
 * button under it; without such a button `KeyboardAwareScrollView` is enough.
 */
export function KeyboardAwareView({ bottomOffset = 0, tabBarIsVisible = false, style, ...props }: Props) {
  const roomBelow = bottomOffset + (tabBarIsVisible ? Metrics.tabBarHeight : 0);
  return (
    <LiftedContext value>
      <View {...props} style={[style, useKeyboardMargin(style, roomBelow)]} />
    </LiftedContext>
  );
}
