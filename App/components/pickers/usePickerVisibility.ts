import { useContext, useEffect } from 'react';
import { isAndroid } from 'shell/platform';
import { togglePickerVisibility } from '@/store/actions/plain';
import { useAppDispatch } from '@/store/useAppDispatch';
import { NavigationContext } from '../contexts';

/**
 * Whether an open picker shows: not over another screen. Makes scroll views and raised buttons leave room for it
 * meanwhile. On Android it covers the screen.
 */
export const usePickerVisibility = (isOpen: boolean) => {
  const isScreenCovered = useContext(NavigationContext)?.isTopmostScreen === false;
  const isVisible = isOpen && !isScreenCovered;
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isVisible || isAndroid) return;
    dispatch(togglePickerVisibility(true));
    return () => {
      dispatch(togglePickerVisibility(false));
    };
  }, [dispatch, isVisible]);
  return isVisible;
};
