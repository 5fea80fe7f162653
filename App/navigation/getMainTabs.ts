import type { TopBar } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { Buttons } from './buttons';
import { type Tab, Tabs } from './tabs';

const logger = createNamedLogger('navigation/utils');

/** The menu stands where each platform's members look for it; a button that the screen has keeps a place. */
const withMenuButton = (topBar: TopBar = {}): TopBar =>
  isAndroid
    ? { ...topBar, leftButton: topBar.rightButton, rightButton: Buttons.menuButton }
    : { ...topBar, leftButton: Buttons.menuButton };

export const addMenuButtonToTabScreenConfig = (tab: Tab): Tab => {
  if (tab.screen.topBar?.leftButton) {
    logger.error('addMenuButtonToTabScreenConfig: cannot add menu button if leftButton already exists!');
    return tab;
  }
  return { ...tab, screen: { ...tab.screen, topBar: withMenuButton(tab.screen.topBar) } };
};

/** The tabs at the bottom of the app, in their order. */
export const getMainTabs = () =>
  [Tabs.Home, Tabs.Credit, Tabs.CashFlow, Tabs.NetWorth, Tabs.Marketplace].map(addMenuButtonToTabScreenConfig);
