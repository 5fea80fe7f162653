import { Navigation, useScreen, useTopBarButtonPressed } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Buttons } from './buttons';

const logger = createNamedLogger('navigation/useCloseButton');

/** For screens with `Buttons.closeButton` in their top bar: it closes all that was presented with the screen. */
export const useCloseButton = () => {
  const { containerId, componentName } = useScreen();
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.closeButton.id) return;
    Navigation.dismiss(containerId).catch((error) => logger.error(`${componentName} could not be closed`, error));
  });
};
