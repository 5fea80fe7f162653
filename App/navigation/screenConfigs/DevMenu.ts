/*
 * Describes the screens of the developer menu, from feature flags and overrides to style guide,
 * cached actions and analytics tests. Unlike the configs for members' screens, none of these sets
 * a `feature`, a `pageImpressionConfig` or legacy analytics. `PageImpression` therefore has
 * nothing but its props and its defaults to go by: without props, `NetworkInfoScreen` is sent as a
 * `page_impression` under its component name in snake case. Titles are either plain English
 * literals or texts looked up with `t` as the module loads; both end up as strings in the same
 * field.
 */
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * Key, component and route are three separate names, and one can't be derived from another:
 * `FeaturesFlags` shows `FeatureFlagsScreen`, `WebViewTests` has the route `webviewtestscreen`,
 * and `ChangeEffectiveDate` has `change-app-date`. Change a route only together with whatever
 * opens it. `OverridesScreen` and `OverridePropertyScreen` share one title, so the top bar doesn't
 * tell them apart. Entries without a `topBar`, such as `CachedAction`, give no title here.
 * `ScrollableVisibilityDemo` is the one with a button, and `Buttons.FAQ` brings an id, a picture
 * and a label but no handler.
 */
export const DevMenu = freezeScreenConfigs({
  DeveloperMenu: {
    componentName: 'DeveloperMenuScreen',
    route: 'developermenuscreen',
    topBar: { title: 'Developer menu', showBorder: true },
  },
  EnvConfig: {
    componentName: 'EnvConfigurationScreen',
    route: 'envconfigurationscreen',
    topBar: { title: 'Environment configuration' },
    useLegacyAutomation: true,
  },
  FeaturesFlags: {
    componentName: 'FeatureFlagsScreen',
    route: 'featureflagsscreen',
    topBar: { title: 'Feature flags' },
    useLegacyAutomation: true,
  },
  StyleGuide: {
    componentName: 'StyleGuideScreen',
    route: 'styleguidescreen',
    topBar: { title: 'Style guide' },
    useLegacyAutomation: true,
  },
  StyleGuideExample: {
    componentName: 'StyleGuideExampleScreen',
    route: 'styleguideexamplescreen',
    topBar: { title: 'Style guide example' },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  StyleGuideViewer: {
    componentName: 'StyleGuideViewerScreen',
    route: 'styleguideviewerscreen',
    topBar: { title: 'Style guide viewer' },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  AuthManagementScreen: {
    componentName: 'AuthManagementScreen',
    route: 'auth-management',
    topBar: { title: t('developerMenuAuthManagementTitle') },
    useLegacyAutomation: true,
  },
  UserInsightsMainScreen: {
    componentName: 'UserInsightsMainScreen',
    route: 'user-insights-main',
    topBar: { title: t('developerMenuUserInsightMainScreenTitle') },
  },
  UserInsightsScreen: {
    componentName: 'UserInsightsScreen',
    route: 'user-insights',
    topBar: { title: t('developerMenuUserInsightScreenTitle') },
  },
  UserInsightsJsonScreen: {
    componentName: 'UserInsightsJsonScreen',
    route: 'user-insights-json',
    topBar: { title: t('developerMenuUserInsightsJsonScreenTitle') },
  },
  ActionLogsScreen: {
    componentName: 'ActionLogsScreen',
    route: 'action-logs',
    topBar: { title: t('developerMenuAuthActionLogs') },
    useLegacyAutomation: true,
  },
  ReduxStateExplorerScreen: {
    componentName: 'ReduxStateExplorerScreen',
    route: 'redux-state-explorer',
    topBar: { title: t('developerMenuEntireStateTitle') },
    useLegacyAutomation: true,
  },
  AbExperimentsScreen: {
    componentName: 'AbExperimentsScreen',
    route: 'ab-experiments-screen',
    topBar: { title: t('developerMenuABExperimentsTitle') },
    disableGenericDeepLinkRouting: true,
  },
  AbExperimentDetailsScreen: {
    componentName: 'AbExperimentDetailsScreen',
    route: 'ab-experiment-details-screen',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  WebViewTests: {
    componentName: 'WebViewTestsScreen',
    route: 'webviewtestscreen',
    topBar: { title: t('developerMenuWebViewTests') },
    useLegacyAutomation: true,
  },
  AllDeepLinksScreen: {
    componentName: 'AllDeepLinksScreen',
    route: 'alldeeplinksscreen',
    topBar: { title: t('developerMenuDeepLinksScreen') },
    useLegacyAutomation: true,
  },
  TestDeepLinkScreen: {
    componentName: 'TestDeepLinkScreen',
    route: 'testdeeplinkscreen',
    topBar: { title: t('developerMenuTestDeepLinkScreen') },
    useLegacyAutomation: true,
  },
  AllCachedActions: {
    componentName: 'AllCachedActionsScreen',
    route: 'allcachedactionsscreen',
    topBar: { title: 'All cached actions' },
    useLegacyAutomation: true,
  },
  CachedAction: { componentName: 'CachedActionScreen', route: 'cachedactionscreen', useLegacyAutomation: true },
  CachedActionEntry: {
    componentName: 'CachedActionEntryScreen',
    route: 'cachedactionentryscreen',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  AppsFlyerDebug: {
    componentName: 'AppsFlyerDebugScreen',
    route: 'appsflyerdebug',
    topBar: { title: t('developerMenuAppsFlyerDebug') },
    useLegacyAutomation: true,
  },
  ToolingScreen: {
    componentName: 'ToolingScreen',
    route: 'tooling',
    topBar: { title: t('developerMenuTooling') },
    useLegacyAutomation: true,
  },
  ChangeEffectiveDate: { componentName: 'ChangeEffectiveDateScreen', route: 'change-app-date' },
  OverridesScreen: {
    componentName: 'OverridesScreen',
    route: 'overrides',
    topBar: { title: t('developerMenuOverridesTitle') },
  },
  OverridePropertyScreen: {
    componentName: 'OverridePropertyScreen',
    route: 'overrideproperties',
    topBar: { title: t('developerMenuOverridesTitle') },
  },
  AppLockScreen: {
    componentName: 'AppLockScreen',
    route: 'applock',
    topBar: { title: t('developerMenuAppLockTitle') },
  },
  ScrollableVisibilityDemo: {
    componentName: 'ScrollableVisibilityDemoScreen',
    route: 'scrollable-visibility-demo',
    topBar: { title: t('developerMenuScrollableVisibilityDemo'), rightButton: Buttons.FAQ },
  },
  AnalyticsTests: {
    componentName: 'AnalyticsTestsScreen',
    route: 'analytics-tests-screen',
    topBar: { title: t('developerMenuAnalyticsTestsTitle') },
  },
  AnalyticsEventQueue: {
    componentName: 'AnalyticsEventQueueScreen',
    route: 'analytics-event-queue-screen',
    topBar: { title: t('developerMenuAnalyticsEventQueueTitle') },
  },
  NetWorthHomeDetailsUtils: {
    componentName: 'NetWorthHomeDetailsUtilsScreen',
    route: 'net-worth-home-details-utils-screen',
    topBar: { title: t('developerMenuNetWorthHomeDetailsUtils') },
  },
  ErrorSimulationScreen: {
    componentName: 'ErrorSimulationScreen',
    route: 'error-simulation-screen',
    topBar: { title: t('developerMenuErrorSimulationTitle') },
  },
  NetworkInfoScreen: {
    componentName: 'NetworkInfoScreen',
    route: 'network-info-screen',
    topBar: { title: t('developerMenuNetworkInfoScreenTitle') },
  },
});
