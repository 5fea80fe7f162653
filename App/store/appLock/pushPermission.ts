import { QHNotification } from '@/boot/native';

export const OSPushNotificationState = {
  authorized: 'authorized',
  denied: 'denied',
  notDetermined: 'notDetermined',
} as const;

/** May the app show notifications? Not while the phone doesn't say. */
export const arePushNotificationsEnabled = async () => {
  const state = await QHNotification.getOSPushNotificationState().catch(() => undefined);
  return state === OSPushNotificationState.authorized;
};
