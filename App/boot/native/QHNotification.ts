/*
 * Puts the phone's push notifications behind one object: questions go straight to the native
 * module, and callbacks are subscribed to native events. Nothing is remembered here, so each
 * subscribing call registers anew and returns what onNativeEvent returns.
 */
import { QHNotification as native } from 'shell/modules/QHNotification';
import { onNativeEvent } from 'shell/nativeEvents';

export const QHNotification = {
  getDeviceToken: () => native.getDeviceToken(),
  getOSPushNotificationState: () => native.getOSPushNotificationState(),
  /** Whether the member allowed notifications. */
  askForPushNotificationPermissions: () => native.askForPushNotificationPermissions(),
  onRegister: (callback: () => void) => onNativeEvent('pushRegistered', callback),
  onRegisterError: (callback: (error: { message: string }) => void) =>
    onNativeEvent('pushRegistrationFailed', callback),
  /** The member changed the app's notifications in the phone's settings. */
  onNotificationStatusChanged: (callback: (status: { enabled: boolean }) => void) =>
    onNativeEvent('pushStatusChanged', callback),
};
