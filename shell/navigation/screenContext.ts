import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { EVENTS } from './constants';
import { listen } from './events';
import type { PressSource, ScreenContext, TopBarButtonPress } from './types';

/** The screen that a component is in; undefined outside any screen. */
export const NavigationContext = createContext<ScreenContext | undefined>(undefined);

/** The same for components that only live inside a screen. */
export const useScreen = (): ScreenContext => {
  const screen = useContext(NavigationContext);
  if (!screen) throw new Error('useScreen() needs a screen around it');
  return screen;
};

/** Hears the presses of this screen's top-bar buttons that have no handler of their own, and of the layer's close button. */
export const useTopBarButtonPressed = (handler: (event: TopBarButtonPress, source?: PressSource) => void) => {
  const screenId = useContext(NavigationContext)?.screenId;
  const onPress = useEffectEvent(handler);
  useEffect(
    () =>
      listen('screenButtonPressed', (press) => {
        if (press.screenId === screenId) onPress(press.event, press.source);
      }),
    [screenId],
  );
};

/** Hears when the member goes back from this screen, with whichever button. */
export const useBackButtonPressed = (handler: () => void) => {
  const screenId = useContext(NavigationContext)?.screenId;
  const onPress = useEffectEvent(handler);
  useEffect(
    () =>
      listen('screenBackPressed', (press) => {
        if (press.screenId === screenId) onPress();
      }),
    [screenId],
  );
};

/** Hears every press of a top-bar button, the layer's own included, before the button acts. */
export const useInstrumentationHandler = (
  handler: (event: typeof EVENTS.TOP_BAR_BUTTON_PRESSED, data: TopBarButtonPress) => void,
  enabled: boolean,
) => {
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    if (!enabled) return;
    return listen('TOP_BAR_BUTTON_PRESSED', (data) => onEvent('TOP_BAR_BUTTON_PRESSED', data));
  }, [enabled]);
};
