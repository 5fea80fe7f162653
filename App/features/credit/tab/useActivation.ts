import { useMemo } from 'react';
import { useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('credit/useActivation');

/** Starts the activation of the score over this screen. The promises settle when the member has left it. */
export const useActivation = () => {
  const { containerId } = useScreen();
  return useMemo(() => {
    const run = async (beginning: 'startTu' | 'skipValueProps') => {
      try {
        const { CreditTabTuActivationFSM } = await import('@/features/tuActivation/flows/CreditTabTuActivationFSM');
        const flow = CreditTabTuActivationFSM.create({ containerId });
        await Promise.all([flow[beginning](), flow.whileActive()]);
      } catch (error) {
        logger.warn('the activation did not finish', error);
      }
    };
    return { startTu: () => run('startTu'), skipValueProps: () => run('skipValueProps') };
  }, [containerId]);
};
