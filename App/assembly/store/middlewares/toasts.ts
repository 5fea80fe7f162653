/*
 * Turns store actions into toasts. For each action the middleware compares the state before and
 * after it to follow the linking of accounts, then hands the action and the later state on to be
 * judged as a request: it may be passed over in silence, clear an earlier toast of the same
 * request, or bring a success or failure toast. Failure toasts carry the request's action name,
 * and by that name the next start of the same request finds and dismisses them. Nothing is
 * remembered here between actions; which toasts are up or queued is asked of the navigation layer.
 */
import * as requests from 'auth-tools/actions';
import { type Action, isActionOf, watchActions } from 'auth-tools/core';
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
  tellFailureUnlessTold,
  updateAccountLinkingErrorToast,
} from '@/components/toasts';
import { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { SYSTEM_ERROR_CODES } from '@/constants/network';
import { getAccountLinkingToastType, getUnrecordedProviderAccountIdsWithErrors } from '@/fsm/selectors/linkingToasts';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { notifyProviderAccountActivity } from '@/store/actions/plain';
import { willBeRetried } from '@/store/requestPolicies/retry';
import { getCurrentRoute, getTopmostContainerId } from '@/store/selectors/navigation';
import type { RootState } from '@/store/state';

const logger = createNamedLogger('middleware/toasts');

/** This screen says itself what is wrong. */
const FULL_SSN_ROUTE = 'onboarding/full-ssn';

const FAILED_THIRD_PARTY_SIGN_INS: string[] = [
  requests.authenticateWithApple.FAIL_TYPE,
  requests.authenticateWithGoogle.FAIL_TYPE,
];

/** They closed the window of Google or Apple. */
const wasCalledOff = (failure: unknown) => readText(failure, 'code') === 'SIGN_IN_CANCELLED';

/** `isQuiet` says that whoever sent the request tells the member, or that nobody has to know. */
const isSilent = (action: Action, state: RootState) =>
  readPath(action.meta, 'isQuiet') === true ||
  (action.type === requests.createTUCustomer.FAIL_TYPE && getCurrentRoute(state) === FULL_SSN_ROUTE) ||
  action.type === requests.signout.SUCCESS_TYPE ||
  (FAILED_THIRD_PARTY_SIGN_INS.includes(action.type) &&
    (isUserRecoverableError(action.payload) || wasCalledOff(action.payload)));

const dismissToasts = (matches: Parameters<typeof Navigation.toast.dismissBy>[0]) => {
  // Callers don't wait for the dismissal, so its rejection has to be caught here; it is logged and
  // goes no further.
  Navigation.toast.dismissBy(matches).catch((error) => logger.error('A toast was not dismissed', error));
};

const showTransactionAddedToast = (transactionId: string) =>
  showInfoToast(t('manualTransactionToastTitle'), {
    buttonText: t('seeDetails'),
    onButtonPressed() {
      // Read at the press and not when the toast is made, because the member may have moved to
      // another screen in between. Without a container there is nothing to push onto, and the
      // press does nothing.
      const containerId = getTopmostContainerId(getStore().getState());
      if (!containerId) return;
      Navigation.push(containerId, withProps(ScreenConfigs.FinancialData.TransactionDetails, { transactionId })).catch(
        (error) => logger.error('The new transaction could not be shown', error),
      );
    },
  });

const showRequestToasts = (action: Action, state: RootState) => {
  const asyncType = readPath(action.meta, 'asyncType');
  // Comes before the dismissal below, so a quiet start also leaves the toast of an earlier failure
  // standing.
  if (isSilent(action, state)) return;
  // What failed before is no news from the next try on.
  if (asyncType === 'start') dismissToasts((toast) => toast.requestName === readText(action.meta, 'actionName'));
  // This success has a toast with a button of its own. Returning here keeps the general success
  // text from being shown on top of it.
  if (isActionOf(requests.createTransaction.success, action)) {
    showTransactionAddedToast(action.payload.id);
    return;
  }
  const successMessage = getSuccessMessages(null, action);
  if (successMessage) showInfoToast(successMessage);
  // A failure that the retry policy will take up again is not told yet; only one that won't be
  // retried reaches the member.
  if (asyncType === 'fail' && !willBeRetried(action, state)) showFailure(action);
};

const showFailure = (action: Action) => {
  const failure = readPath(action.meta, 'resp');
  // The name put on the toast here is the one that the dismissal at the next start compares with.
  const options = { requestName: readText(action.meta, 'actionName') };
  const { systemErrorCode, userMessage } = parseErrorDetails(failure);
  // Null says that the member reads it elsewhere.
  const ownWords = describeFailure(action);
  // The order decides the words: a time-out wins over everything, then come the request's own
  // words, then the server's user message. With '' and no user message the general text is shown,
  // unless the action is marked as a question; with null and no user message nothing is.
  if (systemErrorCode === SYSTEM_ERROR_CODES.ETIMEDOUT) tellFailureUnlessTold(failure, t('timeOutMessage'), options);
  else if (ownWords || userMessage) tellFailure(failure, ownWords || userMessage || '', options);
  else if (ownWords !== null && readPath(action.meta, 'isQuestion') !== true)
    tellFailureUnlessTold(failure, t('errorMessageRecoverable'), options);
};

const describeFailure = (action: Action) => {
  const isMember = readPath(action.payload, '_authType') === 'signin';
  if (action.type === requests.register.FAIL_TYPE && isMember) return t('registerFailExistingUser');
  return getErrorMessages('', action);
};

/** Tells the member how requests ended and how the linking of accounts goes. */
export const toastsMiddleware = watchActions(({ action, before, after, dispatch }) => {
  // Looks for the step from some errors to none, so the activity is sent and the toasts are
  // dismissed once, not again on each later action without errors.
  const hadErrors = getUnrecordedProviderAccountIdsWithErrors(before).length > 0;
  if (hadErrors && getUnrecordedProviderAccountIdsWithErrors(after).length === 0) {
    dispatch(notifyProviderAccountActivity(STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_ERROR));
    dismissToasts((toast) => !!toast.isAccountLinkingError);
  }

  const toastType = getAccountLinkingToastType(after);
  // Updating is tried first. Only when it reports that nothing was updated does a new toast come
  // into question.
  if (toastType && !updateAccountLinkingErrorToast(toastType)) {
    const isQueued = Navigation.toast.findBy(({ type }) => type === toastType).length > 0;
    // The type must also differ from the one before this action. Otherwise a toast that is gone
    // would come back with the next unrelated action while the linking stands where it stood.
    if (!isQueued && toastType !== getAccountLinkingToastType(before)) showAccountLinkingToastForStatus(toastType);
  }

  showRequestToasts(action, after);
});
