import { useState } from 'react';
import { Keyboard } from 'react-native';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('useBusyPress');

/** A handler that waits for the callback, and whether it does now. After a failure the member may press again. */
export const useBusyPress = <Args extends unknown[]>(callback: (...args: Args) => unknown) => {
  const [isBusy, setBusy] = useState(false);
  const press = async (...args: Args) => {
    // It would cover what the member is told of the outcome.
    Keyboard.dismiss();
    setBusy(true);
    try {
      await callback(...args);
    } catch (error) {
      logger.warn('the step failed', error);
    }
    setBusy(false);
  };
  return [press, isBusy] as const;
};
