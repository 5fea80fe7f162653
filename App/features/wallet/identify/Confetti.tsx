/*
 * Scatters a fixed set of coloured pieces over the width and lets them drop and turn together. One
 * animated value, `fall`, runs from 0 to 1 and drives them all; each piece maps it to its own
 * depth and angle. The layer lies over its parent, clips what is outside and lets touches through.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/components/hooks';
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

const COLORS = [colors['green-light'], colors.yellow, colors['blue-light'], colors['red-lighter'], colors.green];
const COUNT = 34;
const DURATION_MS = 1600;

/** From 0 to 1, the same every time, and without a pattern that the eye finds. */
const scatter = (index: number, step: number) => (index * step) % 1;

/**
 * Built once, so a new render doesn't reshuffle the pieces. The first has `left` 0.5 / 34, about
 * 1.5%, `depth` 0.08 + 0.92 * 0.618, about 0.65, and `turn` 720 * 0.377 - 360, about -89 degrees.
 * `index + 1` keeps it from getting 0 from both scatters.
 */
const PIECES = Array.from({ length: COUNT }, (_, index) => ({
  key: index,
  left: `${((index + 0.5) / COUNT) * 100}%` as const,
  backgroundColor: COLORS[index % COLORS.length],
  depth: 0.08 + 0.92 * scatter(index + 1, 0.618),
  turn: 720 * scatter(index + 1, 0.377) - 360,
  isRound: index % 3 === 0,
}));

/** Falls in from above when it is first drawn, and stays where it lands: at most `height` down. */
export function Confetti({ height }: { height: number }) {
  const isMotionReduced = useReducedMotion();
  // With reduced motion it starts at 1, so the pieces are drawn where they land and the timing
  // below moves nothing.
  const [fall] = useState(() => new Animated.Value(isMotionReduced ? 1 : 0));

  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    const animation = Animated.timing(fall, { toValue: 1, duration: DURATION_MS, easing, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [fall]);

  return (
    <View aria-hidden style={styles.sky}>
      {PIECES.map(({ key, depth, turn, isRound, ...look }) => {
        // Starts 20 above the top edge, out of sight. With `height` 200 and `depth` 0.65 a piece
        // ends at 130.
        const translateY = fall.interpolate({ inputRange: [0, 1], outputRange: [-20, depth * height] });
        const rotate = fall.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turn}deg`] });
        return (
          <Animated.View
            key={key}
            style={[isRound ? styles.dot : styles.strip, look, { transform: [{ translateY }, { rotate }] }]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  dot: { position: 'absolute', width: 7, height: 7, borderRadius: 4 },
  strip: { position: 'absolute', width: 5, height: 11, borderRadius: 1 },
});
