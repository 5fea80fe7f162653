/*
 * Has the identity service send a code to a mobile number and check what the member typed, with
 * two plain actions for moving between the steps. The number and `showMessages` travel in `meta`
 * beside the request.
 */
import { createAction, createAsyncAction } from '../core';

/** With `showMessages`, the member is told of the outcome. */
export const sendSmsVerification = createAsyncAction(
  'sendSmsVerification',
  (mobileNumber: string, showMessages: boolean = false) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.sendSmsVerification(mobileNumber),
    meta: { mobileNumber, showMessages },
  }),
);

/** For a number that was verified before. */
export const sendSmsReverification = createAsyncAction(
  'sendSmsReverification',
  (mobileNumber: string, showMessages: boolean = false) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.sendSmsReverification(mobileNumber),
    meta: { mobileNumber, showMessages },
  }),
);

/**
 * The code is handed to the service alone; unlike the number above, it isn't put into `meta`.
 */
export const verifySmsCode = createAsyncAction('verifySmsCode', (code: string) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.verifySmsCode(code),
}));

export const jumpToVerifyStep = createAction('Jump to verify step');
export const backToMobileStep = createAction('Back to mobile step');
