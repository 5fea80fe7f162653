import { Billshark } from './Billshark';
import { CashFlow } from './CashFlow';
import { Content } from './Content';
import { Credit } from './Credit';
import { CreditScore } from './CreditScore';
import { DevMenu } from './DevMenu';
import { FinancialData } from './FinancialData';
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

/** Every screen of the app, by feature. Copy a config before adding to it. */
export const ScreenConfigs = {
  Billshark,
  Content,
  Credit,
  CreditScore,
  DevMenu,
  MemberHome,
  Market,
  Onboarding,
  Settings,
  Shared,
  Spending,
  Rewards,
  TUActivation,
  Yodlee,
  FinancialData,
  CashFlow,
  NetWorth,
  Maximize,
  MyWallet,
} as const;

export const FlattenedScreenConfigs = Object.values(ScreenConfigs).flatMap((group) => Object.values(group));

export const getScreenConfig = (route: string) => FlattenedScreenConfigs.find((config) => config.route === route);
