import { useCallback, useRef } from 'react';
import { Navigation, useShownScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useLatest, useUnmount } from '@/components/hooks';

const logger = createNamedLogger('accountLinking/useLeave');

/**
 * Leaves this screen, whether it was pushed or presented: also what its buttons do when a link opened it and no flow
 * stands behind them. Does nothing once the member looks at another screen.
 */
export const useLeave = () => {
  const screen = useLatest(useShownScreen());
  const isGone = useRef(false);
  useUnmount(() => {
    isGone.current = true;
  });
  return useCallback(() => {
    const { containerId, isTopmostScreen } = screen.current;
    if (isGone.current || !isTopmostScreen) return;
    Navigation.back(containerId).catch((error) => logger.error('the screen was not left', error));
  }, [screen]);
};
