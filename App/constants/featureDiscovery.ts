import { QHDevice } from 'shell/modules/QHDevice';
import { environment } from './environment';
import { QH_APP_URL_PREFIX } from './routes';

/** The small label over a page's title. */
export const FEATURE_DISCOVERY_PILL_TYPE = {
  FEATURE: 'feature',
  OFFER: 'offer',
  UPDATE: 'update',
} as const;

/** What a page may ask of the member. */
export const FEATURE_DISCOVERY_ACTIVATION_TYPE = {
  CREDIT_SCORE: 'CREDIT_SCORE',
  FINANCIAL_ACCOUNTS: 'FINANCIAL_ACCOUNTS',
  CLO: 'CLO',
  PYCR: 'PYCR',
  HOME_PROFILE: 'HOME_PROFILE',
} as const;

/** A page about a feature that the member may not know, as the server describes it. */
export interface FeatureDiscoveryConfig {
  featureName: string;
  featureTitle: string;
  /** The version of the app that shows the page. */
  appVersion: string;
  /** The highest wins among pages with as many criteria. */
  priority: number;
  /** The value that each activation of the member must have; spelt as the server spells it. */
  featureActivationCritera?: Partial<Record<string, boolean | null>>;
  primaryAction: { text: string; mobile_target: string; name: string };
  /** A square picture; or one as wide as the screen. */
  featureImageUrl?: string;
  featureFullImageUrl?: string;
  featureBullets: { text: string; imageUrl?: string }[];
  /** A type outside `FEATURE_DISCOVERY_PILL_TYPE` looks like "feature". */
  pill?: { text: string; type: string };
}

const PICTURE_URL = `${environment.QH_WP_API_BASE_URL}/images/feature-discovery.png`;
const BULLET = { text: 'A few words about what this feature does for you.' };

const PAGE = {
  appVersion: QHDevice.systemInfo.appVersion,
  primaryAction: {
    text: 'OPEN CONTENT SEARCH',
    mobile_target: `${QH_APP_URL_PREFIX}/content-search`,
    name: 'testing-fd-action',
  },
  featureImageUrl: PICTURE_URL,
  featureBullets: [BULLET],
  pill: { text: 'New', type: 'feature' },
};

/** One of them fits each kind of member. */
const TARGETED_PAGES: FeatureDiscoveryConfig[] = [
  { ...PAGE, featureName: 'testing-fd-generic', featureTitle: 'Generic FD Page', priority: 0 },
  {
    ...PAGE,
    featureName: 'testing-fd-credit-score',
    featureTitle: 'Targeted: Credit Score',
    priority: 1,
    featureActivationCritera: { CREDIT_SCORE: true },
    pill: { text: 'New', type: 'offer' },
  },
  {
    ...PAGE,
    featureName: 'testing-fd-linked-bank-account',
    featureTitle: 'Targeted: Has Linked Account',
    priority: 1,
    featureActivationCritera: { FINANCIAL_ACCOUNTS: true },
    pill: { text: 'New', type: 'upgrade' },
  },
  {
    ...PAGE,
    featureName: 'testing-fd-activated-rewards',
    featureTitle: 'Targeted: Has Activated Rewards',
    priority: 1,
    featureActivationCritera: { REWARDS: true },
  },
  {
    ...PAGE,
    featureName: 'testing-fd-credit-score-bank-accounts',
    featureTitle: 'Targeted: Bank Accounts + Credit Score',
    priority: 2,
    featureActivationCritera: { FINANCIAL_ACCOUNTS: true, CREDIT_SCORE: true },
  },
];

const LAYOUT_PAGE = {
  ...PAGE,
  priority: 2,
  primaryAction: { ...PAGE.primaryAction, name: 'testing-fd-layout-action' },
};

const SIMPLE_LAYOUT: FeatureDiscoveryConfig = {
  ...LAYOUT_PAGE,
  featureName: 'testing-fd-simple-layout',
  featureTitle: 'Simple Layout',
  featureActivationCritera: { CREDIT_SCORE: true },
};

const BULLETED_LAYOUT: FeatureDiscoveryConfig = {
  ...LAYOUT_PAGE,
  featureName: 'testing-fd-bulleted-layout',
  featureTitle: 'Bulleted Layout',
  featureBullets: Array(3).fill({ ...BULLET, imageUrl: PICTURE_URL }),
};

const FULL_IMAGE_LAYOUT: FeatureDiscoveryConfig = {
  ...LAYOUT_PAGE,
  featureName: 'testing-fd-full-header-layout',
  featureTitle: 'Full Image Layout',
  featureActivationCritera: { CREDIT_SCORE: true },
  primaryAction: { ...PAGE.primaryAction, name: 'testing-fd-full-header-layout' },
  featureImageUrl: undefined,
  featureFullImageUrl: PICTURE_URL,
};

/** In test mode, what these members are shown in place of the server's pages. By e-mail address. */
export const FEATURE_DISCOVERY_TEST_DATA: Partial<
  Record<string, { featureDiscoveryConfigs: FeatureDiscoveryConfig[] }>
> = {
  'discovery-new@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-score@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-accounts@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-rewards@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-score-accounts@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-score-rewards@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-everything@quillhaven.test': { featureDiscoveryConfigs: TARGETED_PAGES },
  'discovery-simple@quillhaven.test': { featureDiscoveryConfigs: [SIMPLE_LAYOUT] },
  'discovery-bulleted@quillhaven.test': { featureDiscoveryConfigs: [BULLETED_LAYOUT] },
  'discovery-full-image@quillhaven.test': { featureDiscoveryConfigs: [FULL_IMAGE_LAYOUT] },
};
