import { AccessibilityInfo } from 'react-native';
import { isAndroid } from './platform';

/** An iPhone's screen reader takes no notice of `aria-live`. It waits with this until it has read what it is at. */
export const announce = (text: string) => {
  if (!isAndroid) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};
