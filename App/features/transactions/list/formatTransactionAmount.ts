import { getTransactionAmount, isIncomeTransaction } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';

/** "$12.34", or "+$2,000.00" for money that came in. */
export const formatTransactionAmount = (transaction: YodleeTransaction) =>
  `${isIncomeTransaction(transaction) ? '+' : ''}${getTransactionAmount(transaction)}`;
