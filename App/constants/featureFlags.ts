import type { ValueOf } from './ValueOf';

/** The server's names of the feature flags that the app reads. */
export const FeatureFlagNames = {
  AppLaunch: 'AppLaunch',
  AppUpdate: 'AppUpdate',
  ContentSearch: 'ContentSearch',
  CreditSimulator: 'CreditSimulator',
  DevMenu: 'DevMenu',
  FeatureDiscovery: 'FeatureDiscovery',
  UnifiedInsightsAndActions: 'UnifiedInsightsAndActions',
  LinkAccountAllowDismissDuration: 'linkAccountAllowDismissDuration',
  TestAccounts: 'TestAccounts',
  CreditCheckLoadingTimeouts: 'CreditCheckLoadingTimeouts',
  DeactivateTU: 'DeactivateTU',
  MarketCreditCardDetails: 'MarketCreditCardDetailsV2',
  UserControlsEditTransactions: 'UserControlsEditTransactions',
  UserControlsManualTransactions: 'UserControlsManualTransactions',
  BestOf: 'EnableBestOfAwardsBadge',
  YodleeToPlaidMigration: 'YodleeToPlaidMigration',
  NetWorthHistory: 'NetWorthHistory',
  SelfReportedFinancialAccounts: 'SelfReportedFinancialAccounts',
  ShoppingCarouselMemberHome: 'ShoppingCarouselMemberHome',
  FinancialAccountRecategorization: 'FinancialAccountRecategorization',
  MyWallet: 'MyWallet',
  MyWalletMemberHome: 'MyWalletMemberHome',
  MyWalletNetWorth: 'MyWalletNetWorth',
} as const;
export type FeatureFlagName = ValueOf<typeof FeatureFlagNames>;

/** The A/B experiments that the app asks about. Requests and the cache use all values, in this order. */
export const AB_EXPERIMENT_NAMES = {
  PFM_REWARDS_INFO: 'pfm_rewards_info',
} as const;
