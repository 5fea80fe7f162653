/*
 * Describes events that belong to no single feature, such as toasts, loaders, requests and deep
 * links. A timed request reports REQUEST_START and then success or failure; actionName and
 * requestStartTime occur in all three, so an outcome can be matched to its start. A toast's
 * message is a free string when it appears but one of TOAST_TYPE when it leaves, so for toasts of
 * the launch the two may differ. The device facts are optional booleans except
 * isDeviceIdentifierPresent, so a fact left out is distinct from one reported as false.
 * REQUEST_ERROR_DETAILS is spread last and would win over an equal key.
 */
import { ALERT_TYPE } from '@/constants/alerts';
import { MORE_SCREEN_ITEM_TYPES } from '@/constants/screens';
import { TOAST_SEVERITY, TOAST_TYPE } from '@/constants/toasts';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import type { DeepLinkErrorType } from '@/deeplinks';
import { each, event, optional, required } from '../defineEvent';
import { REQUEST_ERROR_DETAILS } from '../requestErrorDetails';

/**
 * Lists the values by hand because DeepLinkErrorType is imported as a type only and is gone at run
 * time, while the errorType field needs real values to list. The annotation makes the compiler
 * refuse an entry that the type does not allow, but not notice one that is absent: a new error
 * type added in the deep link code still compiles with this list as it was, so both have to be
 * changed together. FOLLOWED_DEEP_LINK takes the list as optional, so a link that led somewhere
 * has no errorType at all; "unknown" is an error like the others and does not mean success.
 */
const DEEP_LINK_ERRORS: DeepLinkErrorType[] = [
  'blocklisted',
  'invalid_props',
  'ineligible',
  'unknown',
  'unsupported_path',
];

/** Events of no feature. They stand at the top of the tree. */
export const GLOBAL_EVENTS = {
  VIEWED_USER_MESSAGE: event('A toast appeared. The message is its type, for those of the launch also its text', {
    severity: required(TOAST_SEVERITY),
    message: required('string'),
    timestamp: required('number'),
    priority: optional('number'),
  }),
  DISMISSED_USER_MESSAGE: event('A toast went away, and how', {
    severity: required(TOAST_SEVERITY),
    message: required(TOAST_TYPE),
    timestamp: required('number'),
    priority: required('number'),
    dismissType: required(['normal', 'button', 'programmatic', 'canceled']),
  }),
  VIEW_TOOLTIP: event('Opened a tooltip', { tooltipType: optional(TOOLTIP_TYPES), tooltipSubtype: optional('string') }),
  VIEWED_ALERT: event('An alert opened', { title: required(ALERT_TYPE) }),
  GLOBAL_LOADER: {
    SHOW: event('The loader covered the app'),
    HIDE: event('The loader went away', { dismissedManually: required('boolean'), duration: optional('number') }),
  },
  REQUEST_START: event('Sent one of the requests that we time', {
    actionName: required('string'),
    requestStartTime: required('number'),
  }),
  REQUEST_SUCCESS: event('One of the requests that we time went well', {
    actionName: required('string'),
    requestDuration: required('number'),
    requestStartTime: required('number'),
  }),
  REQUEST_ERROR: event('A request failed', {
    actionName: required('string'),
    requestDuration: required('number'),
    requestStartTime: required('number'),
    retries: optional('number'),
    retryConfigured: optional('boolean'),
    isRecoverable: required('boolean'),
    ...REQUEST_ERROR_DETAILS,
  }),
  GENERIC_ERROR: event('An error without an event of its own', { message: required('string') }),
  APOLLO_REQUEST_ERROR: event('A GraphQL request failed', {
    operationName: required('string'),
    errorCode: required('string'),
    requestId: required('string'),
  }),
  FACT_EVALUATION_ERROR: event('The fact service could not tell a fact', {
    factName: required('string'),
    errorMessage: required('string'),
  }),
  MORE_SCREEN_ITEM_PRESSED: event('Chose an item of the More screen', {
    itemType: required(MORE_SCREEN_ITEM_TYPES),
    itemIndex: required('number'),
  }),
  VIEWED_LOADABLE_SCREEN_ERROR: event('A screen could not load what it shows', {
    componentName: optional('string'),
    segmentKey: optional('string'),
  }),
  IMAGE_LOAD: {
    SUCCESS: event('A picture arrived', { uri: required('string'), durationMs: optional('number') }),
    FAILURE: event('A picture did not arrive', {
      uri: required('string'),
      durationMs: optional('number'),
      isOffline: required('boolean'),
    }),
  },
  FOLLOWED_DEEP_LINK: event('Followed a link into the app; with an error type when it led nowhere', {
    deepLink: required('string'),
    errorType: optional(DEEP_LINK_ERRORS),
  }),
  MIGRATED_DEEP_LINK: event('Followed an old link, which we led to the new place', { originalUri: required('string') }),
  TRUSTEV_RETRIEVED_DEVICE_INFO: event('Which facts the fraud check could read of this device', {
    isDeviceIdentifierPresent: required('boolean'),
    ...each(
      optional('boolean'),
      'isNavigatorBuildIDAttributePresent',
      'isNavigatorPlatformAttributePresent',
      'isNavigatorAppCodeNameAttributePresent',
      'isNavigatorAppVersionAttributePresent',
      'isNavigatorProductAttributePresent',
      'isNavigatorProductSubAttributePresent',
      'isNavigatorVendorAttributePresent',
      'isNavigatorLanguageAttributePresent',
      'isNavigatorUserLanguageAttributePresent',
      'isNavigatorSystemLanguageAttributePresent',
      'isNavigatorDoNotTrackAttributePresent',
      'isNavigatorUserAgentAttributePresent',
      'isNavigatorAppNameAttributePresent',
      'isScreenWidthAttributePresent',
      'isScreenHeightAttributePresent',
      'isWindowDevicePixelRatioAttributePresent',
      'isFlashTimezoneOffsetAttributePresent',
      'isNavigatorCpuClassAttributePresent',
      'isScreenDeviceXdpiAttributePresent',
      'isScreenDeviceYdpiAttributePresent',
    ),
  }),
};
