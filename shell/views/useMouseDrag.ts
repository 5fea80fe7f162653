import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** A finger scrolls by itself. */
export const useMouseDrag = (_scroll: RefObject<ScrollView | null>) => {};
