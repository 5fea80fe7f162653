import { useTopBarButtonPressed } from 'shell/navigation';
import { Buttons } from './buttons';
import { useNavigate } from './useNavigate';

/** For screens with `Buttons.closeButton` in their top bar: it closes all that was presented with the screen. */
export const useCloseButton = () => {
  const { close } = useNavigate();
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.closeButton.id) close();
  });
};
