import { linking } from 'shell/linking';
import { analytics } from '@/analytics';
import { createNamedLogger } from '@/boot/logging';
import { QHDeepLink } from '@/boot/native';
import { showWebView } from '@/navigation/showWebView';
import { addParamsToUrl, isQuillhavenUrl, resolveContentArticleUrl } from '@/sdk/url';
import { isSupportedDeepLink } from './isSupportedDeepLink';

/** Where the server wants a press to lead. */
export interface AppAction {
  /** A link into the app. */
  mobileTarget?: string | null;
  /** A web page, for when the app can't follow the link. */
  target?: string | null;
}

export interface AppActionOptions {
  navigationSourceImpressionId?: string;
  /** A page of our own site opens on the host that its address names. */
  forceProdIfQuillhavenUrl?: boolean;
}

const logger = createNamedLogger('ActionUtils');

/** Opens the action's screen, or else its web page. Failures are logged; the member sees none. */
export const handleAppAction = (
  containerId: string,
  { mobileTarget, target }: AppAction,
  options: AppActionOptions = {},
) => {
  const openPage = () => {
    fallBackToWebView(containerId, target, options).catch((error) => logger.error('Failed to open web view', error));
  };
  if (!mobileTarget || !isSupportedDeepLink(mobileTarget)) return openPage();

  const link = addParamsToUrl(mobileTarget, { navigation_source_impression_id: options.navigationSourceImpressionId });
  QHDeepLink.route(link, (wasRouted) => {
    if (wasRouted) return;
    logger.error(`Failed to route to unsupported deeplink ${mobileTarget}`);
    openPage();
  });
};

const fallBackToWebView = async (
  containerId: string,
  target: AppAction['target'],
  { navigationSourceImpressionId, forceProdIfQuillhavenUrl = false }: AppActionOptions,
) => {
  if (!target) return logger.error(`Missing target ${target}`);

  const disableEnvironmentRedirect = forceProdIfQuillhavenUrl && isQuillhavenUrl(target);
  const url = disableEnvironmentRedirect ? resolveContentArticleUrl(target) : target;
  const canOpen = await linking.canOpenURL(url).catch(() => false);
  if (!canOpen) return logger.error(`Unsupported target ${url}`);

  if (navigationSourceImpressionId) analytics.setPendingNavigationSourceImpressionId(navigationSourceImpressionId);
  await showWebView(containerId, url, { disableEnvironmentRedirect });
};
