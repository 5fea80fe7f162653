import type { ScreenConfigRecord } from 'shell/navigation';
import { NativeNavigationFSM } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';

/**
 * Waits until the member has followed the link in our e-mail: then `emailVerificationMiddleware` fires `$verifyEmail`.
 * Start it with `$sendEmail()`; the sending itself is up to the flows that build on it.
 */
export class EmailVerificationFSM extends extendFSM(NativeNavigationFSM, {
  data: {
    WaitForEmailVerificationScreenConfig: ScreenConfigs.FinancialData.WaitForEmailVerification as ScreenConfigRecord,
    /** The member has just changed the address. */
    hasSavedEmail: false,
  },
  states: { WAIT_FOR_EMAIL_VERIFICATION: {} },
  transitions: [
    { name: 'sendEmail', from: 'INITIALIZED', to: 'WAIT_FOR_EMAIL_VERIFICATION' },
    { name: 'verifyEmail', from: 'WAIT_FOR_EMAIL_VERIFICATION', to: 'COMPLETE' },
  ],
}) {
  onEnterWaitForEmailVerification() {
    const { WaitForEmailVerificationScreenConfig, hasSavedEmail } = this.data;
    return this.navigateForward(withProps(WaitForEmailVerificationScreenConfig, { hasSavedEmail }));
  }
}
