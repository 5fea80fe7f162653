import { QHCrashReporter } from 'shell/modules/QHCrashReporter';
import { isRecord, readPath } from '@/boot/readPath';
import { getUpperLayers } from '@/boot/upperLayers';
import type { ValueOf } from '@/constants/ValueOf';
import { createNamedLogger } from '../logging';
import { redact } from '../logging/redact';
import { parseErrorDetails } from './errorDetails';

/** Crash reporting keeps "error" for crashes, so ours come one step lower. */
export const BUGSNAG_ERROR_SEVERITY = { HANDLED_ERROR: 'warning', WARNING: 'info' } as const;

interface LogErrorOptions {
  /** Also tells analytics; true unless said otherwise. */
  shouldTrackAnalytics?: boolean;
  bugsnagSeverity?: ValueOf<typeof BUGSNAG_ERROR_SEVERITY>;
}

type LogErrorArgs = [message: string, error?: object | null, options?: LogErrorOptions | null];

const logger = createNamedLogger('errors');

export const validateLogErrorArgs = (...values: unknown[]): boolean => {
  const [message, error, options] = values;
  const isValid = typeof message === 'string' && values.length <= 3;
  return isValid && (error == null || isRecord(error)) && (options == null || isRecord(options));
};

/**
 * Reports an error to crash reporting and analytics. Loggers hand over whatever was logged, so anything but a message
 * with an error or record, and options, is ignored.
 */
export const logError = (...values: LogErrorArgs | unknown[]) => {
  if (!validateLogErrorArgs(...values)) return;
  const [message, error, options] = values as LogErrorArgs;
  const { shouldTrackAnalytics = true, bugsnagSeverity = BUGSNAG_ERROR_SEVERITY.HANDLED_ERROR } = options ?? {};
  const details = describe(error ?? {});
  QHCrashReporter.notify(message, details, bugsnagSeverity);
  if (shouldTrackAnalytics) trackError(message, error ?? {}, details);
};

export const logErrorWithBugsnagWarning = (...[message, error, options]: LogErrorArgs | unknown[]) =>
  logError(message, error, { ...(options as LogErrorOptions), bugsnagSeverity: BUGSNAG_ERROR_SEVERITY.WARNING });

export const getStackTrace = (error: unknown): string[] | undefined => {
  const stack = readPath(error, 'stack');
  return typeof stack === 'string' ? stack.split('\n') : undefined;
};

/** What may leave the device: the request of a failed response holds tokens, and at sign-in the password. */
const describe = (error: object): Record<string, unknown> => {
  if (error instanceof Error) {
    const { name, message, stack } = error;
    return { name, message, stack, code: readPath(error, 'code') };
  }
  return 'resp' in error ? { ...parseErrorDetails(error) } : (redact('', error) as Record<string, unknown>);
};

const trackError = (message: string, error: object, details: Record<string, unknown>) => {
  const upper = getUpperLayers();
  // A record may say it in its own words. An error's message only tells what went wrong below.
  const genericError = error instanceof Error ? { ...details, message } : { message, ...details };
  upper?.trackLegacyAmplitudeEvent(upper.LEGACY_AMPLITUDE_EVENT_CONFIGS.GENERIC_ERROR, genericError);
  upper?.analytics
    .track('error_occurred', {
      error_name: details.name,
      error_code: details.code,
      error_message: message,
      stack_trace: getStackTrace(error),
    })
    .catch((failure: unknown) => logger.warn('an error was not tracked', failure));
};
