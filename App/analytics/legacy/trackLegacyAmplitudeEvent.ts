import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHCrashReporter } from '@/boot/native';
import { APP_NAME, LEGACY_AMPLITUDE_EVENT_CATEGORIES, LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';
import { ACTIVATABLE_FEATURES } from '@/constants/featureActivation';
import { ROUTE_PREFIXES } from '@/constants/routes';
import type { AmplitudeEventConfig } from '../events';
import { optional, required } from '../events/defineEvent';
import { checkProps } from './checkProps';
import { readMemoryUsage } from './memoryUsage';
import { type LegacyProps, trackLegacyEvent } from './trackLegacyEvent';

const logger = createNamedLogger('legacy-analytics-utils');
/** An error of tracking must not be tracked in turn. */
const UNTRACKED = { shouldTrackAnalytics: false };

/** What every event says, whatever it is. */
const UNIVERSAL_PROPS = {
  currentRoute: required('string'),
  previousRoute: optional('string'),
  feature: optional(ACTIVATABLE_FEATURES),
  msSinceAppLaunch: optional('number'),
  totalSystemMemoryMb: required('number'),
  usedNativeMemoryMb: required('number'),
  usedManagedMemoryMb: optional('number'),
};

/** Requests belong to no feature, wherever they are made. */
const REQUEST_EVENTS = ['APOLLO_REQUEST_ERROR', 'REQUEST_START', 'REQUEST_SUCCESS', 'REQUEST_ERROR'];
const REWARDS_ROUTES: readonly string[] = [ROUTE_PREFIXES.CLO, ROUTE_PREFIXES.REWARDS];

const getFeature = (nodePath: string, currentRoute: string) => {
  if (REQUEST_EVENTS.includes(nodePath)) return undefined;
  const [category] = nodePath.split('.');
  if (category === LEGACY_AMPLITUDE_EVENT_CATEGORIES.CASH_DASH) return ACTIVATABLE_FEATURES.SPENDING;
  // These say it themselves, by a name that isn't in the list.
  if (category === LEGACY_AMPLITUDE_EVENT_CATEGORIES.CREDIT_SCORE) return undefined;
  return REWARDS_ROUTES.includes(currentRoute.split('/')[0]) ? ACTIVATABLE_FEATURES.CLO : undefined;
};

/** The fields of a form event. All others are sent a second time, as a text. */
const FORM_FIELDS = ['formName', 'fieldName', 'fieldValue', 'inputType', 'action', 'appName', 'impressionId'];

export const trackLegacyFormInputChanged = (formInput: LegacyProps) => {
  const others = Object.entries(formInput).filter(([name]) => !FORM_FIELDS.includes(name));
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.FORM_INPUT_CHANGED_EVENT, {
    ...formInput,
    appName: APP_NAME,
    additionalData: others.length ? JSON.stringify(Object.fromEntries(others)) : undefined,
  });
  QHCrashReporter.leaveBreadcrumb('event', { type: 'log', ...formInput });
};

const track = async ({ eventName, eventPropConfigs, nodePath }: AmplitudeEventConfig, eventProps: LegacyProps) => {
  const known = { ...UNIVERSAL_PROPS, ...eventPropConfigs };
  const props = Object.fromEntries(Object.entries(eventProps).filter(([name]) => Object.hasOwn(known, name)));
  checkProps(props, eventPropConfigs, eventName);

  // Read before the wait: the event belongs to the screen on which it happened.
  const { navigation, appStatus } = getStore().getState();
  const { currentRoute, previousRoute } = navigation;
  const { appLaunchedDate } = appStatus;
  const universalProps = {
    currentRoute,
    previousRoute,
    feature: getFeature(nodePath, currentRoute),
    msSinceAppLaunch: appLaunchedDate ? Date.now() - appLaunchedDate.getTime() : undefined,
    ...(await readMemoryUsage()),
  };
  checkProps(universalProps, UNIVERSAL_PROPS, eventName);
  // Every event of the tree travels as the change of a form field that bears its name.
  trackLegacyFormInputChanged({ formName: eventName, fieldName: eventName, ...universalProps, ...props });
};

/**
 * Tracks a leaf of `LEGACY_AMPLITUDE_EVENT_CONFIGS`. Properties that the event doesn't have are left out, and a warning
 * tells of those that look wrong. Never fails its caller.
 */
export const trackLegacyAmplitudeEvent = (event: AmplitudeEventConfig, eventProps: object = {}) => {
  // The phone names events by their path, which may lead anywhere.
  if (typeof event?.eventName !== 'string') {
    logger.error('Invalid Amplitude event config (missing eventName)', { event }, UNTRACKED);
  } else if (event.nodePath.startsWith(LEGACY_AMPLITUDE_EVENT_CATEGORIES.DWH)) {
    logger.error(
      'Attempted to track a DWH event via trackLegacyAmplitudeEvent instead of its dedicated track function',
      { event: event.eventName },
      UNTRACKED,
    );
  } else {
    track(event, eventProps as LegacyProps).catch((error) =>
      logger.error(`${event.eventName} was not tracked`, error, UNTRACKED),
    );
  }
};
