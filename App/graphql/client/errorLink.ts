import type { Operation } from '@apollo/client/core';
import { type ErrorResponse, onError } from '@apollo/client/link/error';
import { outcomeOf } from 'auth-tools/core';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { getStackTrace, parseGraphQLErrorDetails } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { getUpperLayers } from '@/boot/upperLayers';
import { environment } from '@/constants/environment';
import { APOLLO_ERROR_MESSAGES } from '@/constants/graphql';
import { HTTP_HEADER_NAMES } from '@/constants/http';
import { TOAST_TYPE } from '@/constants/toasts';
import { t } from '@/i18n';
import { redactUrl } from '@/sdk/url';
import { readChange } from './readChange';

const logger = createNamedLogger('apollo/errorLink');

/** Sends analytics events. What goes wrong there concerns no member, and must not lead to further events. */
const ANALYTICS_OPERATION = 'PublishWrenMessages';

const RECOVERABLE: readonly string[] = [APOLLO_ERROR_MESSAGES.NO_CONNECTION, APOLLO_ERROR_MESSAGES.REQUEST_TIMED_OUT];

const requestIdOf = (operation: Operation): string | undefined =>
  operation.getContext().headers?.[HTTP_HEADER_NAMES.X_REQUEST_ID];

/** Gives the text of the toast that a member should see, if any. */
const reportGraphQLErrors = (operation: Operation, errors: NonNullable<ErrorResponse['graphQLErrors']>) => {
  const { operationName } = operation;
  const requestId = requestIdOf(operation);
  const details = errors.map(parseGraphQLErrorDetails);

  const message = errors.length === 1 ? errors[0].message : 'Multiple GraphQL errors encountered';
  logger.debug(message, operationName, requestId, details);
  const isServerError = details.some(({ httpStatusCode = 0 }) => httpStatusCode >= 500 && httpStatusCode <= 599);
  return isServerError ? t('errorMessageNonrecoverable') : undefined;
};

const reportNetworkError = (operation: Operation, error: Error) => {
  const { operationName } = operation;
  const { message: errorCode } = error;
  const isRecoverable = RECOVERABLE.includes(errorCode);

  getUpperLayers()?.trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.APOLLO_REQUEST_ERROR, {
    operationName,
    errorCode,
    requestId: requestIdOf(operation),
  });
  if (operationName !== ANALYTICS_OPERATION) {
    getUpperLayers()
      ?.analytics.track('network_request_error_occurred', {
        error_name: `GraphQL operation ${operationName} failed`,
        error_message: errorCode,
        stack_trace: getStackTrace(error),
        additional_attributes: {
          is_recoverable: isRecoverable,
          url: redactUrl(environment.APOLLO_BASE_URL),
          http_method: 'post',
        },
      })
      .catch((failure: unknown) => logger.warn('a failed request was not tracked', failure));
  }

  const record = { operationName, errorCode, isRecoverable };
  if (isRecoverable) {
    logger.log(`${operationName} Apollo operation failed (recoverable)`, record);
    return t('errorMessageNetworkOffline');
  }
  logger.warnWithAnalytics(`${operationName} Apollo operation failed (non-recoverable)`, record, {
    shouldTrackAnalytics: false,
  });
  return undefined;
};

const report = ({ operation, graphQLErrors, networkError }: ErrorResponse) => {
  // An answer with a bad HTTP status is both, unless something before the GraphQL server gave it.
  let text = graphQLErrors?.length ? reportGraphQLErrors(operation, graphQLErrors) : undefined;
  if (networkError) text = reportNetworkError(operation, networkError) ?? text;

  // Who asks for something shows what is missing. Of some changes nobody has to know that they failed.
  const change = readChange(operation);
  if (!text || !change || change === 'report' || operation.getContext().isQuiet) return;
  const kind = { type: TOAST_TYPE.APOLLO_ERROR, dedupeKey: 'apollo-error-notice' };
  getUpperLayers()?.tellFailureUnlessTold({ networkError, graphQLErrors }, text, kind);
};

/** Reports how an operation ended, once all attempts are made. The caller gets the outcome either way. */
export const errorLink = onError((failure) => {
  if (outcomeOf(failure) === 'late') return;
  try {
    report(failure);
  } catch (error) {
    logger.warn('a failed request was not reported', error);
  }
});
