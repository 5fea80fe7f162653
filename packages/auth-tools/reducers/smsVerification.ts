import { readPath, readText } from '@/boot/readPath';
import { backToMobileStep, createTUCustomer, jumpToVerifyStep, sendSmsVerification, verifySmsCode } from '../actions';
import { createReducer } from '../core';
import { isBureauRefusal } from '../transUnion/isBureauRefusal';

/** How far the member has got with proving that they own a phone. */
export interface SmsVerificationState {
  /** Where the code went, or the number that TransUnion knows. */
  mobileNumber?: string;
  /** The member is being asked for the code, no longer for the number. */
  smsCodeStep?: boolean;
  successfullyVerified?: boolean;
  /** TransUnion asks for it. */
  verificationRequired?: boolean;
}

const INITIAL_STATE: SmsVerificationState = {};

const ALREADY_VERIFIED = 'phone number associated with identity is already verified';

export const smsVerification = createReducer(INITIAL_STATE, (on) => {
  on(sendSmsVerification.success, (state, _, { mobileNumber }) => ({ ...state, mobileNumber, smsCodeStep: true }));
  on(sendSmsVerification.fail, (state, failure) =>
    readText(failure, 'data.error.data.internal_message') === ALREADY_VERIFIED
      ? { ...state, smsCodeStep: true, successfullyVerified: true }
      : state,
  );
  on(verifySmsCode.success, (state) => ({ ...state, successfullyVerified: true }));
  on(backToMobileStep, (state) => ({ ...state, smsCodeStep: false }));
  on(jumpToVerifyStep, (state) => ({ ...state, smsCodeStep: true }));
  on(createTUCustomer.fail, (state, failure) => {
    if (!isBureauRefusal(failure)) return state;
    const verificationRequired =
      !!readPath(failure, 'require_sms') || readText(failure, 'internal_message') === 'User requires SMS verification';
    return { ...state, mobileNumber: readText(failure, 'phone_number'), verificationRequired };
  });
});
