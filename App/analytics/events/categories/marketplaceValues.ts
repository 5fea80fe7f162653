/** The marketplace as its events name it. */

export const NATIVELY_SUPPORTED_PRODUCT_TYPES = ['credit_cards', 'banking', 'personal_loans'];
export const PERSONAL_LOANS_FILTER_FIELD_NAMES = ['loanAmount', 'creditScoreCategory'];
/**
 * The three cases all concern the loan amount; creditScoreCategory has no error type of its own.
 */
export const PERSONAL_LOANS_FILTER_ERROR_TYPES = ['LOAN_AMOUNT_INVALID', 'LOAN_AMOUNT_MIN', 'LOAN_AMOUNT_MAX'];
export const TU_MARKET_FEATURE_PROMPT_LOCATIONS = ['topBanner', 'promptCard'];
/**
 * These are spelt in mixed case, MARKET_ELEMENT_TYPES in upper case; string comparison tells case
 * apart, so copy the values exactly.
 */
export const MARKET_LIST_VIEW_LOCATIONS = [
  'NativeMarketplace',
  'ProdDetailsFooter',
  'MarketTab',
  'MarketNavBar',
  'MarketBrowseSection',
  'RewardsRecommendations',
];
export const MARKET_ELEMENT_TYPES = [
  'SEE_MORE',
  'EMPTY_RESULTS',
  'APPROVAL_ODDS',
  'RECOMMENDED_CREDIT_SCORE',
  'RECOMMENDED_CREDIT_CARDS',
  'SEE_ALL_DETAILS',
  'BONUS_OFFER',
  'APY',
];
export const CTA_POSITION = ['TOP', 'MIDDLE'];
