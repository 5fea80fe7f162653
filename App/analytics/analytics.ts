import { onAppStateChange } from 'shell/appState';
import { onNetworkChange } from 'shell/network';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { parseNetInfoData } from '@/boot/parseNetInfoData';
import { ANALYTICS_EVENT_BATCH_INTERVAL_MS, ANALYTICS_PENDING_STATE } from '@/constants/analytics';
import { NETWORK_STATUS } from '@/constants/network';
import { apiConfig } from '@/sdk/apiConfig';
import { getCookies, getDeviceId } from '@/sdk/cookies';
import { applyEventDecorations } from './applyEventDecorations';
import type { Payload } from './createAnalytics';
import { createEventQueue } from './createEventQueue';
import { createQuillhavenAnalytics } from './createQuillhavenAnalytics';
import type { EventArguments } from './eventFields';
import { publishEvents } from './publishEvents';

const logger = createNamedLogger('@analytics/index');

export const eventQueue = createEventQueue();

const getAppStatus = () => getStore().getState().appStatus;

const pipeline = createQuillhavenAnalytics({
  appConfig: apiConfig,
  batchDelay: ANALYTICS_EVENT_BATCH_INTERVAL_MS,
  batchQueue: eventQueue,
  getCookies,
  getDeviceId,
  getNetworkConnectionType: () => getAppStatus().networkConnectionType ?? null,
  isOnline: () => getAppStatus().networkStatus !== NETWORK_STATUS.OFFLINE,
  transport: (events) => publishEvents(eventQueue, events),
  onError: (error) =>
    logger.error('An error occurred while publishing an analytics event', error, { shouldTrackAnalytics: false }),
});

/** Tells our back end what the member sees and does. Tracking never fails and needs no `catch`. */
export const analytics = {
  ...pipeline,
  /** Resolves when the event is in the queue. `eventTypes.ts` lists the types, `eventFields.ts` what they say. */
  async track<Type extends string>(eventType: Type, ...[fields]: EventArguments<Type>) {
    // Callers may hand over a shared record, which must not keep the ids of this event.
    const own: Payload = { ...fields };
    applyEventDecorations(pipeline, eventType, own);
    await pipeline.track(eventType, own);
  },
  /** The impression of the element that the member just pressed, for the screen that comes next. */
  setPendingNavigationSourceImpressionId(id: string | undefined) {
    logger.debug('setting last-recorded nsii to', id);
    pipeline.setState(ANALYTICS_PENDING_STATE.NSII, id);
  },
  setPendingNavigationSourceTrackingCode(code: string) {
    logger.debug('setting last-recorded nstc to', code);
    pipeline.setState(ANALYTICS_PENDING_STATE.NSTC, code);
  },
};

onNetworkChange((report) => {
  if (parseNetInfoData(report).networkStatus === NETWORK_STATUS.ONLINE && !eventQueue.isEmpty()) analytics.flush();
});

onAppStateChange((state) => {
  if (state === 'background') return;
  const eventType = state === 'active' ? 'app_made_active' : 'app_made_inactive';
  analytics.track(eventType, { navigation_id: analytics.getState('navigation_id') });
});
