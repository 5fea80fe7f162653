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
import { t } from '@/i18n';
import { getCookies } from '@/sdk/cookies';
import { removeLocalData, signinWithRefreshToken } from '@/store/actions';
import { hasValidAccessToken } from '@/store/selectors/auth';
import { onInvalidAccessTokenDetected } from './tokenRefreshes';

const logger = createNamedLogger('fsm/auth/data');

/** Asked again, the identity service would only refuse it again, and the member would be told again. */
let refusedToken: string | undefined;

let isAnswerMissing = false;

/** The member goes on with a session that has run out, until the identity service says whether it may be renewed. */
export const isRenewalOpen = () => isAnswerMissing;

/** Must the member sign in? Before it says so, it tries to renew their session. */
export const isAuthenticationRequired = async (): Promise<boolean> => {
  const { dispatch, getState } = getStore();
  try {
    const { access_token: accessToken, refresh_token: refreshToken } = await getCookies();
    const isValid = !!accessToken && hasValidAccessToken(getState());
    if (!isValid && refreshToken && refreshToken !== refusedToken) return !(await renewSession(refreshToken));
    isAnswerMissing = false;
    return !isValid;
  } catch (error) {
    logger.error('Error retrieving cookies -- could not parse access/refresh tokens', error);
    dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
    return true;
  }
};

/** False when the identity service refuses. Without its answer, the member goes on with what the device holds. */
const renewSession = async (refreshToken: string) => {
  const { dispatch } = getStore();
  const start = Date.now();
  try {
    const isCsrfReady = dispatch(initClientCSRF());
    await forOneAttempt(isCsrfReady.then(() => dispatch(signinWithRefreshToken(refreshToken))));
  } catch (error) {
    isAnswerMissing = outcomeOf(error) !== 'late' && !isRefusal(error);
    if (isAnswerMissing) {
      logger.warnWithAnalytics('Recoverable error refreshing the access_token', error);
      return true;
    }
    const { refresh_token: latestToken } = await getCookies();
    const hasSignedInMeanwhile = latestToken !== undefined && latestToken !== refreshToken;
    if (hasSignedInMeanwhile) return true;

    refusedToken = refreshToken;
    logger.warnWithAnalytics('Unrecoverable error refreshing the access_token -- user must re-authenticate', error);
    await Navigation.toast.dismissAll();
    showErrorToast(t('logoutError'));
    return false;
  }
  isAnswerMissing = false;
  onInvalidAccessTokenDetected();
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.REFRESHED_ACCESS_TOKEN);
  QHCore.injectTimeToInteractEventProps({ accessTokenRefresh: Date.now() - start });
  return true;
};

/** Only the identity service itself ends a session, not what it asks on the way. */
const isRefusal = (error: unknown) =>
  !!parseErrorDetails(error).url?.startsWith(`${environment.IDENTITY_BASE_URL}/`) &&
  (outcomeOf(error) === 'refused' || !!readPath(error, 'data.error.data.user_is_logged_out'));
