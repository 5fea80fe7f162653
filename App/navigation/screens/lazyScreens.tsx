import { type ComponentType, useEffect, useState } from 'react';
import { type ScreenComponent, ScreenPlaceholder } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';

const RETRY_DELAY = 3000;

const logger = createNamedLogger('navigation/screens');

/** The screens of these names, from a script that is loaded when the first of them is shown. */
export const lazyScreens = <Name extends string>(
  load: () => Promise<Record<Name, ScreenComponent>>,
  names: readonly Name[],
): Record<string, ScreenComponent> => {
  let present: Record<Name, ScreenComponent> | undefined;

  // With React's own `lazy` the place would stay empty for 300 ms, however soon the script is there.
  const lazyScreen = (name: Name) =>
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each name, when the app starts.
    function LazyScreen(props: object) {
      const [loaded, setLoaded] = useState(present);
      useEffect(() => {
        if (loaded) return;
        loadPatiently(load).then((screens) => {
          present = screens;
          setLoaded(screens);
        });
      }, [loaded]);

      if (!loaded) return <ScreenPlaceholder />;
      // Which properties it gets is up to the configs that name it.
      const Screen = loaded[name] as ComponentType<object>;
      return <Screen {...props} />;
    };
  return Object.fromEntries(names.map((name) => [name, lazyScreen(name)]));
};

/** A tab's first screen can't be opened anew: so it waits for the network. */
const loadPatiently = async <Screens,>(load: () => Promise<Screens>): Promise<Screens> => {
  try {
    return await load();
  } catch (error) {
    logger.warn('could not load a screen, trying again', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadPatiently(load);
  }
};
