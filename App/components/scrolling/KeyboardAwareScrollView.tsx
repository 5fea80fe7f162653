import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAutomationLabel } from '../automation';
import { AutoScrollView, type AutoScrollViewHandle, type AutoScrollViewProps } from './AutoScrollView';
import { useKeyboardMargin } from './useKeyboardMargin';

export type KeyboardAwareScrollViewHandle = AutoScrollViewHandle;

interface Props extends AutoScrollViewProps {
  /** What lies between the view and the end of the screen: the keyboard covers it anyway. */
  bottomOffset?: number;
  /** Of the view around the children. */
  childStyles?: StyleProp<ViewStyle>;
}

/** The scroll view of a screen with inputs. It ends above the keyboard, or above the picker that took its place. */
export function KeyboardAwareScrollView({ children, style, childStyles, bottomOffset = 0, ...props }: Props) {
  return (
    <AutoScrollView
      // A tap beside the inputs and buttons closes the keyboard.
      keyboardShouldPersistTaps="handled"
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      {...props}
      style={[style, useKeyboardMargin(style, bottomOffset)]}
    >
      <View {...useAutomationLabel('TouchableContainer')} style={childStyles}>
        {children}
      </View>
    </AutoScrollView>
  );
}
