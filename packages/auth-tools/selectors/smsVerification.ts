import type { IdentityState } from '../reducers';

/** The member is being asked for the code that was sent to the phone. */
export const showSMSStep = (identity: IdentityState) => identity.smsVerification.smsCodeStep;
export const isSMSVerified = (identity: IdentityState) => identity.smsVerification.successfullyVerified;
/** TransUnion wants the phone verified first. */
export const needsSMSVerification = (identity: IdentityState) => identity.smsVerification.verificationRequired;
/** Where the last code went. */
export const getSMSVerificationPhoneNumber = (identity: IdentityState) => identity.smsVerification.mobileNumber;
