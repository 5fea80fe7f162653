import { StyleSheet } from 'react-native';
import { NoFeedbackTouchable } from '../buttons/NoFeedbackTouchable';
import type { TouchableProps } from '../buttons/Touchable';

/** Dims the app behind a window; a press on it closes the window. Keyboards and screen readers have other ways to. */
export const Backdrop = ({ onPress, style = styles.dimmed }: Pick<TouchableProps, 'onPress' | 'style'>) => (
  <NoFeedbackTouchable
    automationNodeName="Overlay"
    accessible={false}
    focusable={false}
    aria-hidden
    style={style}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.47)' },
});
