/*
 * These selectors read the signed-in member, the flags and the last failed third-party sign-in
 * from the identity state. They are plain functions without a memo, and most turn a missing field
 * into false, null or a default. Role checks go through `hasRole`, and `isEntering` asks the
 * request records instead of the member. Several exports are second names for the same function.
 */
import dayjs from 'dayjs';
import * as actions from '../actions';
import type { IdentityState } from '../reducers';
import { getHasPendingRequestsForActionNames } from './requests';

/** Who is signed in, and how. */

export const isSignedIn = (identity: IdentityState) => identity.isSignedIn;
export const getIsSignedIn = isSignedIn;

/**
 * Requests are filed under the name of their action, so the names are taken from the actions
 * themselves. Google and Apple count here, unlike in `hasRequestsPending`.
 */
const ENTRANCES = [actions.signin, actions.register, actions.authenticateWithApple, actions.authenticateWithGoogle].map(
  ({ NAME }) => NAME,
);
/** Somebody is being let in. */
export const isEntering = (identity: IdentityState) => getHasPendingRequestsForActionNames(identity, ENTRANCES);

export const getIdentityId = (identity: IdentityState) => identity.current.id;
export const getCurrentId = getIdentityId;
export const getEmail = (identity: IdentityState) => identity.current.email;
export const getEmailAddress = getEmail;
export const isEmailVerified = (identity: IdentityState) => !!identity.current.verified_at;

/** In milliseconds since the epoch. */
export const getUserCreatedDate = (identity: IdentityState) =>
  identity.current.created_at ? dayjs(identity.current.created_at).valueOf() : null;
/** While the time isn't known the member counts as new. */
export const getRegisteredWithinPastDays = (identity: IdentityState, days = 1) =>
  dayjs(identity.current.created_at).valueOf() >= dayjs().subtract(days, 'day').valueOf();
/**
 * Passes the identity alone, so a second argument from a caller can't be taken for a number of
 * days.
 */
export const getRegisteredWithinPastDay = (identity: IdentityState) => getRegisteredWithinPastDays(identity);

/**
 * Without roles this is a text and not an empty list, so check the type before looping over it.
 */
export const getRoles = (identity: IdentityState) => identity.current.roles ?? 'No roles';
/**
 * The whole role name must match, prefix included. Missing roles give false.
 */
const hasRole = (identity: IdentityState, role: string) => !!identity.current.roles?.includes(role);
export const isSecurityQuestionSet = (identity: IdentityState) =>
  hasRole(identity, 'quillhaven/has_security_challenge');
export const hasCompletedSecurityQuestion = isSecurityQuestionSet;
export const getHasActivatedTransunion = (identity: IdentityState) =>
  hasRole(identity, 'quillhaven/has_activated_transunion');
export const getHasPassedCaptcha = (identity: IdentityState) => hasRole(identity, 'quillhaven/has_passed_captcha');
export const getHasVerifiedPhone = (identity: IdentityState) => hasRole(identity, 'quillhaven/has_verified_phone');

export const getHasPassword = (identity: IdentityState) => identity.current.has_password ?? false;
/**
 * Looks at the list of providers, while `getHasPassword` reads a flag of its own, so the two can
 * differ.
 */
export const getHasPasswordAuth = (identity: IdentityState) =>
  !!identity.current.auth_providers?.includes('QUILLHAVEN');
export const getHasGoogleAuth = (identity: IdentityState) => !!identity.current.auth_providers?.includes('GOOGLE');
export const getHasAppleAuth = (identity: IdentityState) => !!identity.current.auth_providers?.includes('APPLE');
export const googleAuthRequiresPassword = (identity: IdentityState) => identity.flags.googleAuthRequiresPassword;
/**
 * Unlike the selectors above, this one and the next accept a missing identity and then give
 * undefined.
 */
export const getLastThirdPartyAuthFailProvider = (identity?: IdentityState | null) =>
  identity?.temp.lastThirdPartyAuthFailProvider;
export const getLastThirdPartyAuthFailReason = (identity?: IdentityState | null) =>
  identity?.temp.lastThirdPartyAuthFailReason;
export const getRemainingSigninAttempts = (identity: IdentityState) => identity.flags.signinAttemptsRemaining;
