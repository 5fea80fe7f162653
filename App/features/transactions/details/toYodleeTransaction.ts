/*
 * Maps one GraphQL record, field by field, to the store's transaction type. Flags become the
 * store's vocabulary: isPending picks the status, and isHidden becomes the ignored tag or an empty
 * list. The date is cut to its UTC day, so 2024-03-05T23:30:00-05:00 gives 2024-03-06, and a
 * missing date gives an empty string.
 */
import { convertCentsAmountToDollarsAmount } from 'auth-tools/money';
import type { YodleeTransaction } from 'auth-tools/types';
import type { GetFinancialTransactionByIdForTransactionDetailsQueryTransactionFragment } from '@/graphql/generated/operations';
import { TRANSACTION_STATUS, TRANSACTION_TAGS } from '@/sdk/identity/vocabulary';

export type FinancialTransaction = GetFinancialTransactionByIdForTransactionDetailsQueryTransactionFragment;

/** The details read by GraphQL in the shape of the store, so that both screens draw with the same parts. */
export const toYodleeTransaction = (transaction: FinancialTransaction): YodleeTransaction => ({
  id: transaction.id,
  account_id: transaction.accountId,
  amount: convertCentsAmountToDollarsAmount(transaction.amount),
  base_type: transaction.type,
  canonical_merchant_name: transaction.merchantName,
  category: transaction.category,
  date: transaction.date ? new Date(transaction.date).toISOString().split('T')[0] : '',
  description: transaction.description,
  status: transaction.isPending ? TRANSACTION_STATUS.PENDING : TRANSACTION_STATUS.POSTED,
  tags: transaction.isHidden ? [TRANSACTION_TAGS.IGNORED] : [],
});
