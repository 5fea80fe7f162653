/*
 * Sends the requests around a member's e-mail address to the identity SDK: password reset,
 * verification and change of address. The simpler creators hand over a single SDK call, and the
 * two that resend a verification differ only in the URL their link leads to. Changing the address
 * goes through `sendOnce`, which gets one function to send the change and another to look whether
 * it is in place.
 */
import type { ServerRequest } from '@/sdk/http';
import { createAsyncAction, type RequestOptions, sendOnce } from '../core';

export const sendPasswordResetEmail = createAsyncAction(
  'sendPasswordResetEmail',
  (email: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.sendPasswordResetEmail(email, IdentitySDK.PASSWORD_RESET_URLS.MY_QUILLHAVEN, serverRequest),
  }),
);

/** `token` comes from the link in the e-mail. */
export const verifyEmail = createAsyncAction('verifyEmail', (token: string, serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.verify(token, serverRequest),
}));

export const resendVerificationEmail = createAsyncAction(
  'resendVerificationEmail',
  (serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.resendVerificationEmail(IdentitySDK.EMAIL_VERIFICATION_URLS.MY_QUILLHAVEN, serverRequest),
  }),
);

/** Its link leads to the page for members who haven't verified their address for long. */
export const resendSweepVerificationEmail = createAsyncAction(
  'resendSweepVerificationEmail',
  (serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.resendVerificationEmail(IdentitySDK.EMAIL_VERIFICATION_URLS.SWEEP, serverRequest),
  }),
);

/**
 * `requestOptions` comes before `serverRequest` here but after it in the SDK call, hence the type
 * taken from index 3. Only the new address goes into `meta`; the password stays out of it.
 */
export const updateEmail = createAsyncAction(
  'updateEmail',
  (
    password: string,
    newEmail: string,
    requestOptions?: Parameters<RequestOptions['IdentitySDK']['updateEmail']>[3],
    serverRequest?: ServerRequest,
  ) => ({
    makeRequest: (_state, { IdentitySDK, apolloClient }) =>
      sendOnce(apolloClient, {
        kind: 'e-mail',
        values: newEmail,
        // An answer that doesn't say so is no consent.
        send: async () => (await IdentitySDK.updateEmail(password, newEmail, serverRequest, requestOptions)) === true,
        // Compares with the address the service holds now, letter case included.
        look: async () => (await IdentitySDK.getLoggedInIdentity()).identity.email === newEmail,
      }),
    meta: { newEmail },
  }),
);
