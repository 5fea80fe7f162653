import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '../hooks';

const DURATION_MS = 150;

/** Where a label lies while it fills in for the text of its field. */
export interface LoweredPlace {
  translateY: number;
  scale: number;
}

/** The transformation that brings a label down into its field and up again. */
export const useLabelMotion = (isRaised: boolean, lowered: LoweredPlace) => {
  const isMotionReduced = useReducedMotion();
  const [lift] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  useEffect(() => {
    const duration = isMotionReduced ? 0 : DURATION_MS;
    Animated.timing(lift, { toValue: isRaised ? 1 : 0, duration, useNativeDriver: true }).start();
  }, [lift, isRaised, isMotionReduced]);

  const from = (start: number, end: number) => lift.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  return { transform: [{ translateY: from(lowered.translateY, 0) }, { scale: from(lowered.scale, 1) }] };
};
