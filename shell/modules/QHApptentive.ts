/*
 * Reports engagement events and changes of the user info, and answers each call with a fixed
 * result.
 */
import { nativeModule } from '../nativeModule';
import { report } from '../reports';

interface QHApptentiveModule {
  /** Whether the event led to a question for the member. */
  engage(eventName: string): Promise<boolean>;
  /**
   * Four texts in a row: the types don't notice when two of them are swapped.
   */
  setUserInfo(fullName: string, emailAddress: string, identityId: string, deviceId: string): Promise<boolean>;
  clearUserInfo(): Promise<boolean>;
}

export const QHApptentive = nativeModule<QHApptentiveModule>('QHApptentive', {
  async engage(eventName) {
    report('QHApptentive.engage', eventName);
    // No event leads to a question here, whatever its name.
    return false;
  },
  async setUserInfo(...values) {
    report('QHApptentive.setUserInfo', ...values);
    return true;
  },
  async clearUserInfo() {
    report('QHApptentive.clearUserInfo');
    return true;
  },
});
