import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HighlightTouchable } from '../buttons/HighlightTouchable';
import type { TouchableProps } from '../buttons/Touchable';

interface Props extends Pick<TouchableProps, 'onPress' | 'disabled' | 'enableAndroidEffect' | 'hitSlop' | 'testID'> {
  children?: ReactNode;
  backgroundColor?: string;
  /** Of those to choose from, this one has been. */
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * What rows and chips lie on. With something to press for, it is one button for a screen reader. Without, it is a plain
 * view: its parts are read one by one, and a press goes to whatever lies around it.
 */
export function RowSurface({ onPress, disabled, isSelected, ...props }: Props) {
  if (onPress && !disabled) return <HighlightTouchable {...props} aria-pressed={isSelected} onPress={onPress} />;
  const { children, testID, style, backgroundColor } = props;
  return (
    <View testID={testID} style={[style, { backgroundColor }]}>
      {children}
    </View>
  );
}
