import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { isAndroid } from 'shell/platform';
import { togglePickerVisibility } from '@/store/actions/plain';
import type { AppDispatch } from '@/store/state';

/** Makes scroll views and raised buttons leave room for a picker while it is open. On Android it covers the screen. */
export const usePickerVisibility = (isOpen: boolean) => {
  const dispatch = useDispatch<AppDispatch>();
  useEffect(() => {
    if (!isOpen || isAndroid) return;
    dispatch(togglePickerVisibility(true));
    return () => {
      dispatch(togglePickerVisibility(false));
    };
  }, [dispatch, isOpen]);
};
