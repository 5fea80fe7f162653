/*
 * Collects log records in memory and posts them as one batch, 200 ms after the first of them
 * arrives. A batch that fails goes back into the queue and waits for the next timer.
 */
import { environment } from '@/constants/environment';
import { ServiceSDK } from '@/sdk/http';

interface LogRecord {
  level: 'DEBUG' | 'INFO' | 'WARN' | 'ERROR';
  message: unknown;
  meta?: unknown;
}

const SEND_INTERVAL_MS = 200;
const MOST_RETRIES = 5;

/** Sends what web pages log to our log service, a few times a second at most. What can't be sent is dropped. */
const createLogPoster = () => {
  const service = ServiceSDK({ clientID: environment.CLIENT_ID });
  let messages: LogRecord[] = [];
  let retryCount = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const send = () => {
    timer = undefined;
    const batch = messages;
    messages = [];
    service.post(`${environment.BASE_URI ?? ''}/api/log`, batch, (error, response) => {
      const hasFailed = Boolean(error) || !response || response.statusCode >= 400;
      // If no other request overlaps, a batch is sent six times at most: once, then again while
      // retryCount goes from 1 to 5.
      if (!hasFailed || retryCount === MOST_RETRIES) {
        retryCount = 0;
        return;
      }
      retryCount += 1;
      // Older records go first, so the order survives a retry.
      messages = [...batch, ...messages];
      sendSoon();
    });
  };
  const sendSoon = () => {
    if (!timer) timer = setTimeout(send, SEND_INTERVAL_MS);
  };

  const at = (level: LogRecord['level']) => (message: unknown, meta?: unknown) => {
    messages.push({ level, message, meta });
    sendSoon();
  };
  return { debug: at('DEBUG'), info: at('INFO'), warn: at('WARN'), error: at('ERROR') };
};

export const logger = createLogPoster();
