import { createNamedLogger } from '@/boot/logging';
import { readNumber, readPath, readText } from '@/boot/readPath';
import { ANALYTICS_EVENT_BATCH_COUNT, ANALYTICS_WREN_EXCHANGE_ID } from '@/constants/analytics';
import { getApolloClient } from '@/graphql/client';
import { PublishWrenMessagesDocument } from '@/graphql/generated/operations';
import type { AnalyticsEvent } from './createAnalytics';
import type { PersistedEventQueue } from './createEventQueue';

const logger = createNamedLogger('@analytics/error-handlers');

/** The server took the request and says of each message how it went. @public */
export const isMultiStatusError = (error: unknown) =>
  readText(error, 'graphQLErrors.0.extensions.code') === 'MULTI_STATUS_ERROR';

/** Tells the queue, event by event, which to send again. */
const reportFailure = (queue: PersistedEventQueue, error: unknown, events: readonly AnalyticsEvent[]) => {
  if (!isMultiStatusError(error)) {
    const answered = readNumber(error, 'networkError.statusCode') ?? 0;
    // A good status came with something else, such as a hotel's login page: nobody has taken them.
    const status = answered < 400 ? 0 : answered;
    logger.warn(`${events.length} events were not published`, status, error);
    for (const event of events) queue.onEventPublishFailed(event, { extensions: { response: { status } } });
    return;
  }
  const errorOf = (index: number) => readPath(error, `graphQLErrors.0.extensions.results.${index}.error`);
  const outcomes = events.map((event, index) => ({ event, error: errorOf(index) }));
  for (const { event } of outcomes.filter((outcome) => !outcome.error)) queue.onEventPublishSucceeded(event);
  for (const { event, error } of outcomes.filter((outcome) => outcome.error)) queue.onEventPublishFailed(event, error);
};

/** Sends events to the analytics pipeline, a few at a time, and tells their queue how it went. */
export const publishEvents = async (queue: PersistedEventQueue, events: readonly AnalyticsEvent[]) => {
  const chunkCount = Math.ceil(events.length / ANALYTICS_EVENT_BATCH_COUNT);
  if (chunkCount > 1) {
    logger.info(`splitting ${events.length} events into ${chunkCount} batches of ${ANALYTICS_EVENT_BATCH_COUNT}`);
  }
  for (let start = 0; start < events.length; start += ANALYTICS_EVENT_BATCH_COUNT) {
    const chunk = events.slice(start, start + ANALYTICS_EVENT_BATCH_COUNT);
    const messages = chunk.map(({ eventType, payload }) => ({
      exchangeId: ANALYTICS_WREN_EXCHANGE_ID,
      type: eventType,
      payload,
    }));
    try {
      await getApolloClient().mutate({
        mutation: PublishWrenMessagesDocument,
        variables: { messages },
        fetchPolicy: 'no-cache',
      });
      for (const event of chunk) queue.onEventPublishSucceeded(event);
    } catch (error) {
      reportFailure(queue, error, chunk);
    }
  }
};
