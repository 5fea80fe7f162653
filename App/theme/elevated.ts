import type { ViewStyle } from 'react-native';

/** Android draws every shadow from how high a view stands. */
export const elevated = (elevation: number): ViewStyle => ({ elevation });
