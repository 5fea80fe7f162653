import { type AlertButton, type AlertOptions, showAlert } from 'shell/alert';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHDeepLink } from '@/boot/native';
import { ALERT_TYPE } from '@/constants/alerts';
import { t } from '@/i18n';
import { clearGlobalLoaderOverride, setGlobalLoaderOverride } from '@/store/actions';
import { isHiddenFromStrangers } from '@/store/selectors/appStatus';
import { getCurrentId } from '@/store/selectors/member';

const logger = createNamedLogger('fsm/openAlert');

/** Ids for the events that a press causes. */
export interface AlertPress {
  impression_id: string;
  navigation_id?: string;
  interaction_id: string;
}

export interface AlertRequest {
  /** One of `ALERT_TYPE`; others are shown, but analytics can't tell them apart. */
  type: string;
  title: string;
  message?: string;
  buttons?: (Omit<AlertButton, 'onPress'> & { onPress?: (press: AlertPress) => void })[];
  /** An alert without buttons may be closed by a tap outside, others only when this says so. */
  options?: AlertOptions;
}

/** Shows a native alert. The global loader stays away while it is open. */
export const openAlert = (request: AlertRequest) => {
  const { type, title, message, buttons = [], options } = request;
  const { dispatch, getState, subscribe } = getStore();
  const askedId = getCurrentId(getState());
  const impression = { impression_id: analytics.uuid(), navigation_id: analytics.getState('navigation_id') };
  const close = (react?: () => void) => () => {
    dispatch(clearGlobalLoaderOverride());
    // An alert stays open when its member has left the app, or their session has ended. Nobody else can answer it.
    if (getCurrentId(getState()) !== askedId) return;
    if (isHiddenFromStrangers(getState())) askAfterLock();
    else react?.();
  };
  const askAfterLock = () => {
    const stop = subscribe(() => {
      if (isHiddenFromStrangers(getState())) return;
      stop();
      // An alert changes the store, which would call twice whoever else waits here.
      queueMicrotask(() => {
        if (getCurrentId(getState()) === askedId) openAlert(request);
      });
    });
  };

  dispatch(setGlobalLoaderOverride(false));
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.VIEWED_ALERT, { title: type });
  analytics.track('alert_impression', {
    entity_name: 'native_alert',
    additional_attributes: { alert_type: Object.values<string>(ALERT_TYPE).find((known) => known === type) },
    ...impression,
  });
  showAlert(
    title,
    message,
    buttons.map(({ onPress, ...button }) => ({
      ...button,
      onPress: close(() => onPress?.({ ...impression, interaction_id: analytics.uuid() })),
    })),
    { cancelable: buttons.length === 0, ...options, onDismiss: close(options?.onDismiss) },
  );
};

/** Asks the member to allow notifications in the phone's settings. */
export const openNotificationSettingsAlert = (title: string, message: string, onCancel?: () => void) =>
  openSettingsAlert(ALERT_TYPE.NOTIFICATION_SETTINGS, title, message, QHDeepLink.openNotificationSettings, onCancel);

/** Asks the member to change the app's permissions in the phone's settings. */
export const openAppSettingsAlert = (title: string, message: string, onCancel?: () => void) =>
  openSettingsAlert(ALERT_TYPE.GENERIC_SETTINGS, title, message, QHDeepLink.openAppSettings, onCancel);

const openSettingsAlert = (
  type: string,
  title: string,
  message: string,
  openSettings: () => Promise<void>,
  onCancel?: () => void,
) =>
  openAlert({
    type,
    title,
    message,
    buttons: [
      { text: t('cancel'), style: 'cancel', onPress: onCancel },
      {
        text: t('openSettingsCTA'),
        style: 'default',
        onPress: () => {
          openSettings().catch((error) => logger.error('The phone did not open its settings', error));
        },
      },
    ],
    options: { onDismiss: onCancel },
  });
