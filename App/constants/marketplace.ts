import type { ProductType } from 'marketplace/entityConstants';

/** What stands for a value that an offer doesn't have. The server writes the same, so it is no text of the table. */
export const NOT_AVAILABLE = 'N/A';

/** The product types that have screens of their own. The others are pages of the site. */
export const NATIVELY_SUPPORTED_PRODUCT_TYPES = {
  CREDIT_CARDS: 'credit_cards',
  BANKING: 'banking',
  PERSONAL_LOANS: 'personal_loans',
} as const satisfies Record<string, ProductType>;

/** The lists of credit cards in the marketplace. */
export const CREDIT_CARDS_MARKET_CATEGORIES = {
  TOP_PICKS: 'MonthlyBest',
  REWARDS: 'rewards',
  TRAVEL: 'noForeignTrans',
  BALANCE_TRANSFER: 'balanceTransfer',
  CASH_BACK: 'cashBack',
  LOW_INTEREST: 'lowInterest',
  STUDENT: 'college',
  BUILDING_CREDIT: 'noCredit',
  SMALL_BUSINESS: 'smallBusiness',
  AVG_CREDIT: 'faircredit',
} as const;

export const CREDIT_CARDS_ISSUERS = { AMEX: 'American Express' } as const;

/** From this share of their limits on, a member gets other top picks: the search's name has another ending. */
export const CREDIT_UTILIZATION_LIMIT = 0.3;
export const UTILIZATION_ABOVE_30_SUFFIX = '_utilization_above30';
export const UTILIZATION_BELLOW_30_SUFFIX = '_utilization_below30';

// The marketplace as its events name it.

export const MARKET_ELEMENT_TYPES = {
  SEE_MORE: 'SEE_MORE',
  EMPTY_RESULTS: 'EMPTY_RESULTS',
  APPROVAL_ODDS: 'APPROVAL_ODDS',
  RECOMMENDED_CREDIT_SCORE: 'RECOMMENDED_CREDIT_SCORE',
  RECOMMENDED_CREDIT_CARDS: 'RECOMMENDED_CREDIT_CARDS',
  SEE_ALL_DETAILS: 'SEE_ALL_DETAILS',
  BONUS_OFFER: 'BONUS_OFFER',
  APY: 'APY',
} as const;

export const MARKET_LIST_VIEW_LOCATIONS = {
  MARKETPLACE: 'NativeMarketplace',
  PRODUCT_DETAILS_FOOTER: 'ProdDetailsFooter',
  MARKET_TAB: 'MarketTab',
  MARKET_NAV_BAR: 'MarketNavBar',
  BROWSE_SECTION: 'MarketBrowseSection',
  REWARDS_RECOMMENDATIONS: 'RewardsRecommendations',
} as const;

export const TU_MARKET_FEATURE_PROMPT_LOCATIONS = { TOP_BANNER: 'topBanner', PROMPT_CARD: 'promptCard' } as const;

export const PERSONAL_LOANS_FILTER_FIELD_NAMES = {
  LOAN_AMOUNT: 'loanAmount',
  CREDIT_SCORE_CATEGORY: 'creditScoreCategory',
} as const;

export const PERSONAL_LOANS_FILTER_ERROR_TYPES = {
  LOAN_AMOUNT_INVALID: 'LOAN_AMOUNT_INVALID',
  LOAN_AMOUNT_MIN: 'LOAN_AMOUNT_MIN',
  LOAN_AMOUNT_MAX: 'LOAN_AMOUNT_MAX',
} as const;

export const CTA_POSITION = { TOP: 'TOP', MIDDLE: 'MIDDLE' } as const;

/** Whether we earn something when a member follows an offer. */
export const MonetizableEnum = {
  No: 'no',
  YesAssumed: 'yes_assumed',
  NoBecauseOfLimit: 'no_because_of_limit',
  NoBecauseOfLead: 'no_because_of_lead',
  NoBecauseOfDetails: 'no_because_of_details',
} as const;
export type MonetizableEnum = (typeof MonetizableEnum)[keyof typeof MonetizableEnum];
