/*
 * Wraps the `Pressable` of react-native and puts an absolutely placed, empty view before the
 * children, so that a press just outside the edges still counts.
 */
import type { RefAttributes } from 'react';
import { Pressable as BrowserPressable, type Insets, type PressableProps, StyleSheet, View } from 'react-native';

/** Browsers know no `hitSlop`: an unseen part of the touchable reaches out of it instead. */
export function Pressable({ hitSlop, children, ...props }: PressableProps & RefAttributes<View>) {
  return (
    <BrowserPressable {...props}>
      {(state) => (
        <>
          {hitSlop && !props.disabled && <View style={[StyleSheet.absoluteFill, reachOut(hitSlop)]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </BrowserPressable>
  );
}

/**
 * Negative offsets push an edge outwards. A number serves all four sides, while sides missing from
 * an object stay at the edge: `{ top: 8 }` moves only the top, to -8.
 */
const reachOut = (hitSlop: Insets | number) => {
  const size = typeof hitSlop === 'number' ? hitSlop : 0;
  const { top = size, left = size, right = size, bottom = size } = typeof hitSlop === 'number' ? {} : hitSlop;
  return { top: -top, left: -left, right: -right, bottom: -bottom };
};
