import { getStore } from '@/boot/getStore';
import { getMigratedDeepLinkUri } from './getMigratedDeepLinkUri';
import { isPageOfOurs } from './isPageOfOurs';
import { parseDeepLink } from './parseDeepLink';
import { validateDeepLink } from './routeDeepLink';

/**
 * Is this a link into the app that the member can follow now? It goes by way of the phone, and so comes back as one from
 * outside, which opens no page elsewhere. Asking shows no alert.
 */
export const isSupportedDeepLink = (uri: string) => {
  if (!uri.startsWith('quillhaven-app')) return false;
  const deepLink = parseDeepLink(getMigratedDeepLinkUri(uri, getStore().getState()));
  const namesPage = !!deepLink?.config.deepLinkPropTypes?.url;
  return validateDeepLink(deepLink) && (!namesPage || isPageOfOurs(deepLink?.props.url));
};
