/*
 * Animates a clipping window between 0 and the measured height of its children. Layout events
 * store that height, and a change of collapsed springs to it or back to 0. While closed, the
 * content gets the INERT props and learns through VisibilityContext that it is not visible.
 * Nothing can move before a height is known, so measuring comes first.
 */
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { INERT } from 'shell/hidden';
import { VisibilityContext } from '../contexts';
import { useLatest, useReducedMotion } from '../hooks';

interface Props {
  collapsed: boolean;
  children?: ReactNode;
}

/** Opens to the height of its content and closes again. What is in it stays mounted. */
export function Collapsible({ collapsed, children }: Props) {
  const isAroundVisible = useContext(VisibilityContext);
  const isMotionReduced = useReducedMotion();
  const { width } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const [height] = useState(() => new Animated.Value(0));
  const isMeasured = contentHeight > 0;
  const wasClosed = useRef(false);
  // Stays true once set. It separates content that gets its first height on opening, which
  // springs, from a view that began open, which appears at full size.
  wasClosed.current ||= collapsed;

  /** Content that grows or shrinks gets its room at once, unless it has only come with the opening. */
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const newHeight = nativeEvent.layout.height;
    if (newHeight === contentHeight) return;
    // Content that is empty while closed measures 0, so its first height, say 120, arrives after
    // the opening and the spring starts here. A later change from 120 to 150 is set directly.
    if (!collapsed && !isMeasured && wasClosed.current) move.current(newHeight);
    else height.setValue(collapsed ? 0 : newHeight);
    setContentHeight(newHeight);
  };

  // Height is a layout property, which the native driver can't animate, hence useNativeDriver
  // false.
  const move = useLatest((toValue: number) => {
    if (isMotionReduced) height.setValue(toValue);
    else Animated.spring(height, { toValue, speed: 18, bounciness: 6, useNativeDriver: false }).start();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new height is no movement
  useEffect(() => {
    if (isMeasured) move.current(collapsed ? 0 : contentHeight);
  }, [collapsed]);

  // Taken out of the flow, the content keeps its natural height while the window around it is
  // shorter, so it can still be measured. It then needs an explicit width.
  return (
    <VisibilityContext.Provider value={isAroundVisible && !collapsed}>
      <Animated.View style={[styles.window, isMeasured && { height }]} {...(collapsed && INERT)}>
        <View
          onLayout={measure}
          style={(isMeasured || wasClosed.current) && [styles.outOfFlow, { width }, !isMeasured && styles.unseen]}
        >
          {children}
        </View>
      </Animated.View>
    </VisibilityContext.Provider>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  outOfFlow: { position: 'absolute' },
  unseen: { opacity: 0 },
});
