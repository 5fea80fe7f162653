import { type ReactNode, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { useLatest } from '../hooks';
import { QHImage, type QHImageProps } from '../images/QHImage';

const { colors } = DesignTokens;

const ACTION_WIDTH = 72;
/** A shorter move is a press with an unsteady finger. */
const SWIPE_START = 12;
const RETURN_MS = 160;

interface Props {
  children: ReactNode;
  rightIcon: QHImageProps['source'];
  rightColor: string;
  /** Names the action for those who don't swipe. */
  rightLabel: string;
  onReleaseRight: () => void;
  onSwipeStart?: () => void;
  onSwipeRelease?: () => void;
}

/**
 * A row with an action under its right end. Dragging the row off it and letting go runs the action. It is also a button
 * after the row, which screen readers find and which shows when it gets the keyboard's focus.
 */
export function SwipeActionRow({ children, rightIcon, rightColor, rightLabel, ...handlers }: Props) {
  const latest = useLatest(handlers);
  const [{ offset, slideTo, panHandlers }] = useState(() => {
    const offset = new Animated.Value(0);
    const slideTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: RETURN_MS, useNativeDriver: false }).start();
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dx < -SWIPE_START && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderGrant: () => latest.current.onSwipeStart?.(),
      onPanResponderMove: (_, { dx }) => offset.setValue(Math.min(dx, 0)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => slideTo(0),
      onPanResponderRelease: (_, { dx }) => {
        slideTo(0);
        latest.current.onSwipeRelease?.();
        if (dx <= -ACTION_WIDTH) latest.current.onReleaseRight();
      },
    });
    return { offset, slideTo, panHandlers };
  });

  return (
    <View style={styles.frame} {...panHandlers}>
      <Animated.View style={[styles.row, { transform: [{ translateX: offset }] }]}>{children}</Animated.View>
      <Touchable
        automationNodeName="RightAction"
        accessibilityLabel={rightLabel}
        backgroundColor={rightColor}
        onPress={handlers.onReleaseRight}
        onFocus={() => slideTo(-ACTION_WIDTH)}
        onBlur={() => slideTo(0)}
        style={styles.action}
      >
        <QHImage source={rightIcon} tintColor={colors.white} style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', userSelect: 'none' },
  row: { zIndex: 1, backgroundColor: colors.white },
  // A little lower than the row, or its colour would show between rows that lie on fractions of a pixel.
  action: { ...StyleSheet.absoluteFill, top: 1, bottom: 1, alignItems: 'flex-end', justifyContent: 'center' },
  icon: {
    width: Metrics.icons.small,
    height: Metrics.icons.small,
    marginEnd: (ACTION_WIDTH - Metrics.icons.small) / 2,
  },
});
