/*
 * Holds the vocabulary of the credit screens: score categories with their ranges, labels and
 * colours, mortgage bands, and the strings that name sections, simulations, factors and events.
 * The four category constants serve both as values and as computed keys, so a category found in
 * one table can index the next. Tables that mirror a generated GraphQL type are checked against it
 * with `satisfies`. Labels are translated once, as the module loads.
 */
import type { CreditFactorImpactLevel, TuVantageScore3Buckets } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import type { ValueOf } from './ValueOf';

const { colors } = DesignTokens;

/**
 * These four strings key CREDIT_SCORE_CATEGORIES and FACTORS_COLORS. They are lower case while the
 * values of CREDIT_SCORE_BANDS are upper case, so a band such as 'GOOD' finds nothing in those
 * tables until it is converted.
 */
export const POOR = 'poor';
export const AVERAGE = 'average';
export const GOOD = 'good';
export const EXCELLENT = 'excellent';

/**
 * Shorthand properties: the key is the constant's name and the value its string, so POOR maps to
 * 'poor'. The entries are not ranked, with GOOD before AVERAGE; take the ranking from
 * CREDIT_SCORE_CATEGORY_ORDER.
 */
export const CREDIT_SCORE_CATEGORY_NAMES = { POOR, GOOD, AVERAGE, EXCELLENT } as const;

/**
 * These two have to stay the first and last entries of CREDIT_SCORE_CATEGORY_ORDER; a category
 * added at either end means a change here as well.
 */
export const MIN_CREDIT_SCORE_CATEGORY = POOR;
export const MAX_CREDIT_SCORE_CATEGORY = EXCELLENT;

/** From low to high. */
export const CREDIT_SCORE_CATEGORY_ORDER = [POOR, AVERAGE, GOOD, EXCELLENT] as const;

/** Score ranges with both ends included. A score below all of them counts as poor, one above as excellent. */
export const CREDIT_SCORE_CATEGORIES = {
  [POOR]: { min: 350, max: 629, label: t('creditScorePoor'), labelColor: colors['neutral-darker'] },
  [AVERAGE]: { min: 630, max: 689, label: t('creditScoreAverage'), labelColor: colors['neutral-darker'] },
  [GOOD]: { min: 690, max: 719, label: t('creditScoreGood'), labelColor: colors['green-light'] },
  [EXCELLENT]: { min: 720, max: 850, label: t('creditScoreExcellent'), labelColor: colors['green-light'] },
};

/**
 * Separate from labelColor above, where poor and average share one token and good and excellent
 * another. Here each category has a token of its own.
 */
export const FACTORS_COLORS = {
  [EXCELLENT]: colors['green-lighter'],
  [GOOD]: colors['blue-light'],
  [AVERAGE]: colors.yellow,
  [POOR]: colors['red-light'],
} as const;

/** The score's band as credit events name it. */
export const CREDIT_SCORE_BANDS = {
  POOR: 'POOR',
  AVERAGE: 'AVERAGE',
  GOOD: 'GOOD',
  EXCELLENT: 'EXCELLENT',
} as const satisfies { [Name in TuVantageScore3Buckets]: Name };

/**
 * Also the first entry of the list below. It begins at 300 while the lowest score category begins
 * at 350, so the two scales must not be used for one another.
 */
export const MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE = { min: 300, max: 559 } as const;
/**
 * Also the last entry of the list below. A score of 759 belongs to the band before it and 760 to
 * this one, so moving this minimum means moving that band's maximum too.
 */
export const MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE = { min: 760, max: 850 } as const;

/** Lenders' bands for a mortgage, both ends included, from low to high. */
export const MORTGAGE_CREDIT_SCORE_BAND_RANGES = [
  MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  { min: 560, max: 599 },
  { min: 600, max: 619 },
  { min: 620, max: 639 },
  { min: 640, max: 659 },
  { min: 660, max: 679 },
  { min: 680, max: 699 },
  { min: 700, max: 719 },
  { min: 720, max: 739 },
  { min: 740, max: 759 },
  MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
] as const;

/** The parts of the credit score screen, as events name them. */
export const CREDIT_SCORE_CARD_TYPES = {
  GAUGE: 'credit-score-gauge-card',
  FACTORS: 'credit-score-factors-card',
  SIMULATIONS: 'credit-score-simulations-card',
  REPORT: 'credit-score-report-card',
  CC_RECOMMENDATION: 'credit-score-cc-recommendation',
  CC_RECOMMENDATIONS: 'credit-score-cc-recommendations',
  ACCOUNT_LINKING_CTA: 'account-linking-cta',
} as const;

/** The sections of the credit score screen. A link may name the one to scroll to. */
export const CREDIT_SCORE_SECTION_KEYS = {
  OVERVIEW_SECTION: 'overview',
  INSIGHTS_SECTION: 'insights',
  RECOMMENDATIONS_SECTION: 'recommendations',
  CREDIT_CARD_OFFERS_SECTION: 'credit_card_offers',
  ACCOUNT_LINKING_CTA_SECTION: 'account_linking_cta',
  CREDIT_BOOSTER_SECTION: 'credit_booster',
  CREDIT_FACTORS_SECTION: 'credit_factors',
  CREDIT_SIMULATOR_SECTION: 'credit_simulator',
  CREDIT_REPORT_SECTION: 'credit_report',
  WHY_DID_MY_SCORE_CHANGE_SECTION: 'why_did_my_score_change',
  ACTIVATION_INSIGHT_SECTION: 'activation_insight',
} as const;

export const CREDIT_SCORE_HISTORY_YEARS = 3;

/**
 * Each value is its own key in lower case. The table holds names only; the amounts, limits, days
 * or months that some of them mention have to come from elsewhere.
 */
export const CREDIT_SCORE_SIMULATION_KEYS = {
  ADD_CHILD_SUPPORT: 'add_child_support',
  ADD_FORECLOSURE: 'add_foreclosure',
  ADD_TAX_LIEN: 'add_tax_lien',
  ADD_WAGE_GARNISHMENT: 'add_wage_garnishment',
  ALL_ACCOUNTS_PAST_DUE_NUM_DAYS: 'all_accounts_past_due_num_days',
  APPLY_FOR_NUMBER_OF_CREDIT_CARD: 'apply_for_number_of_credit_card',
  CLOSE_OLDEST_CREDIT_CARD: 'close_oldest_credit_card',
  DECREASE_CREDIT_BALANCE_AMOUNT: 'decrease_credit_balance_amount',
  INCREASE_CREDIT_BALANCE_AMOUNT: 'increase_credit_balance_amount',
  INCREASE_CREDIT_CARD_LIMIT: 'increase_credit_card_limit',
  MOVE_ONE_ACCOUNT_INTO_COLLECTION: 'move_one_account_into_collection',
  OBTAIN_AUTO_LOAN_LIMIT: 'obtain_auto_loan_limit',
  OBTAIN_CREDIT_CARD_LIMIT: 'obtain_credit_card_limit',
  OBTAIN_MORTGAGE_LIMIT: 'obtain_mortgage_limit',
  OBTAIN_PERSONAL_LOAN_LIMIT: 'obtain_personal_loan_limit',
  ONE_ACCOUNT_PAST_DUE_NUM_DAYS: 'one_account_past_due_num_days',
  ON_TIME_PAYMENTS_NUM_MONTHS: 'on_time_payments_num_months',
  PAY_OFF_ALL_CREDIT_CARDS: 'pay_off_all_credit_cards',
  TRANSFER_CREDIT_BALANCE_AMOUNT: 'transfer_credit_balance_amount',
} as const;

export const CREDIT_SCORE_SIMULATION_ERROR_TYPES = {
  INVALID_RESULT: 'INVALID_RESULT',
  MISSING_RESULT: 'MISSING_RESULT',
} as const;

/**
 * The values are also the keys of CREDIT_FACTOR_NAMES, which turns 'payment_history' into
 * 'paymentHistory'. A new factor needs an entry there too, and the compiler does not ask for it
 * because that table declares no type.
 */
export const CREDIT_FACTORS = {
  AGE_AND_MIX_OF_ACCOUNTS: 'age_and_mix_of_accounts',
  BALANCES: 'balances',
  CREDIT_UTILIZATION: 'credit_utilization',
  PAYMENT_HISTORY: 'payment_history',
  RECENT_INQUIRIES: 'recent_inquiries',
} as const;

/** The names of the factors' records in a credit profile. */
export const CREDIT_FACTOR_NAMES = {
  [CREDIT_FACTORS.AGE_AND_MIX_OF_ACCOUNTS]: 'ageAndMixOfAccounts',
  [CREDIT_FACTORS.BALANCES]: 'balances',
  [CREDIT_FACTORS.CREDIT_UTILIZATION]: 'creditUtilization',
  [CREDIT_FACTORS.PAYMENT_HISTORY]: 'paymentHistory',
  [CREDIT_FACTORS.RECENT_INQUIRIES]: 'recentInquiries',
} as const;

/**
 * `satisfies` stops the build when the schema's type gains or loses a level that this table does
 * not follow, or when a value differs from its key.
 */
export const CREDIT_FACTOR_IMPACT_LEVELS = {
  HIGHEST: 'HIGHEST',
  HIGH: 'HIGH',
  MEDIUM: 'MEDIUM',
  LOW: 'LOW',
} as const satisfies { [Name in CreditFactorImpactLevel]: Name };

/** The sections of the credit report that a link can scroll to. */
export const CREDIT_REPORT_SCREEN_SCROLL_TARGETS = {
  ACCOUNTS: 'accounts',
  INQUIRIES: 'inquiries',
  PUBLIC_RECORDS: 'public-records',
} as const;

/**
 * The Partial type makes a lookup yield `string | undefined`, so callers have to deal with a code
 * that has no label.
 */
export const INQUIRY_TYPES_LABELS: Partial<Record<string, string>> = {
  I: t('inquiryTypesIndividual'),
  C: t('inquiryTypesContractually'),
  A: t('inquiryTypesAuthorized'),
  P: t('inquiryTypesParticipating'),
};

export const CREDIT_SCREEN_SEGMENT_KEYS = {
  CREDIT_SCORE_PROFILE: 'credit-score-profile',
  CREDIT_SCORE_HISTORY: 'credit-score-history',
} as const;

export const CREDIT_FACTOR_TIP_VIEW_LOCATIONS = {
  CREDIT_FACTOR: 'creditFactor',
  FULL_TIPS_LIST: 'fullTipsList',
} as const;

/** Where the score has moved since the last report. */
export const ProfileChangeDirections = {
  UP: 'UP',
  Down: 'DOWN',
} as const;
/**
 * Shares its name with the table: as a type it means 'UP' | 'DOWN', as a value it is the object
 * above.
 */
export type ProfileChangeDirections = ValueOf<typeof ProfileChangeDirections>;

/** How a change reads: it colours the arrow beside the figure. */
export const ProfileChangeSentiments = {
  Positive: 'POSITIVE',
  Negative: 'NEGATIVE',
  Neutral: 'NEUTRAL',
} as const;
/**
 * Independent of the direction, so a rise can be marked positive or negative; 'NEUTRAL' has no
 * counterpart among the directions.
 */
export type ProfileChangeSentiments = ValueOf<typeof ProfileChangeSentiments>;
