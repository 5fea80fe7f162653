/*
 * Passes user data, push status and feature overrides to `report` and keeps none of them.
 * `forceCrash` plays a crash by loading the page anew, which ends the running script.
 */
import { nativeModule } from '../nativeModule';
import { report } from '../reports';

export interface PushUserProperties {
  mobile_push_permission_status: 'unknown' | 'enabled' | 'disabled';
  mobile_push_feature_status: 'enabled' | 'disabled';
}

interface QHCoreModule {
  /** Texts; empty for what isn't known. */
  setUserInfo(userId: string, deviceId: string, emailAddress: string): Promise<void>;
  setUserProperties(properties: PushUserProperties): void;
  writeLocalFeatureOverrides(overrides: readonly unknown[]): void;
  forceCrash(): Promise<void>;
}

export const QHCore = nativeModule<QHCoreModule>('QHCore', {
  async setUserInfo(...values) {
    report('QHCore.setUserInfo', ...values);
  },
  setUserProperties: (properties) => report('QHCore.setUserProperties', properties),
  writeLocalFeatureOverrides: (overrides) => report('QHCore.writeLocalFeatureOverrides', overrides),
  async forceCrash() {
    report('QHCore.forceCrash');
    // Where there is no `location`, the optional chaining skips the reload and the call is only
    // reported.
    globalThis.location?.reload();
  },
});
