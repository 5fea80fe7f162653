/*
 * Holds the fixed vocabulary of the marketplace: entity and product types, statuses, loan and
 * institution kinds, and the labels shown for some of them. Most of it is plain literal tables,
 * from which the union types are taken. A few tables are derived when the module loads, by joining
 * others on their shared upper-case names, so a name changed in one table must be changed in its
 * partners too. Because these are constants evaluated from top to bottom, a derived table has to
 * stand below the ones it reads.
 */
import { environment } from '@/constants/environment';
import { selfNamed } from '@/constants/selfNamed';
import type { ValueOf } from '@/constants/ValueOf';

/** @public */
export { BANKING_CD_TERM_LENGTHS, FORMATS, MORTGAGES_CANONICAL_DRIVERS, VALUE_SIZES } from './formatConstants';

/**
 * The plural values also serve as keys of the entity type configuration; the singular form used in
 * queries and for nested fields comes from there.
 */
export const ENTITY_TYPES = { INSTITUTIONS: 'institutions', OFFERS: 'offers', PRODUCTS: 'products' } as const;
/**
 * The union of the values, not of the upper-case names: 'offers' fits, 'OFFERS' does not.
 */
export type EntityType = ValueOf<typeof ENTITY_TYPES>;

/** The values are parts of the service's paths, and go to analytics as they are. */
export const PRODUCT_TYPES = {
  AUTO_LOANS: 'auto_loans',
  BANKING: 'banking',
  CREDIT_CARDS: 'credit_cards',
  EDUCATION_LOANS: 'education_loans',
  FTHB_PROGRAMS: 'first_time_home_buyer_programs',
  INSURANCE: 'insurance',
  INVESTING: 'investing',
  MORTGAGES: 'mortgages',
  PERSONAL_LOANS: 'personal_loans',
  SMB_LOANS: 'small_medium_business_loans',
  SOFTWARE: 'software',
} as const;
/**
 * Follows the table above by itself, so a product type added there is at once allowed wherever
 * this type is asked for.
 */
export type ProductType = ValueOf<typeof PRODUCT_TYPES>;

/**
 * An entity's `status` is typed by the keys of this table, so a status added here widens that
 * field as well.
 */
export const STATUSES = selfNamed('ACTIVE', 'INACTIVE');

/**
 * There is one value for yes and three for no, two of which carry the reason. Code that asks
 * whether something is monetized must therefore not compare with 'no' alone.
 */
export const MONETIZATION_STATUSES = {
  YES_ASSUMED: 'yes_assumed',
  NO: 'no',
  NO_BECAUSE_OF_LIMIT: 'no_because_of_limit',
  NO_BECAUSE_OF_LEAD: 'no_because_of_lead',
} as const;

export const IMAGE_SIZES = { MEDIUM: 'medium', LARGE: 'large' } as const;

/** Without a scheme, like the service's own pictures. */
export const IMAGE_PLACEHOLDERS = {
  [PRODUCT_TYPES.CREDIT_CARDS]: `//${environment.QH_CDN_HOST ?? 'cdn.quillhaven.test'}/img/cc/CC_placeholder.svg`,
} as const;

// --- Kinds of product ---

/** @public */
export const BANKING_DISPLAY_PAGES = selfNamed(
  'MARKETPLACE',
  'TOOLS',
  'CONTENT',
  'REVIEWS',
  'COMPARISON',
  'IPX_CARDS',
  'PERSONALIZED_REC_FLOWS',
  'DIGITAL_MARKETING',
  'ROUNDUPS',
);

/** @public */
export const AUTO_LOANS_SUB_PRODUCT_TYPES = { PURCHASE: 'Purchase', REFINANCE: 'Refinance' } as const;

/** @public */
export const BANKING_SUB_PRODUCT_TYPES = selfNamed(
  'CASH_MANAGEMENT',
  'CD',
  'CHECKING',
  'MONEY_MARKET',
  'PREMIUM_MONEY_MARKET',
  'SAVINGS',
);

/** @public */
export const EDUCATION_LOANS_SUB_PRODUCT_TYPES = { ORIGINATION: 'Origination', REFINANCE: 'Refinance' } as const;

/** @public */
export const INVESTING_SUB_PRODUCT_TYPES = { BROKER: 'Broker', INVESTMENT_ADVISOR: 'Investment Advisor' } as const;

/** @public */
export const MORTGAGES_SUB_PRODUCT_TYPES = selfNamed('HOME_EQUITY', 'PURCHASE', 'REFINANCE');

/** @public */
export const INSURANCE_SUB_PRODUCT_TYPES = {
  APPLIANCE: 'appliance',
  BOAT_MARINE: 'boat-marine',
  CAR: 'car',
  CLASSIC_CAR: 'classic-car',
  DISABILITY: 'disability',
  EARTHQUAKE: 'earthquake',
  FLOOD: 'flood',
  FUNERAL: 'funeral',
  HOMEOWNERS_PROPERTY: 'homeowners-property',
  IDENTITY_THEFT: 'identity-theft',
  LIABILITY_UMBRELLA: 'liability-umbrella',
  LIFE: 'life',
  LONG_TERM_CARE: 'long-term-care',
  MEDIAALPHA_CPC: 'mediaalpha-cpc',
  MOTORCYCLE_MOTORBIKE: 'motorcycle-motorbike',
  PERSONAL_PROPERTY: 'personal-property',
  PET: 'pet',
  RENTAL_CAR: 'rental-car',
  RENTERS: 'renters',
  TERM_LIFE: 'term-life',
  TRAVEL: 'travel',
  UNIVERSAL_LIFE: 'universal-life',
  VACATION: 'vacation',
  VARIABLE_LIFE: 'variable-life',
} as const;

/** @public */
export const CREDIT_CARDS_REWARD_RATE_TYPES = {
  PERCENT: 'percent',
  CASH: 'cash',
  MILES: 'miles',
  POINTS: 'points',
} as const;

/** @public */
export const CREDIT_CARDS_REWARD_TYPES = {
  CASH: 'CASH',
  MILES: 'MILES',
  POINTS: 'POINTS',
  NO_REWARDS: 'NO REWARDS',
} as const;

/** @public */
export const CREDIT_CARDS_REWARD_TYPE_DESCRIPTIONS = { MILES: 'Miles', POINTS: 'Points' } as const;

/** @public */
export const EDUCATION_LOANS_OFFER_TYPES = selfNamed(
  'BAR_EXAM',
  'DENTAL',
  'FEDERAL_GRADUATE',
  'FEDERAL_PARENT',
  'FEDERAL_STUDENT',
  'GRADUATE',
  'LAW',
  'MBA',
  'MEDICAL',
  'PARENT',
  'PHARMACY',
  'PRIVATE',
  'REFINANCE',
  'RESIDENCY',
  'VETERINARY',
);

// --- Mortgages ---

/** @public */
export const MORTGAGES_CANONICAL_LOAN_TYPES = selfNamed(
  'CASHOUT',
  'CONVENTIONAL',
  'FHA',
  'HEL',
  'HELOC',
  'JUMBO',
  'USDA',
  'VA',
);

/** @public */
export const MORTGAGES_COVERAGE_AREAS = selfNamed('NATIONAL', 'REGIONAL');

/** @public */
export const MORTGAGES_LOAN_TYPES = {
  CONVENTIONAL: 'conventional',
  HEL: 'hel',
  HELOC: 'heloc',
  HOME_EQUITY: 'home_equity',
  JUMBO: 'jumbo',
  PURCHASE: 'purchase',
  REFINANCE: 'refinance',
  REVERSE: 'reverse',
} as const;

/**
 * Keyed by the values of `MORTGAGES_LOAN_TYPES`, such as 'home_equity', not by its names. A loan
 * type added there needs a label here under its value.
 */
export const MORTGAGES_LOAN_TYPE_LABELS = {
  conventional: 'Conventional',
  hel: 'HEL',
  heloc: 'HELOC',
  home_equity: 'Home Equity',
  jumbo: 'Jumbo',
  purchase: 'Purchase',
  refinance: 'Refinance',
  reverse: 'Reverse',
} as const;

/** @public */
export const MORTGAGES_LOAN_PRODUCTS = {
  ADJUSTABLE: 'adjustable',
  CASHOUT: 'cashout',
  FHA: 'fha',
  FIXED: 'fixed',
  USDA: 'usda',
  VA: 'va',
} as const;

/**
 * Does the same for the values of `MORTGAGES_LOAN_PRODUCTS`. No key occurs in both label tables,
 * which lets them be merged below without one label hiding another.
 */
export const MORTGAGES_LOAN_PRODUCT_LABELS = {
  adjustable: 'Adjustable',
  cashout: 'Cashout',
  fha: 'FHA',
  fixed: 'Fixed',
  usda: 'USDA',
  va: 'VA',
} as const;

/** @public */
export const MORTGAGES_FEATURED_LOAN_ATTRIBUTES = selfNamed(
  'ADJUSTABLE',
  'FHA',
  'FIXED',
  'HOME_EQUITY',
  'JUMBO',
  'PURCHASE',
  'REFINANCE',
  'REVERSE',
  'USDA',
  'VA',
);

/**
 * From upper-case name to value, over loan types and loan products together. The two tables share
 * no name, so the order of the spreads doesn't matter.
 */
const LOAN_NAMES = { ...MORTGAGES_LOAN_TYPES, ...MORTGAGES_LOAN_PRODUCTS };
/**
 * From value to label, the second half of the join below.
 */
const LOAN_LABELS = { ...MORTGAGES_LOAN_TYPE_LABELS, ...MORTGAGES_LOAN_PRODUCT_LABELS };

/**
 * Goes from attribute to label in two steps: 'HOME_EQUITY' gives 'home_equity' in `LOAN_NAMES`,
 * which gives 'Home Equity' in `LOAN_LABELS`. Names found in both attribute tables, such as FHA
 * and JUMBO, merge into one entry. An attribute added to either table needs a loan type or product
 * of the same name, and a label for it. The type is partial because callers look up free strings,
 * and an unknown one gives undefined.
 */
export const MORTGAGES_FEATURED_LOAN_ATTRIBUTES_TO_LABELS: Readonly<Partial<Record<string, string>>> =
  Object.fromEntries(
    Object.values({ ...MORTGAGES_CANONICAL_LOAN_TYPES, ...MORTGAGES_FEATURED_LOAN_ATTRIBUTES }).map((attribute) => [
      attribute,
      LOAN_LABELS[LOAN_NAMES[attribute]],
    ]),
  );

// --- Institutions ---

/** @public */
export const CANONICAL_INSTITUTION_TYPES = {
  BANK: 'bank',
  BROKER: 'broker',
  CANONICAL: 'canonical',
  CREDIT_UNION: 'credit_union',
  EMPLOYEES_CREDIT_UNION: 'empl_credit_union',
  FINANCIAL_CONSULTANT: 'financial_consultant',
  GOVERNMENT_BANK: 'government_bank',
  HOLDING_COMPANY: 'holding_company',
  INSURANCE_PROVIDER: 'insurance_provider',
  INTERNET_BANK: 'internet_bank',
  LOAN_PRODUCTION_OFFICE: 'loan_production_office',
  MORTGAGE_COMPANY: 'mortgage_company',
  NON_BANK_FINANCIAL_SERVICE_PROVIDER: 'non_bank_financial_service_provider',
  NON_DEPOSITORY: 'non_depository',
  OPERATIONS_OFFICE: 'operations_office',
  PLAID: 'plaid',
  SAVINGS_LOAN: 'savings_loan',
  TRUST_COMPANY: 'trust_company',
  UNKNOWN: 'unknown',
  US_BRANCH_OF_FOREIGN_BANK: 'us_branch_of_foreign_bank',
  YODLEE: 'yodlee',
} as const;

/** @public */
export const LEGACY_INSTITUTION_TYPES = {
  BANK: 'BK',
  BROKER: 'BR',
  CREDIT_UNION: 'CU',
  EMPLOYEES_CREDIT_UNION: 'EC',
  FINANCIAL_CONSULTANT: 'FC',
  GOVERNMENT_BANK: 'GB',
  HOLDING_COMPANY: 'HC',
  INTERNET_BANK: 'IB',
  LOAN_PRODUCTION_OFFICE: 'LP',
  MORTGAGE_COMPANY: 'MG',
  NON_BANK_FINANCIAL_SERVICE_PROVIDER: 'NBFSP',
  NON_DEPOSITORY: 'ND',
  OPERATIONS_OFFICE: 'OP',
  SAVINGS_LOAN: 'SL',
  TRUST_COMPANY: 'TC',
  US_BRANCH_OF_FOREIGN_BANK: 'FB',
} as const;

/**
 * Joins the two institution tables on their names: 'EC' stands under EMPLOYEES_CREDIT_UNION, whose
 * canonical value is 'empl_credit_union'. Each legacy name must therefore exist among the
 * canonical ones, while the reverse isn't needed: PLAID or UNKNOWN, for example, has no legacy
 * code and never comes out of this map. The codes must stay distinct, since a repeated one would
 * overwrite the earlier entry. The cast is there because `Object.entries` gives the names as plain
 * strings.
 */
export const LEGACY_TO_CANONICAL_INSTITUTION_TYPES: Readonly<Partial<Record<string, string>>> = Object.fromEntries(
  Object.entries(LEGACY_INSTITUTION_TYPES).map(([name, code]) => [
    code,
    CANONICAL_INSTITUTION_TYPES[name as keyof typeof LEGACY_INSTITUTION_TYPES],
  ]),
);

/** @public */
export const FEDERALLY_INSURED_TYPES = selfNamed('FDIC', 'NCUA', 'NON_MEMBER_FDIC');

/** @public */
export const FDIC_ANNOTATION = 'Member FDIC';
/** @public */
export const NCUA_ANNOTATION = 'Federally insured by the NCUA';
/** @public */
export const NON_MEMBER_FDIC_ANNOTATION = 'Deposits are FDIC Insured';

/**
 * Has the same names as `FEDERALLY_INSURED_TYPES`, so that a kind of insurance can be used
 * directly as the key to its notice. A kind added there needs its notice here.
 */
export const FEDERALLY_INSURED_ANNOTATIONS = {
  FDIC: FDIC_ANNOTATION,
  NCUA: NCUA_ANNOTATION,
  NON_MEMBER_FDIC: NON_MEMBER_FDIC_ANNOTATION,
} as const;
