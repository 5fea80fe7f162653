/*
 * Feeds phone events into the store and shows the member connectivity toasts and an update alert.
 * `followDevice` runs once when the store is made and subscribes to network, app state, keyboard
 * and memory events; network readings, asked for or reported, go through one handler that compares
 * them with the stored status. The function that receives actions watches for arrival on the home
 * screen and opens the alert before passing the action on.
 */
import { type Action, isActionOf } from 'auth-tools/core';
import { onAppStateChange } from 'shell/appState';
import { onKeyboardChange } from 'shell/keyboard';
import { onNativeEvent } from 'shell/nativeEvents';
import { Navigation } from 'shell/navigation';
import { getNetworkState, type NetworkState, onNetworkChange } from 'shell/network';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { parseNetInfoData } from '@/boot/parseNetInfoData';
import { readText } from '@/boot/readPath';
import { enqueueToastWithAnalyticsTracking } from '@/components/toasts';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { ALERT_TYPE } from '@/constants/alerts';
import { NETWORK_STATUS } from '@/constants/network';
import { MEMORY_WARNING_SEVERITY, QH_APP_STATES } from '@/constants/phone';
import { TOAST_DURATION, TOAST_PRIORITY, TOAST_TYPE } from '@/constants/toasts';
import { openAlert } from '@/fsm/base';
import { getFeatureFlagData } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { openAppStore } from '@/sdk/url';
import {
  appMadeActive,
  appMadeInactive,
  keyboardStateChanged,
  networkStatusChanged,
  recordAppActivity,
  screenTransitioned,
} from '@/store/actions/plain';
import { getCurrentNetworkStatus, getCurrentRoute, getShouldPromptForAppUpdate } from '@/store/selectors';
import type { AppMiddleware, AppStore } from '@/store/state';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const logger = createNamedLogger('middleware/appStatus');

const isHome = (route: string | undefined) => route === ScreenConfigs.MemberHome.Home.route;

const showConnectivityToast = async (messageText: string) => {
  const type = TOAST_TYPE.NETWORK_CONNECTIVITY_CHANGED;
  const outdated = t('errorMessageNetworkOffline');
  // Awaited before the new toast is queued, since that one has the same type and could be
  // dismissed too. The failure toast about being offline is recognised by its text.
  await Navigation.toast.dismissBy((toast) => toast.type === type || toast.messageText === outdated);
  enqueueToastWithAnalyticsTracking({
    type,
    messageText,
    priority: TOAST_PRIORITY.CONNECTIVITY_WARNING,
    duration: TOAST_DURATION.SHORT,
    visibleInModals: true,
  });
};

/**
 * Gives a text for a change alone: ONLINE to OFFLINE and back have one, while UNKNOWN to ONLINE,
 * or OFFLINE twice, gives undefined and so no toast.
 */
const getConnectivityMessage = (before: string, now: string) => {
  if (now === before) return undefined;
  if (now === NETWORK_STATUS.OFFLINE) return t('networkStatusOffline');
  // The first report after the start is no news.
  return now === NETWORK_STATUS.ONLINE && before !== NETWORK_STATUS.UNKNOWN ? t('networkStatusOnline') : undefined;
};

const trackMemoryWarning = (warning: { severity: string; context?: string }) => {
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.PERF.MEMORY_WARNING, warning);
  analytics.track('device_memory_warning_occurred', { additional_attributes: warning });
};

const followDevice = ({ dispatch, getState }: Store) => {
  const handleNetworkState = (state: NetworkState) => {
    const network = parseNetInfoData(state);
    // Has to come before `networkStatusChanged` is dispatched: afterwards the store would hold the
    // new status and no change would be found.
    const message = getConnectivityMessage(getCurrentNetworkStatus(getState()), network.networkStatus);
    if (message) {
      // Not awaited, so the status reaches the store even if the toast fails.
      showConnectivityToast(message).catch((error) => logger.warn('the connectivity toast was not shown', error));
    }
    dispatch(networkStatusChanged(network));
  };

  const checkNetwork = () => {
    // A failed reading is logged and leaves the stored status as it was.
    getNetworkState().then(handleNetworkState, (error) =>
      logger.warn('the phone does not say whether it is online', error),
    );
  };

  checkNetwork();
  onNetworkChange(handleNetworkState);
  onAppStateChange((state) => {
    // Also in the background: who leaves from the phone's own prompt was inactive before.
    dispatch(state === QH_APP_STATES.ACTIVE ? appMadeActive() : appMadeInactive());
    // Asks anew at each app state change; an unchanged answer is dispatched but shows no toast.
    checkNetwork();
  });
  onKeyboardChange(({ isVisible, height }) =>
    dispatch(keyboardStateChanged({ keyboardIsVisible: isVisible, keyboardHeight: height })),
  );
  onNativeEvent('memoryWarning', () => trackMemoryWarning({ severity: MEMORY_WARNING_SEVERITY.CRITICAL }));
  onNativeEvent('trimMemoryWarning', ({ hintType }) =>
    trackMemoryWarning({ severity: MEMORY_WARNING_SEVERITY.INFO, context: hintType }),
  );
};

/** Once for each version that the app should at least have. */
const promptForAppUpdate = ({ dispatch }: Store) => {
  const flag = getFeatureFlagData('AppUpdate');
  const promptTargetVersion = readText(flag, 'minSupportedVersion');
  // Recorded when the alert opens, not when it is answered, so cancelling counts as seen too.
  dispatch(recordAppActivity(APP_ACTIVITY_TYPES.SEEN_UPDATE_PROMPT, { promptTargetVersion }));
  openAlert({
    type: ALERT_TYPE.APP_UPDATE,
    title: readText(flag, 'updatePromptTitle') || t('defaultUpdateScreenTitle'),
    message: readText(flag, 'updatePromptDescription'),
    buttons: [{ text: t('cancel') }, { text: t('update'), onPress: () => void openAppStore() }],
  });
};

/** Tells the store what happens to the phone, and the member that the app needs an update. */
export const appStatusMiddleware: AppMiddleware = (store) => {
  // Redux refuses a dispatch while middleware is being set up; the first reading dispatches from a
  // promise, which settles after that.
  followDevice(store);

  // A transition names its route in the payload, which is needed because the check runs before
  // `next` and the store still holds the old route. When the app becomes active no route comes
  // along, so the current one counts.
  const comesHome = (action: Action) =>
    isActionOf(screenTransitioned, action)
      ? isHome(action.payload.route)
      : action.type === appMadeActive.getType() && isHome(getCurrentRoute(store.getState()));

  return (next) => (action) => {
    if (comesHome(action) && getShouldPromptForAppUpdate(store.getState())) promptForAppUpdate(store);
    return next(action);
  };
};
