import { useEffect, useRef } from 'react';
import { Navigation, useShownScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useLatest } from '@/components/hooks';

const logger = createNamedLogger('navigation/useLeaveScreen');

/**
 * The way out of a screen that may have been pushed or presented: back if it has a back button, else its modal closes.
 * It may be called when a request ends. Nothing happens if the member has left by then, and a screen that lies under
 * another goes when it is in front again.
 */
export const useLeaveScreen = () => {
  const { containerId, componentName, isTopmostScreen, payload } = useShownScreen();
  const isInFront = useRef(false);
  const isWaiting = useRef(false);

  const leave = async () => {
    isWaiting.current = !isInFront.current;
    if (isWaiting.current) return;
    const move = payload.passProps.backButtonVisible ? Navigation.back(containerId) : Navigation.dismiss(containerId);
    await Promise.resolve(move).catch((error) => logger.error(`${componentName} did not close`, error));
  };

  const latestLeave = useLatest(leave);
  useEffect(() => {
    isInFront.current = isTopmostScreen;
    if (isTopmostScreen && isWaiting.current) latestLeave.current();
    return () => {
      isInFront.current = false;
    };
  }, [isTopmostScreen, latestLeave]);

  return leave;
};
