/*
 * Configures screens that belong to no single feature, such as the More tab, loaders, the web
 * view, support and the terms of service. `SEARCH_ORDER` reads this group right after
 * `Onboarding`, ahead of the feature groups.
 */
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * `shared` is also what `getFeatureOfScreen` answers for an unknown component, so that result does
 * not prove a screen is listed here. `TermsOfService` trades the back button for a close button.
 */
export const Shared = freezeScreenConfigs({
  More: {
    feature: 'shared',
    componentName: 'MoreScreen',
    route: 'moretab',
    topBar: { title: t('moreTabTitle'), hideBackButton: true },
    hideTabBarWhenPushed: false,
  },
  GlobalLoader: {
    feature: 'shared',
    componentName: 'GlobalLoaderScreen',
    route: 'globalloader',
    topBar: { hidden: true },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
    nativeBackgroundColor: 'white',
  },
  EmptyScreen: {
    feature: 'shared',
    componentName: 'EmptyScreen',
    route: 'emptyscreen',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  TermsOfService: {
    feature: 'shared',
    componentName: 'TermsOfServiceScreen',
    route: 'termsofservice',
    topBar: { hideBackButton: true, rightButton: Buttons.closeButton },
  },
  Webview: { feature: 'shared', componentName: 'WebViewScreen', route: 'webviewscreen', useLegacyAutomation: true },
  Support: { feature: 'shared', componentName: 'SupportScreen', route: 'support', topBar: { title: t('support') } },
  Fetching: {
    feature: 'shared',
    componentName: 'FetchingScreen',
    route: 'fetching',
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
