/*
 * Tables of fixed strings, with no logic beyond building them. Some spell out key and value under
 * "as const", which keeps each value's literal type; the others hand bare names to selfNamed.
 * Callers should go through the keys, because the values follow no single spelling rule: one app
 * is 'quillhaven-mobile' with a hyphen, the other 'quillhaven web' with a space. Changing a value
 * changes what is sent or compared, while renaming a key affects only this program.
 */
import { selfNamed } from '@/constants/selfNamed';

/** The words of the identity service: each value is sent to it, or compared with what it answers. */

export const APPS = {
  QUILLHAVEN_MOBILE: 'quillhaven-mobile',
  QUILLHAVEN_WEB: 'quillhaven web',
  QHADMIN: 'qhadmin',
} as const;

/**
 * Each value is its key in lower case. The V2 and V3 entries are profiles of their own beside the
 * plain one, so asking for SUBSCRIPTION_PROFILE doesn't ask for SUBSCRIPTION_PROFILE_V3.
 */
export const PROFILES = {
  AAA_PROFILE: 'aaa_profile',
  ASSETS_PROFILE: 'assets_profile',
  AUTO_INSURANCE_PROFILE: 'auto_insurance_profile',
  BANKING_PROFILE: 'banking_profile',
  BUSINESS_PROFILE: 'business_profile',
  CARD_LINKED_OFFERS_PROFILE: 'card_linked_offers_profile',
  CREDIT_CARD_APPLICATION_PROFILE: 'credit_card_application_profile',
  DIT_EXPERT_PROFILE: 'dit_expert_profile',
  DIT_USER_PROFILE: 'dit_user_profile',
  EDUCATION_PROFILE: 'education_profile',
  EDU_APPLICATION_PROFILE: 'edu_application_profile',
  FINANCIAL_INSTITUTION_PARTNER_PROFILE: 'financial_institution_partner_profile',
  FINANCIAL_PROFILE: 'financial_profile',
  FORECAST_PROFILE: 'forecast_profile',
  GLOBAL_PROFILE: 'global_profile',
  GOALS_PROFILE: 'goals_profile',
  HOME_CALCULATOR_PROFILE: 'home_calculator_profile',
  HOME_CONSUMER_PROFILE: 'home_consumer_profile',
  HOMEBUYER_JOURNEY_PROFILE: 'homebuyer_journey_profile',
  INVESTING_PROFILE: 'investing_profile',
  MOBILE_APP_PROFILE: 'mobile_app_profile',
  MORTGAGE_OFFER_PROFILE: 'mortgage_offer_profile',
  MORTGAGE_PROFILE: 'mortgage_profile',
  MORTGAGE_SHOPPING_PROFILE: 'mortgage_shopping_profile',
  MORTGAGE_SHOPPING_PROFILE_V2: 'mortgage_shopping_profile_v2',
  MORTGAGE_APPLICATION_PROFILE: 'mortgage_application_profile',
  MY_QUILLHAVEN_PROFILE: 'my_quillhaven_profile',
  PERSONAL_LOANS_PROFILE: 'personal_loans_profile',
  PERSONAL_LOANS_APPLICATION_PROFILE: 'personal_loans_application_profile',
  SMB_APPLICATION_PROFILE: 'smb_application_profile',
  SUBSCRIPTION_PROFILE: 'subscription_profile',
  SUBSCRIPTION_PROFILE_V2: 'subscription_profile_v2',
  SUBSCRIPTION_PROFILE_V3: 'subscription_profile_v3',
  TERMS_OF_SERVICE_PROFILE: 'terms_of_service_profile',
  TU_AUTHENTICATION_STATUS_PROFILE: 'tu_authentication_status_profile',
  TU_CREDIT_REPORT_PROFILE: 'tu_credit_report_profile',
  YODLEE_PROFILE: 'yodlee_profile',
  REGISTRATION_TRACKING_PROFILE: 'registration_tracking_profile',
  ONBOARDING_PROFILE: 'onboarding_profile',
  CREDIT_BUILDER_PROFILE: 'credit_builder_profile',
} as const;

/** Which link the e-mail carries that the service sends. */
export const PASSWORD_RESET_URLS = { MY_QUILLHAVEN: 'myqh', AAA: 'aaa' } as const;
/**
 * The values are short codes, not addresses. SWEEP exists only here, so the two tables can't stand
 * in for each other.
 */
export const EMAIL_VERIFICATION_URLS = { MY_QUILLHAVEN: 'myqh', AAA: 'aaa', SWEEP: 'sweep' } as const;

export const TOS_ACKNOWLEDGEMENT_TYPE = selfNamed('CREDIT_SCORE', 'PERSONAL_LOAN_PREQUAL');
export const TOS_ACKNOWLEDGEMENT_SOURCE = selfNamed('MY_QUILLHAVEN', 'PERSONAL_LOAN');

export const GOAL_TYPES = {
  SAVINGS_GOAL: 'savings_goal',
  DEBT_GOAL: 'debt_goal',
  HOME_GOAL: 'home_goal',
  RETIREMENT_GOAL: 'retirement_goal',
  CREDIT_GOAL: 'credit_goal',
} as const;
/**
 * Unlike GOAL_TYPES above, this table spells out no lower-case values; it is made from the
 * upper-case names alone.
 */
export const GOAL_SUBTYPES = selfNamed('EMERGENCY_FUND', 'HOME', 'CAR', 'VACATION', 'WEDDING', 'GENERIC');

/**
 * CREDIT_CARD is 'creditCard' in camel case, so a value can't be had by lowering its key, which
 * would give 'credit_card'.
 */
export const ACCOUNT_TYPES = {
  BANK: 'bank',
  CREDIT_CARD: 'creditCard',
  INVESTMENT: 'investment',
  INSURANCE: 'insurance',
  LOAN: 'loan',
  REWARD: 'reward',
  BILL: 'bill',
  OTHER: 'other',
} as const;
/**
 * The status filter of the transaction reports is typed as a plain string, so the compiler won't
 * catch a word from outside this table. The same goes for the base types below and the baseType
 * filter.
 */
export const TRANSACTION_STATUS = selfNamed('PENDING', 'POSTED', 'SCHEDULED');
export const TRANSACTION_BASE_TYPES = selfNamed('DEBIT', 'CREDIT');
/**
 * The tag rules take their tag as a plain string too, so a misspelt tag compiles; using these
 * constants avoids that.
 */
export const TRANSACTION_TAGS = {
  KEEP_AN_EYE: 'keep_an_eye',
  NOT_RECURRING: 'not_recurring',
  IGNORED: 'ignored',
} as const;
/** The names of category version 1. */
export const TRANSACTION_CATEGORIES = {
  OMIT: 'omit',
  INCOME: 'income',
  BILL: 'bill',
  FOOD: 'food',
  TRANSPORT: 'transport',
  OTHER: 'other',
} as const;
/**
 * Category has one entry for each version because fieldOf adds _v2 to field names and leaves
 * values alone. A caller who groups by version 2 categories has to pass CATEGORY_V2 itself,
 * whatever categoryVersion the call carries.
 */
export const TRANSACTION_GROUP_BYS = {
  CANONICAL_MERCHANT_NAME: 'canonical_merchant_name',
  CATEGORY: 'category',
  CATEGORY_V2: 'category_v2',
  MERCHANT_NAME: 'merchant_name',
  MERCHANT_NAME_DS: 'merchant_name_ds',
  YODLEE_CATEGORY: 'yodlee_category',
  YODLEE_CATEGORY_ID: 'yodlee_category_id',
} as const;
/**
 * Passed as includeSlices, these go out as a list in JSON text: MONTHLY and WEEKLY together become
 * ["monthly","weekly"].
 */
export const TRANSACTION_SLICES = { MONTHLY: 'monthly', WEEKLY: 'weekly', WINDOW: 'window' } as const;

export const FEED_PLATFORMS = { WEB: 'web', ANDROID: 'android', IOS: 'ios' } as const;

export const ONBOARDING_TYPES = selfNamed('BASIC', 'CREDIT_SCORE', 'ACCOUNT_AGG', 'BILLSHARK', 'CLO', 'SPENDING');
/**
 * CREDIT_SCORE and SPENDING also occur in ONBOARDING_TYPES, so such a word alone doesn't tell
 * which of the two tables it came from.
 */
export const ONBOARDING_INTEREST_TYPES = selfNamed(
  'CARDS',
  'CASH_FLOW',
  'CREDIT_SCORE',
  'DEBT',
  'GROW_MONEY',
  'NET_WORTH',
  'REWARDS',
  'SAVE_MONEY',
  'SPENDING',
);
export const CURRENT_SAVING_PATTERN_TYPES = selfNamed('NOTHING', 'OCCASIONALLY', 'MONTHLY');
export const CURRENT_SPENDING_PATTERN_TYPES = selfNamed('MORE_THAN_I_EARN', 'APPX_WHAT_I_EARN', 'LESS_THAN_I_EARN');
export const DEBT_TYPES = {
  CREDIT_DEBT: 'credit_debt',
  PERSONAL_LOAN_DEBT: 'personal_loan_debt',
  AUTO_LOAN_DEBT: 'auto_loan_debt',
  STUDENT_LOAN_DEBT: 'student_loan_debt',
  MORTGAGE_DEBT: 'mortgage_debt',
  MEDICAL_DEBT: 'medical_debt',
  PAYDAY_LOAN_DEBT: 'payday_loan_debt',
  OTHER_DEBT: 'other_debt',
} as const;
export const SAVING_TYPES = {
  MONTHLY_BILLS: 'monthly_bills',
  TRAVEL: 'travel',
  CAR_EXPENSES: 'car_expenses',
  HOME_COSTS: 'home_costs',
  CREDIT_CARD_INTEREST: 'credit_card_interest',
  STUDENT_LOANS: 'student_loans',
} as const;
/**
 * Each value carries the bounds of its band, so moving a bound means a new value. The bands meet
 * without overlap: 689 is the top of AVERAGE and 690 the bottom of GOOD, and together they run
 * from 350 to 850.
 */
export const SELF_REPORTED_CREDIT_SCORE_RANGES = {
  EXCELLENT: 'EXCELLENT_720_850',
  GOOD: 'GOOD_690_719',
  AVERAGE: 'AVERAGE_630_689',
  POOR: 'POOR_350_629',
} as const;

export const PRODUCT_SHOPPING_EVENT_NAMES = selfNamed('CLICK', 'IMPRESSION', 'PRODUCT_INTERACTION', 'TRANSACTION');
/**
 * NONE is a word like the others, a string that can be sent, and not the same as giving no action
 * name.
 */
export const PRODUCT_SHOPPING_ACTION_NAMES = selfNamed(
  'ADD',
  'REMOVE',
  'DRAWER_OPEN',
  'DRAWER_CLOSE',
  'NONE',
  'IN_PROGRESS',
  'MONETIZED',
);
