import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import { NetWorthFilterColorsEnum } from './enums';

const { GREEN, BLUE } = NetWorthFilterColorsEnum;

/** What the net worth history can show, in the order of the filter. */
export const NET_WORTH_FILTERS_CONFIG = [
  { value: 'TOTAL', label: t('netWorthFilterTotal'), accentColor: GREEN },
  { value: 'CASH', label: t('netWorthFilterCash'), accentColor: GREEN },
  { value: 'INVESTMENTS', label: t('netWorthFilterInvestment'), accentColor: GREEN },
  { value: 'PROPERTY', label: t('netWorthFilterProperty'), accentColor: GREEN },
  { value: 'CREDIT_CARDS', label: t('netWorthFilterCreditCard'), accentColor: BLUE },
  { value: 'LOANS', label: t('netWorthFilterLoan'), accentColor: BLUE },
] as const;

export const HISTORY_GRAPH_INTERVALS_CONFIG = [
  { value: 'ONE_MONTH', label: t('1m') },
  { value: 'THREE_MONTHS', label: t('3m') },
  { value: 'SIX_MONTHS', label: t('6m') },
  { value: 'ONE_YEAR', label: t('1y') },
  { value: 'ALL', label: t('all') },
] as const;

/** What events call an asset that the member added. */
export const ASSET_TYPE_TO_PROPERTY_TYPE_MAP = {
  ACCOUNT: 'account',
  HOME: 'home',
  AUTO: 'car',
  PERSONAL_PROPERTY: 'misc',
} as const;

/** Dollars from which the net worth is abbreviated: $100M. */
export const MINIMUM_ABBREVIATED_NET_WORTH = 100_000_000;
export const MINIMUM_ABBREVIATED_NET_WORTH_GRAPH_Y_LABEL = 1000;

/** A longer history is drawn week by week. */
export const NET_WORTH_HISTORY_MAX_DAILY_POINTS = 100;
/** Milliseconds. */
export const NET_WORTH_HISTORY_SCRUB_THROTTLE_DURATION = 250;
export const BREAKDOWN_CHART_EMPTY_COLOR = DesignTokens.colors['neutral-lighter'];

/** Stands for the institution of debts whose lender is not known. */
export const UNKNOWN_TRADELINES_KEY_NAME = 'unknown_tradelines';

/** The queries to send again when the member changed an account of their own. */
export const NET_WORTH_SCREEN_REFETCH_QUERIES = [
  'GetTotalNetWorthBalance',
  'GetNetWorthScreenData',
  'GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreen',
  'GetNetWorthHistory',
];
