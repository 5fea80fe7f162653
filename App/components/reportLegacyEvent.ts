import type { AmplitudeEventConfig, LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';

type Events = typeof LEGACY_AMPLITUDE_EVENT_CONFIGS;

/**
 * Tracks the event that `pick` takes from the tree of legacy events. Analytics knows nearly the whole app: the first
 * event loads it, not every picture and button.
 */
export const reportLegacyEvent = (pick: (events: Events) => AmplitudeEventConfig, eventProps?: object) => {
  const events: typeof import('@/analytics/events') = require('@/analytics/events');
  const legacyAnalytics: typeof import('@/analytics/legacy') = require('@/analytics/legacy');
  legacyAnalytics.trackLegacyAmplitudeEvent(pick(events.LEGACY_AMPLITUDE_EVENT_CONFIGS), eventProps);
};
