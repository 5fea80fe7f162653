/*
 * Shows one button for each way of losing the session: removing cookies, expiring the access token
 * on the server, or expiring it in the local store. The handlers sit in an object keyed by button
 * title, and the list is drawn from its entries, so the order of the keys is the order on the
 * screen. Cookie removals pass through run, which logs a failure, while the local expiries are
 * plain dispatches.
 */
import { Button, ScrollView, StyleSheet } from 'react-native';
import { cookies } from 'shell/cookies';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { environment } from '@/constants/environment';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { HTTP_COOKIE_NAMES } from '@/constants/http';
import { getServiceClients } from '@/sdk';
import { expireAccessTokenViaInactivity, expireAccessTokenViaMaxAge, removeLocalData } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

const logger = createNamedLogger('AuthManagementScreen');

/**
 * Takes a promise that is already under way, not a function, and returns nothing, so callers
 * cannot wait for the removal.
 */
const run = (removal: Promise<void>) => {
  removal.catch((error) => logger.warn('The cookies are still there', error));
};
/**
 * Removes by name for the identity server's address only; a cookie of that name kept for another
 * host is not asked for.
 */
const deleteCookie = (name: string) => run(cookies.clearByName(environment.IDENTITY_BASE_URL, name));
const deleteRefreshToken = () => deleteCookie(HTTP_COOKIE_NAMES.REFRESH_TOKEN);
const deleteAccessToken = () => deleteCookie(HTTP_COOKIE_NAMES.ACCESS_TOKEN);
const expireAccessToken = () =>
  getServiceClients().ServiceSDK.post(`${environment.IDENTITY_BASE_URL}/api/v1/expire_access_token`);

/** Takes the member's session away, in every way in which it can get lost. */
export function AuthManagementScreen() {
  const dispatch = useAppDispatch();
  const deleteAllCookies = () => {
    // The clearing is only started here; the dispatch below follows without waiting for it.
    run(cookies.clearAll());
    dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
  };
  const expireLocalAccessViaInactivity = () => dispatch(expireAccessTokenViaInactivity());
  const expireLocalAccessViaMaxAge = () => dispatch(expireAccessTokenViaMaxAge());
  // Titles serve as React keys too, so they must differ. On Android the spread of false adds
  // nothing, which leaves out the two buttons for single cookies.
  const buttons = {
    ...(!isAndroid && { 'Delete Refresh Token': deleteRefreshToken, 'Delete Access Token': deleteAccessToken }),
    'Delete all cookies': deleteAllCookies,
    'Expire Local and Server Access Token': () => {
      // The request is sent first but not awaited, so the local token expires before the server
      // has answered.
      expireAccessToken();
      expireLocalAccessViaInactivity();
    },
    'Expire Server Access Token': expireAccessToken,
    'Expire Local Access Token Via Inactivity': expireLocalAccessViaInactivity,
    'Expire Local Access Token Via Max Age': expireLocalAccessViaMaxAge,
  };

  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {Object.entries(buttons).map(([title, press]) => (
        <Button key={title} color={DesignTokens.colors.green} title={title} onPress={() => press()} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: Metrics.SPACING_MEDIUM, gap: Metrics.SPACING_SMALL } });
