/*
 * Derives the token's age and whether it was refused before its expected expiry, then sends both
 * to two analytics channels with the details of the request. It only reads the auth state it is
 * given, and takes the time once, so both events agree.
 */
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import type { UnauthenticatedRequest } from '@/sdk/session';
import type { AuthState } from '@/store/slices/auth';

/** Tells analytics what we thought of the token that was refused. Times are milliseconds since the epoch. */
export const trackUnauthenticatedRequest = (
  { requestName, requestId, url, httpStatusCode, httpMethod }: UnauthenticatedRequest,
  {
    accessTokenMaxExpiry,
    accessTokenInactivityExpiry,
    accessTokenInactivityDuration,
    accessTokenGrantedTimestamp,
  }: AuthState,
) => {
  const now = Date.now();
  // A token granted 90,000 ms ago gives 90. Without a timestamp, or with 0, the age stays
  // undefined.
  const ageInSeconds = accessTokenGrantedTimestamp ? (now - accessTokenGrantedTimestamp) / 1000 : undefined;
  // The earlier expiry decides: with one a minute ahead and the other a second past, this is
  // false. Unless both are known it is undefined, which must not be read as false.
  const isPremature =
    accessTokenMaxExpiry && accessTokenInactivityExpiry
      ? now < Math.min(accessTokenMaxExpiry, accessTokenInactivityExpiry)
      : undefined;

  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.UNAUTHENTICATED_REQUEST, {
    requestName,
    requestId: `X-Request-ID: ${requestId}`,
    isPremature,
    accessTokenAge: ageInSeconds,
    accessTokenMaxExpiry,
    accessTokenInactivityExpiry,
    accessTokenInactivityDuration,
    accessTokenGrantedTimestamp,
  });
  // Unlike the event above, this one carries the URL, method and status, with `GET` sent as `get`.
  analytics.track('network_request_auth_error_occurred', {
    additional_attributes: {
      request_name: requestName,
      is_premature: isPremature,
      access_token_age: ageInSeconds,
      access_token_max_expiry: accessTokenMaxExpiry,
      access_token_inactivity_duration: accessTokenInactivityDuration,
      access_token_granted_timestamp: accessTokenGrantedTimestamp,
      url,
      http_method: httpMethod.toLowerCase(),
      http_status_code: httpStatusCode,
    },
  });
};
