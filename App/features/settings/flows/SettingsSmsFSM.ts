import { trackInteraction } from '@/analytics/trackInteraction';
import { showInfoToast } from '@/components/toasts';
import { modal } from '@/fsm/base';
import { SmsFSM } from '@/fsm/sms/SmsFSM';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';

/** `$requestPhoneNumber()` asks for another number, `$fastForward()` for the code that was sent to the one on file. */
export class SettingsSmsFSM extends modal(SmsFSM, {
  EnterMobileNumberScreenConfig: ScreenConfigs.Settings.EnterMobileNumber,
  VerifySMSCodeScreenConfig: ScreenConfigs.Settings.VerifySMSCode,
}) {
  onEnterComplete() {
    showInfoToast(t('verifyPhoneFromSettings'));
  }

  override trackVerifyCodeResend() {
    trackInteraction({ entity_name: 'try_again_sms_code_verification_basic_info', action: 'open' });
  }
}
