import { createContext } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/**
 * What the phone's bars cover of the whole window, for what lies over it: a `Modal`. A screen ends above these bars, and
 * `useSafeAreaInsets` tells it less.
 */
export const WindowInsets = createContext(initialWindowMetrics?.insets ?? { top: 0, bottom: 0, left: 0, right: 0 });
