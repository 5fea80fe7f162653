/*
 * Animates a box between the sizes of its successive contents. Content with a new stateKey is
 * first drawn inside Measure; its layout is then stored under that key, which causes a second
 * render in the clipped window and starts the movement. A key seen before skips the measuring and
 * moves straight to its stored size. The key must therefore change whenever the content's size
 * may.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest, useOnce } from '@/components/hooks';
import { Measure } from '../Measure';

interface Movement {
  animatedHeightVar: Animated.Value;
  animatedWidthVar: Animated.Value;
  toHeight: number;
  toWidth: number;
}

const defaultAnimationCallback = ({ animatedHeightVar, animatedWidthVar, toHeight, toWidth }: Movement) => {
  // Width and height are layout properties, which the native driver can't animate.
  const timing = { duration: 100, useNativeDriver: false };
  Animated.parallel([
    Animated.timing(animatedHeightVar, { ...timing, toValue: toHeight }),
    Animated.timing(animatedWidthVar, { ...timing, toValue: toWidth }),
  ]).start();
};

interface Props {
  /** Names the content. Each is measured once. */
  stateKey: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  shouldAnimateHeight?: boolean;
  shouldAnimateWidth?: boolean;
  shouldAnimateOnMount?: boolean;
  onAnimate?: (movement: Movement) => void;
}

/** Grows or shrinks to the size of new content. */
export function AnimatedLayoutView({
  stateKey,
  children,
  style,
  shouldAnimateHeight = true,
  shouldAnimateWidth = true,
  shouldAnimateOnMount = true,
  onAnimate = defaultAnimationCallback,
}: Props) {
  // Both start from 0, so an animated mount grows from nothing.
  const [height, width] = useOnce(() => [new Animated.Value(0), new Animated.Value(0)]);
  const [layouts, setLayouts] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const layout = layouts[stateKey];
  // False just for the first content when the mount isn't animated: that content stays visible
  // while it is measured.
  const isAnimating = shouldAnimateOnMount || Object.keys(layouts).length > 0;

  // Holding the callback in a ref keeps a new function from the parent from restarting the
  // movement.
  const animate = useLatest(onAnimate);
  useEffect(() => {
    if (!layout) return;
    animate.current({
      animatedHeightVar: height,
      animatedWidthVar: width,
      toHeight: layout.height,
      toWidth: layout.width,
    });
  }, [layout, height, width, animate]);

  const remember = (measured: LayoutRectangle) => {
    // Sets the size directly, so the movement that the effect starts afterwards has no distance to
    // cover.
    if (!isAnimating) {
      height.setValue(measured.height);
      width.setValue(measured.width);
    }
    setLayouts((known) => ({ ...known, [stateKey]: measured }));
  };

  if (!layout) {
    return (
      <Measure key={stateKey} isHidden={isAnimating} onChange={remember}>
        <View style={[style, styles.noMargins]}>{children}</View>
      </Measure>
    );
  }
  // The inner view has its final width from the start while the window around it moves, so a text
  // is uncovered rather than wrapped anew at each step.
  return (
    <Animated.View style={[style, styles.window, shouldAnimateHeight && { height }, shouldAnimateWidth && { width }]}>
      {/* A browser measures whole points, and the missing fraction would cut a text short. */}
      <View style={shouldAnimateWidth && { width: layout.width + 1 }}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ noMargins: { margin: 0 }, window: { overflow: 'hidden' } });
