import { mergeDeep } from '@/boot/mergeDeep';
import { getAncestry } from './eventTypes';

export type Payload = Record<string, unknown>;

export interface AnalyticsEvent {
  eventType: string;
  payload: Payload;
}

/** What an analytics object remembers while the app runs. */
export interface AnalyticsState {
  /** The number of the next event. */
  event_seqno?: number;
  /** Stands for the screen that the member looks at. */
  navigation_id?: string;
  pending_navigation_source_impression_id?: string | null;
  pending_navigation_source_tracking_code?: string | null;
  /** Of a web page: its own events are being tracked. */
  __browserEventsAttached?: boolean;
}

/** Adds fields to the payload of every event that is of a type, or of a kind of that type. */
interface PayloadDecorator {
  eventType: string;
  /** When the event is tracked. */
  onCapture(payload: Payload): object | Promise<object>;
  /** When it is sent, which may be days later. */
  onTransport?(payload: Payload): object;
}

/** Keeps events until they are sent. It learns from the transport how that went. */
interface EventQueue {
  enqueue(event: AnalyticsEvent): Promise<unknown>;
  /** Gives the oldest events. Their payloads must stay the same objects: the queue knows them by these. */
  dequeue(count: number): Promise<AnalyticsEvent[]>;
  /** All that wait, also those that came back because nobody took them. */
  toArray(): Promise<readonly AnalyticsEvent[]>;
}

export interface EngineOptions {
  enabled: boolean;
  eventPayloadDecorators: readonly PayloadDecorator[];
  batchQueue: EventQueue;
  /** The most events that are sent together. */
  batchSize: number;
  /** Milliseconds that a batch waits for more events. */
  batchDelay: number;
  /** False while nothing can be sent: events then wait for a `flush`. */
  isOnline(): boolean;
  transport(events: AnalyticsEvent[]): Promise<unknown>;
  onTransportResults(results: unknown): void;
  onError(error: unknown): void;
  state: AnalyticsState;
}

const FIRST_PAUSE_MS = 4000;
const LONGEST_PAUSE_MS = 512_000;

/** The payload stays the same object: queues know events by it. A field that becomes `undefined` is not sent. */
const addFields = (payload: Payload, fields?: object) => Object.assign(payload, mergeDeep(payload, { ...fields }));

/** Collects events and sends them in batches, one after the other. Nothing here ever fails its caller. */
export const createAnalytics = (options: EngineOptions) => {
  const { enabled, eventPayloadDecorators, batchQueue, batchSize, batchDelay, state, onError } = options;

  const decoratorsOf = (eventType: string) => {
    const ancestry = getAncestry(eventType);
    return eventPayloadDecorators.filter((decorator) => ancestry.includes(decorator.eventType));
  };

  /** On its way; the next one waits for its end. */
  let batch: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** When what waits is to be sent. Only new events set it, and batches that left some behind. */
  let dueAt: number | undefined;
  let pause = 0;
  let pausedUntil = 0;

  const sendLater = () => {
    dueAt ??= Date.now() + batchDelay;
    if (batch) return;
    clearTimeout(timer);
    const send = () => options.isOnline() && flush();
    timer = setTimeout(send, Math.max(0, dueAt - Date.now(), pausedUntil - Date.now()));
  };

  /** A service that is down is left alone, longer each time. */
  const takePause = () => {
    pause = Math.min(2 * pause || FIRST_PAUSE_MS, LONGEST_PAUSE_MS);
    pausedUntil = Date.now() + pause;
  };

  const sendBatch = async () => {
    try {
      const events = await batchQueue.dequeue(batchSize);
      if (events.length === 0) return;
      for (const { eventType, payload } of events) {
        for (const { onTransport } of decoratorsOf(eventType)) addFields(payload, onTransport?.(payload));
      }
      options.onTransportResults(await options.transport(events));
      const waiting = new Set((await batchQueue.toArray()).map(({ payload }) => payload));
      if (events.every(({ payload }) => waiting.has(payload))) return takePause();
      pause = 0;
      // There may be more.
      if (events.length === batchSize) dueAt ??= Date.now() + batchDelay;
    } catch (error) {
      onError(error);
      takePause();
    }
  };

  /** Sends what waits, without delay or as soon as the batch on its way has ended. */
  const flush = async () => {
    if (!enabled) return;
    if (batch) {
      dueAt = Date.now();
    } else {
      clearTimeout(timer);
      dueAt = undefined;
      batch = sendBatch();
      batch.then(() => {
        batch = undefined;
        if (dueAt) sendLater();
      });
    }
    await batch;
  };

  /** Resolves when the event is in the queue. */
  const track = async (eventType: string, payload: Payload = {}) => {
    if (!enabled) return;
    try {
      // All are asked at once, so that an event belongs to the screen on which it happened.
      const fields = await Promise.all(decoratorsOf(eventType).map(({ onCapture }) => onCapture(payload)));
      for (const added of fields) addFields(payload, added);
      await batchQueue.enqueue({ eventType, payload });
      sendLater();
    } catch (error) {
      onError(error);
    }
  };

  return {
    track,
    flush,
    getState: <Key extends keyof AnalyticsState>(key: Key) => state[key],
    setState: <Key extends keyof AnalyticsState>(key: Key, value: AnalyticsState[Key]) => {
      state[key] = value;
    },
  };
};

export type AnalyticsEngine = ReturnType<typeof createAnalytics>;
