import { Linking } from 'react-native';
import { addressOption } from '../address';
import { sendNativeEvent } from '../nativeEvents';
import { nativeModule } from '../nativeModule';
import { openNotificationSettings } from './QHNotification';

interface QHDeepLinkModule {
  /** Says that the script listens: a link that launched the app is sent now. */
  register(): void;
  /** Calls back with false when the address is no link into the app. */
  route(url: string, callback: (wasRouted: boolean) => void): void;
  /** Hands the address to the phone, outside the app. */
  openNatively(url: string): Promise<void>;
  openAppSettings(): Promise<void>;
  openNotificationSettings(): Promise<void>;
}

const APP_LINK = /^(quillhaven-app|fernledger):\/\/./;

let launchLink = addressOption('link');

export const QHDeepLink = nativeModule<QHDeepLinkModule>('QHDeepLink', {
  register() {
    if (launchLink) sendNativeEvent('DEEP_LINK_FIRED', { uri: launchLink });
    launchLink = null;
  },
  route(url, callback) {
    const isAppLink = APP_LINK.test(url);
    if (isAppLink) sendNativeEvent('DEEP_LINK_FIRED', { uri: url });
    callback(isAppLink);
  },
  openNatively: (url) => Linking.openURL(url),
  openAppSettings: openNotificationSettings,
  openNotificationSettings,
});
