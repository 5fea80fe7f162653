import type { TypePolicies } from '@apollo/client';
import type { TopBar } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { Buttons } from './buttons';
import { Tabs } from './tabs';

export type MainTab = (typeof Tabs)[keyof typeof Tabs];

const logger = createNamedLogger('navigation/utils');

/** The menu stands where each platform's members look for it; a button that the screen has keeps a place. */
const withMenuButton = (topBar: TopBar = {}): TopBar =>
  isAndroid
    ? { ...topBar, leftButton: topBar.rightButton, rightButton: Buttons.menuButton }
    : { ...topBar, leftButton: Buttons.menuButton };

export const addMenuButtonToTabScreenConfig = (tab: MainTab): MainTab => {
  if (tab.screen.topBar?.leftButton) {
    logger.error('addMenuButtonToTabScreenConfig: cannot add menu button if leftButton already exists!');
    return tab;
  }
  return { ...tab, screen: { ...tab.screen, topBar: withMenuButton(tab.screen.topBar) } };
};

/** Answers `Query.mainTabs` on the device. */
export const mainTabsPolicy: TypePolicies = {
  Query: {
    fields: {
      mainTabs: {
        read: () =>
          [Tabs.Home, Tabs.Credit, Tabs.CashFlow, Tabs.NetWorth, Tabs.Marketplace].map(addMenuButtonToTabScreenConfig),
      },
    },
  },
};
