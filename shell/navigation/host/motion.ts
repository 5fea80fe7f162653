import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, Animated, Easing } from 'react-native';

const DURATION = 280;

let isMotionReduced = false;
const setMotionReduced = (isReduced: boolean) => {
  isMotionReduced = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(setMotionReduced, console.error);
AccessibilityInfo.addEventListener('reduceMotionChanged', setMotionReduced);

/** Moves a view along an axis, from `start` when it is new, whenever `offset` or `phase` changes. */
export const useMotion = (axis: 'x' | 'y', start: number, offset: number, phase: string, onSettled: () => void) => {
  const [position] = useState(() => new Animated.Value(start));
  const settled = useEffectEvent(onSettled);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new phase takes its time even in place
  useEffect(() => {
    const move = Animated.timing(position, {
      toValue: offset,
      duration: isMotionReduced ? 0 : DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    move.start(({ finished }) => finished && settled());
    return () => move.stop();
  }, [position, offset, phase]);

  return { ref: undefined, style: { transform: [axis === 'x' ? { translateX: position } : { translateY: position }] } };
};
