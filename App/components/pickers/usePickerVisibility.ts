import { useEffect } from 'react';
import { isAndroid } from 'shell/platform';
import { togglePickerVisibility } from '@/store/actions/plain';
import { useAppDispatch } from '@/store/useAppDispatch';

/** Makes scroll views and raised buttons leave room for a picker while it is open. On Android it covers the screen. */
export const usePickerVisibility = (isOpen: boolean) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOpen || isAndroid) return;
    dispatch(togglePickerVisibility(true));
    return () => {
      dispatch(togglePickerVisibility(false));
    };
  }, [dispatch, isOpen]);
};
