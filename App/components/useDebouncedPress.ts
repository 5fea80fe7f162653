import { useCallback, useRef } from 'react';
import { BUTTON_PRESS_DEBOUNCE_DURATION } from '@/constants/app';
import type { PressEvent } from './Touchable';

/** Lets the first press of a quick series through, so that a double tap doesn't start a thing twice. */
export const useDebouncedPress = (onPress: ((event: PressEvent) => void) | null | undefined) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(
    (event: PressEvent) => {
      const now = performance.now();
      const isFirst = now - lastPress.current >= BUTTON_PRESS_DEBOUNCE_DURATION;
      lastPress.current = now;
      if (isFirst) onPress?.(event);
    },
    [onPress],
  );
};
