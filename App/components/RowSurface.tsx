import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HighlightTouchable } from './HighlightTouchable';
import type { TouchableProps } from './Touchable';

interface Props extends Pick<TouchableProps, 'onPress' | 'disabled' | 'testID'> {
  children?: ReactNode;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * What rows and chips lie on. With something to press for it is one button for a screen reader; without, a plain view
 * whose parts are read one by one, and a press goes to whatever lies around it.
 */
export function RowSurface({ onPress, disabled, backgroundColor, style, ...props }: Props) {
  if (!onPress || disabled) return <View {...props} style={[style, { backgroundColor }]} />;
  return (
    <HighlightTouchable enableAndroidEffect {...props} onPress={onPress} backgroundColor={backgroundColor} style={style} />
  );
}
