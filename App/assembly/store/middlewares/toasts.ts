import * as requests from 'auth-tools/actions';
import { type Action, isActionOf, outcomeOf, watchActions } from 'auth-tools/core';
import { getErrorMessages, getSuccessMessages } from 'auth-tools/messages';
import { Navigation } from 'shell/navigation';
import { isUserRecoverableError, parseErrorDetails } from '@/boot/errors';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { readPath, readText } from '@/boot/readPath';
import {
  showAccountLinkingToastForStatus,
  showInfoToast,
  tellFailure,
  updateAccountLinkingErrorToast,
} from '@/components/toasts';
import { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { SYSTEM_ERROR_CODES } from '@/constants/network';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { notifyProviderAccountActivity } from '@/store/actions/plain';
import { getAccountLinkingToastType, getUnrecordedProviderAccountIdsWithErrors } from '@/store/selectors/linkingToasts';
import { getCurrentRoute, getTopmostContainerId } from '@/store/selectors/navigation';
import type { RootState } from '@/store/state';

const logger = createNamedLogger('middleware/toasts');

/** This screen says itself what is wrong. */
const FULL_SSN_ROUTE = 'onboarding/full-ssn';

const FAILED_THIRD_PARTY_SIGN_INS: string[] = [
  requests.authenticateWithApple.FAIL_TYPE,
  requests.authenticateWithGoogle.FAIL_TYPE,
];

/** After these, trying again usually helps. */
const RETRIABLE_FAILURES: string[] = [
  requests.sendPasswordResetEmail.FAIL_TYPE,
  requests.resendSweepVerificationEmail.FAIL_TYPE,
  requests.deleteProviderAccount.FAIL_TYPE,
  requests.deactivateTUCustomer.FAIL_TYPE,
  requests.getProviderDetails.FAIL_TYPE,
];

/** Without an answer these may hold all the same. Their screens say so. */
const CREDENTIAL_CHANGES: string[] = [requests.createPassword, requests.updatePassword, requests.updateEmail].map(
  ({ FAIL_TYPE }) => FAIL_TYPE,
);

/** Without these a page opens all the same, signed out. */
const PAGE_TOKENS = [requests.generateOneTimeLoginToken, requests.generateOneTimeCookieIdTransferToken].map(
  ({ FAIL_TYPE }) => FAIL_TYPE,
);

/** The linking of the bank says what has become of these. */
const BANK_FORMS = [requests.loginToProvider, requests.attemptProviderMFA].map(({ FAIL_TYPE }) => FAIL_TYPE);

/** What a member tries until it works. What failed before is no news from the next try on. */
const REPEATED: readonly unknown[] = [
  requests.register,
  requests.signin,
  requests.authenticateWithApple,
  requests.authenticateWithGoogle,
  requests.setSecurityQuestion,
  requests.sendSmsVerification,
  requests.sendSmsReverification,
  requests.verifySmsCode,
  requests.sendPasswordResetEmail,
  requests.resendSweepVerificationEmail,
  requests.createPassword,
  requests.updatePassword,
].map(({ NAME }) => NAME);

/** They closed the window of Google or Apple. */
const wasCalledOff = (failure: unknown) => readText(failure, 'code') === 'SIGN_IN_CANCELLED';

const isSilent = (action: Action, state: RootState) =>
  PAGE_TOKENS.includes(action.type) ||
  BANK_FORMS.includes(action.type) ||
  (CREDENTIAL_CHANGES.includes(action.type) && outcomeOf(readPath(action.meta, 'resp')) !== 'refused') ||
  (action.type === requests.createTUCustomer.FAIL_TYPE && getCurrentRoute(state) === FULL_SSN_ROUTE) ||
  action.type === requests.signout.SUCCESS_TYPE ||
  (FAILED_THIRD_PARTY_SIGN_INS.includes(action.type) &&
    (isUserRecoverableError(action.payload) || wasCalledOff(action.payload)));

const dismissToasts = (matches: Parameters<typeof Navigation.toast.dismissBy>[0]) => {
  Navigation.toast.dismissBy(matches).catch((error) => logger.error('A toast was not dismissed', error));
};

const showTransactionAddedToast = (transactionId: string) =>
  showInfoToast(t('manualTransactionToastTitle'), {
    buttonText: t('seeDetails'),
    onButtonPressed() {
      const containerId = getTopmostContainerId(getStore().getState());
      if (!containerId) return;
      Navigation.push(containerId, {
        ...ScreenConfigs.FinancialData.TransactionDetails,
        passProps: { transactionId },
      }).catch((error) => logger.error('The new transaction could not be shown', error));
    },
  });

const showRequestToasts = (action: Action, state: RootState) => {
  const requestName = readText(action.meta, 'actionName');
  const asyncType = readPath(action.meta, 'asyncType');
  if (asyncType === 'start' && REPEATED.includes(requestName)) {
    dismissToasts((toast) => REPEATED.includes(toast.requestName));
  }
  if (isSilent(action, state)) return;
  if (isActionOf(requests.createTransaction.success, action)) {
    showTransactionAddedToast(action.payload.id);
    return;
  }
  const successMessage = getSuccessMessages(null, action);
  if (successMessage) showInfoToast(successMessage);
  const failureMessage = asyncType === 'fail' && describeFailure(action);
  if (failureMessage) tellFailure(readPath(action.meta, 'resp'), failureMessage, { requestName });
};

const describeFailure = (action: Action) => {
  const { systemErrorCode, userMessage } = parseErrorDetails(readPath(action.meta, 'resp'));
  if (systemErrorCode === SYSTEM_ERROR_CODES.ETIMEDOUT) return t('timeOutMessage');
  if (action.type === requests.register.FAIL_TYPE && readPath(action.payload, '_authType') === 'signin') {
    return t('registerFailExistingUser');
  }
  const isRetriable = RETRIABLE_FAILURES.includes(action.type);
  return getErrorMessages(null, action) || userMessage || (isRetriable && t('errorMessageRecoverable'));
};

/** Tells the member how requests ended and how the linking of accounts goes. */
export const toastsMiddleware = watchActions(({ action, before, after, dispatch }) => {
  const hadErrors = getUnrecordedProviderAccountIdsWithErrors(before).length > 0;
  if (hadErrors && getUnrecordedProviderAccountIdsWithErrors(after).length === 0) {
    dispatch(notifyProviderAccountActivity(STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_ERROR));
    dismissToasts((toast) => !!toast.isAccountLinkingError);
  }

  const toastType = getAccountLinkingToastType(after);
  if (toastType && !updateAccountLinkingErrorToast(toastType)) {
    const isQueued = Navigation.toast.findBy(({ type }) => type === toastType).length > 0;
    if (!isQueued && toastType !== getAccountLinkingToastType(before)) showAccountLinkingToastForStatus(toastType);
  }

  showRequestToasts(action, after);
});
