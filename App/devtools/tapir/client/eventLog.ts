import { createNamedLogger } from '@/boot/logging';
import { deepClean, type Redactor } from './clean';
import { type ColorHint, type EVENT_TYPE, type EventLevel, WEBSOCKET_MESSAGE_TYPE } from './constants';
import type { ModuleConfiguration } from './moduleConfiguration';
import { webSocket } from './webSocket';

export interface TapirEvent {
  type: (typeof EVENT_TYPE)[keyof typeof EVENT_TYPE] | 'analytics';
  level: EventLevel;
  title?: string;
  colorHint?: ColorHint;
  data: unknown;
}

const logger = createNamedLogger('NativeModules/eventlog');

let isOn = false;
const redactors = new Map<string, Redactor>();

const prepare = (event: TapirEvent) => {
  try {
    return { ...(deepClean(event, redactors.get(event.type)) as TapirEvent), timestamp: Date.now() };
  } catch (error) {
    logger.warn(`QHTooling: failed to log event with type ${event.type}`, error);
    return undefined;
  }
};

/** What happened in the app, one message for each event. */
export const eventLog = {
  setConfiguration({ features }: ModuleConfiguration) {
    isOn = !!features.eventlog;
  },
  send(event: TapirEvent) {
    if (isOn) webSocket.sendMessage(WEBSOCKET_MESSAGE_TYPE.SEND_EVENT_LOG, event, prepare);
  },
  /** Hides more than secrets in events of this type; `null` ends that. */
  setRedactorForEventType(type: TapirEvent['type'], redactor: Redactor | null) {
    if (redactor) redactors.set(type, redactor);
    else redactors.delete(type);
  },
};
