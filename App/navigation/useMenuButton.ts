import { Navigation, useScreen, useTopBarButtonPressed } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Buttons } from './buttons';
import { ScreenConfigs } from './screenConfigs';

const logger = createNamedLogger('navigation/useMenuButton');

/** For the first screen of a main tab: the menu button in its top bar opens the menu. */
export const useMenuButton = () => {
  const { containerId } = useScreen();
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.menuButton.id) return;
    Navigation.present(containerId, ScreenConfigs.Shared.More).catch((error) =>
      logger.error('The menu could not be opened', error),
    );
  });
};
