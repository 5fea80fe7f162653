import { useCallback, useRef } from 'react';
import { BUTTON_PRESS_DEBOUNCE_DURATION } from '@/constants/durations';

/** Lets the first press of a quick series through, so that a double tap doesn't start a thing twice. */
export const useDebouncedPress = <Press extends unknown[]>(onPress: ((...press: Press) => void) | null | undefined) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(
    (...press: Press) => {
      const now = performance.now();
      const isFirst = now - lastPress.current >= BUTTON_PRESS_DEBOUNCE_DURATION;
      lastPress.current = now;
      if (isFirst) onPress?.(...press);
    },
    [onPress],
  );
};
