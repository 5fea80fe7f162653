/*
 * Hands calls to the native module; the UID is read at each call, not stored.
 */
import { QHAppsFlyer as native } from 'shell/modules/QHAppsFlyer';

export const QHAppsFlyer = {
  trackEvent: (eventName: string, eventValues: Record<string, unknown>) => native.trackEvent(eventName, eventValues),
  getDebugData: () => native.getDebugData(),
  getAppsFlyerUID: () => native.appsFlyerUid,
};
