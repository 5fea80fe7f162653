import { useCallback, useEffect, useRef } from 'react';
import { Navigation, useShownScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useLatest } from '@/components/hooks';
import { Buttons } from './buttons';

const logger = createNamedLogger('navigation/useLeaveScreen');

/**
 * The way out of a screen that may have been pushed or presented. A screen of a modal that has no back button ends what
 * the modal was opened for: then the modal closes as a whole. It may be called when a request ends. Nothing happens if
 * the member has left by then, and a screen that lies under another goes when it is in front again.
 */
export const useLeaveScreen = () => {
  const screen = useShownScreen();
  const { isTopmostScreen } = screen;
  const latest = useLatest(screen);
  const isInFront = useRef(false);
  const isWaiting = useRef(false);

  const leave = useCallback(async () => {
    isWaiting.current = !isInFront.current;
    if (isWaiting.current) return;
    const { containerId, componentName, payload } = latest.current;
    const { passProps, topBar } = payload;
    const hasBackButton = passProps.backButtonVisible || topBar.leftButton?.id === Buttons.backButton.id;
    const isEnd = !hasBackButton && Navigation.isModal(containerId);
    try {
      await (isEnd ? Navigation.dismiss(containerId) : Navigation.back(containerId));
    } catch (error) {
      logger.error(`${componentName} did not close`, error);
    }
  }, [latest]);

  useEffect(() => {
    isInFront.current = isTopmostScreen;
    if (isTopmostScreen && isWaiting.current) leave();
    return () => {
      isInFront.current = false;
    };
  }, [isTopmostScreen, leave]);

  return leave;
};
