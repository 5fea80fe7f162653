import { updateSubscriptionsOptimistic } from 'auth-tools/actions';
import { isAuthenticateAction } from 'auth-tools/auth';
import { isActionOf } from 'auth-tools/core';
import isEqual from 'fast-deep-equal';
import { isAndroid } from 'shell/platform';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { QHCore, QHDevice, QHNotification } from '@/boot/native';
import { NETWORK_STATUS } from '@/constants/network';
import { PUSH_KEYS } from '@/constants/notifications';
import { PERMISSIONS, PUSH_FEATURE_STATUS, PUSH_PERMISSION_STATUS } from '@/constants/permissions';
import { openNotificationSettingsAlert } from '@/fsm/base';
import { getApolloClient } from '@/graphql/client';
import { AddMobileAppDeviceDocument, GetSubscriptionProfileDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import {
  addLocalData,
  appLaunched,
  appMadeActive,
  askForPushPermissions,
  deviceTokenReceived,
  networkStatusChanged,
  pushDeviceRegistered,
  pushEnabledReceived,
  removeLocalData,
  setPendingPermission,
} from '@/store/actions/plain';
import { OSPushNotificationState, QHAppLock } from '@/store/appLock';
import {
  getAskedForNativePushNotificationPermissions,
  getCurrentDeviceInfo,
  getCurrentId,
  getDeviceToken,
  getPendingPermission,
  getPushEnabled,
} from '@/store/selectors';
import type { AppMiddleware, AppStore, RootState } from '@/store/state';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const logger = createNamedLogger('middleware/push');

const { MASTER, ...TOPICS } = PUSH_KEYS;

// What analytics knows of the member's notifications

const PERMISSION_STATUSES: Partial<Record<string, 'enabled' | 'disabled'>> = {
  [OSPushNotificationState.authorized]: PUSH_PERMISSION_STATUS.ENABLED,
  [OSPushNotificationState.denied]: PUSH_PERMISSION_STATUS.DISABLED,
};

const updateUserProperties = async ({ identity }: RootState) => {
  const permission = await QHNotification.getOSPushNotificationState().catch(() => '');
  const isOn = identity.profiles.subscription_profile_v3?.[MASTER];
  QHCore.setUserProperties({
    mobile_push_permission_status: PERMISSION_STATUSES[permission] ?? PUSH_PERMISSION_STATUS.UNKNOWN,
    mobile_push_feature_status: isOn ? PUSH_FEATURE_STATUS.ENABLED : PUSH_FEATURE_STATUS.DISABLED,
  });
};

/** The member changed the app's notifications in the phone's settings. */
const trackEnrollment = async (isEnabled: boolean) => {
  const { data } = await getApolloClient().query({ query: GetSubscriptionProfileDocument });
  const hasTopic = Object.values(TOPICS).some((topic) => data.subscriptionIdentityProfile?.[topic]);
  await analytics.track('feature_enrollment_changed', {
    feature_name: 'push_notifications',
    enrollment_change_type: isEnabled && hasTopic ? 'enroll' : 'unenroll',
  });
};

// What the phone says

/** Holds the id of the member who has allowed notifications, until they are switched on: without a network that waits. */
const SUBSCRIBER = 'memberToSubscribeToPush';
/** An iPhone asks once. */
const ASKED = 'askedForNativePushNotificationPermissions';

const mustSubscribe = (state: RootState) => {
  const id = getCurrentId(state);
  return !!id && state.local[SUBSCRIBER] === id;
};

const subscribe = async ({ dispatch, getState }: Store) => {
  // All subscriptions go to the service at once: what this phone remembers would undo what changed elsewhere.
  const query = GetSubscriptionProfileDocument;
  const { data } = await getApolloClient().query({ query, fetchPolicy: 'network-only' });
  if (!mustSubscribe(getState())) return;
  const saved = data.subscriptionIdentityProfile ?? undefined;
  const { __typename: _, ...subscriptions } = { ...saved };
  const changed: Record<string, boolean> = saved?.[MASTER] ? {} : { [MASTER]: true };
  dispatch(updateSubscriptionsOptimistic({ ...subscriptions, ...changed }, changed, getCurrentId(getState()), saved));
  dispatch(removeLocalData(SUBSCRIBER));
};

/** A phone changes its token from time to time, and one that was set up from a copy has that of another. */
const updateToken = async ({ dispatch, getState }: Store) => {
  try {
    const token = await QHNotification.getDeviceToken();
    if (token && token !== getDeviceToken(getState())) dispatch(deviceTokenReceived(token));
  } catch (error) {
    logger.error('updatePushSettings', error);
  }
};

/** Reads token and permission anew. `isAnswer`: the member has just been asked. */
const updatePushSettings = async (store: Store, isAnswer = false) => {
  const { dispatch, getState } = store;
  // The permission doesn't wait for it: without a network it may take long.
  updateToken(store);
  try {
    const permission = await QHNotification.getOSPushNotificationState().catch(() => undefined);
    const isAllowed = permission === OSPushNotificationState.authorized;
    // The copy says that the other phone has asked. This one hasn't.
    if (permission === OSPushNotificationState.notDetermined && getState().local[ASKED])
      dispatch(removeLocalData(ASKED));

    const known = getPushEnabled(getState());
    // On iOS there is no answer before the first question.
    const hasChanged = isAllowed !== known && (isAnswer || isAndroid || known !== null);
    if (isAnswer || hasChanged) dispatch(pushEnabledReceived(isAllowed));
    if (hasChanged) {
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.NOTIFICATIONS.PERMISSION_CHANGED, {
        appHasPushPermission: isAllowed,
      });
    }

    const wasAsked = getPendingPermission(getState()) === PERMISSIONS.PUSH_NOTIFICATIONS;
    dispatch(setPendingPermission(null));
    if (isAllowed && wasAsked) dispatch(addLocalData(SUBSCRIBER, getCurrentId(getState())));
    if (isAllowed && mustSubscribe(getState())) await subscribe(store);
  } catch (error) {
    logger.error('updatePushSettings', error);
  }
};

const askForPermission = async (store: Store) => {
  const { dispatch, getState } = store;
  dispatch(setPendingPermission(PERMISSIONS.PUSH_NOTIFICATIONS));

  if (getAskedForNativePushNotificationPermissions(getState())) {
    // The system won't ask again. The member's way back from its settings completes the request.
    return openNotificationSettingsAlert(
      t('pushNotificationPermissionInstructionTitle'),
      t(isAndroid ? 'pushNotificationPermissionInstructionAndroid' : 'pushNotificationPermissionInstructionIOS'),
      () => dispatch(setPendingPermission(null)),
    );
  }
  const isGranted = await QHAppLock.prompt(QHNotification.askForPushNotificationPermissions);
  logger.debug('Push notifications permissions granted: ', isGranted);
  dispatch(addLocalData(ASKED, true));
  await updatePushSettings(store, true);
};

const followPhone = ({ dispatch }: Store) => {
  QHNotification.onRegister(() => {
    logger.info('Push notifications registered successfully');
    dispatch(pushDeviceRegistered());
  });
  QHNotification.onRegisterError((error) => {
    // A simulator never gets a registration.
    if (!QHDevice.systemInfo.isDevice) return dispatch(pushDeviceRegistered());
    dispatch(setPendingPermission(null));
    logger.error('Push notification registrationError', error);
  });
  QHNotification.onNotificationStatusChanged(({ enabled }) => {
    trackEnrollment(enabled).catch((error) => logger.warn('the enrollment was not tracked', error));
  });
};

const registerDevice = async (device: NonNullable<ReturnType<typeof getCurrentDeviceInfo>>, { getState }: Store) => {
  logger.info('Device info changed -- persisting to backend');
  await getApolloClient().mutate({ mutation: AddMobileAppDeviceDocument, variables: { device } });
  await updateUserProperties(getState());
};

/** Gets the member's permission for notifications and keeps the back end informed of the device that shows them. */
export const pushSettingsMiddleware: AppMiddleware = (store) => {
  followPhone(store);
  let knownDevice: ReturnType<typeof getCurrentDeviceInfo>;

  return (next) => (action) => {
    const result = next(action);
    const device = getCurrentDeviceInfo(store.getState());
    const isNews = device && !isEqual(device, knownDevice);
    knownDevice = device;
    if (isNews) {
      registerDevice(device, store).catch((error) => logger.warn('the device was not registered', error));
    }

    const isBackOnline =
      isActionOf(networkStatusChanged, action) && action.payload.networkStatus === NETWORK_STATUS.ONLINE;
    if (action.type === appLaunched.getType()) updateToken(store);
    if (
      isAuthenticateAction(action) ||
      action.type === appMadeActive.getType() ||
      (isBackOnline && mustSubscribe(store.getState()))
    ) {
      updatePushSettings(store);
    }
    switch (action.type) {
      case askForPushPermissions.getType():
        askForPermission(store).catch((error) => {
          logger.error('the member could not be asked', error);
          store.dispatch(setPendingPermission(null));
        });
        break;
      case updateSubscriptionsOptimistic.getType():
      case updateSubscriptionsOptimistic.ROLLBACK_TYPE:
        updateUserProperties(store.getState()).catch((error) => logger.warn('analytics was not told', error));
    }
    return result;
  };
};
