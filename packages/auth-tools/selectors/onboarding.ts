/*
 * Answers how far the member has come with signing up: signed in, e-mail and phone verified,
 * security question set, TransUnion activated. Most answers are read from the roles and sign-in
 * providers of the current user, others from temporary and SMS verification state. Nothing here is
 * memoised, and the registration check also depends on the clock.
 */
import dayjs from 'dayjs';
import type { IdentityState } from '../reducers';

export const isSignedIn = (identity: IdentityState) => identity.isSignedIn;
/**
 * The time of verification serves as the flag: an address without one isn't verified.
 */
export const isEmailVerified = (identity: IdentityState) => !!identity.current.verified_at;

/**
 * An empty object counts as no basic info, just like a missing one.
 */
export const hasBasicInfo = (identity: IdentityState) => Object.keys(identity.temp.basicInfo ?? {}).length > 0;

/**
 * Roles are matched by their full text. While the user has no role list, each check built on this
 * is false and not undefined.
 */
const hasRole = (identity: IdentityState, role: string) => !!identity.current.roles?.includes(role);
export const isSecurityQuestionSet = (identity: IdentityState) =>
  hasRole(identity, 'quillhaven/has_security_challenge');
export const getHasActivatedTransunion = (identity: IdentityState) =>
  hasRole(identity, 'quillhaven/has_activated_transunion');
export const getHasPassedCaptcha = (identity: IdentityState) => hasRole(identity, 'quillhaven/has_passed_captcha');
export const getHasVerifiedPhone = (identity: IdentityState) => hasRole(identity, 'quillhaven/has_verified_phone');

/**
 * The providers aren't exclusive: a member whose list holds several of them passes each matching
 * check.
 */
export const getHasPasswordAuth = (identity: IdentityState) =>
  !!identity.current.auth_providers?.includes('QUILLHAVEN');
export const getHasGoogleAuth = (identity: IdentityState) => !!identity.current.auth_providers?.includes('GOOGLE');
export const getHasAppleAuth = (identity: IdentityState) => !!identity.current.auth_providers?.includes('APPLE');
/**
 * Unlike most selectors here, this one and the next accept a missing identity.
 */
export const getLastThirdPartyAuthFailProvider = (identity?: IdentityState | null) =>
  identity?.temp.lastThirdPartyAuthFailProvider;
export const getLastThirdPartyAuthFailReason = (identity?: IdentityState | null) =>
  identity?.temp.lastThirdPartyAuthFailReason;
export const getRemainingSigninAttempts = (identity: IdentityState) => identity.flags.signinAttemptsRemaining;

/** The member is being asked for the code that was sent to the phone. */
export const showSMSStep = (identity: IdentityState) => identity.smsVerification.smsCodeStep;
export const isSMSVerified = (identity: IdentityState) => identity.smsVerification.successfullyVerified;
/** TransUnion wants the phone verified first. */
export const needsSMSVerification = (identity: IdentityState) => identity.smsVerification.verificationRequired;

/** The other e-mail address under which the member's Social Security number is enrolled already. */
export const getTUDuplicateEmail = (identity: IdentityState) => identity.temp.duplicateEmail;
export const hasTUDuplicateEmail = (identity: IdentityState) => !!getTUDuplicateEmail(identity);

/** Google and Apple sign-in wait for the member, so they don't count. */
export const hasRequestsPending = (identity: IdentityState) => {
  // The two names are bound only to leave those requests out of `others`.
  const { authenticateWithGoogle: _, authenticateWithApple: __, ...others } = identity.requests;
  return Object.values(others).some(({ hasPendingRequests }) => hasPendingRequests);
};

export const getCreditSimulator = (identity: IdentityState) => identity.creditSimulator;
export const getCreditHistory = (identity: IdentityState) => identity.creditHistory;

/** While the time isn't known the member counts as new. */
export const getRegisteredWithinPastDays = (identity: IdentityState, days = 1) =>
  dayjs(identity.current.created_at).valueOf() >= dayjs().subtract(days, 'day').valueOf();
/**
 * Takes the identity alone, so a further argument from a caller can't change the span of one day.
 * Someone registered on Monday at 10:00 counts until Tuesday at 10:00, that moment included.
 */
export const getRegisteredWithinPastDay = (identity: IdentityState) => getRegisteredWithinPastDays(identity);
