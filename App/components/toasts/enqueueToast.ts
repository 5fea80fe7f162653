/*
 * Puts toasts in the native queue and reports to analytics when each one is shown and dismissed.
 * The info and error helpers fill in defaults and hand over to the tracking function, which wraps
 * the toast's two callbacks before queueing it. Nothing is reported at the time of queueing, only
 * from those callbacks.
 */
import { Navigation, type Toast } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { TOAST_DURATION, TOAST_PRIORITY, TOAST_SEVERITY, TOAST_TYPE } from '@/constants/toasts';

export type ToastType = (typeof TOAST_TYPE)[keyof typeof TOAST_TYPE];

export interface ToastMessage extends Toast {
  /** For analytics only; "info" when absent. */
  severity?: (typeof TOAST_SEVERITY)[keyof typeof TOAST_SEVERITY];
}

const logger = createNamedLogger('toast-utils');

/**
 * Typed as unknown so that includes accepts a type outside the list; the impression then reports
 * toast_type as undefined, while the legacy events carry the type unchanged.
 */
const TYPES: readonly unknown[] = Object.values(TOAST_TYPE);

/** Queues a toast, and tells analytics when the member sees it and when it goes. */
export const enqueueToastWithAnalyticsTracking = ({ severity = TOAST_SEVERITY.INFO, ...toast }: ToastMessage) => {
  const { type, priority = TOAST_PRIORITY.ACCOUNT_LINKING } = toast;
  const { VIEWED_USER_MESSAGE, DISMISSED_USER_MESSAGE } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
  // A function, not an object, so that each event gets the time at which it happens, not the time
  // of queueing.
  const describe = () => ({ message: type, severity, priority, timestamp: Date.now() });

  const queued: Toast = {
    ...toast,
    priority,
    // Comes after the spread, so it replaces the caller's handler in the queued copy; that handler
    // is still reached through toast, once the events are sent.
    onShow() {
      trackLegacyAmplitudeEvent(VIEWED_USER_MESSAGE, describe());
      analytics.track('toast_message_impression', {
        impression_id: analytics.uuid(),
        navigation_id: analytics.getState('navigation_id'),
        entity_name: 'native_toast',
        additional_attributes: { toast_type: TYPES.includes(type) ? type : undefined, priority, severity },
      });
      toast.onShow?.();
    },
    onDismiss(dismissed, info) {
      trackLegacyAmplitudeEvent(DISMISSED_USER_MESSAGE, { ...describe(), dismissType: info.dismissType });
      toast.onDismiss?.(dismissed, info);
    },
  };
  logger.info('enqueuing toast', queued);
  Navigation.toast.enqueue(queued);
};

export type ToastOptions = Partial<Omit<ToastMessage, 'messageText'>>;

/**
 * Options override the defaults, but messageText comes last and stays. A priority passed as
 * undefined also overrides, and then becomes ACCOUNT_LINKING, not GENERIC_INFO.
 */
export const showInfoToast = (messageText: string, options?: ToastOptions) =>
  enqueueToastWithAnalyticsTracking({
    type: TOAST_TYPE.GENERIC_INFO_TOAST,
    severity: TOAST_SEVERITY.INFO,
    priority: TOAST_PRIORITY.GENERIC_INFO,
    duration: TOAST_DURATION.SHORT,
    visibleInModals: true,
    ...options,
    messageText,
  });

export const showErrorToast = (messageText: string, options?: ToastOptions) =>
  enqueueToastWithAnalyticsTracking({
    type: TOAST_TYPE.GENERIC_ERROR_TOAST,
    severity: TOAST_SEVERITY.ERROR,
    priority: TOAST_PRIORITY.GENERIC_ERROR,
    duration: TOAST_DURATION.SHORT,
    visibleInModals: true,
    // Who fails five times in a row needn't read it for half a minute.
    dedupeKey: messageText,
    ...options,
    messageText,
  });
