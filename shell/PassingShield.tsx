import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two taps are one double tap to a phone when they are 300 ms apart at most, and a touch takes its time to get here. */
export const DOUBLE_TAP_MS = 320;

/** Lies over what is suddenly there, down to `bottom`: the second tap of a hasty finger is not meant for it. */
export function PassingShield({ bottom = 0 }) {
  const [isThere, setThere] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setThere(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isThere && <View style={[StyleSheet.absoluteFill, { bottom }]} collapsable={false} />;
}
