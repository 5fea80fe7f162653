import { openPage } from '@/navigation/openPage';
import { routeDeepLink } from './routeDeepLink';

/** For a link that has an address in the app and one on the web. A bad `mobileUrl` is told to the member. */
export const routeDeepLinkOrShowWebView = (
  containerId: string,
  { url, mobileUrl }: { url: string; mobileUrl?: string | null },
) => {
  if (!mobileUrl || !routeDeepLink(mobileUrl)) openPage(containerId, url);
};
