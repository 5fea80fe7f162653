import { useRef } from 'react';
import { Navigation, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useUnmount } from '@/components/hooks';

const logger = createNamedLogger('transactions/useLeaveForm');

/** The forms are presented by the app and pushed by links. Answers the way out that fits; it never fails. */
export const useLeaveForm = () => {
  const { containerId, payload } = useScreen();
  // The member may go back while a request is under way; the screen on top is then another one.
  const hasLeft = useRef(false);
  useUnmount(() => {
    hasLeft.current = true;
  });

  return async () => {
    if (hasLeft.current) return;
    const move = payload.passProps.backButtonVisible ? Navigation.pop(containerId) : Navigation.dismiss(containerId);
    await move.catch((error) => logger.error('the form did not close', error));
  };
};
