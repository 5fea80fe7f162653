import { useCallback, useState } from 'react';

/** A spinner that goes at once looks like a fault. */
const TAIL_MS = 500;

/** A function that runs the callback, and whether to show that it runs. A failure reaches whoever called it. */
export const useLoadingCallback = <Result>(callback: () => Promise<Result>) => {
  const [isLoading, setLoading] = useState(false);
  const run = useCallback(async () => {
    setLoading(true);
    try {
      return await callback();
    } finally {
      await new Promise((resolve) => setTimeout(resolve, TAIL_MS));
      setLoading(false);
    }
  }, [callback]);
  return [run, isLoading] as const;
};
