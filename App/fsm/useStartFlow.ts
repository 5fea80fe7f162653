import { useRef } from 'react';
import { useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('fsm/useStartFlow');

/** For buttons that load a flow and start it on this screen. Who presses again meanwhile wants no second one. */
export const useStartFlow = () => {
  const { containerId } = useScreen();
  const isStarting = useRef(false);
  return async (start: (containerId: string) => Promise<unknown>) => {
    if (isStarting.current) return;
    isStarting.current = true;
    try {
      await start(containerId);
    } catch (error) {
      logger.error('a flow did not start', error);
    } finally {
      isStarting.current = false;
    }
  };
};
