import { SPENDING_BY_MONTHS_DATE_RANGE_KEYS, TOP_SPENDING_SCREEN_SEGMENT_KEYS } from '@/constants/cashFlow';
import {
  CREDIT_REPORT_SCREEN_SCROLL_TARGETS,
  CREDIT_SCORE_SECTION_KEYS,
  CREDIT_SCORE_SIMULATION_KEYS,
  CREDIT_SCREEN_SEGMENT_KEYS,
} from '@/constants/credit';
import { QH_APP_URL_PREFIX } from '@/constants/routes';
import { IS_TEST_MODE } from '@/constants/testMode';
import type { ValueOf } from '@/constants/ValueOf';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { FlattenedScreenConfigs, ScreenConfigs, type ScreenRoute } from '@/navigation/screenConfigs';
import { addParamsToUrl, parse } from '@/sdk/url';
import { getCreditScore, hasNoAccounts } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { ALL_POSSIBLE_TRANSACTION_CATEGORIES } from './acceptedValues';
import type { CustomDeepLinkRoute } from './vocabulary';

/** Says what is wrong with the value that a link gives, if anything is. */
type PropCheck = (value: unknown) => string | undefined;

type PropTypes = Readonly<Record<string, PropCheck>>;
export type DeepLinkProps = Record<string, unknown>;

/** What a link to a screen may do beyond opening it. */
export interface DeepLinkConfig {
  /** Other names for the screen in links. Letter case counts. */
  screenKeyAliases?: readonly string[];
  /** The values of the query that the screen gets; all others are dropped. */
  deepLinkPropTypes?: PropTypes;
  /** Makes the screen's properties of the values that were picked, before they are checked. */
  coerceDeepLinkProps?(props: DeepLinkProps, propTypes: PropTypes, pathSegments: string[]): DeepLinkProps;
  isEligible?(state: RootState): boolean;
}

const text: PropCheck = (value) => (value === undefined || typeof value === 'string' ? undefined : 'is no text');
const requiredText: PropCheck = (value) => (value ? text(value) : 'is missing');
const oneOf =
  (values: object): PropCheck =>
  (value) =>
    value === undefined || Object.values(values).includes(value) ? undefined : 'has an unknown value';
/** The page opens inside the app, where a member trusts it. */
const webAddress: PropCheck = (value) =>
  typeof value === 'string' && parse(value).protocol === 'https:' ? undefined : 'is no https address';

/** Phones read a backslash in an address in their own way. What opens is what was checked. */
const withPlainAddress = ({ url, ...others }: DeepLinkProps) => ({
  ...others,
  url: (typeof url === 'string' && parse(url).href) || url,
});

/** Does the screen show what a link names for as long as it is open? On others the member may have chosen something else since. */
export const staysAsLinked = ({ deepLinkPropTypes = {} }: DeepLinkConfig) =>
  Object.values(deepLinkPropTypes).every((check) => check === requiredText);

const hasCreditScore = (state: RootState) => getCreditScore(state) != null;
const hasLinkedAccount = (state: RootState) => !hasNoAccounts(state);

const forEveryScreen = (group: Readonly<Record<string, { route: string }>>, config: DeepLinkConfig) =>
  Object.fromEntries(Object.values(group).map(({ route }) => [route, config]));

type CustomRoute = ValueOf<typeof CustomDeepLinkRoute>;

/** By route, or by the name of a link that has no screen. */
export const DEEP_LINK_CONFIGS: Readonly<Partial<Record<ScreenRoute | CustomRoute, DeepLinkConfig>>> = {
  'cash-flow': { screenKeyAliases: ['zodedazu', 'ZodeDazu'] },
  'net-worth': { screenKeyAliases: ['accounts'] },
  credit: {
    screenKeyAliases: ['creditscore'],
    deepLinkPropTypes: {
      currentSegmentKey: oneOf(CREDIT_SCREEN_SEGMENT_KEYS),
      initialFocusedCreditScoreTarget: oneOf(CREDIT_SCORE_SECTION_KEYS),
    },
  },

  ...forEveryScreen(ScreenConfigs.CreditScore, { isEligible: hasCreditScore }),
  'credit-score-tradeline': { deepLinkPropTypes: { tradelineKey: requiredText } },
  'credit-score-inquiry': { deepLinkPropTypes: { inquiryKey: requiredText } },
  'credit-score-tip': { deepLinkPropTypes: { tipKey: requiredText } },
  creditreport: {
    screenKeyAliases: ['credit-report'],
    deepLinkPropTypes: { initialFocusedTarget: oneOf(CREDIT_REPORT_SCREEN_SCROLL_TARGETS) },
    isEligible: hasCreditScore,
  },
  creditsimulationsscreen: {
    screenKeyAliases: ['credit-simulator'],
    deepLinkPropTypes: { initialSimulationKey: oneOf(CREDIT_SCORE_SIMULATION_KEYS) },
    isEligible: hasCreditScore,
  },

  'zodedazu/lefttosavescreen': { isEligible: hasLinkedAccount },
  'zodedazu/monthlyspendingscreen': {
    screenKeyAliases: ['spending-mvm'],
    deepLinkPropTypes: { initialSecondaryDateRangeKey: oneOf(SPENDING_BY_MONTHS_DATE_RANGE_KEYS) },
    isEligible: hasLinkedAccount,
  },
  enterestimatedincomescreen: { screenKeyAliases: ['enter-estimated-income'] },
  'zodedazu/net-savings': { isEligible: hasLinkedAccount },
  'zodedazu/top-spending': {
    deepLinkPropTypes: { initialSegmentKey: oneOf(TOP_SPENDING_SCREEN_SEGMENT_KEYS) },
    isEligible: hasLinkedAccount,
  },
  'zodedazu/merchant-details': { deepLinkPropTypes: { merchantName: requiredText }, isEligible: hasLinkedAccount },
  bills: { isEligible: hasLinkedAccount },
  'bill-details': { deepLinkPropTypes: { billId: requiredText }, isEligible: hasLinkedAccount },

  accountdetailsscreen: { deepLinkPropTypes: { accountId: requiredText } },
  'net-worth/asset-details': { screenKeyAliases: ['home-details'], deepLinkPropTypes: { assetId: requiredText } },
  'yodlee/transaction-details': {
    screenKeyAliases: ['transactionDetails'],
    deepLinkPropTypes: { transactionId: requiredText },
  },
  transactionsscreen: {
    screenKeyAliases: ['transactions'],
    deepLinkPropTypes: { category: oneOf(ALL_POSSIBLE_TRANSACTION_CATEGORIES) },
  },

  'market/main': { screenKeyAliases: ['market', 'offers', 'rewards', 'maximize'] },
  'market/credit-card-all-offers': { deepLinkPropTypes: { categoryIdentifier: requiredText } },
  'market/banking-all-offers': { deepLinkPropTypes: { categoryIdentifier: requiredText } },
  'market/personal-loans-all-offers': { deepLinkPropTypes: { categoryIdentifier: requiredText } },
  'market/credit-card-offer-details': { deepLinkPropTypes: { id: requiredText } },
  'market/banking-offer-details': { deepLinkPropTypes: { id: requiredText } },
  'market/personal-loans-offer-details': { deepLinkPropTypes: { id: requiredText } },

  ...forEveryScreen(ScreenConfigs.DevMenu, { isEligible: () => IS_TEST_MODE || getIsFeatureFlagEnabled('DevMenu') }),

  webviewscreen: { deepLinkPropTypes: { url: webAddress }, coerceDeepLinkProps: withPlainAddress },
  'content-search': {
    deepLinkPropTypes: { initialCategorySlug: text },
    isEligible: () => getIsFeatureFlagEnabled('ContentSearch'),
  },
  webview: { deepLinkPropTypes: { url: text } },
  'email-verification': { deepLinkPropTypes: { verify_token: text } },
};

/** From each other name of a screen in links to its route. */
export const SCREEN_KEYS_BY_ALIAS: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(DEEP_LINK_CONFIGS).flatMap(([route, config]) =>
    (config?.screenKeyAliases ?? []).map((alias) => [alias, route]),
  ),
);

/** The routes that a link can open. */
export const GENERIC_DEEP_LINKABLE_SCREEN_KEYS = FlattenedScreenConfigs.filter(
  (config) => !config.disableGenericDeepLinkRouting,
).map(({ route }) => route);

export const formatGenericDeepLink = (screenKey: string, params: object = {}) =>
  addParamsToUrl(`${QH_APP_URL_PREFIX}/${screenKey}`, params);
