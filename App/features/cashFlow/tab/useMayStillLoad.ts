import { useEffect, useState } from 'react';
import { REQUEST_MAX_RETRIES, REQUEST_RETRY_INITIAL_DELAY_MS } from '@/constants/requests';

/** The longest pause between two attempts at a request, and a little for the next one to begin. */
const LONGEST_PAUSE_MS = REQUEST_RETRY_INITIAL_DELAY_MS * 2 ** (REQUEST_MAX_RETRIES - 1) + 100;

/**
 * Failed requests are made again by themselves, after a pause in which none is pending. A screen that took each pause
 * for the end would show its error and its spinner by turns.
 */
export const useMayStillLoad = (isLoading: boolean) => {
  const [mayStillLoad, setMayStillLoad] = useState(isLoading);
  useEffect(() => {
    if (isLoading) return setMayStillLoad(true);
    const timer = setTimeout(() => setMayStillLoad(false), LONGEST_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLoading || mayStillLoad;
};
