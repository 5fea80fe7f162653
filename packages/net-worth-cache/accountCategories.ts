/*
 * Holds the account vocabulary as constant objects, each of the two code lists with a type of the
 * same name derived from its values. The platform's list spreads the member's list and adds to it,
 * so a code that members can pick is also a valid platform code. The order of the member's list is
 * the order in which the lookup by codes tries the rows.
 */
import {
  UserCreditCardSubcategory,
  type UserFinancialAccountCategory,
  UserInvestmentSubcategory,
  UserLoanSubcategory,
} from '@/constants/accounts';
import type { ValueOf } from '@/constants/ValueOf';

/**
 * The `Record` type makes the compiler ask for a label when a category is added.
 */
export const UserFinancialAccountCategoryLabel: Readonly<Record<UserFinancialAccountCategory, string>> = {
  CASH: 'Cash account',
  CREDIT_CARD: 'Credit card',
  INVESTMENT: 'Investment account',
  LOAN: 'Loan',
  RETIREMENT: 'Retirement account',
};

/** The kinds of account from which a member picks. */
export const UserFinancialAccountSubcategory = {
  Cd: 'CD',
  CheckingAccount: 'CHECKING_ACCOUNT',
  Commuter: 'COMMUTER',
  Fsa: 'FSA',
  MoneyMarket: 'MONEY_MARKET',
  PaymentApp: 'PAYMENT_APP',
  PrepaidCard: 'PREPAID_CARD',
  SavingsAccount: 'SAVINGS_ACCOUNT',
  '401A': '401A',
  '401K': '401K',
  '401KRoth': '401K_ROTH',
  '403B': '403B',
  '403BRoth': '403B_ROTH',
  '457Plan': '457_PLAN',
  EmployeeSavingsPlan: 'EMPLOYEE_SAVINGS_PLAN',
  Ira: 'IRA',
  IraRoth: 'IRA_ROTH',
  IraSep: 'IRA_SEP',
  IraSimple: 'IRA_SIMPLE',
  OtherRetirement: 'OTHER_RETIREMENT',
  PensionPlan: 'PENSION_PLAN',
  ProfitSharingPlan: 'PROFIT_SHARING_PLAN',
  ThriftSavingsPlan: 'THRIFT_SAVINGS_PLAN',
  ...UserInvestmentSubcategory,
  ...UserCreditCardSubcategory,
  ...UserLoanSubcategory,
} as const;
/**
 * Adding a value above widens this union, and `UserSubcategoryToFdpMapping` then won't compile
 * without a row for it.
 */
export type UserFinancialAccountSubcategory = ValueOf<typeof UserFinancialAccountSubcategory>;

/** The financial data platform knows some more. */
export const FinancialAccountSubtypeDetails = {
  ...UserFinancialAccountSubcategory,
  OtherSavings: 'OTHER_SAVINGS',
  CanadaRetirementAccount: 'CANADA_RETIREMENT_ACCOUNT',
  IraTraditional: 'IRA_TRADITIONAL',
  OtherDefinedContributionPlan: 'OTHER_DEFINED_CONTRIBUTION_PLAN',
  CanadaEducationSavingsPlan: 'CANADA_EDUCATION_SAVINGS_PLAN',
  CanadaTaxFreeSavingsAccount: 'CANADA_TAX_FREE_SAVINGS_ACCOUNT',
  CorporateInvestmentAccount: 'CORPORATE_INVESTMENT_ACCOUNT',
  InstallmentLoan: 'INSTALLMENT_LOAN',
} as const;
/**
 * No such check here: a new platform code finds a subcategory only once a row lists it in
 * `subtypeDetails`.
 */
export type FinancialAccountSubtypeDetails = ValueOf<typeof FinancialAccountSubtypeDetails>;
