import type { ValueOf } from './ValueOf';

export const NetWorthBreakdownItems = {
  NetWorth: 'NetWorth',
  Assets: 'Assets',
  Debts: 'Debts',
  HomeEquity: 'HomeEquity',
  OtherProperties: 'OtherProperties',
} as const;
export type NetWorthBreakdownItems = ValueOf<typeof NetWorthBreakdownItems>;

/** Whether the address form came filled in from the member's credit report. */
export const NetWorthAddressScreenPageState = {
  NoTUPrefill: 'NoTUPrefill',
  TUPrefill: 'TUPrefill',
} as const;
export type NetWorthAddressScreenPageState = ValueOf<typeof NetWorthAddressScreenPageState>;

/** Whether the member goes on to add a mortgage. */
export const NetWorthConfirmHomeValueScreenCtaTypes = {
  AddMortgageNext: 'addMortgageNext',
  EndAfterHomeValue: 'endAfterHomeValue',
} as const;
export type NetWorthConfirmHomeValueScreenCtaTypes = ValueOf<typeof NetWorthConfirmHomeValueScreenCtaTypes>;

/** The kinds of property that a member can add by hand, by asset type. */
export const NET_WORTH_MANUAL_PROPERTY_TYPES = {
  ACCOUNT: 'account',
  HOME: 'home',
  AUTO: 'car',
  PERSONAL_PROPERTY: 'miscellaneous',
} as const;

export const NetWorthFinancialAssetType = {
  Account: 'ACCOUNT',
} as const;
export type NetWorthFinancialAssetType = ValueOf<typeof NetWorthFinancialAssetType>;

export const BreakdownAccountGroupType = {
  CHECKING: 'checking',
  CREDIT_CARD: 'credit_card',
  HOME_VALUE: 'home_value',
  INVESTMENT: 'investment',
  LOAN: 'loan',
  MORTGAGE: 'mortgage',
  NON_MORTGAGE_LOAN: 'non_mortgage_loan',
  RETIREMENT: 'retirement',
  SAVINGS: 'savings',
  AUTO: 'auto',
  PERSONAL_PROPERTY: 'personal_property',
} as const;
export type BreakdownAccountGroupType = ValueOf<typeof BreakdownAccountGroupType>;
