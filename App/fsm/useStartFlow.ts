import { useScreen } from 'shell/navigation';
import { startFlow } from './startFlow';

/** For buttons that load a flow and start it on this screen. */
export const useStartFlow = () => {
  const { containerId } = useScreen();
  return (start: (containerId: string) => Promise<unknown>) => startFlow(containerId, start);
};
