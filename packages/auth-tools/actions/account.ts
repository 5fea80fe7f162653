/*
 * Builds the requests that touch a member's credentials: password, security question, one-time
 * codes and closing the account. Each creator keeps its arguments in a closure, and `makeRequest`
 * later gets the identity client to call with them. Most pass the call straight through, while
 * changing or creating a password goes by way of `sendOnce`, with a `look` that finds out whether
 * the password is already in force. What `sendOnce` is given to compare is a digest, not the
 * passwords themselves.
 */
import { readText } from '@/boot/readPath';
import type { ServerRequest } from '@/sdk/http';
import { createAsyncAction, createQuestion, sendOnce } from '../core';
import { digest } from '../digest';

// No meta here: what these requests are about is secret.

const SAME_PASSWORD = 'New password must be different from old password.';

/**
 * Resolves to undefined when the service refuses the new password for being the old one, so a
 * caller can't count on a reply. The match is on the exact wording of the message: if the service
 * words it differently, the refusal is thrown like any other failure.
 */
export const resetPassword = createAsyncAction(
  'resetPassword',
  (newPassword: string, resetToken: string, challengeAnswer?: string, serverRequest?: ServerRequest) => ({
    makeRequest: async (_state, { IdentitySDK }) => {
      try {
        return await IdentitySDK.resetPassword(resetToken, newPassword, challengeAnswer, serverRequest);
      } catch (failure) {
        // The member has the password they ask for.
        if (readText(failure, 'data.error.data.fields.password.0.user_message') === SAME_PASSWORD) return undefined;
        throw failure;
      }
    },
  }),
);

export const updatePassword = createAsyncAction('updatePassword', (oldPassword: string, newPassword: string) => ({
  makeRequest: async (_state, { IdentitySDK, apolloClient }) =>
    sendOnce(apolloClient, {
      kind: 'password',
      values: await digest(oldPassword, newPassword),
      // Drops the service's reply and gives true, the same value that `look` gives for a password
      // that is in force.
      send: async () => {
        await IdentitySDK.updatePassword(oldPassword, newPassword);
        return true;
      },
      // Asked to replace the new password by itself, the service says whether it is in force.
      look: () =>
        IdentitySDK.updatePassword(newPassword, newPassword).then(
          () => true,
          (failure) => {
            // The new password was not accepted as the current one, so the change has not
            // happened.
            if (readText(failure, 'data.error.data.internal_message') === 'invalid old_password') return false;
            // The service got past the check of the current password and objects just to the
            // repetition, which proves that the new one is in force.
            if (readText(failure, 'data.error.data.fields.password.0.type') === 'new_value') return true;
            throw failure;
          },
        ),
    }),
}));

/**
 * There is no old password to test against here, so `look` asks the identity instead of trying the
 * change again.
 */
export const createPassword = createAsyncAction('createPassword', (password: string) => ({
  makeRequest: async (_state, { IdentitySDK, apolloClient }) =>
    sendOnce(apolloClient, {
      kind: 'first password',
      values: await digest(password),
      send: async () => {
        await IdentitySDK.createPassword(password);
        return true;
      },
      // This tells that a password exists, not which one. A missing flag counts as none.
      look: async () => !!(await IdentitySDK.getLoggedInIdentity()).identity.has_password,
    }),
}));

export const deactivateUser = createAsyncAction('deactivateUser', () => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.deactivate(),
}));

export const deactivateUserViaToken = createAsyncAction('deactivateUserViaToken', (token: string) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.deactivateViaToken(token),
}));

export const getSecurityQuestions = createQuestion('getSecurityQuestions', (serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.getSecurityQuestions(serverRequest),
}));

export const setSecurityQuestion = createAsyncAction('setSecurityQuestion', (question: string, answer: string) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.setSecurityChallenge(question, answer),
}));

export const lookupSecurityChallenge = createQuestion(
  'lookupSecurityChallenge',
  (passwordResetToken: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.lookupSecurityChallenge(passwordResetToken, serverRequest),
  }),
);

export const requestOtpSecret = createAsyncAction(
  'requestOtpSecret',
  (password: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.requestOtpSecret(password, serverRequest),
  }),
);

export const deactivateOtp = createAsyncAction('deactivateOtp', (otpCode: string, serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.deactivateOtp(otpCode, serverRequest),
}));

export const verifyOtpCode = createAsyncAction('verifyOtpCode', (otpCode: string, serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.verifyOtpCode(otpCode, serverRequest),
}));

export const generateOtpBackupCodes = createAsyncAction(
  'generateOtpBackupCodes',
  (otpCode: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.generateOtpBackupCodes(otpCode, serverRequest),
  }),
);
