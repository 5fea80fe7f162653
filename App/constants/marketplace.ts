import type { ProductType } from 'marketplace/entityConstants';
import type { ValueOf } from './ValueOf';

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

/** From this share of their limits on, a member gets other top picks: the search's name has another ending. */
export const CREDIT_UTILIZATION_LIMIT = 0.3;
export const UTILIZATION_ABOVE_30_SUFFIX = '_utilization_above30';
export const UTILIZATION_BELLOW_30_SUFFIX = '_utilization_below30';

/** The lists of recommended products in the marketplace. */
export const BankingRoundupIdentifiers = {
  HighYieldOnlineSavingsAccounts: 'high-yield-online-savings-accounts',
  CdRates: 'cd-rates',
  CheckingAccounts: 'checking-accounts',
  MoneyMarketAccounts: 'money-market-accounts',
  CashManagementAccounts: 'cash-management-accounts',
} as const;
export type BankingRoundupIdentifiers = ValueOf<typeof BankingRoundupIdentifiers>;

export const PersonalLoansRoundupIdentifiers = {
  BestPersonalLoans: 'best-personal-loans',
  SmallPersonalLoans: 'small-personal-loans',
  EmergencyLoans: 'emergency-loans-bad-credit',
  DebtConsolidationLoans: 'consolidation-loans',
  FastPersonalLoans: 'quick-personal-loans-fast-cash',
  HomeImprovementLoans: 'personal-loans-home-improvement',
  InstallmentLoans: 'installment-loans-bad-credit',
} as const;
export type PersonalLoansRoundupIdentifiers = ValueOf<typeof PersonalLoansRoundupIdentifiers>;

export const OFFER_STATUS = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;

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
export type MonetizableEnum = ValueOf<typeof MonetizableEnum>;

/** The kinds of credit cards. */
export const CREDIT_CARD_CATEGORIES = {
  REWARDS: 'rewards-credit-cards',
  CASH_BACK: 'cash-rewards-credit-cards',
  TRAVEL: 'travel-miles-credit-cards',
  BALANCE_TRANSFER: 'balance-transfer-credit-cards',
  LOW_INTEREST: 'low-interest-credit-cards',
  ZERO_PERCENT: 'zero-percent-credit-cards',
  BUSINESS: 'business-credit-cards',
  STUDENT: 'student-credit-cards',
  SECURED: 'secured-credit-cards',
  BONUS_OFFERS: 'credit-card-bonus-offers',
} as const;

/** Where a member started an offer's application. */
export const CTA_TYPES = {
  APPLY_NOW_BUTTON: 'apply_now_button',
  RATES_AND_FEES_TEXT: 'rates_and_fees_text',
} as const;

export const FINISH_TYPES = { EXTERNAL_APPLICATION: 'external_application' } as const;
