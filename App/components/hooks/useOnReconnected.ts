/*
 * Turns the offline flag of the store into an event, by comparing it with its value at the
 * previous render.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getIsOffline } from '@/store/selectors/appStatus';
import { usePrevious } from './lifecycle';

/** Hears when the network is back. */
export const useOnReconnected = (callback: () => unknown) => {
  const isOffline = useSelector(getIsOffline);
  const wasOffline = usePrevious(isOffline);
  // Runs after each render, but the condition holds just in the one that follows an offline
  // render.
  useEffect(() => {
    if (wasOffline && !isOffline) callback();
  });
};
