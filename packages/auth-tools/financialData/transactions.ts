import type { FinancialTransactionFragmentFragment } from '@/graphql/generated/operations';
import { convertCentsAmountToDollarsAmount } from '../money';
import type { TransactionsFilter, YodleeTransaction } from '../types';

type FinancialTransaction = FinancialTransactionFragmentFragment;

const NOT_AN_EXPENSE: readonly string[] = ['TRANSFERS', 'INCOME', 'FEES', 'HOUSING', 'UTILITIES'];

/** What the aggregator would have made of the transaction. */
const classify = ({ type, category }: FinancialTransaction) => {
  if (type === 'CREDIT' && category === 'INCOME') return { category_type: 'INCOME', subtype: 'DEPOSIT' };
  if (type === 'DEBIT' && !NOT_AN_EXPENSE.includes(category))
    return { category_type: 'EXPENSE', yodlee_category_id: 19 };
  return {};
};

export const convertFinancialDataTransactionToYodleeTransaction = (
  transaction: FinancialTransaction,
): YodleeTransaction => ({
  id: transaction.id,
  account_id: transaction.account?.id,
  amount: convertCentsAmountToDollarsAmount(transaction.amount),
  base_type: transaction.type,
  canonical_merchant_name: transaction.merchantName,
  category: transaction.category,
  // The server's times are midnights in UTC, so their first part is the day itself.
  date: transaction.date?.split('T')[0] ?? '',
  description: transaction.description,
  merchant_name: transaction.merchantName,
  status: transaction.isPending ? 'PENDING' : 'POSTED',
  tags: transaction.isHidden ? ['ignored'] : [],
  type: transaction.type,
  ...classify(transaction),
});

export const convertFinancialDataTransactionsToYodleeTransactions = (transactions: readonly FinancialTransaction[]) =>
  transactions.map(convertFinancialDataTransactionToYodleeTransaction);

interface TransactionsPage {
  filter?: TransactionsFilter;
  limit?: number;
  offset?: number;
  resultsSetToken?: string | null;
  /** Left out, hidden accounts count only when the filter names one. */
  includeDisabledAccounts?: boolean;
}

/** How the server wants to be asked for a page of transactions. */
export const convertYodleeTransactionParamsToFinancialDataParams = ({
  filter: { accountId, merchantName, category, tag } = {},
  limit = 50,
  offset = 0,
  resultsSetToken,
  includeDisabledAccounts = !!accountId,
}: TransactionsPage) => ({
  accountId,
  merchantName,
  category,
  includeHiddenAccounts: includeDisabledAccounts,
  ...(tag === 'ignored' && { isHidden: true }),
  pagination: { limit, offset, resultSetToken: resultsSetToken },
});
