import { LateReplyError } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { isRecord, readPath } from '@/boot/readPath';
import { showErrorToast, type ToastOptions } from './enqueueToast';

const logger = createNamedLogger('toasts/tellFailure');

/** What the member has read about each failure. */
const texts = new WeakMap<object, string>();

/** The GraphQL client wraps a failure anew for everyone who hears of it. */
const causesOf = (failure: unknown) =>
  [failure, readPath(failure, 'networkError'), readPath(failure, 'graphQLErrors.0')].filter((cause): cause is object =>
    isRecord(cause),
  );

/**
 * Tells the member that something failed, once, whoever notices it first: the client, the store or the form. What failed
 * only because its member has signed out is no news.
 */
export const tellFailure = (failure: unknown, messageText: string, options?: ToastOptions) => {
  const causes = causesOf(failure);
  if (causes.some((cause) => cause instanceof LateReplyError || texts.has(cause))) return;
  for (const cause of causes) texts.set(cause, messageText);
  showErrorToast(messageText, options);
};

/** Takes back what was told: it is outdated once the member tries again. */
export const withdrawFailure = (failure: unknown) => {
  const outdated = causesOf(failure).map((cause) => texts.get(cause));
  if (outdated.length === 0) return;
  Navigation.toast
    .dismissBy(({ messageText }) => outdated.includes(messageText))
    .catch((error) => logger.error('a toast was not dismissed', error));
};
