import { readWhenUnlocked } from 'shell/readWhenUnlocked';
import { v4 as uuid } from 'uuid';
import { createNamedLogger } from '@/boot/logging';
import { QHCrypto } from '@/boot/native';
import { isRecord, readNumber, readPath } from '@/boot/readPath';
import {
  logAnalyticEventToTapir,
  type TapirAnalyticStatus,
  TapirAnalyticStatusType,
} from '@/devtools/tapir/logAnalyticEvents';
import type { AnalyticsEvent, Payload } from './createAnalytics';

interface QueuedEvent extends AnalyticsEvent {
  internalMetadata: {
    id: string;
    enqueueTimestamp: number;
    /** Begins at 1. */
    failureCount: number;
  };
}

const STORAGE_KEY = 'analytics_event_queue';
const MOST_EVENTS = 2098;
const LIFETIME_MS = 24 * 60 * 60 * 1000;
const WRITE_DELAY_MS = 500;

const logger = createNamedLogger('@analytics/PersistedEventQueue');
/** An error of analytics must not become an event itself. */
const UNTRACKED = { shouldTrackAnalytics: false };

/** An event that was to be sent knows its age. Kept for later, it needs its time again. */
const withTime = (payload: Payload): Payload => {
  const { frame } = payload;
  const age = readNumber(frame, 'event_occurred_msec_ago');
  if (!isRecord(frame) || age === undefined) return payload;
  const { event_occurred_msec_ago: _, ...rest } = frame;
  return { ...payload, frame: { ...rest, event_occurred_at: Date.now() - age } };
};

const isFresh = (stored: unknown): stored is QueuedEvent => {
  const enqueuedAt = readNumber(stored, 'internalMetadata.enqueueTimestamp');
  return enqueuedAt !== undefined && Date.now() - enqueuedAt < LIFETIME_MS && isRecord(readPath(stored, 'payload'));
};

const { PENDING, SENDING, SUCCESS, ERROR } = TapirAnalyticStatusType;

const tellTool = ({ internalMetadata, ...event }: QueuedEvent, status: TapirAnalyticStatus, error?: unknown) =>
  logAnalyticEventToTapir({ ...event, id: internalMetadata.id, error }, status);

/** Analytics events that wait to be sent. They survive a restart of the app, in the phone's encrypted store. */
export const createEventQueue = () => {
  /** The oldest comes first. */
  let pending: QueuedEvent[] = [];
  /** Handed out to be sent; nobody has said yet how that went. */
  let processing: QueuedEvent[] = [];
  let isHydrated = false;
  let writeTimer: ReturnType<typeof setTimeout> | undefined;

  const write = () => {
    if (!isHydrated) return;
    clearTimeout(writeTimer);
    writeTimer = setTimeout(() => {
      const events = [...processing, ...pending].map((event) => ({ ...event, payload: withTime(event.payload) }));
      QHCrypto.store(STORAGE_KEY, { queue: JSON.stringify(events) }).catch((error: unknown) =>
        logger.warn('the queue was not stored', error),
      );
    }, WRITE_DELAY_MS);
  };

  const hydrate = async () => {
    try {
      const { queue } = await readWhenUnlocked(() => QHCrypto.fetch(STORAGE_KEY));
      const stored: unknown = queue ? JSON.parse(queue) : [];
      if (Array.isArray(stored)) pending = [...stored.filter(isFresh), ...pending];
    } catch (error) {
      logger.warn('failed to hydrate from QHCrypto', error);
    }
    isHydrated = true;
    if (pending.length) write();
  };
  hydrate();

  /** The event that was handed out with this payload. */
  const takeBack = ({ eventType, payload }: AnalyticsEvent) => {
    const found = processing.find((event) => event.payload === payload);
    if (!found) logger.error('_removeEventFromProcessingSet failed to find event', { eventType }, UNTRACKED);
    processing = processing.filter((event) => event !== found);
    return found;
  };

  return {
    /** Gives how many events wait, or, when the queue is full, how many were dropped. */
    async enqueue(...events: AnalyticsEvent[]) {
      if (pending.length + processing.length >= MOST_EVENTS) {
        const details = { maxQueueCount: MOST_EVENTS, numEventsDiscarded: events.length };
        logger.error('maximum queue size exceeded', details, UNTRACKED);
        return events.length;
      }
      const queued = events.map(({ eventType, payload }) => ({
        eventType,
        payload: JSON.parse(JSON.stringify(payload)) as Payload,
        internalMetadata: { id: uuid(), enqueueTimestamp: Date.now(), failureCount: 1 },
      }));
      for (const event of queued) tellTool(event, PENDING);
      pending.push(...queued);
      write();
      return pending.length;
    },
    /** Hands out the oldest events, all without a count. Each must be reported with one of the two calls below. */
    async dequeue(count = 0): Promise<AnalyticsEvent[]> {
      if (!isHydrated) {
        logger.warn('dequeue called but we are not ready to serve events');
        return [];
      }
      const events = pending.splice(0, count || pending.length);
      for (const event of events) tellTool(event, SENDING);
      processing.push(...events);
      return events.map(({ eventType, payload }) => ({ eventType, payload }));
    },
    onEventPublishSucceeded(event: AnalyticsEvent) {
      const found = takeBack(event);
      if (found) tellTool(found, SUCCESS);
      write();
    },
    /** Without an answer, or when the server failed, the event is sent again; when it was refused, it is dropped. */
    onEventPublishFailed(event: AnalyticsEvent, error: unknown) {
      const found = takeBack(event);
      if (found) tellTool(found, ERROR, error);
      const status = readNumber(error, 'extensions.response.status') ?? -1;
      if (found && (status === 0 || status >= 500)) {
        found.internalMetadata.failureCount += 1;
        found.payload.frame = withTime(found.payload).frame;
        pending.unshift(found);
      } else if (found) {
        logger.warn('onEventPublishFailed detected a non-retriable failure, discarding', event.eventType, status);
      }
      write();
    },
    isEmpty: () => pending.length === 0,
    toArray: async () => [...pending],
    /** For the developer menu. */
    getDiagnosticData: () => ({
      type: 'persistedEventQueue',
      events: { pending: [...pending], processing: [...processing] },
    }),
  };
};

export type PersistedEventQueue = ReturnType<typeof createEventQueue>;
