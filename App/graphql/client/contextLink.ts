import { setContext } from '@apollo/client/link/context';
import { platformName } from 'shell/platform';
import { v4 as uuid } from 'uuid';
import { QHDevice } from '@/boot/native';
import { APPLICATION_ID, environment } from '@/constants/environment';
import { HTTP_HEADER_NAMES } from '@/constants/http';
import { getAuthHeaders, getDeviceId } from '@/sdk/cookies';
import { getPageviewId } from '@/sdk/pageView';
import { PRODUCTION_DOMAIN } from '@/sdk/url';

/** Tells the server which of its own back ends this build belongs to. */
export const getEnvironment = (baseUrl = '') => (baseUrl.includes(PRODUCTION_DOMAIN) ? 'prod' : 'stage');

/** @public */
export const getApolloHeaders = (): Record<string, string> => ({
  [HTTP_HEADER_NAMES.USER_AGENT]: QHDevice.defaultUserAgent(),
  [HTTP_HEADER_NAMES.X_APPLICATION_ID]: APPLICATION_ID,
  [HTTP_HEADER_NAMES.X_CLIENT_BUILD_NUM]: QHDevice.systemInfo.buildNumber,
  [HTTP_HEADER_NAMES.X_CALLER_CLIENT_ID]: APPLICATION_ID,
  [HTTP_HEADER_NAMES.X_CLIENT_DEVICE_ID]: getDeviceId(),
  [HTTP_HEADER_NAMES.X_CLIENT_PLATFORM]: platformName,
  [HTTP_HEADER_NAMES.X_WP_API_ENVIRONMENT]: getEnvironment(environment.QH_WP_API_BASE_URL),
  [HTTP_HEADER_NAMES.X_SEARCH_API_ENVIRONMENT]: getEnvironment(environment.QH_SEARCH_SERVICE_API_BASE_URL),
});

/** Nothing before the first page view: a phone refuses to send a header without a text. */
const getPageviewHeader = (): Record<string, string> => {
  const id = getPageviewId();
  return id ? { [HTTP_HEADER_NAMES.X_PAGEVIEW_ID]: id } : {};
};

/** Gives every attempt its headers: the session as it is now, and an id of its own. */
export const contextLink = setContext(async (_operation, { headers }) => ({
  headers: {
    ...headers,
    ...getApolloHeaders(),
    ...(await getAuthHeaders()),
    [HTTP_HEADER_NAMES.X_REQUEST_ID]: uuid(),
    ...getPageviewHeader(),
    [HTTP_HEADER_NAMES.X_COOKIE_ID]: getDeviceId(),
  },
}));
