import { Navigation, type ScreenConfigRecord, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('navigation/useNavigate');

/** Opens other screens from this one, and leaves it. For buttons: a failure is logged, since nobody waits for it. */
export const useNavigate = () => {
  const { containerId, componentName } = useScreen();
  const run = (move: Promise<unknown>, what: string) => {
    move.catch((error) => logger.error(`${componentName}: ${what} failed`, error));
  };
  return {
    push: (config: ScreenConfigRecord) => run(Navigation.push(containerId, config), `push "${config.route}"`),
    present: (config: ScreenConfigRecord) => run(Navigation.present(containerId, config), `present "${config.route}"`),
    goBack: () => run(Navigation.pop(containerId), 'pop'),
    close: () => run(Navigation.dismiss(containerId), 'dismiss'),
  };
};
