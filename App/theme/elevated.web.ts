import type { ViewStyle } from 'react-native';

/** Android's shadow, and its place above what comes later, in a browser's words. */
export const elevated = (elevation: number): ViewStyle => ({
  boxShadow: `0 ${elevation / 4}px ${elevation}px rgba(0, 0, 0, 0.2)`,
  zIndex: 1,
});
