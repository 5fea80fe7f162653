/*
 * Leads through two screens, one for a phone number and one for the code sent to it. What decides
 * how far the flow goes is derived from the store by `mapStateToData` and weighed by the exit
 * conditions of the two states. Each screen is handed a callback that runs its server action while
 * transitions are locked and then calls `$fastForward()`, so that the callbacks never name the
 * next state. A failed action rejects before that call and leaves the flow where it is.
 */
import { readProfile } from 'auth-tools/actions/profiles';
import { backToMobileStep, sendSmsVerification, verifySmsCode } from 'auth-tools/actions/smsVerification';
import { getHasVerifiedPhone, getPhoneNumber, showSMSStep } from 'auth-tools/selectors';
import type { ScreenConfigRecord } from 'shell/navigation';
import { trackInteraction } from '@/analytics/trackInteraction';
import { createNamedLogger } from '@/boot/logging';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { NativeNavigationFSM, type ProgressProps } from '../base';
import { extendFSM, FSM_TYPES } from '../core';

const logger = createNamedLogger('fsm/sms');

interface SmsData {
  EnterMobileNumberScreenConfig: ScreenConfigRecord;
  VerifySMSCodeScreenConfig: ScreenConfigRecord;
  isUsedInOnboarding?: boolean;
  progressProps?: ProgressProps;
  /** Where the last code went. */
  sentTo?: string;
  /** Texts that replace those of the screens. */
  sendSmsTitle?: string;
  sendSmsSubtitle?: string;
  sendSmsCta?: string;
  verifyCodeTitle?: string;
  verifyCodeSubtitle?: string;
  verifyCodePlaceholder?: string;
  verifyCodeCta?: string;
  verifyCodeFormName?: string;
  verifyCodeLinkDescriptor?: string;
  verifyCodeLinkText?: string;
}

const DEFAULTS: SmsData = {
  EnterMobileNumberScreenConfig: ScreenConfigs.FinancialData.EnterMobileNumber,
  VerifySMSCodeScreenConfig: ScreenConfigs.FinancialData.VerifySMSCode,
};

/**
 * Proves that the member owns a mobile phone, with a code in a text message. Start it with `$fastForward()`: it shows
 * only what is still to be done, which may be nothing.
 */
export class SmsFSM extends extendFSM(NativeNavigationFSM, {
  type: FSM_TYPES.SMS,
  data: DEFAULTS,
  // `sentTo` comes before the store's number because the profile may lag behind: the read that
  // follows a submission can fail, and then only `sentTo` knows where the code went.
  mapStateToData: ({ identity }, { sentTo }) => ({
    phoneNumber: sentTo ?? getPhoneNumber(identity) ?? '',
    isCodeSent: showSMSStep(identity),
    isVerified: getHasVerifiedPhone(identity),
  }),
  states: {
    REQUEST_PHONE_NUMBER: {
      // A known number isn't enough, a code must be under way too. With a number from the profile
      // and no code sent, the flow stops here; once `isCodeSent` is true it passes on to
      // VERIFY_CODE, which holds it until `isVerified`. A verified member passes both states.
      canExitDuringFastForward: ({ data }) => data.isVerified || (!!data.phoneNumber && !!data.isCodeSent),
    },
    VERIFY_CODE: { canExitDuringFastForward: ({ data }) => data.isVerified },
  },
  transitions: [
    { name: 'requestPhoneNumber', from: 'INITIALIZED', to: 'REQUEST_PHONE_NUMBER' },
    { name: 'verifyCode', from: 'REQUEST_PHONE_NUMBER', to: 'VERIFY_CODE', allowBack: true },
    { name: 'complete', from: 'VERIFY_CODE', to: 'COMPLETE' },
  ],
}) {
  onEnterRequestPhoneNumber() {
    const { EnterMobileNumberScreenConfig, isUsedInOnboarding, progressProps, ...texts } = this.data;
    return this.navigateForward(
      withProps(EnterMobileNumberScreenConfig, {
        submit: (phoneNumber: string) => this.submitPhoneNumber(phoneNumber),
        title: texts.sendSmsTitle,
        subtitle: texts.sendSmsSubtitle,
        cta: texts.sendSmsCta,
        isUsedInOnboarding,
        ...progressProps,
      }),
    );
  }

  /** The number may be mistyped: whoever starts anew must be asked for it again. */
  onBackToRequestPhoneNumber() {
    // As long as the store has `isCodeSent` true and a number is known, the exit condition of this
    // state holds, and a fast-forward would run past the screen that the member has come back to.
    this.dispatch(backToMobileStep());
  }

  onEnterVerifyCode() {
    const { VerifySMSCodeScreenConfig, isUsedInOnboarding, progressProps, ...texts } = this.data;
    return this.navigateForward(
      withProps(VerifySMSCodeScreenConfig, {
        submit: (code: string) => this.submitSmsCode(code),
        title: texts.verifyCodeTitle,
        subtitle: texts.verifyCodeSubtitle,
        placeholder: texts.verifyCodePlaceholder,
        cta: texts.verifyCodeCta,
        formName: texts.verifyCodeFormName,
        linkDescriptor: texts.verifyCodeLinkDescriptor,
        linkText: texts.verifyCodeLinkText,
        resendSmsVerification: () => this.resendSmsVerification(),
        trackResendInteraction: () => this.trackVerifyCodeResend(),
        isUsedInOnboarding,
        ...progressProps,
      }),
    );
  }

  /** Fails, and stays, when the code can't be sent. */
  async submitPhoneNumber(phoneNumber: string) {
    await this.whileLocked(async () => {
      // Comes first and is awaited: if it rejects, neither `sentTo` is set nor the profile read,
      // and the rejection goes on to the screen that called `submit`.
      await this.dispatch(sendSmsVerification(phoneNumber));
      this.setData({ sentTo: phoneNumber });
      const reading = this.dispatch(readProfile({ profileType: 'global_profile' }));
      // Awaited inside the lock so that the profile has settled before the states are weighed
      // again. The catch keeps a failed read from looking like a failed submission.
      await reading.catch((error) => logger.warn('The code is on its way all the same', error));
    });
    // Must stay outside `whileLocked`, which has allowed transitions again by now.
    this.$fastForward();
  }

  /** Fails, and stays, when the code is refused. */
  async submitSmsCode(code: string) {
    await this.whileLocked(() => this.dispatch(verifySmsCode(code)));
    this.$fastForward();
  }

  resendSmsVerification() {
    // Uses the derived number, so a number submitted in this flow wins over the profile's. State
    // and lock stay untouched.
    this.dispatch(sendSmsVerification(this.data.phoneNumber));
  }

  trackVerifyCodeResend() {
    trackInteraction({ entity_name: 'send_another_sms_code_verification' });
  }

  protected async whileLocked(submit: () => Promise<unknown>) {
    this.setCanTransition(false);
    try {
      await submit();
    } finally {
      // Runs after a failure as well, or a single refused code would leave the flow locked for
      // good. The error itself still reaches the caller.
      this.setCanTransition(true);
    }
  }
}
