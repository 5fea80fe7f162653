import { Linking, Platform } from 'react-native';
import { withFailures } from './nativeModule';
import { report } from './reports';

/** A browser says that it can open anything. These it really hands on. */
const BROWSER_SCHEMES = /^(https?|mailto|tel):/i;

/**
 * Addresses for other apps of the phone: calls, mails, maps. A phone says that it can't open them unless the native shell
 * names `https`, `mailto` and `tel` beforehand: in the manifest's `queries` on Android, in `LSApplicationQueriesSchemes` on iOS.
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
