import { createNamedLogger } from '@/boot/logging';
import { ANALYTICS_EVENT_NAME, ANALYTICS_PENDING_STATE } from '@/constants/pipeline';
import type { AnalyticsEngine, Payload } from './createAnalytics';
import { getAncestry } from './eventTypes';

const { NSII, NSTC } = ANALYTICS_PENDING_STATE;

const logger = createNamedLogger('@analytics/applyEventDecorations');

/** Tells a navigation which element led to it. What was pressed counts for the very next screen only. */
export const applyEventDecorations = (
  analytics: Pick<AnalyticsEngine, 'getState' | 'setState'>,
  eventType: string,
  payload: Payload,
) => {
  const isNavigation = eventType === ANALYTICS_EVENT_NAME.USER_NAVIGATED;
  if (!isNavigation && !getAncestry(eventType).includes(ANALYTICS_EVENT_NAME.TOPLEVEL_IMPRESSION)) return;

  if (isNavigation) {
    payload.navigation_source_impression_id ||= analytics.getState(NSII) || undefined;
    payload.navigation_source_tracking_code ||= analytics.getState(NSTC) || undefined;
  }
  logger.debug(`'${eventType}' ends what led to this screen`);
  analytics.setState(NSII, null);
  analytics.setState(NSTC, null);
};
