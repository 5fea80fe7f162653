import { generateOneTimeCookieIdTransferToken, generateOneTimeLoginToken } from 'auth-tools/actions/session';
import { LateReplyError } from 'auth-tools/core';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHCrypto } from '@/boot/native';
import { environment } from '@/constants/environment';
import { getCookies, getDeviceId } from '../cookies';
import { SITE_PREFIX } from './hosts';
import { addParamsToUrl, formatQuery } from './query';

const logger = createNamedLogger('url-utils');

const { QH_SITE_URL } = environment;

/** A page of the company's site as the app shows it: without the site's own header and footer. */
export const getQHUrl = (path: string) => addParamsToUrl(QH_SITE_URL + path, { hide_header: true, hide_footer: true });

export const getBlogUrl = (path: string) => getQHUrl(`blog/${path}`);

/** What comes before the path of an address on the company's site, under a public name or this build's own. */
const sitePrefixOf = (url: string) => (url.startsWith(QH_SITE_URL) ? QH_SITE_URL : SITE_PREFIX.exec(url)?.[0]);

export const isQuillhavenUrl = (url: string) => sitePrefixOf(url) !== undefined;

/** A browser reads "//host" and "/\host" as another site, also with tabs or line breaks between them. */
const toOwnPath = (path: string) => `/${path.replace(/^[\s/\\]+/, '')}`;

/** The service answers both requests with a cookie. */
const fetchOneTimeTokens = async () => {
  const { dispatch } = getStore();
  await Promise.all([dispatch(generateOneTimeLoginToken()), dispatch(generateOneTimeCookieIdTransferToken())]);
  return getCookies();
};

/**
 * Where to send a signed-in member's web view so that a page of the company's site opens signed in; without an answer to
 * that, it opens signed out. Addresses of other sites come back as they are.
 */
export const fetchAuthRedirectUrl = async (
  url: string,
  { disableEnvironmentRedirect }: { disableEnvironmentRedirect?: boolean } = {},
) => {
  const sitePrefix = sitePrefixOf(url);
  if (!sitePrefix) return url;

  const target = disableEnvironmentRedirect ? url : url.replace(sitePrefix, QH_SITE_URL);
  const tokens = await fetchOneTimeTokens().catch((error) => {
    if (error instanceof LateReplyError) throw error;
    logger.warn('A page opens signed out', error);
  });
  if (!tokens) return target;

  const hashedPushToken = await QHCrypto.sha256(getStore().getState().push.deviceToken ?? '');
  const query = formatQuery({
    token: tokens.one_time_login_token,
    device_id: hashedPushToken,
    one_time_cookie_id_transfer_token: tokens.one_time_cookie_id_transfer_token,
    cookie_id: getDeviceId(),
    hashed_device_id: hashedPushToken,
    redirect_uri: target.startsWith(QH_SITE_URL) ? toOwnPath(target.slice(QH_SITE_URL.length)) : target,
    chromeless: true,
  });
  return `${QH_SITE_URL}home/token-signin?${query}`;
};
