/*
 * Shows an alert where a phone would open the support screens, and passes the member's identity to
 * `report`.
 */
import { showAlert } from '../alert';
import { nativeModule } from '../nativeModule';
import { report } from '../reports';

interface QHSupportModule {
  openMessageCenter(): void;
  openHelpCenter(): void;
  /**
   * The name comes first here, whereas `QHCrashReporter.setUser` takes the address before the
   * name.
   */
  setIdentity(fullName: string, emailAddress: string): void;
}

export const QHSupport = nativeModule<QHSupportModule>('QHSupport', {
  openMessageCenter: () => showAlert('Messages', 'On a phone, a conversation with our support team opens here.'),
  openHelpCenter: () => showAlert('Help center', 'On a phone, our help articles open here.'),
  setIdentity: (...values) => report('QHSupport.setIdentity', ...values),
});
