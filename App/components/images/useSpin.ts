import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Turns a view around its middle, a full turn in `duration` milliseconds, for as long as it is shown. */
export const useSpin = (duration: number) => {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const spin = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    spin.start();
    return () => spin.stop();
  }, [turn, duration]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return { ref: undefined, style: { transform: [{ rotate }] } };
};
