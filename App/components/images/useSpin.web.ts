import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A browser turns the view by itself, evenly even while the script is busy. */
export const useSpin = (duration: number) => {
  const ref = useRef<View>(null);

  useEffect(() => {
    const view = ref.current as unknown as HTMLElement;
    const spin = view.animate({ transform: ['rotate(0turn)', 'rotate(1turn)'] }, { duration, iterations: Infinity });
    return () => spin.cancel();
  }, [duration]);

  return { ref, style: undefined };
};
