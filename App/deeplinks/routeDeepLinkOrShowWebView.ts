import { createNamedLogger } from '@/boot/logging';
import { showWebView } from '@/navigation/showWebView';
import { routeDeepLink } from './routeDeepLink';

const logger = createNamedLogger('ActionUtils');

/** For a link that has an address in the app and one on the web. A bad `mobileUrl` is told to the member. */
export const routeDeepLinkOrShowWebView = (
  containerId: string,
  { url, mobileUrl }: { url: string; mobileUrl?: string | null },
) => {
  if (mobileUrl && routeDeepLink(mobileUrl)) return;
  showWebView(containerId, url).catch((error) => logger.error('Failed to open web view', error));
};
