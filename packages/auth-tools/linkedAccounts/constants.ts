import type { ValueOf } from '@/constants/ValueOf';

export { TransactionCategoriesV2 } from '@/constants/transactions';
export * from './providerLogos';

/** How the connection to an institution stands. The first four count as linking. */
export const ProviderAccountState = {
  LOGIN_IN_PROGRESS: 'LOGIN_IN_PROGRESS',
  MFA_REQUIRED: 'MFA_REQUIRED',
  MFA_IN_PROGRESS: 'MFA_IN_PROGRESS',
  AUTHENTICATED: 'AUTHENTICATED',
  ERROR: 'ERROR',
  ACTIVE: 'ACTIVE',
} as const;
export type ProviderAccountState = ValueOf<typeof ProviderAccountState>;

/** In milliseconds. After the first eight polls the pause is four times as long. */
export const PROVIDER_STATUS_POLLING_INTERVAL = 4000;
export const DEFAULT_PROVIDER_SEARCH_DEBOUNCE = 300;

/** What kind of institution a member sets out to link. */
export const ProviderType = {
  BANKING: 'BANKING',
  CREDIT_CARDS: 'CREDIT_CARDS',
  PERSONAL_LOANS: 'PERSONAL_LOANS',
  STUDENT_LOANS: 'STUDENT_LOANS',
  MORTGAGES: 'MORTGAGES',
  INVESTMENT_ACCOUNTS: 'INVESTMENT_ACCOUNTS',
} as const;
export type ProviderType = ValueOf<typeof ProviderType>;

export const ProviderErrorResolutionActions = {
  GO_TO_SITE: 'GOTO_SITE',
  LOGIN: 'LOGIN',
  REFRESH: 'REFRESH',
  TRY_OTHER_PROVIDER: 'TRY_OTHER_PROVIDER',
} as const;

export const ProviderAccountErrorPriorities = {
  HIGH_PRIORITY: 'HIGH_PRIORITY',
  NORMAL_PRIORITY: 'NORMAL_PRIORITY',
  MUTED_ERROR: 'MUTED_ERROR',
} as const;

export const YodleeAccountTypes = {
  BANK: 'bank',
  BILL: 'bill',
  CREDIT_CARD: 'creditCard',
  INSURANCE: 'insurance',
  INVESTMENT: 'investment',
  LOAN: 'loan',
  REWARD: 'reward',
} as const;
export type YodleeAccountTypes = ValueOf<typeof YodleeAccountTypes>;

/** Says something for some account types and nothing for the others. */
type ByAccountType<Value> = Readonly<Partial<Record<string, Value>>>;

export const YodleeAccountTypeMappings: ByAccountType<ProviderType> = {
  bank: 'BANKING',
  creditCard: 'CREDIT_CARDS',
  investment: 'INVESTMENT_ACCOUNTS',
  loan: 'PERSONAL_LOANS',
};

/** The field of an account that holds its sub-type. */
export const YodleeAccountSubTypePropertyName: ByAccountType<
  'bank_account_type' | 'credit_account_type' | 'loan_account_type'
> = {
  bank: 'bank_account_type',
  creditCard: 'credit_account_type',
  loan: 'loan_account_type',
};

export const YodleeAccountSubTypes = {
  AUTO_LOAN: 'AUTO_LOAN',
  CHECKING: 'CHECKING',
  CREDIT: 'CREDIT',
  MORTGAGE: 'MORTGAGE',
  PERSONAL_LOAN: 'PERSONAL_LOAN',
  SAVINGS: 'SAVINGS',
  STUDENT_LOAN: 'STUDENT_LOAN',
  MONEY_MARKET: 'MONEY_MARKET',
} as const;

export const YodleeBankAccountType = { SAVINGS: 'SAVINGS' } as const;

export const YodleeAccountTypesWithTransactions = ['bank', 'creditCard', 'investment'] as const;

/** The class under which an account counts in net worth. */
export const QHFinancialAccountTypes = {
  CHECKING: 'CHECKING',
  SAVINGS: 'SAVINGS',
  INVESTMENT: 'INVESTMENT',
  RETIREMENT: 'RETIREMENT',
  OTHER: 'OTHER',
} as const;
export type QHFinancialAccountTypes = ValueOf<typeof QHFinancialAccountTypes>;

export const YodleeStepSlugs = {
  SEARCH: 'provider-search',
  LOGIN: 'provider-login',
  MFA: 'provider-mfa',
  ERROR: 'provider-error',
  SUCCESS: 'provider-success',
  LINKING: 'provider-linking',
} as const;

export const FdpLinkEvent = {
  AUTHENTICATION_SUCCESS: 'AUTHENTICATION_SUCCESS',
  EXIT: 'EXIT',
  FLOW_CLOSED: 'FLOW_CLOSED',
  FLOW_OPENED: 'FLOW_OPENED',
  INSTITUTION_SEARCHED: 'INSTITUTION_SEARCHED',
  SOURCE_EVENT: 'SOURCE_EVENT',
} as const;

/** What a member is offered when a connection has a problem. */
export const AccountAggregationAction = {
  CLOSE_FLOW: { label: 'OK, got it', type: 'close_flow' },
  CONTACT_US: { label: 'Contact us', type: 'contact_us' },
  GO_TO_BANK: { label: "Go to bank's website", type: 'go_to_bank' },
  RELINK: { label: 'Relink account', type: 'relink' },
  TRY_ANOTHER_INSTITUTION: { label: 'Relink account', type: 'try_another_institution' },
  UNLINK: { label: 'Unlink account', type: 'unlink' },
} as const;

export const AccountAggregationActionType = {
  CLOSE_FLOW: AccountAggregationAction.CLOSE_FLOW.type,
  CONTACT_US: AccountAggregationAction.CONTACT_US.type,
  GO_TO_BANK: AccountAggregationAction.GO_TO_BANK.type,
  RELINK: AccountAggregationAction.RELINK.type,
  TRY_ANOTHER_INSTITUTION: AccountAggregationAction.TRY_ANOTHER_INSTITUTION.type,
  UNLINK: AccountAggregationAction.UNLINK.type,
} as const;

export const YodleeSearchFallback = { ANOTHER_WAY: 'ANOTHER_WAY', DEFAULT: 'DEFAULT', NONE: null } as const;
export type YodleeSearchFallback = ValueOf<typeof YodleeSearchFallback>;

/** The first generation of categories; a transaction of today carries one of `TransactionCategoriesV2`. */
export const TransactionCategories = {
  BILL: 'bill',
  FEES: 'fees',
  FOOD: 'food',
  INCOME: 'income',
  OMIT: 'omit',
  OTHER: 'other',
  TRANSPORT: 'transport',
} as const;

/** The description of a transaction that the member added by hand. */
export const MANUAL_TRANSACTION_DESCRIPTION = 'MANUALLY_ADDED';

/** Stands for all spending categories after the top three. */
export const EverythingElseCategoryKey = 'EVERYTHING_ELSE';

export const TransactionFilters = ['category', 'accountId', 'merchantName', 'tag', 'include_qh_disabled'] as const;

export const CashFlowCategories = { SPENDING: 'spending', EARNING: 'earning' } as const;

export const TOP_MERCHANTS_REQUEST_LIMIT = 20;

export const UserPreferredIncomeEstimateSources = { PROJECTED: 'PROJECTED', USER_REPORTED: 'USER_REPORTED' } as const;
