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
import { removeLocalData, signinWithRefreshToken } from '@/store/actions';
import { hasValidAccessToken } from '@/store/selectors/auth';

const logger = createNamedLogger('fsm/auth/data');

/** So many would mean that no token lasts. */
const MAX_RENEWALS = 15;

type TokenState =
  /** Nobody has refused it. */
  | 'good'
  /** A service has refused it, or it has run out, and the identity service hasn't said yet whether there is another. */
  | 'doubtful'
  /** The identity service gives no other: the member has to sign in. */
  | 'lost';

/** For as long, another renewal would only end the same way. A new token that is refused is a fault of the service. */
const SETTLED_MS: Record<TokenState, number> = { good: 60_000, doubtful: 5000, lost: Infinity };

/** The member's token, and when another was last asked for, by a clock that is never set back. */
let token: { state: TokenState; checkedAt: number } = { state: 'good', checkedAt: -Infinity };
let underWay: Promise<TokenState> | undefined;
/** How many tokens were renewed since the last clean-up of this launch, whoever was signed in. */
let renewals = 0;

export const getTokenState = () => token.state;

export const isRenewalSettled = () => performance.now() - token.checkedAt < SETTLED_MS[token.state];

export const areRenewalsExceeded = () => renewals >= MAX_RENEWALS;

export const resetRenewalCount = () => {
  renewals = 0;
};

/** Somebody has signed in. */
export const noteNewToken = () => {
  token = { state: 'good', checkedAt: -Infinity };
};

/** A service has refused the token: it is no good, whatever its age says. */
export const noteRefusedToken = () => {
  token = { state: 'doubtful', checkedAt: -Infinity };
};

export const isSessionValid = () => token.state === 'good' && hasValidAccessToken(getStore().getState());

/**
 * Has the session renewed unless it is valid, and says what the token is then; all who ask meanwhile wait for the same
 * answer. While it is doubtful, the member goes on with what the device holds.
 */
export const renewSession = (): Promise<TokenState> => {
  underWay ??= renewUnlessValid().finally(() => {
    underWay = undefined;
  });
  return underWay;
};

/** Waits for a renewal that is under way, and starts none. */
export const untilRenewed = async () => {
  await underWay;
};

const renewUnlessValid = async (): Promise<TokenState> => {
  const { access_token: accessToken, refresh_token: refreshToken } = await getCookies().catch((error): Cookies => {
    logger.error('Error retrieving cookies -- could not parse access/refresh tokens', error);
    getStore().dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
    return {};
  });
  if (accessToken && isSessionValid()) return 'good';
  // Asked again, the identity service would only refuse it again, and the member would be told again.
  if (!refreshToken || token.state === 'lost') return 'lost';

  const state = await askForToken(refreshToken);
  // Somebody has come in or left meanwhile.
  if (state === 'late') return renewUnlessValid();
  if (state !== 'good') token = { state, checkedAt: performance.now() };
  if (state === 'lost') {
    await Navigation.toast.dismissAll();
    showErrorToast(t('logoutError'));
  }
  return state;
};

/** Counts also when it comes after the member has gone on without it. */
const noteRenewal = (start: number) => {
  token = { state: 'good', checkedAt: performance.now() };
  renewals += 1;
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.REFRESHED_ACCESS_TOKEN);
  QHCore.injectTimeToInteractEventProps({ accessTokenRefresh: token.checkedAt - start });
};

const askForToken = async (refreshToken: string): Promise<TokenState | 'late'> => {
  const { dispatch } = getStore();
  const start = performance.now();
  try {
    const isCsrfReady = dispatch(initClientCSRF());
    const isRenewed = isCsrfReady.then(() => dispatch(signinWithRefreshToken(refreshToken)));
    await forOneAttempt(isRenewed.then(() => noteRenewal(start)));
    return 'good';
  } catch (error) {
    if (outcomeOf(error) === 'late') return 'late';
    if (!isRefusal(error)) {
      logger.warnWithAnalytics('Recoverable error refreshing the access_token', error);
      return 'doubtful';
    }
    logger.warnWithAnalytics('Unrecoverable error refreshing the access_token -- user must re-authenticate', error);
    return 'lost';
  }
};

/** Only the identity service itself ends a session, not what it asks on the way, and not while it is busy. */
const isRefusal = (error: unknown) => {
  const { url, httpStatusCode } = parseErrorDetails(error);
  if (!url?.startsWith(`${environment.IDENTITY_BASE_URL}/`)) return false;
  if (httpStatusCode === HTTP_STATUS_CODES.TOO_MANY_REQUESTS) return false;
  return outcomeOf(error) === 'refused' || !!readPath(error, 'data.error.data.user_is_logged_out');
};
