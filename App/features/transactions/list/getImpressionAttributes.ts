import { isTransactionIgnored } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';

/** What analytics hears of a transaction that the member sees, as a row or as a screen. */
export const getImpressionAttributes = (transaction: YodleeTransaction, displayMode: 'tile' | 'full_screen') => ({
  account_id: transaction.account_id,
  merchant_name: transaction.canonical_merchant_name,
  spending_category: transaction.category,
  visibility: isTransactionIgnored(transaction) ? 'hidden_from_calculations' : 'visible',
  transaction_date: transaction.date || undefined,
  display_mode: displayMode,
});
