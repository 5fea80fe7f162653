import { causesOf, isLookedAfter, outcomeOf } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { t } from '@/i18n';
import { getIsOffline } from '@/store/selectors/appStatus';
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
  const outcome = outcomeOf(failure);
  if (outcome === 'late' || causes.some((cause) => texts.has(cause))) return;
  const isOffline = outcome !== 'refused' && getIsOffline(getStore().getState());
  const text = isOffline ? t('errorMessageNetworkOffline') : messageText;
  for (const cause of causes) texts.set(cause, text);
  // A kind of its own has the queue's own rank.
  if (options?.type) enqueueToastWithAnalyticsTracking({ visibleInModals: true, ...options, messageText: text });
  else showErrorToast(text, options);
};

/** For words that suit any failure: whoever sent the request may have better ones, or find that it was done after all. */
export const tellFailureUnlessTold = (...failure: Parameters<typeof tellFailure>) => {
  setTimeout(() => {
    if (!isLookedAfter(failure[0])) tellFailure(...failure);
  });
};

/** Takes back what was told: it is outdated once the member tries again. */
export const withdrawFailure = (failure: unknown) => {
  const outdated = causesOf(failure).map((cause) => texts.get(cause));
  if (outdated.length === 0) return;
  Navigation.toast
    .dismissBy(({ messageText }) => outdated.includes(messageText))
    .catch((error) => logger.error('a toast was not dismissed', error));
};
