import { createNamedLogger } from '@/boot/logging';
import { ANALYTICS_EVENT_NAME, ANALYTICS_PENDING_STATE } from '@/constants/analytics';
import type { AnalyticsEngine, Payload } from './createAnalytics';
import { getAncestry } from './eventTypes';

const { NSII, NSTC } = ANALYTICS_PENDING_STATE;

/** What can lead to a navigation: a pressed element, by the id of its impression, and a tracking code. */
const SOURCES = [
  { name: 'nsii', pendingKey: NSII, field: 'navigation_source_impression_id' },
  { name: 'nstc', pendingKey: NSTC, field: 'navigation_source_tracking_code' },
] as const;

const logger = createNamedLogger('@analytics/applyEventDecorations');

/** Tells a navigation what led to it. That counts for the very next screen only. */
export const applyEventDecorations = (
  analytics: Pick<AnalyticsEngine, 'getState' | 'setState'>,
  eventType: string,
  payload: Payload,
) => {
  const isNavigation = eventType === ANALYTICS_EVENT_NAME.USER_NAVIGATED;
  if (!isNavigation) {
    if (!getAncestry(eventType).includes(ANALYTICS_EVENT_NAME.TOPLEVEL_IMPRESSION)) return;
    logger.info(`'${eventType}' is a (subclass of) 'toplevel_impression'! resetting nsii and nstc`);
  }

  for (const { name, pendingKey, field } of SOURCES) {
    const pending = analytics.getState(pendingKey);
    if (isNavigation && pending && !payload[field]) {
      logger.info(`stamping ${name} onto 'user_navigated' event`, pending);
      payload[field] = pending;
    } else if (isNavigation) {
      logger.info(`not stamping ${name}! one already present in the event, or no last-recorded ${name} exists.`);
    }
    if (!pending) continue;
    logger.debug(`'user_navigated' processed. resetting ${name}`);
    analytics.setState(pendingKey, null);
  }
};
