/*
 * Turns a status of account linking into a toast that takes the place of earlier ones.
 * `showAccountLinkingToastForStatus` finds the toast in `STATUS_TOASTS`, or has `createErrorToast`
 * build it from the store; `replaceAccountLinkingToasts` then dismisses what it supersedes and
 * queues it. `updateAccountLinkingErrorToast` exchanges an error toast already queued when its
 * `subtype` has changed. Dismissals go back to the store as activities. The three priorities must
 * stay neighbours, because an error clears everything between the lowest and the highest.
 */
import { refreshProviderAccount } from 'auth-tools/actions';
import {
  getIdfromProviderAccount,
  getProviderIdfromProviderAccount,
  getShouldRefreshToFixProviderError,
} from 'auth-tools/linkedAccounts';
import { getProviderAccountsNeedingMfa, getProviderAccountsWithHighPriorityErrors } from 'auth-tools/selectors';
import type { ProviderAccount } from 'auth-tools/types';
import { type DismissType, Navigation, type QueuedToast } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { TOAST_DURATION, TOAST_PRIORITY, TOAST_SEVERITY, TOAST_TYPE } from '@/constants/toasts';
import { t } from '@/i18n';
import { isInFront } from '@/navigation/isInFront';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { notifyProviderAccountActivity } from '@/store/actions/plain';
import { getTopmostContainerId } from '@/store/selectors/navigation';
import type { StatusActivityType } from '@/store/slices/statusActivity';
import { enqueueToastWithAnalyticsTracking, type ToastMessage, type ToastType } from './enqueueToast';

const logger = createNamedLogger('toast-utils');

/** Progress and good news come before a question, and a question before an error. */
const NEWS_PRIORITY = TOAST_PRIORITY.ACCOUNT_LINKING + 2;
const QUESTION_PRIORITY = TOAST_PRIORITY.ACCOUNT_LINKING + 1;
const ERROR_PRIORITY = TOAST_PRIORITY.ACCOUNT_LINKING;

const notify = (activityType: StatusActivityType) => {
  getStore().dispatch(notifyProviderAccountActivity(activityType));
};

/**
 * Doesn't look at `dismissType`, unlike `whenDismissedByMember`: however the toast went, the
 * activity is reported when `onDismiss` runs.
 */
const whenGone = (activityType: StatusActivityType) => () => notify(activityType);

/**
 * For toasts that are asked for again while their cause lasts. Only the member's own dismissal counts,
 * or two of them would replace each other for ever.
 */
const whenDismissedByMember =
  (activityType: StatusActivityType) =>
  (_toast: QueuedToast, { dismissType }: { dismissType: DismissType }) => {
    if (dismissType === 'normal' || dismissType === 'button') notify(activityType);
  };

/** There the member sees every linked institution, and what it needs. */
const openManageAccounts = () => {
  const containerId = getTopmostContainerId(getStore().getState());
  // Without a container there is nothing to push onto, and with the screen already in front a
  // second copy would be stacked on it.
  if (!containerId || isInFront(ScreenConfigs.FinancialData.ManageAccounts)) return;
  Navigation.push(containerId, ScreenConfigs.FinancialData.ManageAccounts).catch((error) =>
    logger.error('The linked accounts could not be shown', error),
  );
};

/**
 * Starts the linking flow for one account. It does nothing without one, as when no account needs
 * MFA any longer by the time the button is pressed. Errors end in the log, so callers need not
 * handle the promise.
 */
const reauthenticateProviderAccount = async (providerAccount?: ProviderAccount) => {
  if (!providerAccount) return;
  try {
    const [{ modal }, { AccountLinkingFSM }] = await Promise.all([
      import('@/fsm/base'),
      import('@/features/accountLinking/flows/AccountLinkingFSM'),
    ]);
    // The container is looked up after the imports have loaded, so the flow starts on the one that
    // is topmost then.
    modal(AccountLinkingFSM)
      .create({
        containerId: getTopmostContainerId(getStore().getState()),
        providerId: getProviderIdfromProviderAccount(providerAccount),
        providerAccountId: getIdfromProviderAccount(providerAccount),
      })
      .$performNextTransition();
  } catch (error) {
    logger.error('The repair of a linked account did not start', error);
  }
};

/**
 * Toasts whose wording doesn't depend on the store. An entry has no `type` of its own:
 * `getToastByAccountLinkingStatus` adds it from the key.
 */
const STATUS_TOASTS: { [Type in ToastType]?: ToastMessage } = {
  [TOAST_TYPE.ACCOUNT_LINKING_AUTHENTICATING_MULTIPLE_ACCOUNTS]: {
    messageText: t('accountLinkingStatusAuthenticatingMultipleAccounts'),
    duration: TOAST_DURATION.LONG,
    priority: NEWS_PRIORITY,
  },
  [TOAST_TYPE.ACCOUNT_LINKING_AUTHENTICATING_SINGLE_ACCOUNT]: {
    messageText: t('accountLinkingStatusAuthenticatingSingleAccount'),
    duration: TOAST_DURATION.LONG,
    priority: NEWS_PRIORITY,
  },
  [TOAST_TYPE.ACCOUNT_LINKING_REFRESHING_ACCOUNT]: {
    messageText: t('accountRefreshingStatus'),
    duration: TOAST_DURATION.LONG,
    priority: NEWS_PRIORITY,
    onDismiss: whenDismissedByMember(STATUS_ACTIVITY_TYPES.SEEN_ACCOUNT_REFRESHING_STATUS),
  },
  [TOAST_TYPE.ACCOUNT_LINKING_SYNCING_ACCOUNT]: {
    messageText: t('accountLinkingStatus'),
    duration: TOAST_DURATION.LONG,
    priority: NEWS_PRIORITY,
    onDismiss: whenDismissedByMember(STATUS_ACTIVITY_TYPES.SEEN_ACCOUNT_SYNCING_STATUS),
  },
  [TOAST_TYPE.ACCOUNT_LINKING_MFA_REQUIRED]: {
    severity: TOAST_SEVERITY.ERROR,
    messageText: t('accountLinkingStatusMFARequiredAccounts'),
    buttonText: t('seeDetails'),
    duration: TOAST_DURATION.INDEFINITE,
    priority: QUESTION_PRIORITY,
    onDismiss: whenDismissedByMember(STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_MFA_REQUIRED),
    // Reads the store at the press, not when the toast is made, and takes the first account that
    // needs MFA at that moment.
    onButtonPressed: () =>
      reauthenticateProviderAccount(getProviderAccountsNeedingMfa(getStore().getState().identity)[0]),
  },
  [TOAST_TYPE.ACCOUNT_LINKING_RECENTLY_ACTIVATED_ACCOUNT]: {
    messageText: t('accountLinkingTitleActivatedAccount'),
    duration: TOAST_DURATION.LONG,
    priority: NEWS_PRIORITY,
    onDismiss: whenGone(STATUS_ACTIVITY_TYPES.SEEN_RECENTLY_ACTIVATED_ACCOUNT_LINKING),
  },
  [TOAST_TYPE.ACCOUNT_LINKING_RECENTLY_DELETED_ACCOUNT]: {
    messageText: t('accountRemoved'),
    priority: NEWS_PRIORITY,
    visibleInModals: true,
    onDismiss: whenGone(STATUS_ACTIVITY_TYPES.SEEN_RECENTLY_DELETED_PROVIDER_ACCOUNT),
  },
  [TOAST_TYPE.ACCOUNT_LINKING_RECENTLY_REFRESHED_ACCOUNT]: {
    messageText: t('accountRefreshed'),
    priority: NEWS_PRIORITY,
    visibleInModals: true,
    onDismiss: whenGone(STATUS_ACTIVITY_TYPES.SEEN_RECENTLY_REFRESHED_PROVIDER_ACCOUNT),
  },
};

/** Speaks of the institutions that are in error now. */
const createErrorToast = (): ToastMessage => {
  // Read once, when the toast is made. Message, `subtype` and button all go by this list, so the
  // button does what its text says even if the store has changed since.
  const failing = getProviderAccountsWithHighPriorityErrors(getStore().getState().identity);
  // Two failing accounts give `see-details`, even if a refresh could fix both.
  const isFixable = failing.length === 1 && getShouldRefreshToFixProviderError(failing[0]);

  return {
    type: TOAST_TYPE.ACCOUNT_LINKING_ERROR_ACCOUNT,
    subtype: isFixable ? 'fix-it' : 'see-details',
    severity: TOAST_SEVERITY.ERROR,
    messageText: t(isFixable ? 'accountLinkingStatusErrorAccounts' : 'accountLinkingSubtitleErrorAccounts'),
    buttonText: t(isFixable ? 'fixIt' : 'seeDetails'),
    duration: TOAST_DURATION.INDEFINITE,
    priority: ERROR_PRIORITY,
    isAccountLinkingError: true,
    onDismiss: whenDismissedByMember(STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_ERROR),
    onButtonPressed() {
      // Several failing accounts lead to the list. After this check at most one is left: without a
      // fix by refresh it goes to the linking flow, and so does an empty list, where `failing[0]`
      // is undefined and nothing happens. Past both checks there is exactly one account.
      if (failing.length > 1) return openManageAccounts();
      if (!isFixable) return reauthenticateProviderAccount(failing[0]);
      const providerAccountStateId = failing[0].provider_account_state.id;
      // The failure has a toast of its own.
      getStore()
        .dispatch(refreshProviderAccount({ providerAccountStateId }))
        .catch((error) => logger.warn('the account was not refreshed', error));
    },
  };
};

const getToastByAccountLinkingStatus = (type: ToastType): ToastMessage | undefined => {
  if (type === TOAST_TYPE.ACCOUNT_LINKING_ERROR_ACCOUNT) return createErrorToast();
  const toast = STATUS_TOASTS[type];
  // A copy, so that the shared table stays as it is. A type without an entry gives undefined, and
  // no toast is shown.
  return toast && { ...toast, type };
};

const replaceAccountLinkingToasts = async (toast: ToastMessage) => {
  const isError = toast.isAccountLinkingError;
  // An error clears all three levels, from `ACCOUNT_LINKING` to `ACCOUNT_LINKING + 2`. Another
  // toast clears its own level alone, so a question leaves news and errors in place. The wait
  // matters: the check below would otherwise find the old toast of the same type and keep the new
  // one back.
  await Navigation.toast.dismissBy(({ priority = 0 }) =>
    isError ? priority >= ERROR_PRIORITY && priority <= NEWS_PRIORITY : priority === toast.priority,
  );
  // Another request for the same toast may have come first.
  if (Navigation.toast.findBy(({ type }) => type === toast.type).length) return;
  enqueueToastWithAnalyticsTracking(toast);
};

/** Shows how the linking of accounts goes, in place of what was said about it before. */
export const showAccountLinkingToastForStatus = (type: ToastType) => {
  const toast = getToastByAccountLinkingStatus(type);
  if (!toast) return;
  replaceAccountLinkingToasts(toast).catch((error) => logger.error(`The toast "${type}" was not shown`, error));
};

/** Replaces a queued error toast that no longer says what the member can do. Tells whether it did. */
export const updateAccountLinkingErrorToast = (type: ToastType): boolean => {
  if (type !== TOAST_TYPE.ACCOUNT_LINKING_ERROR_ACCOUNT) return false;
  const [queued] = Navigation.toast.findBy((toast) => toast.type === type);
  if (!queued) return false;
  const toast = createErrorToast();
  // The same `subtype` means the same message and button text, so the queued toast may stay. When
  // a second account fails beside a fixable one, `fix-it` becomes `see-details` and the toast is
  // exchanged.
  if (queued.subtype === toast.subtype) return false;
  Navigation.toast
    .dismiss(queued.messageId)
    .then(() => enqueueToastWithAnalyticsTracking(toast))
    .catch((error) => logger.error('The account linking error was not updated', error));
  // Says that the exchange has begun, not that it is done: a later failure is only logged.
  return true;
};
