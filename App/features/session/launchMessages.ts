import { Navigation, type Toast } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { parseErrorDetails, parseGraphQLErrorDetails } from '@/boot/errors';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { readPath, readText } from '@/boot/readPath';
import { enqueueToastWithAnalyticsTracking } from '@/components/toasts';
import { APOLLO_ERROR_MESSAGES } from '@/constants/graphql';
import { SYSTEM_ERROR_CODES } from '@/constants/network';
import { AppLaunchFailureReason } from '@/constants/session';
import { TOAST_DURATION, TOAST_PRIORITY, TOAST_SEVERITY, TOAST_TYPE } from '@/constants/toasts';
import type { LoadFunction } from '@/fsm/base';
import { doesAppNeedUpdate } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { getIsOffline } from '@/store/selectors/appStatus';

/** A failure with one of these texts means that the phone is offline. @public */
export const OFFLINE_INDICATIVE_RESPONSE_MESSAGES: ReadonlySet<string> = new Set([
  'A server with the specified hostname could not be found.',
  'The Internet connection appears to be offline.',
  APOLLO_ERROR_MESSAGES.NO_CONNECTION,
]);

const logger = createNamedLogger('fsm/auth/messaging');

const PATIENCE_MS = 5000;

const STATUS_MESSAGES = [
  t('appBootstrapStatusMessage1'),
  t('appBootstrapStatusMessage2'),
  t('appBootstrapStatusMessage3'),
];

/** Set from the start of the wait to its end, also when the first message has been shown. */
let wait: ReturnType<typeof setTimeout> | undefined;
let shownMessages = 0;

/** Reassures the member when a step of the launch takes long. */
export const startShowingAppLaunchStatusMessages = () => {
  if (wait) return;
  shownMessages = 0;
  wait = setTimeout(showNextStatusMessage, PATIENCE_MS);
};

export const stopShowingAppLaunchStatusMessages = () => {
  clearTimeout(wait);
  wait = undefined;
  hideToast();
};

const showNextStatusMessage = () => {
  if (getIsOffline(getStore().getState())) {
    logger.log('Device is offline, skipping this status toast.');
    return;
  }
  showToast(STATUS_MESSAGES[shownMessages % STATUS_MESSAGES.length], TOAST_SEVERITY.INFO);
  shownMessages += 1;
};

const showToast = (message: string, severity: string) => {
  hideToast();
  enqueueToastWithAnalyticsTracking({
    type: TOAST_TYPE.STARTUP_ERROR,
    messageText: message,
    dismissible: false,
    priority: TOAST_PRIORITY.STARTUP_ERROR,
    duration: TOAST_DURATION.SHORT,
    onDismiss: () => {
      // One that has taken its place goes on itself.
      if (wait && !Navigation.toast.findBy(isOfLaunch).length) showNextStatusMessage();
    },
  });
  const { VIEWED_USER_MESSAGE } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
  trackLegacyAmplitudeEvent(VIEWED_USER_MESSAGE, { message, severity, timestamp: Date.now() });
};

const isOfLaunch = ({ type }: Toast) => type === TOAST_TYPE.STARTUP_ERROR;

const hideToast = () => Navigation.toast.dismissBy(isOfLaunch);

const { Offline, PoorConnection, ServiceError, Unknown } = AppLaunchFailureReason;

const getFailureReason = (error: unknown): AppLaunchFailureReason => {
  const { responseText = '', systemErrorCode, systemErrorMessage, httpStatusCode } = parseErrorDetails(error);
  if (getIsOffline(getStore().getState()) || OFFLINE_INDICATIVE_RESPONSE_MESSAGES.has(responseText)) return Offline;

  const isTimedOut =
    systemErrorCode === SYSTEM_ERROR_CODES.ETIMEDOUT ||
    systemErrorMessage === APOLLO_ERROR_MESSAGES.REQUEST_TIMED_OUT ||
    readText(error, 'networkError.name') === 'RequestTimeout';
  if (isTimedOut) return PoorConnection;

  const refusal = parseGraphQLErrorDetails(readPath(error, 'graphQLErrors.0'));
  return (httpStatusCode ?? refusal.httpStatusCode ?? 0) >= 500 ? ServiceError : Unknown;
};

const FAILURE_MESSAGES = {
  [Offline]: undefined,
  [PoorConnection]: 'appBootstrapErrorMessagePoorConnection',
  [ServiceError]: 'appBootstrapErrorMessageError',
  [Unknown]: 'appBootstrapErrorMessage',
} as const;

/** Tells the member that the app can't start now, unless they see that they are offline. */
export const handleBootstrapFailed = (error: unknown) => {
  stopShowingAppLaunchStatusMessages();
  const reason = getFailureReason(error);
  const message = FAILURE_MESSAGES[reason];
  if (message) showToast(t(message), TOAST_SEVERITY.ERROR);
  return reason;
};

/** Says that there is nothing to show yet. It has the launch tried again when asked to, and when the network is back. */
export const getLaunchFailureScreen = (error: unknown, tryAgain: LoadFunction) => {
  let isShown = false;
  const load = async () => {
    if (isShown) return tryAgain();
    isShown = true;
    throw error;
  };
  const initializeLoadFn = (setLoad: (load: LoadFunction) => void) => setLoad(load);
  return withProps(ScreenConfigs.Shared.Fetching, { initializeLoadFn });
};

/** Covers an app that is too old for the server, for good. Tells whether it did. */
export const showForceUpgradeMessageIfNecessary = () => {
  const isNecessary = doesAppNeedUpdate('minRequiredVersion');
  if (isNecessary) {
    Navigation.setOverlay({ screen: ScreenConfigs.Onboarding.UpdateVersion, onConflict: 'replace' }).catch((error) =>
      logger.error('The update screen could not be shown', error),
    );
  }
  return isNecessary;
};
