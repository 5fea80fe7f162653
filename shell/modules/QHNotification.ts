/*
 * Plays the phone's permission for notifications, with dialogs for the system's question and for
 * the settings page. The answer is kept in storage, so it outlasts a restart; both dialogs write
 * it through `writePermission`. Changes of the app state around the dialogs imitate an app that
 * loses and regains the foreground.
 */
import { changeAppState } from '../appState';
import { askDialog } from '../dialogs/dialogs';
import { sendNativeEvent } from '../nativeEvents';
import { nativeModule } from '../nativeModule';
import { isAndroid } from '../platform';
import { storage } from '../storage';
import { QHDevice } from './QHDevice';

export type PushPermission = 'authorized' | 'denied' | 'notDetermined';

interface QHNotificationModule {
  getDeviceToken(): Promise<string>;
  getOSPushNotificationState(): Promise<PushPermission>;
  /** Asks once; afterwards it brings what was answered then. */
  askForPushNotificationPermissions(): Promise<boolean>;
}

const PERMISSION = 'shell/pushPermission';

/**
 * Nothing stored means that the member was never asked.
 */
const readPermission = async () => ((await storage.getItem(PERMISSION)) ?? 'notDetermined') as PushPermission;

const writePermission = async (isAllowed: boolean) => {
  await storage.setItem(PERMISSION, isAllowed ? 'authorized' : 'denied');
  // Sent only after the answer is stored, so a listener that reads the permission finds
  // `authorized`. A refusal sends nothing.
  if (isAllowed) sendNativeEvent('pushRegistered');
};

export const QHNotification = nativeModule<QHNotificationModule>('QHNotification', {
  getDeviceToken: async () => `push-${QHDevice.systemInfo.uniqueId}`,
  getOSPushNotificationState: readPermission,
  async askForPushNotificationPermissions() {
    const known = await readPermission();
    // A stored refusal brings false without a dialog; from then on only the settings page can
    // change it.
    if (known !== 'notDetermined') return known === 'authorized';
    // An iPhone's question comes between the member and the app.
    if (!isAndroid) changeAppState('inactive');
    const isAllowed = await askDialog({
      icon: 'bell',
      title: '“Quillhaven” would like to send you notifications',
      message: 'Notifications may include alerts, sounds and icon badges. You can change this in Settings.',
      buttons: [
        { label: 'Don’t allow', answer: false },
        { label: 'Allow', answer: true },
      ],
    });
    // Has to come before the app is active again: code that reads the permission on that change
    // would otherwise find the old one.
    await writePermission(isAllowed);
    if (!isAndroid) changeAppState('active');
    return isAllowed;
  },
});

/** The page of the phone's settings where the member allows notifications. The app is inactive meanwhile. */
export const openNotificationSettings = async () => {
  const wasAllowed = (await readPermission()) === 'authorized';
  // On both platforms, unlike the question above, since the settings are outside the app.
  changeAppState('inactive');
  const isAllowed = await askDialog({
    icon: 'bell',
    title: 'Settings: notifications',
    message: `Quillhaven ${wasAllowed ? 'may' : 'may not'} send you notifications.`,
    buttons: [
      { label: wasAllowed ? 'Turn off' : 'Turn on', answer: !wasAllowed },
      { label: 'Back to Quillhaven', answer: wasAllowed, style: 'cancel' },
    ],
  });
  // "Back to Quillhaven" answers with the old value, so nothing is written: a member who was never
  // asked stays `notDetermined` and can still be asked. Turning on sends `pushRegistered` and then
  // `pushStatusChanged`; turning off sends the second alone.
  if (isAllowed !== wasAllowed) {
    await writePermission(isAllowed);
    sendNativeEvent('pushStatusChanged', { enabled: isAllowed });
  }
  changeAppState('active');
};
