import { Billshark } from './Billshark';
import { CashFlow } from './CashFlow';
import { Content } from './Content';
import { Credit } from './Credit';
import { CreditScore } from './CreditScore';
import { DevMenu } from './DevMenu';
import { FinancialData } from './FinancialData';
import type { RegisteredScreenConfig } from './freezeScreenConfigs';
import { Market } from './Market';
import { Maximize } from './Maximize';
import { MemberHome } from './MemberHome';
import { MyWallet } from './MyWallet';
import { NetWorth } from './NetWorth';
import { Onboarding } from './Onboarding';
import { Rewards } from './Rewards';
import { Settings } from './Settings';
import { Shared } from './Shared';
import { Spending } from './Spending';
import { TUActivation } from './TUActivation';
import { Yodlee } from './Yodlee';

/**
 * Every screen of the app, by feature. Copy a config before adding to it. A group is read when it is first asked for: the
 * start needs few of them.
 */
export const ScreenConfigs = {
  get Billshark() {
    return Billshark;
  },
  get Content() {
    return Content;
  },
  get Credit() {
    return Credit;
  },
  get CreditScore() {
    return CreditScore;
  },
  get DevMenu() {
    return DevMenu;
  },
  get MemberHome() {
    return MemberHome;
  },
  get Market() {
    return Market;
  },
  get Onboarding() {
    return Onboarding;
  },
  get Settings() {
    return Settings;
  },
  get Shared() {
    return Shared;
  },
  get Spending() {
    return Spending;
  },
  get Rewards() {
    return Rewards;
  },
  get TUActivation() {
    return TUActivation;
  },
  get Yodlee() {
    return Yodlee;
  },
  get FinancialData() {
    return FinancialData;
  },
  get CashFlow() {
    return CashFlow;
  },
  get NetWorth() {
    return NetWorth;
  },
  get Maximize() {
    return Maximize;
  },
  get MyWallet() {
    return MyWallet;
  },
};

type Group = keyof typeof ScreenConfigs;

type RoutesOf<Configs extends Record<string, { route: string }>> = Configs[keyof Configs]['route'];
export type ScreenRoute = { [Key in Group]: RoutesOf<(typeof ScreenConfigs)[Key]> }[Group];

/** Each route belongs to one screen. The groups of the first screens come first, so that a start reads no other. */
const SEARCH_ORDER = new Set(['Onboarding', 'Shared', ...Object.keys(ScreenConfigs)] as Group[]);

const findScreenConfig = (matches: (config: RegisteredScreenConfig) => boolean) => {
  for (const group of SEARCH_ORDER) {
    const config = Object.values<Readonly<RegisteredScreenConfig>>(ScreenConfigs[group]).find(matches);
    if (config) return config;
  }
};

export const getScreenConfig = (route: string) => findScreenConfig((config) => config.route === route);

/** Screens that no config names are shared ones. */
export const getFeatureOfScreen = (componentName: string) =>
  findScreenConfig((config) => config.componentName === componentName)?.feature ?? 'shared';
