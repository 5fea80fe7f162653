/*
 * Passes tracked events to `report` and gives the device's `uniqueId` as the AppsFlyer id, in the
 * constant as well as in the debug data, so that the two agree.
 */
import { nativeModule } from '../nativeModule';
import { report } from '../reports';
import { QHDevice } from './QHDevice';

interface QHAppsFlyerModule {
  appsFlyerUid: string;
  trackEvent(eventName: string, eventValues: Record<string, unknown>): Promise<void>;
  getDebugData(): Promise<Record<string, unknown>>;
}

export const QHAppsFlyer = nativeModule<QHAppsFlyerModule>('QHAppsFlyer', {
  appsFlyerUid: QHDevice.systemInfo.uniqueId,
  async trackEvent(eventName, eventValues) {
    report('QHAppsFlyer.trackEvent', eventName, eventValues);
  },
  async getDebugData() {
    return { appsFlyerUid: QHDevice.systemInfo.uniqueId, isConnected: false };
  },
});
