export { Navigation } from 'shell/navigation';
export { ROUTE_PREFIXES } from '@/constants/routes';
export { Buttons } from './buttons';
export { FlattenedScreenConfigs, ScreenConfigs } from './screenConfigs';
export { setRoot } from './setRoot';
export { showWebView } from './showWebView';
export { findTabIndex, switchToTab, switchToTabAndPopToRoot, switchToTabOrPushToContainer } from './switchToTab';
export { Tabs } from './tabs';
export { withBackButton } from './withBackButton';
