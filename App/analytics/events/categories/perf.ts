/*
 * Declares the events that measure start-up, screen readiness and the session flow, and the one
 * for low memory. The start-up map stands apart from PERF because of its length and its notes on
 * single phases. For the session flow, each() gives one optional number rule to a list of names,
 * so a start that skips a state can leave its duration out. The measuring itself happens in the
 * callers.
 */
import { MEMORY_WARNING_SEVERITY } from '@/constants/phone';
import { each, event, optional, required } from '../defineEvent';

/**
 * A phase that did not run or cannot be measured should be left out where it is optional, since 0
 * would read as an instant phase. The two flags are required because fetching data or waiting for
 * an unlock changes what a long total means.
 */
const timeToInteraction = {
  totalDuration: required('number'),
  /** The sum of the phases: should come close to the total. */
  calculatedDuration: required('number'),
  wasUserDataFetched: required('boolean'),
  didUserUnlockApp: required('boolean'),
  /** Android only. */
  appInit: optional('number'),
  jsLoad: required('number'),
  packagesInit: required('number'),
  /** Android only. */
  modulesInit: optional('number'),
  csrfSessionInit: optional('number'),
  startupApolloQuery: optional('number'),
  accessTokenRefresh: optional('number'),
  /** Android only. */
  totalDurationWithoutAnimation: optional('number'),
};

/** How fast the app starts and shows its screens. Durations in milliseconds. */
export const PERF = {
  TIME_TO_INTERACTION: event("From the tap on the app's icon to the first usable screen", timeToInteraction),
  STARTUP_QUERY_RETRIEVED: event('The start-up data came, from the cache or the server', {
    shouldUseCache: required('boolean'),
    queryDurationSeconds: optional('number'),
  }),
  STARTUP_QUERY_MISSING_FIELDS: event('The cache lacked a field of the start-up data', {
    field: optional('string'),
  }),
  SCREEN_TIME_TO_INTERACTIVE: event("From a screen's appearance to its first use", {
    totalDuration: required('number'),
    currentSegmentKey: optional('string'),
  }),
  AUTH_FSM_TIME_TO_READY: event(
    'How long the session flow stayed in each state before the app was ready',
    each(
      optional('number'),
      'initializedDuration',
      'appBootstrapDuration',
      'localCleanupDuration',
      'sessionInactiveDuration',
      'pendingSessionVerificationDuration',
      'requireAppUnlockDuration',
      'unauthenticatedDuration',
      'authenticatedDuration',
      'readyDuration',
      'completeDuration',
      'totalDuration',
    ),
  ),
  MEMORY_WARNING: event('The phone runs low on memory', {
    severity: required(MEMORY_WARNING_SEVERITY),
    context: optional('string'),
  }),
};
