import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Shared = freezeScreenConfigs({
  More: {
    componentName: 'MoreScreen',
    route: 'moretab',
    topBar: { title: t('moreTabTitle'), hideBackButton: true },
    hideTabBarWhenPushed: false,
  },
  GlobalLoader: {
    componentName: 'GlobalLoaderScreen',
    route: 'globalloader',
    topBar: { hidden: true },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
    nativeBackgroundColor: 'white',
  },
  EmptyScreen: {
    componentName: 'EmptyScreen',
    route: 'emptyscreen',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  TermsOfService: {
    componentName: 'TermsOfServiceScreen',
    route: 'termsofservice',
    topBar: { hideBackButton: true, rightButton: Buttons.closeButton },
  },
  Webview: { componentName: 'WebViewScreen', route: 'webviewscreen', useLegacyAutomation: true },
  Support: { componentName: 'SupportScreen', route: 'support', topBar: { title: t('support') } },
  Fetching: {
    componentName: 'FetchingScreen',
    route: 'fetching',
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
