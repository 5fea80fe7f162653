/*
 * Describes batches of analytics events as lists of kinds and turns each kind into a tracked event
 * when a batch is sent. Keeping kinds instead of finished events means that ids are made at
 * sending time.
 */
import { analytics } from '@/analytics';
import { ALERT_TYPE } from '@/constants/alerts';

type EventKind = 'valid' | 'corrupted';

/** As `openAlert` reports a real alert. */
const createValidEvent = () => ({
  impression_id: analytics.uuid(),
  navigation_id: analytics.getState('navigation_id'),
  entity_name: 'native_alert',
  additional_attributes: { alert_type: ALERT_TYPE.DEV_MENU_SCROLL_DEMO_FAQ },
});

/**
 * Lacks the ids and the entity name of a valid event, and its alert type contains spaces.
 */
const createCorruptedEvent = () => ({
  additional_attributes: { alert_type: 'this is an invalid value because it has spaces' },
});

/**
 * The const assertion keeps each titleKey a literal, which a typed translation function can check,
 * while satisfies still checks the shape.
 */
export const EVENT_BATCHES = [
  { name: 'SingleValidEvent', titleKey: 'devMenuAnalyticsTestsSingleValidEvent', events: ['valid'] },
  { name: 'SingleCorruptedEvent', titleKey: 'devMenuAnalyticsTestsSingleCorruptedEvent', events: ['corrupted'] },
  {
    name: 'BatchAllValidEvents',
    titleKey: 'devMenuAnalyticsTestsBatchAllValidEvents',
    events: ['valid', 'valid', 'valid', 'valid', 'valid'],
  },
  {
    name: 'BatchSomeCorruptedEvents',
    titleKey: 'devMenuAnalyticsTestsBatchSomeCorruptedEvents',
    events: ['valid', 'valid', 'corrupted', 'corrupted', 'valid'],
  },
  {
    name: 'BatchAllCorruptedEvents',
    titleKey: 'devMenuAnalyticsTestsBatchAllCorruptedEvents',
    events: ['corrupted', 'corrupted', 'corrupted', 'corrupted', 'corrupted'],
  },
] as const satisfies { name: string; titleKey: string; events: EventKind[] }[];

export const trackTestEvents = (events: readonly EventKind[]) => {
  for (const kind of events) {
    // Runs once per kind, in order: the mixed batch gives five calls, with the third and fourth
    // corrupted. Each valid event gets an impression id of its own.
    analytics.track('alert_impression', kind === 'valid' ? createValidEvent() : createCorruptedEvent());
  }
};
