import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { getLastScreenTransitionTimestamp, getTopmostScreenId } from '@/store/selectors/navigation';

const logger = createNamedLogger('fsm/startFlow');

/** Screens on which somebody has started a flow, as they last appeared: who comes back to one may start another. */
const starts = new Set<string>();

/** Loads a flow and starts it on the screen on top. Who presses again meanwhile wants no second one. */
export const startFlow = async (containerId: string, start: (containerId: string) => Promise<unknown>) => {
  const state = getStore().getState();
  const appearance = `${getTopmostScreenId(state)} ${getLastScreenTransitionTimestamp(state)}`;
  if (starts.has(appearance)) return;
  starts.add(appearance);
  try {
    await start(containerId);
  } catch (error) {
    logger.error('a flow did not start', error);
  } finally {
    starts.delete(appearance);
  }
};
