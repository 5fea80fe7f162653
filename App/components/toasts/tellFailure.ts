import { causesOf, outcomeOf } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { enqueueToastWithAnalyticsTracking, showErrorToast, type ToastOptions } from './enqueueToast';

const logger = createNamedLogger('toasts/tellFailure');

/** What the member has read about each failure. */
const texts = new WeakMap<object, string>();

/**
 * Tells the member that something failed, once, whoever notices it first: the client, the store or the form. What failed
 * only because its member has signed out is no news.
 */
export const tellFailure = (failure: unknown, messageText: string, options?: ToastOptions) => {
  const causes = causesOf(failure);
  if (outcomeOf(failure) === 'late' || causes.some((cause) => texts.has(cause))) return;
  for (const cause of causes) texts.set(cause, messageText);
  // A kind of its own has the queue's own rank.
  if (options?.type) enqueueToastWithAnalyticsTracking({ visibleInModals: true, ...options, messageText });
  else showErrorToast(messageText, options);
};

/** Takes back what was told: it is outdated once the member tries again. */
export const withdrawFailure = (failure: unknown) => {
  const outdated = causesOf(failure).map((cause) => texts.get(cause));
  if (outdated.length === 0) return;
  Navigation.toast
    .dismissBy(({ messageText }) => outdated.includes(messageText))
    .catch((error) => logger.error('a toast was not dismissed', error));
};
