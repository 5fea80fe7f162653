export { Navigation } from 'shell/navigation';
export { ROUTE_PREFIXES } from '@/constants/routes';
export { Buttons } from './buttons';
export { FlattenedScreenConfigs, ScreenConfigs } from './screenConfigs';
export { showWebView } from './showWebView';
export { findTabIndex, switchToTab, switchToTabAndPopToRoot, switchToTabOrPushToContainer } from './switchToTab';
export { setRoot, Tabs } from './tabs';
export { withBackButton } from './withBackButton';
