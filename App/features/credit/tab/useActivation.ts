import { useMemo } from 'react';
import { useScreen } from 'shell/navigation';
import type { CreditTabTuActivationFSM } from '@/features/tuActivation/flows/CreditTabTuActivationFSM';
import { startFlow } from '@/fsm/startFlow';

/** Starts the activation of the score over this screen. The promises settle when the member has left it. */
export const useActivation = () => {
  const { containerId } = useScreen();
  return useMemo(() => {
    const run = async (beginning: 'startTu' | 'skipValueProps') => {
      let flow: CreditTabTuActivationFSM | undefined;
      await startFlow(containerId, async () => {
        const flows = await import('@/features/tuActivation/flows/CreditTabTuActivationFSM');
        flow = flows.CreditTabTuActivationFSM.create({ containerId });
        await flow[beginning]();
      });
      await flow?.whileActive();
    };
    return { startTu: () => run('startTu'), skipValueProps: () => run('skipValueProps') };
  }, [containerId]);
};
