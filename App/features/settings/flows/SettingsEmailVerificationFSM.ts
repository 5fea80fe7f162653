import { showInfoToast } from '@/components/toasts';
import { EmailVerificationFSM } from '@/features/identityVerification/flows/EmailVerificationFSM';
import { extendFSM } from '@/fsm/core';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { sendVerificationEmail } from '../email/sendVerificationEmail';

/** Sends the e-mail, and waits for its link to be followed. */
export class SettingsEmailVerificationFSM extends extendFSM(EmailVerificationFSM, {
  data: { WaitForEmailVerificationScreenConfig: ScreenConfigs.Settings.WaitForEmailVerification },
}) {
  override async onEnterWaitForEmailVerification() {
    try {
      await sendVerificationEmail();
    } catch (error) {
      // The member must see that their new address is saved. The screen offers to send again.
      if (!this.data.hasSavedEmail) throw error;
    }
    return super.onEnterWaitForEmailVerification();
  }

  onEnterComplete() {
    showInfoToast(t('verifyEmailFromSettings'));
  }
}
