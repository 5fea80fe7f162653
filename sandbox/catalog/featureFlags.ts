/*
 * Makes the list of feature flags for the app, each with a name, a value and extra data. A table
 * holds the extra data by name, and the exported list turns it into records behind a flag that is
 * off. All of it is worked out once, when the module loads, so the year of the awards badge stays
 * that of the start for as long as the process runs.
 */
import { feedPictureOf } from '../addresses';
import { testSignIns } from '../members/testSignIns';
import type { Json } from '../router';

/** The flags that are on, with what they say to the app. */
const FLAGS: Record<string, Json | null> = {
  AppUpdate: { minSupportedVersion: '9.0.0', minRequiredVersion: '9.0.0' },
  ContentSearch: null,
  CreditSimulator: { disabled_simulation_keys: [] },
  DeactivateTU: null,
  DevMenu: null,
  EnableBestOfAwardsBadge: { year: new Date().getFullYear() },
  FeatureDiscovery: {
    featureDiscoveryConfigs: [
      {
        appVersion: '9.15.0',
        priority: 1,
        featureName: 'net_worth_history',
        featureTitle: 'Your net worth, day by day',
        featureBullets: [
          { text: 'A year of history', imageUrl: feedPictureOf('plant') },
          { text: 'Homes and cars count too', imageUrl: feedPictureOf('house') },
        ],
        pill: { text: 'New', type: 'feature' },
        primaryAction: {
          name: 'see_net_worth',
          text: 'See my net worth',
          mobile_target: 'quillhaven-app://open/net-worth',
        },
      },
    ],
  },
  FinancialAccountRecategorization: null,
  MarketCreditCardDetailsV2: { excludedIssuersForMirrorEffect: ['Meridian West Bank'] },
  MyWallet: { excludedInstitutionIds: [], excludedLegacyOfferIds: [106] },
  MyWalletMemberHome: null,
  MyWalletNetWorth: null,
  NetWorthHistory: null,
  SelfReportedFinancialAccounts: null,
  ShoppingCarouselMemberHome: null,
  TestAccounts: { accounts: testSignIns },
  UnifiedInsightsAndActions: {
    default: { moduleConfig: { numberDisplayedWhenCollapsed: 2, allowCollapse: true } },
    optimizeInsightSlugs: [],
    tuMomentOfDelightRanking: ['first_look_at_score'],
  },
  UserControlsEditTransactions: null,
  UserControlsManualTransactions: {
    version_config: {
      min_supported_version: '9.2.0',
      overrides_by_version: { '9.11.0': { value: false, only_platform: 'android' } },
    },
  },
  YodleeToPlaidMigration: null,
};

/**
 * Standing in FLAGS is what turns a flag on; null there means no extra data, not off. DevMenu
 * becomes { name: 'DevMenu', value: true, extraData: null }. A flag to be sent as off needs an
 * entry of its own here, like AppLaunch.
 */
export const featureFlags = [
  { name: 'AppLaunch', value: false, extraData: null },
  ...Object.entries(FLAGS).map(([name, extraData]) => ({ name, value: true, extraData })),
];
