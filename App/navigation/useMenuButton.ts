import { useTopBarButtonPressed } from 'shell/navigation';
import { Buttons } from './buttons';
import { ScreenConfigs } from './screenConfigs';
import { useNavigate } from './useNavigate';

/** For the first screen of a main tab: the menu button in its top bar opens the menu. */
export const useMenuButton = () => {
  const { present } = useNavigate();
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.menuButton.id) present(ScreenConfigs.Shared.More);
  });
};
