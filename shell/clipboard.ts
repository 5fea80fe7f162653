import { Clipboard } from 'react-native';

/** Puts a text where the phone's other apps can paste it from. */
export const copyText = (text: string) => {
  Clipboard.setString(text);
};
