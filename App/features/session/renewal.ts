import { initClientCSRF } from 'auth-tools/actions';
import { forOneAttempt, outcomeOf } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { parseErrorDetails } from '@/boot/errors';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { readPath } from '@/boot/readPath';
import { showErrorToast } from '@/components/toasts';
import { environment } from '@/constants/environment';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { HTTP_STATUS_CODES } from '@/constants/http';
import { t } from '@/i18n';
import { getCookies } from '@/sdk/cookies';
import type { Cookies } from '@/sdk/http/config';
import type { RenewalEnd } from '@/sdk/session';
import { removeLocalData, signinWithRefreshToken } from '@/store/actions';
import { hasValidAccessToken } from '@/store/selectors/auth';

const logger = createNamedLogger('fsm/auth/data');

/** So many would mean that no token lasts. */
const MAX_RENEWALS = 15;

/** For as long, another renewal would only end the same way. A new token that is refused is a fault of the service. */
const SETTLED_MS: Record<RenewalEnd, number> = { renewed: 60_000, unanswered: 5000, refused: Infinity };

/** What a token is at first: nobody has refused it, or renewed it. */
const NEW_TOKEN = { end: 'renewed' as RenewalEnd, at: -Infinity };

/** The member's token: how its last renewal ended, and when, by a clock that is never set back. */
let token = NEW_TOKEN;
let underWay: Promise<RenewalEnd> | undefined;
/** Since the last clean-up of this launch, whoever was signed in. */
let count = 0;

export const getRenewalEnd = () => token.end;

export const isRenewalSettled = () => performance.now() - token.at < SETTLED_MS[token.end];

export const areRenewalsExceeded = () => count >= MAX_RENEWALS;

export const resetRenewalCount = () => {
  count = 0;
};

/** Somebody has signed in. */
export const noteNewToken = () => {
  token = NEW_TOKEN;
};

/** A service has refused the token: it is no good, whatever its age says. */
export const noteRefusedToken = () => {
  token = { end: 'unanswered', at: -Infinity };
};

export const isSessionValid = () => token.end === 'renewed' && hasValidAccessToken(getStore().getState());

/**
 * Has the session renewed unless it is valid; all who ask meanwhile wait for the same end. Refused, the member has to sign
 * in. Unanswered, they go on with what the device holds.
 */
export const renewSession = (): Promise<RenewalEnd> => {
  underWay ??= renewUnlessValid().finally(() => {
    underWay = undefined;
  });
  return underWay;
};

/** Waits for a renewal that is under way, and starts none. */
export const untilRenewed = async () => {
  await underWay;
};

const renewUnlessValid = async (): Promise<RenewalEnd> => {
  const { access_token: accessToken, refresh_token: refreshToken } = await getCookies().catch((error): Cookies => {
    logger.error('Error retrieving cookies -- could not parse access/refresh tokens', error);
    getStore().dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
    return {};
  });
  if (accessToken && isSessionValid()) return 'renewed';
  // Asked again, the identity service would only refuse it again, and the member would be told again.
  if (!refreshToken || token.end === 'refused') return 'refused';

  const start = performance.now();
  const end = await askForToken(refreshToken);
  // Somebody has come in or left meanwhile.
  if (end === 'late') return renewUnlessValid();
  token = { end, at: performance.now() };
  if (end === 'renewed') {
    count += 1;
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.REFRESHED_ACCESS_TOKEN);
    QHCore.injectTimeToInteractEventProps({ accessTokenRefresh: token.at - start });
  }
  if (end === 'refused') {
    await Navigation.toast.dismissAll();
    showErrorToast(t('logoutError'));
  }
  return end;
};

const askForToken = async (refreshToken: string): Promise<RenewalEnd | 'late'> => {
  const { dispatch } = getStore();
  try {
    const isCsrfReady = dispatch(initClientCSRF());
    await forOneAttempt(isCsrfReady.then(() => dispatch(signinWithRefreshToken(refreshToken))));
    return 'renewed';
  } catch (error) {
    if (outcomeOf(error) === 'late') return 'late';
    if (!isRefusal(error)) {
      logger.warnWithAnalytics('Recoverable error refreshing the access_token', error);
      return 'unanswered';
    }
    logger.warnWithAnalytics('Unrecoverable error refreshing the access_token -- user must re-authenticate', error);
    return 'refused';
  }
};

/** Only the identity service itself ends a session, not what it asks on the way, and not while it is busy. */
const isRefusal = (error: unknown) => {
  const { url, httpStatusCode } = parseErrorDetails(error);
  if (!url?.startsWith(`${environment.IDENTITY_BASE_URL}/`)) return false;
  if (httpStatusCode === HTTP_STATUS_CODES.TOO_MANY_REQUESTS) return false;
  return outcomeOf(error) === 'refused' || !!readPath(error, 'data.error.data.user_is_logged_out');
};
