import { useEffect, useRef } from 'react';
import { Navigation, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useLatest } from '@/components/hooks';

const logger = createNamedLogger('navigation/useLeaveScreen');

/**
 * The way out of a screen that may have been pushed or presented: back if it has a back button, else its modal closes.
 * It does nothing once the screen is gone, so it may be called when a request ends.
 */
export const useLeaveScreen = () => {
  const screen = useLatest(useScreen());
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return () => {
    if (!isThere.current) return;
    const { containerId, componentName, payload } = screen.current;
    const move = payload.passProps.backButtonVisible ? Navigation.back(containerId) : Navigation.dismiss(containerId);
    Promise.resolve(move).catch((error) => logger.error(`${componentName} did not close`, error));
  };
};
