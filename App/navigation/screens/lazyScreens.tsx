import { type ComponentType, lazy } from 'react';
import type { ScreenComponent } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';

const RETRY_DELAY = 3000;

const logger = createNamedLogger('navigation/screens');

/** The feature's screens of these names. Its scripts are loaded when the first of them is shown. */
export const lazyScreens = <Name extends string>(
  load: () => Promise<Record<Name, ScreenComponent>>,
  names: readonly Name[],
): Record<string, ScreenComponent> =>
  Object.fromEntries(
    names.map((name) => [
      name,
      lazy(async () => {
        const feature = await loadPatiently(load);
        // Which properties it gets is up to the configs that name it.
        return { default: feature[name] as ComponentType<object> };
      }),
    ]),
  );

/** React remembers a failure for ever, and a tab's first screen can't be opened anew: so it waits for the network. */
const loadPatiently = async <Feature,>(load: () => Promise<Feature>): Promise<Feature> => {
  try {
    return await load();
  } catch (error) {
    logger.warn('could not load a screen, trying again', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadPatiently(load);
  }
};
