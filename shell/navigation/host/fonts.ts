import type { TextStyle } from 'react-native';
import { setup } from '../setup';

export const regularFont = (): TextStyle => ({ fontFamily: setup.defaults.fonts?.regular });

/** A strong family is bold already: asking for the weight too would thicken it once more. */
export const strongFont = (): TextStyle => {
  const fontFamily = setup.defaults.fonts?.strong;
  return fontFamily ? { fontFamily } : { fontWeight: '600' };
};
