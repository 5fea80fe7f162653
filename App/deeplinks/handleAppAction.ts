import { linking } from 'shell/linking';
import { analytics } from '@/analytics';
import { createNamedLogger } from '@/boot/logging';
import { QHDeepLink } from '@/boot/native';
import { showErrorToast } from '@/components/toasts';
import { t } from '@/i18n';
import { openPage } from '@/navigation/openPage';
import { resolveContentArticleUrl } from '@/navigation/resolveContentArticleUrl';
import { addParamsToUrl, isQuillhavenUrl } from '@/sdk/url';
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

/** Opens the action's screen, or else its web page. */
export const handleAppAction = (containerId: string, action: AppAction, options: AppActionOptions = {}) => {
  const { mobileTarget } = action;
  const openPageInstead = () => {
    openTarget(containerId, action, options).catch((error) => logger.error('Failed to open web view', error));
  };
  if (!mobileTarget || !isSupportedDeepLink(mobileTarget)) return openPageInstead();

  const link = addParamsToUrl(mobileTarget, { navigation_source_impression_id: options.navigationSourceImpressionId });
  QHDeepLink.route(link, (wasRouted) => {
    if (wasRouted) return;
    logger.error(`Failed to route to unsupported deeplink ${mobileTarget}`);
    openPageInstead();
  });
};

const openTarget = async (
  containerId: string,
  { target, mobileTarget }: AppAction,
  { navigationSourceImpressionId, forceProdIfQuillhavenUrl = false }: AppActionOptions,
) => {
  const disableEnvironmentRedirect = forceProdIfQuillhavenUrl && !!target && isQuillhavenUrl(target);
  const url = disableEnvironmentRedirect ? resolveContentArticleUrl(target) : target;
  const canOpen = !!url && (await linking.canOpenURL(url).catch(() => false));
  if (!canOpen) {
    logger.error(`${url ? 'Unsupported' : 'Missing'} target ${url}`);
    // An action without any address only reports the press.
    if (url || mobileTarget) showErrorToast(t('errorMessageNonrecoverable'));
    return;
  }
  if (navigationSourceImpressionId) analytics.setPendingNavigationSourceImpressionId(navigationSourceImpressionId);
  openPage(containerId, url, { disableEnvironmentRedirect });
};
