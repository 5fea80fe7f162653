/*
 * Watches for successful fact evaluations and looks for errors inside their payload. Each failed
 * fact gets an analytics event of its own, while the log gets one entry for all of them.
 */
import { isActionOf, watchActions } from 'auth-tools/core';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { evaluateFacts } from './evaluateFacts';

const logger = createNamedLogger('factory');

/** Reports the facts that the service could not tell although the request went well. */
export const factErrorMiddleware = watchActions(({ action }) => {
  if (!isActionOf(evaluateFacts.success, action)) return;

  // A reply without errors gives an empty list, so neither the loop nor the log entry below does
  // anything.
  const errors = Object.entries(action.payload.errors ?? {});
  for (const [factName, errorMessage] of errors) {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.FACT_EVALUATION_ERROR, { factName, errorMessage });
  }
  if (errors.length) {
    // Two failed facts a and b with messages x and y are logged as a: x; b: y.
    const details = errors.map(([factName, errorMessage]) => `${factName}: ${errorMessage}`).join('; ');
    logger.error('Fact evaluation unexpectedly returned an error', new Error(details));
  }
});
