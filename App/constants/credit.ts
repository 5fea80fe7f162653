import type { CreditFactorImpactLevel, TuVantageScore3Buckets } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { Colors } from '@/theme/colors';
import { DesignTokens } from '@/theme/designTokens';

const { colors } = DesignTokens;

export const POOR = 'poor';
export const AVERAGE = 'average';
export const GOOD = 'good';
export const EXCELLENT = 'excellent';

export const CREDIT_SCORE_CATEGORY_NAMES = { POOR, GOOD, AVERAGE, EXCELLENT } as const;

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

export const FACTORS_COLORS = {
  [EXCELLENT]: colors['green-lighter'],
  [GOOD]: colors['blue-light'],
  [AVERAGE]: colors.yellow,
  [POOR]: colors['red-light'],
} as const;

/** The same without factor data. */
export const EMPTY_FACTORS_COLORS = {
  [EXCELLENT]: colors['neutral-darker'],
  [GOOD]: colors['neutral-dark'],
  [AVERAGE]: colors['neutral-light'],
  [POOR]: colors['neutral-lighter'],
} as const;

/** The score's band as credit events name it. */
export const CREDIT_SCORE_BANDS = {
  POOR: 'POOR',
  AVERAGE: 'AVERAGE',
  GOOD: 'GOOD',
  EXCELLENT: 'EXCELLENT',
} as const satisfies { [Name in TuVantageScore3Buckets]: Name };

export const MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE = { min: 300, max: 559 } as const;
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

export const CREDIT_FACTOR_SENTIMENTS = {
  NEGATIVE: 'NEGATIVE',
  POSITIVE: 'POSITIVE',
} as const;

export const CREDIT_FACTOR_IMPACT_LEVELS = {
  HIGHEST: 'HIGHEST',
  HIGH: 'HIGH',
  MEDIUM: 'MEDIUM',
  LOW: 'LOW',
} as const satisfies { [Name in CreditFactorImpactLevel]: Name };

/** A section with more rows offers a link to the rest. */
export const CREDIT_FACTOR_MAX_ROWS_PER_SECTION = 3;
/** A collapsed list shows every priority item, filled up with others to this number. */
export const CREDIT_FACTOR_DEFAULT_NUM_ITEMS_TO_SHOW = 6;
export const CREDIT_FACTOR_PRIORITY_SECTION_BACKGROUND_COLOR = colors['blue-lightest'];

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

/** The sections of the credit report that a link can scroll to. */
export const CREDIT_REPORT_SCREEN_SCROLL_TARGETS = {
  ACCOUNTS: 'accounts',
  INQUIRIES: 'inquiries',
  PUBLIC_RECORDS: 'public-records',
} as const;

/** An account's monthly codes in the account list. The payment calendar has codes of its own: `PAY_STATUS_CODES`. */
export const PAYMENT_CODES = {
  UNKNOWN_PAYMENT_HISTORY: 'U',
  CURRENT: 'C',
  '30_DAYS_PAST': '1',
  '60_DAYS_PAST': '2',
  '90_DAYS_PAST': '3',
  '120_DAYS_PAST': '4',
  '120_DAYS_OVER': '5',
  PAYMENT_PLAN: '7',
  REPOSSESSION_OR_FORECLOSURE: '8',
  ACCOUNTS_IN_COLLECTIONS: '9',
} as const;

/** The badge of a code; a code without one is shown itself. */
export const PAYMENT_CODES_MAPPING: Partial<Record<string, string>> = {
  [PAYMENT_CODES.UNKNOWN_PAYMENT_HISTORY]: 'U',
  [PAYMENT_CODES['30_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['60_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['90_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['120_DAYS_PAST']]: 'LP',
  [PAYMENT_CODES['120_DAYS_OVER']]: 'LP',
  [PAYMENT_CODES.PAYMENT_PLAN]: 'PP',
  [PAYMENT_CODES.REPOSSESSION_OR_FORECLOSURE]: 'R/F',
  [PAYMENT_CODES.ACCOUNTS_IN_COLLECTIONS]: 'C',
};

export const PAYMENT_CODES_LATE_PAYMENT_TEXT: Partial<Record<string, string>> = {
  [PAYMENT_CODES['30_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 30 }),
  [PAYMENT_CODES['60_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 60 }),
  [PAYMENT_CODES['90_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 90 }),
  [PAYMENT_CODES['120_DAYS_PAST']]: t('creditReportPaymentCodeTextAlmostPastDue', { days: 120 }),
};

export const PAY_STATUSES = {
  CURRENT: 'Current',
  UNKNOWN: 'Unknown',
  LATE_30_DAYS: '30 Delinq',
  LATE_60_DAYS: '60 Delinq',
  LATE_90_DAYS: '90 Delinq',
  LATE_120_DAYS: '120 Delinq',
  LATE_150_DAYS: '150 Delinq',
  COLLECTION_CHARGEOFF: 'Coll/Chargeoff',
  PAYMENT_PLAN: 'WEP',
  REPOSSESSION: 'Repo',
  SERIOUS_NEGATIVE_MARK: 'Serious Negative Mark',
} as const;

/** The monthly codes of the payment calendar. */
export const PAY_STATUS_CODES = {
  CURRENT: 'C',
  UNKNOWN: 'U',
  LATE_30_DAYS: '1',
  LATE_60_DAYS: '2',
  LATE_90_DAYS: '3',
  LATE_120_DAYS: '4',
  LATE_150_DAYS: '5',
  COLLECTION_CHARGEOFF: '9',
  PAYMENT_PLAN: '7',
  REPOSSESSION: '8R',
} as const;

export const PAY_STATUS_COLORS = {
  [PAY_STATUSES.CURRENT]: colors['green-light'],
  [PAY_STATUSES.UNKNOWN]: colors['neutral-darker'],
  [PAY_STATUSES.LATE_30_DAYS]: colors['red-light'],
  [PAY_STATUSES.LATE_60_DAYS]: colors.red,
  [PAY_STATUSES.LATE_90_DAYS]: colors['red-dark'],
  [PAY_STATUSES.LATE_120_DAYS]: Colors.redDarker,
  [PAY_STATUSES.LATE_150_DAYS]: Colors.redDarker,
  [PAY_STATUSES.COLLECTION_CHARGEOFF]: colors['neutral-darkest'],
  [PAY_STATUSES.PAYMENT_PLAN]: colors['neutral-darkest'],
  [PAY_STATUSES.REPOSSESSION]: colors['neutral-darkest'],
  [PAY_STATUSES.SERIOUS_NEGATIVE_MARK]: colors['neutral-darkest'],
} as const;

/** A month whose code has no status here is an empty square of the calendar. */
export const PAY_STATUS_CODE_TO_STATUS_MAPPING: Partial<Record<string, keyof typeof PAY_STATUS_COLORS>> = {
  [PAY_STATUS_CODES.CURRENT]: PAY_STATUSES.CURRENT,
  [PAY_STATUS_CODES.UNKNOWN]: PAY_STATUSES.UNKNOWN,
  [PAY_STATUS_CODES.LATE_30_DAYS]: PAY_STATUSES.LATE_30_DAYS,
  [PAY_STATUS_CODES.LATE_60_DAYS]: PAY_STATUSES.LATE_60_DAYS,
  [PAY_STATUS_CODES.LATE_90_DAYS]: PAY_STATUSES.LATE_90_DAYS,
  [PAY_STATUS_CODES.LATE_120_DAYS]: PAY_STATUSES.LATE_120_DAYS,
  [PAY_STATUS_CODES.LATE_150_DAYS]: PAY_STATUSES.LATE_150_DAYS,
  [PAY_STATUS_CODES.COLLECTION_CHARGEOFF]: PAY_STATUSES.COLLECTION_CHARGEOFF,
  [PAY_STATUS_CODES.PAYMENT_PLAN]: PAY_STATUSES.PAYMENT_PLAN,
  [PAY_STATUS_CODES.REPOSSESSION]: PAY_STATUSES.REPOSSESSION,
};

export const PAYMENT_HISTORY_LEGEND_VALUES = [
  PAY_STATUSES.CURRENT,
  PAY_STATUSES.LATE_30_DAYS,
  PAY_STATUSES.LATE_60_DAYS,
  PAY_STATUSES.LATE_90_DAYS,
  PAY_STATUSES.LATE_120_DAYS,
  PAY_STATUSES.SERIOUS_NEGATIVE_MARK,
  PAY_STATUSES.UNKNOWN,
] as const;

export const CREDIT_TRADELINE_ACCOUNT_TYPES = {
  LINE_OF_CREDIT: 'Credit Line',
  INSTALLMENT: 'Installment',
  REVOLVING: 'Revolving',
} as const;

export const CREDIT_TRADELINE_ACCOUNT_TYPE_DISPLAY_NAME_BY_SYMBOL: Partial<Record<string, string>> = {
  C: t('lineOfCredit'),
  I: t('installmentLoan'),
  M: t('mortgage'),
  O: t('openAccount'),
  R: t('revolving'),
  Y: t('collections'),
};

export const CREDIT_TRADELINE_OPEN_CLOSED_SYMBOLS = {
  OPEN: 'OPEN',
  CLOSED: 'CLOSED',
} as const;

/** The groups of accounts in the payment history factor. */
export const CREDIT_TRADELINE_SECTION_KEYS = {
  ALWAYS_ON_TIME: 'always_on_time',
  DELINQUENT: 'delinquent',
  DEROGATORY: 'derogatory',
  PREVIOUSLY_LATE: 'previously_late',
  PRIORITY: 'priority',
} as const;

export const INQUIRY_TYPES_LABELS: Partial<Record<string, string>> = {
  I: t('inquiryTypesIndividual'),
  C: t('inquiryTypesContractually'),
  A: t('inquiryTypesAuthorized'),
  P: t('inquiryTypesParticipating'),
};

/** The type of a refusal by the anti-fraud check. */
export const ANTI_FRAUD_ERROR_TYPE = 'AntiFraudError';
export const VERIFY_CONTACT_INFO_PHONE_NUMBER_PLACEHOLDER = '(      )    -';
