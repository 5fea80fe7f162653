import { useContext, useId, useLayoutEffect } from 'react';
import { changeScreen } from './model';
import { setOptions } from './screen';
import { NavigationContext } from './screenContext';
import { changeNavigation, getNavigationState } from './store';
import type { ScreenOptions } from './types';

/** While true, the member can't leave the screen around it, and its top bar shows that. The app itself still can. */
export const useHeldScreen = (isHeld: boolean) => {
  const screenId = useContext(NavigationContext)?.screenId;
  const source = useId();

  useLayoutEffect(() => {
    if (!isHeld || !screenId) return;
    const apply = (options: ScreenOptions | null) => {
      changeNavigation(changeScreen(getNavigationState(), screenId, (screen) => setOptions(screen, source, options)));
    };
    apply({ isHeld });
    return () => apply(null);
  }, [isHeld, screenId, source]);
};
