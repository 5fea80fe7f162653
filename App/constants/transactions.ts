import type { FinancialTransactionCategory } from '@/graphql/generated/operations';
import type { ValueOf } from './ValueOf';

/** What money was spent on, or where it came from. */
export const TransactionCategoriesV2 = {
  ENTERTAINMENT: 'ENTERTAINMENT',
  FEES: 'FEES',
  GROCERIES: 'GROCERIES',
  HEALTH: 'HEALTH',
  HOUSING: 'HOUSING',
  INCOME: 'INCOME',
  OTHER: 'OTHER',
  RESTAURANTS: 'RESTAURANTS',
  SHOPPING: 'SHOPPING',
  TRANSFERS: 'TRANSFERS',
  TRANSPORT: 'TRANSPORT',
  TRAVEL: 'TRAVEL',
  UTILITIES: 'UTILITIES',
} as const satisfies { [Name in FinancialTransactionCategory]: Name };
export type TransactionCategoriesV2 = ValueOf<typeof TransactionCategoriesV2>;

/** The set of transaction categories that the app asks for. */
export const TRANSACTION_CATEGORY_VERSION = 2;

/** What a list of transactions can be narrowed to: every transaction category, or nothing. */
export const TRANSACTIONS_FILTERS = { ...TransactionCategoriesV2, UNFILTERED: 'unfiltered' } as const;

export const TRANSACTIONS_LIST_LOCATIONS = {
  TRANSACTIONS_SCREEN: 'TransactionsScreen',
  MERCHANT_DETAILS: 'MerchantDetails',
  BILL_DETAILS: 'BillDetails',
} as const;

export const TRANSACTION_RECATEGORIZATION_LOCATIONS = {
  ...TRANSACTIONS_LIST_LOCATIONS,
  TRANSACTION_DETAILS: 'TransactionDetails',
} as const;

export const TRANSACTION_RECATEGORIZATION_TYPES = {
  SAVE_FOR_THIS: 'SaveForThis',
  SAVE_FOR_ALL: 'SaveForAll',
} as const;

export const TransactionsListLocation = TRANSACTIONS_LIST_LOCATIONS;
export type TransactionsListLocation = ValueOf<typeof TransactionsListLocation>;

export type TransactionCategory = TransactionCategoriesV2;
