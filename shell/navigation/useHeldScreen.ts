import { useId, useLayoutEffect } from 'react';
import { setOptions } from './screen';
import { useScreenIds } from './screenContext';
import { updateScreen } from './store';

/** While true, the member can't leave the screen around it, and its top bar shows that. The app itself still can. */
export const useHeldScreen = (isHeld: boolean) => {
  const { screenId } = useScreenIds();
  const source = useId();

  useLayoutEffect(() => {
    if (!isHeld || !screenId) return;
    updateScreen(screenId, (screen) => setOptions(screen, source, { isHeld }));
    return () => {
      updateScreen(screenId, (screen) => setOptions(screen, source, null));
    };
  }, [isHeld, screenId, source]);
};
