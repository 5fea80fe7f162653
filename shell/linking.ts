import { Linking, Platform } from 'react-native';
import { withFailures } from './modules/nativeModule';
import { report } from './reports';

/** A browser says that it can open anything. These it really hands on. */
const BROWSER_SCHEMES = /^(https?|mailto|tel):/i;

/**
 * Addresses for other apps of the phone: calls, mails, maps.
 * `failNext('Linking.canOpenURL')` and `failNext('Linking.openURL')` make them fail.
 */
export const linking = withFailures('Linking', {
  canOpenURL: async (url: string): Promise<boolean> =>
    Platform.OS === 'web' ? BROWSER_SCHEMES.test(url) : Linking.canOpenURL(url),

  async openURL(url: string): Promise<void> {
    report('Linking.openURL', url);
    await Linking.openURL(url);
  },
});
