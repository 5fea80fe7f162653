import { type ComponentType, useEffect, useState } from 'react';
import { type ScreenComponent, ScreenPlaceholder } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useCloseButton } from '../useCloseButton';
import { useMenuButton } from '../useMenuButton';

const RETRY_DELAY = 3000;

const logger = createNamedLogger('navigation/screens');

/** Screens in a script of their own. */
interface Source {
  load(): Promise<Record<string, ScreenComponent>>;
  /** Once they are there. */
  screens?: Record<string, ScreenComponent>;
}

/** The screens of these names, from a script that is loaded when the first of them is shown. */
export const lazyScreens = <Name extends string>(
  load: () => Promise<Record<Name, ScreenComponent>>,
  names: readonly Name[],
): Record<string, ScreenComponent> => {
  const source: Source = { load };
  return Object.fromEntries(
    names.map((name) => [name, (props: object) => <LazyScreen source={source} name={name} screenProps={props} />]),
  );
};

/** React's own `lazy` would leave the place empty for 300 ms, however soon the script is there. */
function LazyScreen({ source, name, screenProps }: { source: Source; name: string; screenProps: object }) {
  const [screens, setScreens] = useState(source.screens);
  useEffect(() => {
    if (screens) return;
    loadPatiently(source).then((loaded) => {
      source.screens = loaded;
      setScreens(loaded);
    });
  }, [screens, source]);

  if (!screens) return <WaitingScreen />;
  // Which properties it gets is up to the configs that name it.
  const Screen = screens[name] as ComponentType<object>;
  return <Screen {...screenProps} />;
}

/** Whoever doesn't want to wait can leave. */
function WaitingScreen() {
  useMenuButton();
  useCloseButton();
  return <ScreenPlaceholder />;
}

/** A tab's first screen can't be opened anew: so it waits for the network. */
const loadPatiently = async (source: Source): ReturnType<Source['load']> => {
  try {
    return await source.load();
  } catch (error) {
    logger.warn('could not load a screen, trying again', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadPatiently(source);
  }
};
