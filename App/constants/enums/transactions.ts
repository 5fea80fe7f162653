/*
 * Lists the transaction categories and the places that show transactions. Both imports are types
 * only, so nothing is loaded for them at run time.
 */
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
/**
 * The same union as the generated one: `satisfies` demands each server category under its own
 * name, so a category new to the schema fails type checking until it is listed.
 */
export type TransactionCategoriesV2 = ValueOf<typeof TransactionCategoriesV2>;

export const TransactionsListLocation = {
  TRANSACTIONS_SCREEN: 'TransactionsScreen',
  MERCHANT_DETAILS: 'MerchantDetails',
  BILL_DETAILS: 'BillDetails',
} as const;
export type TransactionsListLocation = ValueOf<typeof TransactionsListLocation>;
