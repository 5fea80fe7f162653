/*
 * Ties each subcategory a member can pick to its labels and to the platform's codes. The table is
 * read both ways: by key to get the codes, and by `getFinancialAccountSubcategoryType` to get from
 * type, subtype and details back to the key. That way back takes the first row that fits, so no
 * two rows may share all three codes. It also isn't a perfect round trip: BANK, SAVINGS and
 * `OTHER_SAVINGS` lead to `SAVINGS_ACCOUNT`, whose first code is `SAVINGS_ACCOUNT`.
 */
import type { UserFinancialAccountCategory } from '@/constants/accounts';
import type { FinancialAccountSubtype, FinancialAccountType } from '@/graphql/generated/schema';
import type { FinancialAccountSubtypeDetails, UserFinancialAccountSubcategory } from './accountCategories';

/**
 * One row of the table. Type, subtype and one entry of `subtypeDetails` together identify it; the
 * labels and the category play no part in the lookup.
 */
export interface FdpMapping {
  /**
   * Not unique: four rows are labelled "Other", one each for retirement, investment, card and
   * loan. Use the subcategory as a key, and show the label next to its category where the two
   * could be confused.
   */
  label: string;
  /**
   * Set only for some of the rows whose label has an abbreviation, so a reader needs `label` as
   * the fallback.
   */
  shortLabel?: string;
  /**
   * The member's grouping. It follows the subtype, except that checking and savings both come
   * under CASH.
   */
  category: UserFinancialAccountCategory;
  /**
   * The coarsest of the platform's codes: BANK covers checking and savings, and INVESTMENT covers
   * investment and retirement.
   */
  type: FinancialAccountType;
  /**
   * Tells apart what the type leaves together, such as a 401k from a brokerage account.
   */
  subtype: FinancialAccountSubtype;
  /** The first is what we write; the others are what the platform may report for the same thing. */
  subtypeDetails: readonly FinancialAccountSubtypeDetails[];
}

/**
 * The six constants hold what the rows of one group share, and each row spreads one of them. `as
 * const` keeps the literal types; as plain strings the codes wouldn't fit the unions in
 * `FdpMapping`.
 */
const CHECKING = { category: 'CASH', type: 'BANK', subtype: 'CHECKING' } as const;
/**
 * Differs from checking in the subtype alone. A CD is filed here, so details `CD` with subtype
 * CHECKING fit no row.
 */
const SAVINGS = { category: 'CASH', type: 'BANK', subtype: 'SAVINGS' } as const;
/**
 * Category and type differ here: members see retirement as a group of its own, the platform as a
 * kind of investment.
 */
const RETIREMENT = { category: 'RETIREMENT', type: 'INVESTMENT', subtype: 'RETIREMENT' } as const;
/**
 * Also holds the HSA and HRA rows, although the FSA row is under checking.
 */
const INVESTMENT = { category: 'INVESTMENT', type: 'INVESTMENT', subtype: 'INVESTMENT' } as const;
/**
 * Inside the table `...CREDIT_CARD` spreads this constant, not the row of the same name.
 */
const CREDIT_CARD = { category: 'CREDIT_CARD', type: 'CREDIT_CARD', subtype: 'CREDIT_CARD' } as const;
/**
 * Mortgages are in this group too, whereas the balances have separate sums for mortgages and other
 * loans.
 */
const LOAN = { category: 'LOAN', type: 'LOAN', subtype: 'LOAN' } as const;

/** What members call an account, and what the financial data platform (FDP) calls it. */
export const UserSubcategoryToFdpMapping: Readonly<Record<UserFinancialAccountSubcategory, FdpMapping>> = {
  CD: { ...SAVINGS, label: 'Certificate of deposit (CD)', shortLabel: 'CD', subtypeDetails: ['CD'] },
  CHECKING_ACCOUNT: { ...CHECKING, label: 'Checking', subtypeDetails: ['CHECKING_ACCOUNT'] },
  COMMUTER: { ...CHECKING, label: 'Commuter account', subtypeDetails: ['COMMUTER'] },
  FSA: { ...CHECKING, label: 'Flexible spending account (FSA)', shortLabel: 'FSA', subtypeDetails: ['FSA'] },
  MONEY_MARKET: { ...SAVINGS, label: 'Money market', subtypeDetails: ['MONEY_MARKET'] },
  PAYMENT_APP: { ...CHECKING, label: 'Payment app', subtypeDetails: ['PAYMENT_APP'] },
  PREPAID_CARD: { ...CHECKING, label: 'Prepaid card', subtypeDetails: ['PREPAID_CARD'] },
  SAVINGS_ACCOUNT: { ...SAVINGS, label: 'Savings', subtypeDetails: ['SAVINGS_ACCOUNT', 'OTHER_SAVINGS'] },
  '401A': { ...RETIREMENT, label: '401a', subtypeDetails: ['401A'] },
  '401K': { ...RETIREMENT, label: '401k', subtypeDetails: ['401K'] },
  '401K_ROTH': { ...RETIREMENT, label: 'Roth 401k', subtypeDetails: ['401K_ROTH'] },
  '403B': { ...RETIREMENT, label: '403b', subtypeDetails: ['403B'] },
  '403B_ROTH': { ...RETIREMENT, label: 'Roth 403b', subtypeDetails: ['403B_ROTH'] },
  '457_PLAN': { ...RETIREMENT, label: '457', subtypeDetails: ['457_PLAN'] },
  EMPLOYEE_SAVINGS_PLAN: {
    ...RETIREMENT,
    label: 'Employee savings plan',
    shortLabel: 'ESP',
    subtypeDetails: ['EMPLOYEE_SAVINGS_PLAN'],
  },
  IRA: { ...RETIREMENT, label: 'IRA', subtypeDetails: ['IRA', 'IRA_TRADITIONAL'] },
  IRA_ROTH: { ...RETIREMENT, label: 'Roth IRA', subtypeDetails: ['IRA_ROTH'] },
  IRA_SEP: { ...RETIREMENT, label: 'SEP IRA', subtypeDetails: ['IRA_SEP'] },
  IRA_SIMPLE: { ...RETIREMENT, label: 'SIMPLE IRA', subtypeDetails: ['IRA_SIMPLE'] },
  OTHER_RETIREMENT: {
    ...RETIREMENT,
    label: 'Other',
    subtypeDetails: ['OTHER_RETIREMENT', 'CANADA_RETIREMENT_ACCOUNT', 'OTHER_DEFINED_CONTRIBUTION_PLAN'],
  },
  PENSION_PLAN: { ...RETIREMENT, label: 'Pension plan', subtypeDetails: ['PENSION_PLAN'] },
  PROFIT_SHARING_PLAN: { ...RETIREMENT, label: 'Profit sharing plan', subtypeDetails: ['PROFIT_SHARING_PLAN'] },
  THRIFT_SAVINGS_PLAN: {
    ...RETIREMENT,
    label: 'Thrift savings plan (TSP)',
    shortLabel: 'TSP',
    subtypeDetails: ['THRIFT_SAVINGS_PLAN'],
  },
  '529_PLAN': { ...INVESTMENT, label: '529 plan', subtypeDetails: ['529_PLAN'] },
  ANNUITY: { ...INVESTMENT, label: 'Annuity', subtypeDetails: ['ANNUITY'] },
  BROKERAGE: { ...INVESTMENT, label: 'Brokerage', subtypeDetails: ['BROKERAGE'] },
  CASH_MANAGEMENT_ACCOUNT: { ...INVESTMENT, label: 'Cash management', subtypeDetails: ['CASH_MANAGEMENT_ACCOUNT'] },
  EDUCATION_SAVINGS_ACCOUNT: {
    ...INVESTMENT,
    label: 'Coverdell education savings account (ESA)',
    shortLabel: 'ESA',
    subtypeDetails: ['EDUCATION_SAVINGS_ACCOUNT'],
  },
  EMPLOYEE_STOCK_OPTION_PLAN: {
    ...INVESTMENT,
    label: 'Employee stock option plan (ESOP)',
    shortLabel: 'ESOP',
    subtypeDetails: ['EMPLOYEE_STOCK_OPTION_PLAN'],
  },
  EMPLOYEE_STOCK_PLAN: {
    ...INVESTMENT,
    label: 'Employee stock purchase plan (ESPP)',
    shortLabel: 'ESPP',
    subtypeDetails: ['EMPLOYEE_STOCK_PLAN'],
  },
  HRA: { ...INVESTMENT, label: 'Health reimbursement arrangement (HRA)', shortLabel: 'HRA', subtypeDetails: ['HRA'] },
  HSA: { ...INVESTMENT, label: 'Health savings account (HSA)', shortLabel: 'HSA', subtypeDetails: ['HSA'] },
  OTHER_INVESTMENT: {
    ...INVESTMENT,
    label: 'Other',
    subtypeDetails: [
      'OTHER_INVESTMENT',
      'CANADA_EDUCATION_SAVINGS_PLAN',
      'CANADA_TAX_FREE_SAVINGS_ACCOUNT',
      'CORPORATE_INVESTMENT_ACCOUNT',
    ],
  },
  TRUST: { ...INVESTMENT, label: 'Trust', subtypeDetails: ['TRUST'] },
  UTMA_UGMA_MINORS_ACCOUNT: { ...INVESTMENT, label: 'UTMA/UGMA', subtypeDetails: ['UTMA_UGMA_MINORS_ACCOUNT'] },
  CHARGE_CARD: { ...CREDIT_CARD, label: 'Charge card', subtypeDetails: ['CHARGE_CARD'] },
  CREDIT_CARD: { ...CREDIT_CARD, label: 'Credit card', subtypeDetails: ['CREDIT_CARD'] },
  OTHER_CARD: { ...CREDIT_CARD, label: 'Other', subtypeDetails: ['OTHER_CARD'] },
  STORE_CARD: { ...CREDIT_CARD, label: 'Store card', subtypeDetails: ['STORE_CARD'] },
  AUTO_LOAN: { ...LOAN, label: 'Auto loan', subtypeDetails: ['AUTO_LOAN'] },
  HOME_LOAN: { ...LOAN, label: 'Home equity loan/HELOC', subtypeDetails: ['HOME_LOAN'] },
  LINE_OF_CREDIT: { ...LOAN, label: 'Line of credit', subtypeDetails: ['LINE_OF_CREDIT'] },
  MORTGAGE: { ...LOAN, label: 'Mortgage', subtypeDetails: ['MORTGAGE'] },
  OTHER_LOAN: { ...LOAN, label: 'Other', subtypeDetails: ['OTHER_LOAN', 'INSTALLMENT_LOAN'] },
  PERSONAL_LOAN: { ...LOAN, label: 'Personal loan', subtypeDetails: ['PERSONAL_LOAN'] },
  STUDENT_LOAN: { ...LOAN, label: 'Student loan', subtypeDetails: ['STUDENT_LOAN'] },
};
