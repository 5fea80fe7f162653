import { createNamedLogger } from '@/boot/logging';
import { isRecord } from '@/boot/readPath';
import { IS_AVAILABLE } from '../availability';
import { deepClean } from './clean';
import type { ModuleConfiguration } from './moduleConfiguration';

/** Makes of a message's data what is sent, when it is sent. */
type Processor<Data> = (data: Data) => unknown;

interface QueuedMessage {
  name: string;
  getData: () => unknown;
}

const MOST_QUEUED = 250;
const RETRY_DELAY = 1000;

const logger = createNamedLogger('Tapir/websocket');

let configuration: ModuleConfiguration = { features: {} };
let socket: WebSocket | undefined;
let retryTimer: ReturnType<typeof setTimeout> | undefined;
/** The oldest comes first. */
const queue: QueuedMessage[] = [];

const listeners = new Map<string, Set<(data: unknown) => void>>();

/** Calls its listeners with the data of each message from the tool, by the message's name. */
const messageEmitter = {
  addListener(name: string, listener: (data: unknown) => void) {
    const named = listeners.get(name) ?? new Set();
    listeners.set(name, named.add(listener));
    return { remove: () => void named.delete(listener) };
  },
};

const receive = (text: unknown) => {
  try {
    const message: unknown = JSON.parse(String(text));
    if (!isRecord(message)) return;
    for (const listener of listeners.get(String(message.name)) ?? []) listener(message.data);
  } catch (error) {
    logger.debug('a message from the tool was dropped', error);
  }
};

const isOpen = () => socket?.readyState === WebSocket.OPEN;

/** A message leaves the queue as it is sent, so that after a lost connection the next one goes on where this one ended. */
const flush = () => {
  while (isOpen() && queue.length > 0) {
    const [{ name, getData }] = queue.splice(0, 1);
    socket?.send(JSON.stringify({ name, data: getData(), sessionId: configuration.sessionId }));
  }
};

const connect = () => {
  const { hostname, deviceId } = configuration;
  const opened = new WebSocket(`ws://${hostname}?type=javascript&deviceId=${deviceId}`);
  socket = opened;
  opened.onopen = () => {
    logger.debug('websocket connected');
    flush();
  };
  opened.onmessage = ({ data }) => receive(data);
  // The connection closes next, and is tried again.
  opened.onerror = () => {};
  opened.onclose = () => {
    if (socket === opened) retryTimer = setTimeout(connect, RETRY_DELAY);
  };
};

const disconnect = () => {
  const closed = socket;
  socket = undefined;
  clearTimeout(retryTimer);
  closed?.close();
};

/** The connection to the tool. It comes back by itself; until then the newest messages wait. */
export const webSocket = {
  messageEmitter,
  setConfiguration(next: ModuleConfiguration) {
    configuration = next;
    disconnect();
    if (!IS_AVAILABLE || !configuration.enabled || !configuration.hostname) return;
    logger.debug('websocket enabled. connecting!', configuration);
    try {
      connect();
    } catch (error) {
      logger.warn('this is no host to connect to', error);
    }
  },
  sendMessage<Data>(name: string, data: Data, processor: Processor<Data> = (value) => deepClean(value)) {
    queue.push({ name, getData: () => processor(data) });
    flush();
    if (queue.length > MOST_QUEUED) queue.shift();
  },
};
