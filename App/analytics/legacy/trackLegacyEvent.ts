/*
 * Adds what is known of the member, the page and the device to an event and delivers it to
 * Amplitude and, where an address is configured, to the activity log. trackLegacyEvent starts send
 * without waiting for it; send gathers the props, runs both deliveries at once and tells the
 * devtool how they went. The session id and the event counter live in the module and are shared by
 * the events that go to Amplitude.
 */
import { dateToAge } from 'auth-tools/selectors/ages';
import { sendHttp } from 'shell/http';
import { platformName } from 'shell/platform';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHAmplitude, QHApp, QHAppsFlyer, QHDevice } from '@/boot/native';
import { readText } from '@/boot/readPath';
import { FLEX_EVENT_TYPES, LEGACY_APP_URL_PREFIX, LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';
import { APP_VERSION, APPLICATION_ID, environment } from '@/constants/environment';
import { NETWORK_CONNECTION_TYPE } from '@/constants/network';
import {
  logLegacyAnalyticEventToTapir,
  type TapirLegacyAnalyticStatus,
  TapirLegacyAnalyticStatusType,
} from '@/devtools/tapir/logAnalyticEvents';
import { getDeviceId } from '@/sdk/cookies';
import { browserSessionId, getPageviewId, getUrl, startPageView } from '@/sdk/pageView';
import { getCreditScoreCategory } from '@/store/selectors';

export type LegacyProps = Readonly<Record<string, unknown>>;

const logger = createNamedLogger('qha');

/** They go to the activity log only. */
const NOT_FOR_AMPLITUDE: readonly string[] = [
  LEGACY_DWH_EVENT_TYPES.SESSION_START_EVENT,
  ...Object.values(FLEX_EVENT_TYPES),
];

const sessionId = Date.now();
/**
 * Rises only for events that pass the NOT_FOR_AMPLITUDE check, so the others leave no gap: the
 * first two that pass get 1 and 2.
 */
let nextEventId = 1;

/** Builds that name its address also write the log that was there before Amplitude. */
const writeActivityLog = async (event: object) => {
  const url = environment.QHA_ACTIVITY_URL;
  // Without an address this resolves at once, which send counts as a success.
  if (url) await sendHttp({ url, method: 'POST', json: event });
};

const { systemInfo } = QHDevice;

const getDeviceProps = () => ({
  osName: systemInfo.systemName,
  osVersion: systemInfo.systemVersion,
  deviceId: QHAppsFlyer.getAppsFlyerUID(),
  deviceManufacturer: systemInfo.systemManufacturer,
  deviceBrand: systemInfo.brand,
  deviceModel: systemInfo.model,
});

const getMemberProps = () => {
  const state = getStore().getState();
  const { temp } = state.identity;
  return {
    appLaunches: state.appActivity.appLaunches,
    creditScoreCategory: getCreditScoreCategory(state),
    age: dateToAge(readText(temp, 'birthdate')),
    zipcode: readText(temp, 'onboardingAddress.zip_code'),
    state: readText(temp, 'onboardingAddress.stateAbbrev'),
  };
};

/**
 * utmData is spread after the device props and the carrier and wins over fields of the same name,
 * but it can't replace mobileConnectivity or occurrenceTimestamp, which follow it.
 */
const getGlobalProps = (utmData: object, occurredAt: number) => {
  const { appStatus, navigation } = getStore().getState();
  // A type that is undefined counts as UNKNOWN, and UNKNOWN goes out as null below.
  const { networkConnectionType = NETWORK_CONNECTION_TYPE.UNKNOWN } = appStatus;
  return {
    url: getUrl(),
    pageViewId: getPageviewId(),
    referrer: navigation.previousRoute ? LEGACY_APP_URL_PREFIX + navigation.previousRoute.toLowerCase() : null,
    taxonomyVertical: 'Credit Cards',
    taxonomyTopic: '',
    taxonomyPageType: '',
    applicationId: APPLICATION_ID,
    mobileDetailsHeader: {
      appVersion: APP_VERSION,
      appBinaryVersion: systemInfo.version,
      platform: platformName.toUpperCase(),
      ...getDeviceProps(),
      carrier: systemInfo.carrier,
      ...utmData,
      mobileConnectivity: networkConnectionType === NETWORK_CONNECTION_TYPE.UNKNOWN ? null : networkConnectionType,
      occurrenceTimestamp: occurredAt,
    },
  };
};

const sendToAmplitude = async (eventType: string, props: LegacyProps) => {
  if (NOT_FOR_AMPLITUDE.includes(eventType)) return;
  // The ids and the device fields come after the props, so an event can't replace them.
  const payload = {
    ...props,
    session_id: sessionId,
    event_id: nextEventId++,
    ...getDeviceProps(),
    platform: platformName,
    country: systemInfo.deviceCountry,
    language: systemInfo.deviceLocale,
  };
  if (eventType !== LEGACY_DWH_EVENT_TYPES.FORM_INPUT_CHANGED_EVENT) return QHAmplitude.trackEvent(eventType, payload);

  // Amplitude knows these events by their own names.
  const { appName, formName, fieldName, fieldValue, additionalData, mobileDetailsHeader, ...rest } =
    payload as LegacyProps;
  // A form event with formName "signup" and appName "web" is sent as "signup:web", without the
  // fields taken out above. The device fields survive the loss of mobileDetailsHeader because the
  // payload also holds them at its top level.
  return QHAmplitude.trackEvent(`${formName}:${appName}`, rest);
};

const send = async (eventType: string, eventProps: LegacyProps, occurredAt: number) => {
  // Must come before getGlobalProps, which reads the id of the page view.
  if (!getPageviewId()) startPageView();
  const globalProps = getGlobalProps(await QHApp.getCurrentUtmData(), occurredAt);
  const userProps = { cookieId: getDeviceId(), browserSessionId };
  // Fields of the event win over those of the member, the page and the user, except
  // userProperties, which comes last.
  const props = {
    ...getMemberProps(),
    ...globalProps,
    ...userProps,
    ...eventProps,
    userProperties: userProps,
  };
  const tellTool = (status: TapirLegacyAnalyticStatus) => logLegacyAnalyticEventToTapir(eventType, props, status);
  try {
    // The log gets the groups of props apart and without those of the member. One failed delivery
    // rejects the whole, though the other isn't stopped, so ERROR doesn't mean that neither
    // arrived.
    await Promise.all([
      sendToAmplitude(eventType, props),
      writeActivityLog({ eventType, eventProps, globalProps, userProps }),
    ]);
  } catch (error) {
    tellTool(TapirLegacyAnalyticStatusType.ERROR);
    // Passed on so that trackLegacyEvent can log it.
    throw error;
  }
  tellTool(TapirLegacyAnalyticStatusType.SUCCESS);
};

/** Tells Amplitude of an event, with what we know of the member, the page and the device. Never fails its caller. */
export const trackLegacyEvent = (eventType: string, eventProps: LegacyProps, occurredAt = Date.now()) => {
  // occurredAt is set when the caller calls, so the wait for the UTM data in send doesn't move the
  // timestamp.
  send(eventType, eventProps, occurredAt).catch((error) =>
    logger.debug('could not report analytics event', eventType, error),
  );
};
