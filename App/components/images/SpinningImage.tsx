/*
 * Splits the given style in two: the tint and the resize mode go to the picture, and everything
 * else shapes the outer view that `useSpin` turns.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { MovingView } from 'shell/MovingView';
import { getLegacyAutomationLabelProps } from '../automation';
import { QHImage, type QHImageProps } from './QHImage';
import { useSpin } from './useSpin';

interface Props {
  image: QHImageProps['source'];
  /** Milliseconds for a full turn. */
  loopDuration?: number;
  style?: StyleProp<ImageStyle>;
}

/** A picture that turns for as long as it is shown. */
export function SpinningImage({ image, loopDuration = 2500, style }: Props) {
  const spin = useSpin(loopDuration);
  const { tintColor, resizeMode, ...frame } = StyleSheet.flatten(style) ?? {};
  // Given a width, the picture fills the turning view. Without one it gets no size here, as
  // percentages would refer to a view that takes its own size from the picture.
  const size = frame.width === undefined ? undefined : styles.fill;
  return (
    <MovingView {...getLegacyAutomationLabelProps('spinner')} ref={spin.ref} style={[frame, spin.style]}>
      <QHImage source={image} style={[size, { tintColor, resizeMode }]} />
    </MovingView>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
