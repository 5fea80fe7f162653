import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { DOUBLE_TAP_MS } from '../../PassingShield';
import { useReducedMotion } from '../../useReducedMotion';

/** Until then a screen takes no touch, also when nothing moves: a double tap is meant for the one before. */
const DURATION = DOUBLE_TAP_MS;

/** Only browsers move or fade by a mere style. */
export const GLIDE = {};
export const FADE_IN = {};

/** Moves a view along an axis, from `start` when it is new, whenever `offset` or `phase` changes. */
export const useMotion = (axis: 'x' | 'y', start: number, offset: number, phase: string, onSettled: () => void) => {
  const [position] = useState(() => new Animated.Value(start));
  const settled = useEffectEvent(onSettled);
  const isMotionReduced = useReducedMotion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new phase takes its time even in place
  useEffect(() => {
    if (isMotionReduced) position.setValue(offset);
    const move = Animated.timing(position, {
      toValue: offset,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    move.start(({ finished }) => finished && settled());
    return () => move.stop();
  }, [position, offset, phase]);

  return { ref: undefined, style: { transform: [axis === 'x' ? { translateX: position } : { translateY: position }] } };
};
