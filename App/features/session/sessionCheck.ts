import { initClientCSRF } from 'auth-tools/actions';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { parseErrorDetails } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { showErrorToast } from '@/components/toasts';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { t } from '@/i18n';
import { getCookies } from '@/sdk/cookies';
import { removeLocalData, signinWithRefreshToken } from '@/store/actions';
import { getStore } from '@/store/getStore';
import { hasValidAccessToken } from '@/store/selectors/session';
import { onInvalidAccessTokenDetected } from './tokenRefreshes';

const logger = createNamedLogger('fsm/auth/data');

/** Asked again, the identity service would only refuse it again, and the member would be told again. */
let refusedToken: string | undefined;

/** Must the member sign in? Before it says so, it tries to renew their session. */
export const isAuthenticationRequired = async (): Promise<boolean> => {
  const { dispatch, getState } = getStore();
  try {
    const { access_token: accessToken, refresh_token: refreshToken } = await getCookies();
    if (accessToken && hasValidAccessToken(getState())) return false;
    if (!refreshToken || refreshToken === refusedToken) return true;
    return !(await renewSession(refreshToken));
  } catch (error) {
    logger.error('Error retrieving cookies -- could not parse access/refresh tokens', error);
    dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
    return true;
  }
};

/** False when the identity service refuses. Without its answer, the member goes on with what the device holds. */
const renewSession = async (refreshToken: string) => {
  const { dispatch } = getStore();
  onInvalidAccessTokenDetected();
  const start = Date.now();
  try {
    await dispatch(initClientCSRF());
    await dispatch(signinWithRefreshToken(refreshToken));
  } catch (error) {
    const { httpStatusCode = 0 } = parseErrorDetails(error);
    const isRefused = httpStatusCode >= 400 && httpStatusCode < 500;
    if (!isRefused) {
      logger.warnWithAnalytics('Recoverable error refreshing the access_token', error);
      return true;
    }
    const { refresh_token: latestToken } = await getCookies();
    const hasSignedInMeanwhile = latestToken !== undefined && latestToken !== refreshToken;
    if (hasSignedInMeanwhile) return true;

    refusedToken = refreshToken;
    logger.warnWithAnalytics('Unrecoverable error refreshing the access_token -- user must re-authenticate', error);
    showErrorToast(t('logoutError'));
    return false;
  }
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.REFRESHED_ACCESS_TOKEN);
  QHCore.injectTimeToInteractEventProps({ accessTokenRefresh: Date.now() - start });
  return true;
};
