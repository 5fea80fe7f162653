import { Navigation, type PresentOptions, type ScreenConfigRecord, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { openPage } from './openPage';
import type { ShowWebViewOptions } from './showWebView';

const logger = createNamedLogger('navigation/useNavigate');

/**
 * Opens other screens from this one, and leaves it. For buttons: a failure is logged, since nobody waits for it. Nothing
 * happens once the member has logged out or closed the modal that the screen was in.
 */
export const useNavigate = () => {
  const { containerId, componentName } = useScreen();
  const run = (move: Promise<unknown>, what: string) => {
    move.catch((error) => {
      if (Navigation.isThere(containerId)) logger.error(`${componentName}: ${what} failed`, error);
    });
  };
  return {
    push: (config: ScreenConfigRecord) => run(Navigation.push(containerId, config), `push "${config.route}"`),
    present: (config: ScreenConfigRecord, options?: PresentOptions) =>
      run(Navigation.present(containerId, config, options), `present "${config.route}"`),
    goBack: () => run(Navigation.pop(containerId), 'pop'),
    /** Also out of a modal whose only screen this is. */
    leave: () => run(Navigation.back(containerId), 'back'),
    close: () => run(Navigation.dismiss(containerId), 'dismiss'),
    openPage: (url: string, options?: ShowWebViewOptions) => openPage(containerId, url, options),
  };
};
