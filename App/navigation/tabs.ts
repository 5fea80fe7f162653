/*
 * Builds the tabs that the bar can show, each from the config of its first screen and a few
 * options of its own. `tabOf` joins the two, so that a tab's test ID follows its screen's route
 * and its tracking code has the common prefix. `switchToTab` later finds a tab by that same route.
 */
import type { ScreenConfigRecord, TabConfig } from 'shell/navigation';
import { EngageEvents } from '@/constants/engageEvents';
import { TAB_BAR_ICONS } from '@/constants/icons';
import type { ValueOf } from '@/constants/ValueOf';
import { t } from '@/i18n';
import { ScreenConfigs } from './screenConfigs';

export type Tab = Readonly<TabConfig & { navigationSourceTrackingCode: string }>;

interface TabOptions extends Pick<TabConfig, 'id' | 'title' | 'engageEvent' | 'useLegacyAutomation'> {
  icons: ValueOf<typeof TAB_BAR_ICONS>;
  /** Goes into the events of the first screen after the member switches to this tab by hand. */
  trackingCode: string;
}

/**
 * `icons` and `trackingCode` are taken out of the rest, so they don't end up in the tab config
 * themselves. They return as the two images and the full code: `home_1.0` becomes
 * `qh_app_bottom_tab_button_home_1.0`.
 */
const tabOf = (screen: ScreenConfigRecord, { icons, trackingCode, ...tab }: TabOptions): Tab => ({
  ...tab,
  screen,
  image: icons.inactive,
  selectedImage: icons.active,
  testID: screen.route,
  navigationSourceTrackingCode: `qh_app_bottom_tab_button_${trackingCode}`,
});

/**
 * `Optimize`, `Discover` and `Marketplace` below all open `Market.Marketplace` and share its
 * route, so in a bar with two of them a search by route would find only the first. The last two
 * replace the screen's whole `topBar` in a copy, which leaves just the title and keeps the shared
 * config unchanged.
 */
const { MemberHome, Credit, NetWorth, CashFlow, Market } = ScreenConfigs;

/** Every tab there can be. `getMainTabs` says which ones the member has. */
export const Tabs = {
  Home: tabOf(MemberHome.Home, {
    id: 'home',
    title: t('homeTitle'),
    icons: TAB_BAR_ICONS.home,
    engageEvent: EngageEvents.ViewHomeTab,
    trackingCode: 'home_1.0',
    useLegacyAutomation: true,
  }),
  Credit: tabOf(Credit.Credit, {
    id: 'credit',
    title: t('creditScreenTitle'),
    icons: TAB_BAR_ICONS.creditScore,
    engageEvent: EngageEvents.ViewCreditTab,
    trackingCode: 'credit_1.0',
    useLegacyAutomation: true,
  }),
  NetWorth: tabOf(NetWorth.NetWorth, {
    id: 'net-worth',
    title: t('netWorth'),
    icons: TAB_BAR_ICONS.netWorth,
    engageEvent: EngageEvents.ViewNetworthTab,
    trackingCode: 'net_worth_1.0',
    useLegacyAutomation: false,
  }),
  CashFlow: tabOf(CashFlow.CashFlow, {
    id: 'cash-flow',
    title: t('cashFlow'),
    icons: TAB_BAR_ICONS.spending,
    engageEvent: EngageEvents.ViewCashflowTab,
    trackingCode: 'cash_flow_1.0',
    useLegacyAutomation: false,
  }),
  Optimize: tabOf(Market.Marketplace, {
    id: 'maximize',
    title: t('optimizeTitle'),
    icons: TAB_BAR_ICONS.maximize,
    engageEvent: EngageEvents.ViewOptimizeTab,
    trackingCode: 'optimize_3.0',
    useLegacyAutomation: false,
  }),
  Discover: tabOf(
    { ...Market.Marketplace, topBar: { title: t('discoverTitle') } },
    {
      id: 'discover',
      title: t('discoverTitle'),
      icons: TAB_BAR_ICONS.market,
      engageEvent: EngageEvents.ViewOptimizeTab,
      trackingCode: 'discover_3.0',
      useLegacyAutomation: false,
    },
  ),
  Marketplace: tabOf(
    { ...Market.Marketplace, topBar: { title: t('marketplaceTitle') } },
    {
      id: 'marketplace',
      title: t('marketplaceTitle'),
      icons: TAB_BAR_ICONS.market,
      engageEvent: EngageEvents.ViewOptimizeTab,
      trackingCode: 'marketplace_3.0',
      useLegacyAutomation: false,
    },
  ),
} as const;
