/*
 * Watches Redux actions for the stages of requests, which it knows by meta.asyncType; actions
 * without it pass by. A failure goes to reportFailure, which tells the analytics client, Amplitude
 * and the log. Starts and successes are tracked only for action names on the allowlist.
 */
import { type RequestMeta, watchActions } from 'auth-tools/core';
import { analytics } from '@/analytics';
import { isRecoverableError } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { ANALYTICS_ASYNC_ACTION_ALLOWLIST } from '@/constants/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '../events';
import { isApolloAction } from './createApolloAction';
import { describeFailure } from './describeFailure';
import { trackLegacyAmplitudeEvent } from './trackLegacyAmplitudeEvent';

/** Requests that may be tried again also say how often. */
type Meta = RequestMeta & { retries?: number; retryId?: string | null };

const logger = createNamedLogger('middleware/legacy-analytics');

const reportFailure = ({ actionName, requestDuration, requestStartTime, retries, retryId, resp }: Meta) => {
  const isRecoverable = isRecoverableError(resp);
  // What follows takes its details from here and not from resp, whose address may still hold a
  // token.
  const failure = describeFailure(resp);
  const details = { isRecoverable, ...failure, actionName, requestDuration, requestStartTime, retries, retryId };

  analytics.track('network_request_error_occurred', {
    error_type: failure.errorType,
    error_code: failure.systemErrorCode,
    error_name: failure.systemErrorMessage,
    error_message: failure.internalMessage,
    additional_attributes: {
      url: failure.url,
      http_method: failure.httpMethod?.toLowerCase() ?? '',
      http_status_code: failure.httpStatusCode,
      user_message: failure.userMessage,
      response_text: failure.responseText,
      request_duration: requestDuration,
      request_start_time: requestStartTime,
      is_recoverable: isRecoverable,
    },
  });
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.REQUEST_ERROR, details);

  if (isRecoverable) {
    logger.log(`${actionName} Redux async action failed (recoverable)`, details);
  } else {
    // The failure has been tracked above by now, so the logger is told not to track it again.
    logger.warnWithAnalytics(`${actionName} Redux async action failed (non-recoverable)`, details, {
      shouldTrackAnalytics: false,
    });
  }
};

/** Reports every failed request, and how long a few of the others take. */
export const legacyAnalyticsRequestMiddleware = watchActions(({ action }) => {
  const meta = action.meta as Meta | undefined;
  const { REQUEST_START, REQUEST_SUCCESS } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
  if (meta?.asyncType === 'fail') {
    // The Apollo check is nested on purpose of control flow: joined to the condition above, it
    // would let such a failure fall through to the next branch, where an allowlisted name would be
    // tracked as a success.
    if (!isApolloAction(meta.actionName)) reportFailure(meta);
  } else if (meta?.asyncType && Object.hasOwn(ANALYTICS_ASYNC_ACTION_ALLOWLIST, meta.actionName)) {
    // Failures were dealt with above, so whatever isn't a start counts as a success.
    trackLegacyAmplitudeEvent(meta.asyncType === 'start' ? REQUEST_START : REQUEST_SUCCESS, meta);
  }
});
