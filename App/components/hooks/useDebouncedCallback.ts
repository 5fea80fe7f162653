import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from 'shell/useLatest';

/** Waits until the calls have paused for so long, and then makes the last one. A call that still waits goes with the component. */
export const useDebouncedCallback = <Args extends unknown[]>(callback: (...args: Args) => void, pauseMs: number) => {
  const latest = useLatest(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (...args: Args) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...args), pauseMs);
    },
    [latest, pauseMs],
  );
};
