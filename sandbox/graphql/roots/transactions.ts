/*
 * Answers the queries for a member's transactions, the changes to them and the spending figures
 * drawn from them. Changes are made to the member's own list, which is sorted again whenever a
 * date may have moved; the figures are computed from the member on each call by the cash flow
 * functions. Paged lists also depend on a process-wide map that remembers, by token, the order in
 * which a client first saw the rows.
 */
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import {
  averageSpendingByDay,
  cashFlowHistoryOf,
  cashFlowOf,
  type Filter,
  monthBefore,
  projectedEarning,
  selectTransactions,
  spendingAndEarning,
  spendingByDay,
  spendingByMonth,
  topCategories,
  topMerchants,
} from '../../members/cashFlow';
import type { Member } from '../../members/member';
import { sortByDate, type Transaction } from '../../members/money';
import { topTakeawaysOf } from '../../members/takeaways';
import { failure } from '../failure';
import { showAccount } from '../linkedAccounts';
import { withoutGaps } from '../withoutGaps';

const PAGE = 50;

/**
 * Returns the stored transaction, so the update roots can write into the result. An unknown id
 * throws before anything is changed.
 */
const find = ({ money }: Member, id: string): Transaction => {
  const transaction = money.transactions.find((one) => one.id === id);
  if (!transaction) throw failure('transaction not found', { status: 404 });
  return transaction;
};

/**
 * Builds a copy with the account attached, which keeps the account out of the stored transaction.
 * If the account is gone, the field stays undefined.
 */
const show = (member: Member, transaction: Transaction) => {
  const account = member.money.accounts.find(({ id }) => id === transaction.accountId);
  return { ...transaction, account: account && showAccount(member, account) };
};

interface Months {
  dateInTargetStartMonth: string;
  dateInTargetEndMonth: string;
}

interface Pagination {
  limit?: number;
  offset?: number;
  resultSetToken?: string;
}

/** The lists whose pages a member is going through, so that a change in between moves no row to another page. */
const resultSets = new Map<string, string[]>();
const RESULT_SETS_KEPT = 100;

/**
 * The first call with a token stores the order of ids and returns the rows as found. Later calls
 * arrange the current rows by that order, so a client has to send back the token it was given.
 */
const orderedBy = (token: string, found: Transaction[]): Transaction[] => {
  const order = resultSets.get(token);
  if (!order) {
    resultSets.set(
      token,
      found.map(({ id }) => id),
    );
    // A map lists its keys in insertion order, so the first is the token stored longest ago; using
    // a token again doesn't renew it. The 101st token pushes out the first, whose next use starts
    // a new order.
    const [oldest] = resultSets.keys();
    if (oldest && resultSets.size > RESULT_SETS_KEPT) resultSets.delete(oldest);
    return found;
  }
  // Only ids are remembered, so rows show their present values. A row that was deleted or no
  // longer fits the filter is skipped, and one added since the first call doesn't appear under
  // this token.
  const byId = new Map(found.map((transaction) => [transaction.id, transaction]));
  return order.flatMap((id) => byId.get(id) ?? []);
};

export const transactionRoots = {
  financialTransactions: (args: { filter?: Filter; pagination?: Pagination }, member: Member) => {
    // Without a token a random one is made, so each fresh query gets its own order.
    const { limit = PAGE, offset = 0, resultSetToken = randomUUID() } = args.pagination ?? {};
    const found = orderedBy(resultSetToken, selectTransactions(member, args.filter));
    // The token goes back with the page. With limit 50 and offset 50 the second call yields rows
    // 51 to 100; an offset past the end yields none.
    return {
      pagination: { limit, offset, resultSetToken },
      transactions: found.slice(offset, offset + limit).map((one) => show(member, one)),
    };
  },
  financialTransactionById: ({ transactionId }: { transactionId: string }, member: Member) =>
    show(member, find(member, transactionId)),
  createFinancialTransaction: (
    input: Pick<Transaction, 'accountId' | 'amount' | 'category' | 'date' | 'merchantName' | 'type'> & {
      description?: string;
    },
    member: Member,
  ) => {
    // The description comes after the spread, because it falls back to the merchant's name when
    // none was given.
    const transaction: Transaction = {
      id: randomUUID(),
      currency: 'USD',
      isPending: false,
      isHidden: false,
      ...input,
      description: input.description ?? input.merchantName,
    };
    member.money.transactions.push(transaction);
    // The new row was put at the end, but its date may belong anywhere in the list.
    sortByDate(member.money);
    return show(member, transaction);
  },
  updateFinancialTransaction: (
    { transactionId, ...changes }: Partial<Transaction> & { transactionId: string },
    member: Member,
  ) => {
    // The id is split off so that it isn't written into the transaction as an extra field. An edit
    // can change the date, hence the sort.
    const transaction = Object.assign(find(member, transactionId), withoutGaps(changes));
    sortByDate(member.money);
    return show(member, transaction);
  },
  deleteFinancialTransaction: ({ transactionId }: { transactionId: string }, member: Member) => {
    // The lookup is there for its failure: an unknown id throws instead of reporting a deletion.
    const { id } = find(member, transactionId);
    member.money.transactions = member.money.transactions.filter((one) => one.id !== id);
    return { success: true };
  },
  // Hiding leaves the date alone, so the list needs no sorting.
  updateFinancialTransactionVisibility: (args: { transactionId: string; isHidden: boolean }, member: Member) =>
    show(member, Object.assign(find(member, args.transactionId), { isHidden: args.isHidden })),
  // Recategorizes the merchant's existing transactions by exact name. No rule is stored, so one
  // created later keeps the category it comes with.
  updateFinancialMerchantTransactionCategory: (args: { merchantName: string; category: string }, member: Member) => {
    for (const one of member.money.transactions) {
      if (one.merchantName === args.merchantName) one.category = args.category;
    }
    return { success: true };
  },

  financialTransactionsSpendingAndEarningForMonthRange: (
    args: { dateInStartMonth: string; dateInEndMonth: string; filter?: Filter },
    member: Member,
  ) => ({
    spendingAndEarningForMonthRange: spendingAndEarning(
      member,
      args.dateInStartMonth,
      args.dateInEndMonth,
      args.filter,
    ),
  }),
  financialTransactionsProjectionForMonth: ({ dateInTargetMonth }: { dateInTargetMonth: string }, member: Member) => ({
    earning: projectedEarning(member, dateInTargetMonth),
  }),
  // The target month is cut at the given day: for March 10 the first ten entries remain, while the
  // prior month is given whole for comparison.
  financialTransactionsSpendingByDateForMonth: (
    { dateInTargetMonth }: { dateInTargetMonth: string },
    member: Member,
  ) => ({
    spendingByDayOfTheMonthForTargetMonth: spendingByDay(member, dateInTargetMonth).slice(
      0,
      dayjs(dateInTargetMonth).date(),
    ),
    spendingByDayOfTheMonthForPriorMonth: spendingByDay(member, monthBefore(dateInTargetMonth)),
  }),
  financialTransactionsSpendingByMonth: (args: Months & { filter?: Filter }, member: Member) => ({
    spendingByMonth: spendingByMonth(member, args.dateInTargetStartMonth, args.dateInTargetEndMonth, args.filter),
  }),
  financialTransactionsAverageSpendingByDayOfTheMonth: (args: Months, member: Member) => ({
    averageSpendingByDayOfTheMonth: averageSpendingByDay(
      member,
      args.dateInTargetStartMonth,
      args.dateInTargetEndMonth,
    ),
  }),
  // Without a limit slice runs to the end and returns all merchants.
  financialTransactionsTopMerchantsBySpending: (args: Months & { pagination?: Pagination }, member: Member) => ({
    topMerchantsBySpending: topMerchants(member, args.dateInTargetStartMonth, args.dateInTargetEndMonth).slice(
      0,
      args.pagination?.limit,
    ),
  }),
  financialTransactionsTopCategoriesBySpending: (args: Months, member: Member) => ({
    topCategoriesBySpending: topCategories(member, args.dateInTargetStartMonth, args.dateInTargetEndMonth),
  }),

  // Before a bank is linked there is no breakdown, so the answer is null and not a set of zeros.
  // The one date fills both date arguments.
  cashFlowBreakdown: ({ currentDate }: { currentDate: string }, member: Member) =>
    member.money.portals.length > 0 ? cashFlowOf(member, currentDate, currentDate) : null,
  cashFlowHistoryBreakdown: (args: { currentDate: string; numPreviousMonthsToInclude: number }, member: Member) =>
    cashFlowHistoryOf(member, args.currentDate, args.numPreviousMonthsToInclude),
  cashFlowTopTakeaways: ({ currentDate }: { currentDate: string }, member: Member) =>
    topTakeawaysOf(member, currentDate),
};
