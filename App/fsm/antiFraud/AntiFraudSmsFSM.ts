import { sendSmsReverification, verifySmsCode } from 'auth-tools/actions/smsVerification';
import { extendFSM } from '../core';
import { SmsFSM } from '../sms/SmsFSM';
import { getIsAntiFraudError } from './antiFraud';

/** Has the member prove anew that the phone is theirs, and then makes the refused request again. */
export class AntiFraudSmsFSM extends extendFSM(SmsFSM, {
  data: { attemptVerification: undefined as (() => Promise<unknown>) | undefined },
  states: { VERIFY_CODE: { canExitDuringFastForward: false } },
}) {
  override initialize() {
    const { attemptVerification } = this.data;
    if (typeof attemptVerification !== 'function') {
      throw new Error(`Specified prop attemptVerification: ${attemptVerification} is not a valid function`);
    }
    super.initialize();
  }

  /** The phone number's screen has just sent a code. */
  override onEnterVerifyCode() {
    if (!this.getIsPreviousState(this.getStates().REQUEST_PHONE_NUMBER)) this.resendSmsVerification();
    return super.onEnterVerifyCode();
  }

  onRewindToVerifyCode() {
    this.resendSmsVerification();
  }

  override resendSmsVerification() {
    this.dispatch(sendSmsReverification(this.data.phoneNumber));
  }

  /** Ends also when the request is refused again: the flow around this one knows what comes then. */
  override async submitSmsCode(code: string) {
    try {
      await this.whileLocked(async () => {
        await this.dispatch(verifySmsCode(code));
        await this.data.attemptVerification?.();
      });
    } catch (error) {
      if (getIsAntiFraudError(error)) this.$complete();
      throw error;
    }
    this.$complete();
  }
}
