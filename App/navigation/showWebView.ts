import { Navigation, WebViewStyleType } from 'shell/navigation';
import { analytics } from '@/analytics';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { LEGACY_APP_URL_PREFIX } from '@/constants/analytics';
import { QH_APP_URL_PREFIX } from '@/constants/routes';
import { IS_TEST_MODE } from '@/constants/testMode';
import { QA_WEB_TITLE, WEBVIEW_TRACKING_PARAMETERS } from '@/constants/webViews';
import { addParamsToUrl, fetchAuthRedirectUrl, isQuillhavenUrl, redactUrl } from '@/sdk/url';
import { screenTransitioned } from '@/store/actions';
import { Metrics } from '@/theme';
import { ScreenConfigs } from './screenConfigs';
import { withProps } from './withProps';

export interface ShowWebViewOptions {
  /** On top of the screen, instead of in a modal. */
  pushToContainer?: boolean;
  title?: string;
  /** A page of our own site stays on the host that its address names. */
  disableEnvironmentRedirect?: boolean;
}

const logger = createNamedLogger('webView');
const { Webview } = ScreenConfigs.Shared;

let capabilities: Awaited<ReturnType<typeof Navigation.getCapabilities>> | undefined;

/** By address, the pages that aren't there yet. */
const opening = new Map<string, Promise<unknown>>();

/** By screen, the addresses of those that have come. */
const opened = new Map<string | undefined, string>();

/** Opens a web page inside the app, unless it is in front. A signed-in member is signed in on our own site, too. */
export const showWebView = async (containerId: string, url: string, options: ShowWebViewOptions = {}) => {
  if (opened.get(Navigation.getFrontScreenId()) === url) return;
  // The sign-in takes its time. Who presses again meanwhile wants no second page.
  const page = opening.get(url) ?? open(containerId, url, options).finally(() => opening.delete(url));
  opening.set(url, page);
  return page;
};

const open = async (containerId: string, url: string, options: ShowWebViewOptions): Promise<unknown> => {
  capabilities ??= await Navigation.getCapabilities(false);
  const show = capabilities.nativeWebViewAvailable ? showNativeWebView : showWebViewScreen;
  const page = await show(containerId, url, options);
  opened.set(page.screenIds[0], url);
  return page;
};

const showWebViewScreen = (containerId: string, url: string, { pushToContainer, title = '' }: ShowWebViewOptions) => {
  logger.log('opening legacy WebView with', redactUrl(url));
  const show = pushToContainer ? Navigation.push : Navigation.present;
  return show(containerId, {
    ...withProps(Webview, { url }),
    topBar: { title: IS_TEST_MODE ? `${QA_WEB_TITLE} ${title}` : title, showBorder: true, showShadow: true },
  });
};

const showNativeWebView = async (containerId: string, url: string, options: ShowWebViewOptions) => {
  const { dispatch, getState } = getStore();
  const isSignedInThere = isQuillhavenUrl(url) && getState().identity.isSignedIn;
  const urlToOpen = isSignedInThere
    ? addParamsToUrl(await fetchAuthRedirectUrl(url, options), WEBVIEW_TRACKING_PARAMETERS)
    : url;

  logger.log('opening native WebView with', redactUrl(url));
  const result = await Navigation.showWebView(containerId, urlToOpen, {
    ...options,
    type: options.pushToContainer ? WebViewStyleType.Push : WebViewStyleType.Present,
  });

  analytics.track('user_navigated', {
    url: `${QH_APP_URL_PREFIX}/${Webview.route}`,
    native_legacy_url: `${LEGACY_APP_URL_PREFIX}${Webview.route}`,
    viewport_width: Math.round(Metrics.screenWidth),
    viewport_height: Math.round(Metrics.screenHeight),
  });
  // What was opened carries one-time tokens, which have no place in the store.
  dispatch(screenTransitioned(Webview.route, { ...Webview, url }));
  return result;
};
