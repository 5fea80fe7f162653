/*
 * Compares, once an action has passed through, whether the store wants the loading overlay with
 * what was last asked of `Navigation`, and calls it only when the two differ.
 */
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { shouldShowGlobalLoader } from '@/fsm/selectors/globalLoader';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import type { AppMiddleware } from '@/store/state';

const logger = createNamedLogger('middleware/globalLoader');

/** Lays the loading screen over everything while the store says so. */
export const globalLoaderMiddleware: AppMiddleware = ({ getState }) => {
  let isShown = false;

  return (next) => (action) => {
    const result = next(action);
    if (shouldShowGlobalLoader(getState()) !== isShown) {
      // Flipped before the promise settles, so that actions arriving meanwhile don't ask for the
      // same change twice.
      isShown = !isShown;
      const change = isShown
        ? Navigation.setOverlay({ screen: ScreenConfigs.Shared.GlobalLoader })
        : Navigation.removeOverlay();
      change.catch((error) => logger.error('the global loader could not be changed', error));
    }
    return result;
  };
};
