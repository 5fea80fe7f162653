import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { listen } from '../events';

/**
 * On a phone a covered field keeps its focus, and the keyboard would stay over the next screen. It goes before that screen
 * is drawn, whose own field may want it.
 */
export const useDismissedKeyboard = () => {
  useEffect(() => listen('screenDidAppear', () => Keyboard.dismiss()), []);
};
