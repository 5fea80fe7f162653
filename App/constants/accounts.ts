/*
 * Names the categories and subcategories of accounts, and the ways to hide one from view. Each
 * constant shares its name with a type made from its values, so one import serves both as a lookup
 * and as an annotation. Because of "as const" that type is a union of the exact strings; without
 * it, any string would pass. Nothing here ties a subcategory to its category except the names of
 * the tables.
 */
import type { ValueOf } from './ValueOf';

/** The category of a member's account; the tables after it hold the subcategories of each. */
export const UserFinancialAccountCategory = {
  Cash: 'CASH',
  CreditCard: 'CREDIT_CARD',
  Investment: 'INVESTMENT',
  Loan: 'LOAN',
  Retirement: 'RETIREMENT',
} as const;
export type UserFinancialAccountCategory = ValueOf<typeof UserFinancialAccountCategory>;

export const UserCashSubcategory = {
  Cd: 'CD',
  CheckingAccount: 'CHECKING_ACCOUNT',
  Commuter: 'COMMUTER',
  Fsa: 'FSA',
  MoneyMarket: 'MONEY_MARKET',
  PaymentApp: 'PAYMENT_APP',
  PrepaidCard: 'PREPAID_CARD',
  SavingsAccounts: 'SAVINGS_ACCOUNT',
} as const;
export type UserCashSubcategory = ValueOf<typeof UserCashSubcategory>;

/**
 * Keys that begin with a digit need brackets: UserRetirementSubcategory['401k'] gives '401K'.
 */
export const UserRetirementSubcategory = {
  '401a': '401A',
  '401k': '401K',
  '401kRoth': '401K_ROTH',
  '403b': '403B',
  '403bRoth': '403B_ROTH',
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
} as const;
export type UserRetirementSubcategory = ValueOf<typeof UserRetirementSubcategory>;

/**
 * CASH_MANAGEMENT_ACCOUNT belongs here and not with cash; likewise HSA and HRA are here, while FSA
 * is a cash subcategory.
 */
export const UserInvestmentSubcategory = {
  '529Plan': '529_PLAN',
  Annuity: 'ANNUITY',
  Brokerage: 'BROKERAGE',
  CashManagementAccount: 'CASH_MANAGEMENT_ACCOUNT',
  EducationSavingsAccount: 'EDUCATION_SAVINGS_ACCOUNT',
  EmployeeStockOptionPlan: 'EMPLOYEE_STOCK_OPTION_PLAN',
  EmployeeStockPlan: 'EMPLOYEE_STOCK_PLAN',
  Hra: 'HRA',
  Hsa: 'HSA',
  OtherInvestment: 'OTHER_INVESTMENT',
  Trust: 'TRUST',
  UtmaUgmaMinorsAccount: 'UTMA_UGMA_MINORS_ACCOUNT',
} as const;
export type UserInvestmentSubcategory = ValueOf<typeof UserInvestmentSubcategory>;

/**
 * 'CREDIT_CARD' is also a category, so the bare string doesn't tell which of the two is meant, and
 * the compiler accepts either constant for the other.
 */
export const UserCreditCardSubcategory = {
  ChargeCard: 'CHARGE_CARD',
  CreditCard: 'CREDIT_CARD',
  OtherCard: 'OTHER_CARD',
  StoreCard: 'STORE_CARD',
} as const;
export type UserCreditCardSubcategory = ValueOf<typeof UserCreditCardSubcategory>;

export const UserLoanSubcategory = {
  AutoLoan: 'AUTO_LOAN',
  HomeLoan: 'HOME_LOAN',
  LineOfCredit: 'LINE_OF_CREDIT',
  Mortgage: 'MORTGAGE',
  OtherLoan: 'OTHER_LOAN',
  PersonalLoan: 'PERSONAL_LOAN',
  StudentLoan: 'STUDENT_LOAN',
} as const;
export type UserLoanSubcategory = ValueOf<typeof UserLoanSubcategory>;

/**
 * Both values hide something; an account that shows everywhere has no value here.
 */
export const NetWorthAccountVisibilityType = {
  HideFromNetWorthOnly: 'hideFromNetWorthOnly',
  HideEverywhere: 'hideEverywhere',
} as const;
export type NetWorthAccountVisibilityType = ValueOf<typeof NetWorthAccountVisibilityType>;
