import { AntiFraudSmsFSM } from '@/fsm/antiFraud/AntiFraudSmsFSM';
import { AntiFraudVerificationFSM } from '@/fsm/antiFraud/AntiFraudVerificationFSM';
import { modalPush } from '@/fsm/base';
import { extendFSM } from '@/fsm/core';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';

const UpdateEmailAntiFraudSmsFSM = modalPush(AntiFraudSmsFSM, { allowBack: false });

/** The fraud check around a change of the e-mail address, on top of the screen that asks for it. */
export class UpdateEmailAntiFraudVerificationFSM extends extendFSM(
  modalPush(AntiFraudVerificationFSM, { antiFraudSmsFSMClass: UpdateEmailAntiFraudSmsFSM }),
  { states: { DENY: { active: false } } },
) {
  override onEnterDeny(): Promise<void> {
    return this.navigateForward(
      withProps(ScreenConfigs.Settings.UpdateEmailError, {
        title: t('updateEmailDenyTitle'),
        message: t('updateEmailDenyBody'),
        submitText: t('updateEmailDenyCta'),
      }),
    );
  }
}
