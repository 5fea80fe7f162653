/*
 * Builds, once at load, a tree whose leaves pair a sentence about signing in or the app lock with
 * the fields that go with it. Biometric access has two stages: our own question, then the one of
 * iOS after a yes, and only the answer to the latter has room for "supported".
 * REQUEST_ERROR_DETAILS is the whole field list of a refused password, but is spread last into
 * ERROR and APP_LAUNCH_FAILED, so a key of the same name there would win over the one written
 * above it. The fields that a failed launch adds itself are optional, since it may fail before
 * they are known.
 */
import {
  APP_LOCK_TYPES,
  AppLaunchFailureReason,
  AUTHENTICATION_PROVIDERS,
  LEGACY_AUTH_TYPES,
} from '@/constants/session';
import { event, optional, required } from '../defineEvent';
import { REQUEST_ERROR_DETAILS } from '../requestErrorDetails';

/**
 * BUTTON_PRESSED, REGISTER and SIGN_IN take this same object, so that an attempt and its success
 * can be compared by the same two fields. A field added here reaches those three at once and
 * becomes a duty for their callers if required. ERROR writes out authType by itself and has no
 * authProvider, so a change here does not reach it. It must stand above AUTH, which reads it while
 * it is being built.
 */
const account = { authType: required(LEGACY_AUTH_TYPES), authProvider: required(AUTHENTICATION_PROVIDERS) };

/** Registering, signing in and out, passwords and the app lock. */
export const AUTH = {
  BIOMETRICS: {
    PRIMING_PROMPT: {
      VIEWED_PROMPT: event('Saw our explanation of biometric unlock'),
      ANSWERED_PROMPT: event('Answered our question about biometric unlock', { accepted: required('boolean') }),
    },
    NATIVE_PROMPT: {
      VIEWED_PROMPT: event('iOS asked for biometric access, after a yes to our own question'),
      ANSWERED_PROMPT: event('Answered iOS; not "supported" when access was taken back in the settings since', {
        accepted: required('boolean'),
        supported: optional('boolean'),
      }),
    },
  },
  APP_LOCK_CHALLENGE: {
    VIEWED: event('The locked app asked for proof', { appLockType: required(APP_LOCK_TYPES) }),
    SUCCEEDED: event('Unlocked the app', { appLockType: required(APP_LOCK_TYPES) }),
    CANCELED: event('Left the app locked', { appLockType: required(APP_LOCK_TYPES) }),
    FAILED_TO_QUERY_BIOMETRICS: event('The phone did not say which biometrics it has'),
  },
  UPDATE_PIN: event('Changed the PIN that unlocks the app', { wasPinEnabled: required('boolean') }),
  BUTTON_PRESSED: event('Pressed a button to register or sign in, however it went on', account),
  REGISTER: event('Created an account', account),
  SIGN_IN: event('Signed in', account),
  SIGN_OUT: event('Asked to be signed out'),
  ERROR: event('Could not register or sign in', { authType: required(LEGACY_AUTH_TYPES), ...REQUEST_ERROR_DETAILS }),
  UNAUTHENTICATED_REQUEST: event(
    'A request was refused for its access token; "premature" when we took the token for valid',
    {
      requestName: required('string'),
      requestId: optional('string'),
      isPremature: optional('boolean'),
      accessTokenAge: optional('number'),
      accessTokenMaxExpiry: optional('number'),
      accessTokenInactivityExpiry: optional('number'),
      accessTokenInactivityDuration: optional('number'),
      accessTokenGrantedTimestamp: optional('number'),
    },
  ),
  CHANGE_PASSWORD: {
    START: event('Sent a new password'),
    ERROR: event('The new password was refused', REQUEST_ERROR_DETAILS),
  },
  REFRESHED_ACCESS_TOKEN: event('Got a new access token without signing in again'),
  APP_LAUNCH_FAILED: event('The app could not start; with the state of the session flow', {
    failureReason: optional(AppLaunchFailureReason),
    authFsmState: optional('string'),
    errorClassName: optional('string'),
    ...REQUEST_ERROR_DETAILS,
  }),
};
