/*
 * Turns an article's address into the one to open: swaps the staging host for production if the
 * developer override is on, then adds the tracking parameters in either case.
 */
import { createNamedLogger } from '@/boot/logging';
import { WEBVIEW_TRACKING_PARAMETERS } from '@/constants/webViews';
import { isForceProdContentArticlesEnabled } from '@/devtools/overrides';
import { addParamsToUrl } from '@/sdk/url';
import { PRODUCTION_SITE_URL, STAGING_SITE_URL } from '@/sdk/url/hosts';

const logger = createNamedLogger('url-utils');

/** The address to open for an article, which may exist in production only. */
export const resolveContentArticleUrl = (url: string) => {
  // `startsWith` makes sure that the first match, the one `replace` changes, is the prefix.
  const isForced = isForceProdContentArticlesEnabled() && url.startsWith(STAGING_SITE_URL);
  const resolved = isForced ? url.replace(STAGING_SITE_URL, PRODUCTION_SITE_URL) : url;
  if (isForced) logger.debug('resolveContentArticleUrl', 'detected stage article, forcing to prod', resolved);
  return addParamsToUrl(resolved, WEBVIEW_TRACKING_PARAMETERS);
};
