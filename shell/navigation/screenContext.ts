import { createContext, useContext, useEffect } from 'react';
import { useLatest } from '../useLatest';
import { EVENTS } from './constants';
import { listen, type NavigationEvents } from './events';
import type { PressSource, ScreenContext, ScreenIds, TopBarButtonPress } from './types';

/** The screen that a component is in, as it is shown now; undefined outside any screen. */
export const NavigationContext = createContext<ScreenContext | undefined>(undefined);

/** Which one it is: whoever reads only this isn't drawn anew when the member goes to another screen and back. */
export const ScreenIdsContext = createContext<ScreenIds | undefined>(undefined);

const inScreen = <Value>(value: Value | undefined) => {
  if (!value) throw new Error('This component needs a screen around it');
  return value;
};

/** For components that may also stand outside any screen: then it is empty. */
export const useScreenIds = (): Partial<ScreenIds> => useContext(ScreenIdsContext) ?? {};

/** For components that only live inside a screen: which one it is. */
export const useScreen = () => inScreen(useContext(ScreenIdsContext));

/** The same with how it is shown now, and whether it is on top. */
export const useShownScreen = () => inScreen(useContext(NavigationContext));

const useListener = <Name extends keyof NavigationEvents>(
  name: Name,
  handler: (data: NavigationEvents[Name]) => void,
  enabled = true,
) => {
  const latest = useLatest(handler);
  useEffect(() => {
    if (enabled) return listen(name, (data) => latest.current(data));
  }, [name, enabled, latest]);
};

/** Hears the presses of this screen's top-bar buttons that have no handler of their own, and of the layer's close button. */
export const useTopBarButtonPressed = (handler: (event: TopBarButtonPress, source?: PressSource) => void) => {
  const own = useScreenIds().screenId;
  useListener('screenButtonPressed', ({ screenId, event, source }) => {
    if (screenId === own) handler(event, source);
  });
};

/** Hears when the member goes back from this screen, with whichever button. */
export const useBackButtonPressed = (handler: () => void) => {
  const own = useScreenIds().screenId;
  useListener('screenBackPressed', ({ screenId }) => {
    if (screenId === own) handler();
  });
};

/** Hears every press of a top-bar button, the layer's own included, before the button acts. */
export const useInstrumentationHandler = (
  handler: (event: typeof EVENTS.TOP_BAR_BUTTON_PRESSED, data: TopBarButtonPress) => void,
  enabled: boolean,
) => useListener(EVENTS.TOP_BAR_BUTTON_PRESSED, (data) => handler(EVENTS.TOP_BAR_BUTTON_PRESSED, data), enabled);
