import { useEffect, useEffectEvent } from 'react';

/** For tests: screens are in place at once. */
export const useMotion = (_axis: string, _start: number, _offset: number, phase: string, onSettled: () => void) => {
  const settled = useEffectEvent(onSettled);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each phase
  useEffect(() => settled(), [phase]);
  return { ref: undefined, style: {} };
};
