/**
 * Holds the fixed vocabulary of the credit and debt features, along with a table of creditors'
 * phone numbers. The `as const` objects and lists keep their literal types, so a union of the
 * permitted values can be derived from them. The debt types feed the priority list, while the
 * phone table is keyed by free text and may have no entry for a name.
 */
export const CreditFactorTypes = {
  AVG_AGE_OF_CREDIT: 'AVG_AGE_OF_CREDIT',
  NUM_DEROGATORY_ACCOUNTS: 'NUM_DEROGATORY_ACCOUNTS',
  NUM_INQUIRIES: 'NUM_INQUIRIES',
  NUM_MISSED_PAYMENTS: 'NUM_MISSED_PAYMENTS',
  NUM_OPEN_ACCOUNTS: 'NUM_OPEN_ACCOUNTS',
  CREDIT_UTILIZATION: 'CREDIT_UTILIZATION',
  NO_CHANGES: 'NO_CHANGES',
} as const;

export const CreditChangeSentiments = { POSITIVE: 'POSITIVE', NEGATIVE: 'NEGATIVE' } as const;

export const CreditPurposeList = [
  'Apply for a credit card',
  'Apply for a personal loan',
  'Apply for or refinance a mortgage',
  'Buy or lease a car',
  'Monitor my credit score and report',
  'Build credit from scratch',
  'Increase my credit score',
] as const;

/**
 * Keys and values differ in case here, unlike in `CreditFactorTypes`: compare data with the value,
 * 'credit_card', not with the key.
 */
export const DEBT_TYPES = {
  CREDIT_CARD: 'credit_card',
  PERSONAL_LOAN: 'personal_loan',
  AUTO_LOAN: 'auto_loan',
  STUDENT_LOAN: 'student_loan',
} as const;

/**
 * The position carries the meaning, so a new debt type has to be placed here deliberately as well
 * as added above.
 */
export const DEBT_TYPE_PRIORITY_ORDER = [
  DEBT_TYPES.CREDIT_CARD,
  DEBT_TYPES.PERSONAL_LOAN,
  DEBT_TYPES.AUTO_LOAN,
  DEBT_TYPES.STUDENT_LOAN,
] as const;

/** Whether the member can use the debt feature, and if not, why. */
export const DEBT_ACTIVATION_STATES = {
  UNKNOWN: 'Unknown',
  UNACTIVATED: 'Unactivated',
  ACTIVATED: 'Activated',
  BLOCKED_TU: 'BlockedTU',
  BLOCKED_DTI: 'BlockedDTI',
  BLOCKED_NO_DEBT_TRADELINES: 'BlockedNoDebtTradelines',
} as const;

/** From this ratio of debt to yearly gross income on, the debt feature is closed. */
export const DTI_THRESHOLD = 0.4;

/**
 * The phone number is kept as formatted text, with brackets and spaces.
 */
interface ContactInfo {
  phone: string;
}

/** By the name of the creditor in lower case. */
export const ProviderToContactInfoMapping: Readonly<Partial<Record<string, ContactInfo>>> = {
  'beacon cove bank': { phone: '(800) 555-0117' },
  'first harbor bank': { phone: '(800) 555-0121' },
  'juniper credit union': { phone: '(800) 555-0134' },
  'lakeside federal': { phone: '(800) 555-0146' },
  'northlight savings': { phone: '(800) 555-0158' },
  'pinnacle student loans': { phone: '(800) 555-0163' },
  'redstone auto finance': { phone: '(800) 555-0179' },
};
