/*
 * Connects the native core module with analytics. Native events arrive at one listener, which
 * sends them on as traffic source data, warehouse events, start-up timings or legacy events.
 * Module state holds the script's timings, the last traffic source and the events that wait for a
 * navigation id. Start-up registers the listener, timings are injected before the start-up event
 * comes, and the queue is flushed once the id exists.
 */
import isEqual from 'fast-deep-equal';
import { QHCore as native, type PushUserProperties } from 'shell/modules/QHCore';
import { type NativeAnalyticsEvent, onNativeEvent } from 'shell/nativeEvents';
import type { AmplitudeEventConfig } from '@/analytics/events';
import { readPath } from '@/boot/readPath';
import { getUpperLayers } from '@/boot/upperLayers';
import { LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';
import { environment } from '@/constants/environment';
import { createNamedLogger } from '../logging';

const logger = createNamedLogger('NativeModules/QHCore');

type Properties = Record<string, unknown>;

/** Start-up timings of the script, in milliseconds; the phone adds its own. */
interface TimeToInteract {
  accessTokenRefresh?: number;
  csrfSessionInit?: number;
  startupApolloQuery?: number;
  wasUserDataFetched?: boolean;
}

let timeToInteract: TimeToInteract = { wasUserDataFetched: false };
/**
 * Empty at first, so it differs from any payload, which has four keys.
 */
let lastUtmPayload: Properties = {};
let eventsWithoutNavigationId: { eventName: string; payload: Properties }[] = [];

/**
 * Doesn't wait for the result. A failure is logged as a plain warning, which is printed but not
 * reported; without upper layers the event is dropped.
 */
const track = (eventName: string, payload: Properties) => {
  getUpperLayers()
    ?.analytics.track(eventName, payload)
    .catch((error: unknown) => logger.warn(`tracking ${eventName} failed`, error));
};

const getNavigationId = () => getUpperLayers()?.analytics.getState('navigation_id');

const reportUtmData = ({ utmCampaign, utmContent, utmMedium, utmSource }: Properties) => {
  // Data without a single value is no source, and it leaves the last one remembered: if A, then
  // nothing, then A again arrives, the second A is still a duplicate.
  if (!utmCampaign && !utmContent && !utmMedium && !utmSource) return;
  const payload = {
    utm_campaign: utmCampaign,
    utm_content: utmContent,
    utm_medium: utmMedium,
    utm_source: utmSource,
  };
  if (isEqual(payload, lastUtmPayload)) {
    logger.info('received UTM data, but it matches what we already reported. discarding.');
    return;
  }
  logger.info('received new UTM data');
  // Remembered before the event is sent or queued, so the same data arriving while the first event
  // waits isn't queued again.
  lastUtmPayload = payload;

  const eventName = 'traffic_source_identified';
  const navigationId = getNavigationId();
  // The id becomes part of the event, so without one the event has to wait for the flush.
  if (navigationId) {
    logger.info('reporting new UTM data immediately');
    track(eventName, { ...payload, navigation_id: navigationId });
  } else {
    logger.info('navigation_id not ready, deferring new UTM data event');
    eventsWithoutNavigationId.push({ eventName, payload });
  }
};

/**
 * The four phases that default to 0 are not among the timings the script injects; the other values
 * stay undefined when nobody measured them.
 */
const trackBecameInteractive = (timings: Properties) =>
  track('app_became_interactive', {
    additional_attributes: {
      access_token_refresh: timings.accessTokenRefresh,
      app_init: timings.appInit ?? 0,
      calculated_duration: timings.calculatedDuration,
      csrf_session_init: timings.csrfSessionInit,
      did_user_unlock_app: timings.didUserUnlockApp,
      js_load: timings.jsLoad ?? 0,
      modules_init: timings.modulesInit ?? 0,
      packages_init: timings.packagesInit ?? 0,
      startup_query_duration: timings.startupApolloQuery,
      total_duration_without_animation: timings.totalDurationWithoutAnimation,
      total_duration: timings.totalDuration,
      was_user_data_fetched: timings.wasUserDataFetched,
    },
  });

/** One event may be tracked in all three ways: for the data warehouse, as a start-up time, and as a legacy event. */
const handleNativeEvent = ({ amplitudeEventPath, eventName = '', data = {}, timestamp }: NativeAnalyticsEvent) => {
  // Ends here, so such an event is neither sent to the warehouse nor looked up as a legacy event.
  if (eventName === 'UTM_DATA_RECEIVED_EVENT') return reportUtmData(data);

  if (eventName in LEGACY_DWH_EVENT_TYPES) {
    logger.log('sending native DWH event', eventName, data);
    // Warehouse events may carry traffic source fields too; for those without any, this call
    // returns at once.
    reportUtmData(data);
    getUpperLayers()?.trackLegacyEvent(eventName, data, timestamp);
  }

  if (!amplitudeEventPath) return;
  const isTimeToInteraction = amplitudeEventPath === 'PERF.TIME_TO_INTERACTION';
  // The script's timings are spread last and win over fields of the same name from the phone.
  const properties = isTimeToInteraction ? { ...data, ...timeToInteract } : data;
  // Comes before the lookup below, so the start is tracked even if the path has no legacy event.
  if (isTimeToInteraction) trackBecameInteractive(properties);

  const upper = getUpperLayers();
  const event = readPath(upper?.LEGACY_AMPLITUDE_EVENT_CONFIGS, amplitudeEventPath) as AmplitudeEventConfig | undefined;
  // Reached without an event when the path isn't in the table or the upper layers aren't provided
  // yet.
  if (!event) return;
  logger.log('sending native amplitude event', amplitudeEventPath, properties);
  upper?.trackLegacyAmplitudeEvent(event, properties);
};

export const QHCore = {
  BUILD_NUMBER: environment.BUILD_NUMBER || 'dev',
  /** Called once, at start-up. */
  registerNativeAnalyticsEventListener: () => {
    onNativeEvent('NATIVE_ANALYTICS_EVENT', handleNativeEvent);
  },
  /** Empty texts for what isn't known. */
  setUserInfo(userId: string, deviceId: string, emailAddress: string) {
    // Names the call only: logged values are printed and forwarded as they are, and these identify
    // the member.
    logger.info('setUserInfo');
    return native.setUserInfo(userId, deviceId, emailAddress);
  },
  setUserProperties: (properties: PushUserProperties) => native.setUserProperties(properties),
  writeLocalFeatureOverrides: (overrides: readonly unknown[]) => native.writeLocalFeatureOverrides(overrides),
  forceCrash: () => native.forceCrash(),
  /** Adds to what the next "app became interactive" event says about the start. */
  injectTimeToInteractEventProps: (properties: TimeToInteract) => {
    // Merged, so that each start-up step can add its own timing; a repeated key replaces the
    // earlier value.
    timeToInteract = { ...timeToInteract, ...properties };
  },
  flushQueuedAnalyticsEventsThatRequireNavigationId() {
    const events = eventsWithoutNavigationId;
    // Emptied before sending, so a second flush finds nothing to repeat.
    eventsWithoutNavigationId = [];
    // Call this only once the navigation id is set: the events go out with whatever it is now,
    // even undefined, and are not queued again.
    for (const { eventName, payload } of events) track(eventName, { ...payload, navigation_id: getNavigationId() });
  },
};
