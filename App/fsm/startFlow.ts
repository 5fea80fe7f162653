import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { getTopmostScreenId } from '@/store/selectors/navigation';

const logger = createNamedLogger('fsm/startFlow');

/** Screens on which somebody has started a flow. */
const starts = new Set<string | undefined>();

/** Loads a flow and starts it on the screen on top. Who presses again meanwhile wants no second one. */
export const startFlow = async (containerId: string, start: (containerId: string) => Promise<unknown>) => {
  const screenId = getTopmostScreenId(getStore().getState());
  if (starts.has(screenId)) return;
  starts.add(screenId);
  try {
    await start(containerId);
  } catch (error) {
    logger.error('a flow did not start', error);
  } finally {
    starts.delete(screenId);
  }
};
