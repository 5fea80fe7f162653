import { useContext } from 'react';
import { NavigationContext } from './navigation/screenContext';
import { useNavigationPicture } from './navigation/store';

/** Whether something lies over the screen that a window belongs to: another screen, or the overlay that hides the app. */
export const useIsCovered = () => {
  const screen = useContext(NavigationContext);
  const hasOverlay = useNavigationPicture(({ state: { overlay } }) => !!overlay && overlay.id !== screen?.containerId);
  return hasOverlay || screen?.isTopmostScreen === false;
};
