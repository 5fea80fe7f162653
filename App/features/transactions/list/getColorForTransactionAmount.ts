import { isIncomeTransaction } from 'auth-tools/linkedAccounts';
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

/** A transaction of the store says its direction in `base_type`, one of GraphQL in `type`. */
interface Transaction {
  base_type?: string | null;
  type?: string | null;
}

export const getColorForTransactionAmount = (transaction: Transaction, isMuted = false, isCreditTypeIncome = false) => {
  const isIncome = isIncomeTransaction(transaction) || (isCreditTypeIncome && transaction.type === 'CREDIT');
  if (isMuted) return colors[isIncome ? 'green-lighter' : 'neutral-light'];
  return colors[isIncome ? 'green' : 'neutral-darkest'];
};
