import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import type { Member } from '../../members/member';
import type { Transaction } from '../../members/money';
import { failure } from '../failure';

interface Filter {
  accountId?: string;
  category?: string;
  categories?: string[];
  excludeCategories?: string[];
  excludeAccountTypes?: string[];
  excludeHiddenTransactions?: boolean;
  includeHiddenAccounts?: boolean;
  isHidden?: boolean;
  merchantName?: string;
}

const PAGE = 50;

const select = ({ money }: Member, filter: Filter | null | undefined): Transaction[] => {
  const accounts = new Map(money.accounts.map((account) => [account.id, account]));
  return money.transactions.filter((transaction) => {
    const account = accounts.get(transaction.accountId);
    if (account?.isHidden && !filter?.includeHiddenAccounts) return false;
    if (!filter) return true;
    const { category, categories, excludeCategories, merchantName, accountId, isHidden } = filter;
    if (accountId && transaction.accountId !== accountId) return false;
    if (category && transaction.category !== category) return false;
    if (categories?.length && !categories.includes(transaction.category)) return false;
    if (excludeCategories?.includes(transaction.category)) return false;
    if (merchantName && transaction.merchantName !== merchantName) return false;
    if (account && filter.excludeAccountTypes?.includes(account.type)) return false;
    if (filter.excludeHiddenTransactions && transaction.isHidden) return false;
    return isHidden === undefined || isHidden === null || transaction.isHidden === isHidden;
  });
};

const find = ({ money }: Member, id: string): Transaction => {
  const transaction = money.transactions.find((one) => one.id === id);
  if (!transaction) throw failure('transaction not found', { status: 404 });
  return transaction;
};

const show = (member: Member, transaction: Transaction) => ({
  ...transaction,
  account: member.money.accounts.find(({ id }) => id === transaction.accountId),
});

const sortByDate = ({ money }: Member) => {
  money.transactions.sort((a, b) => b.date.localeCompare(a.date));
};

const dollars = (cents: number) => Math.round(cents) / 100;

/** Transactions that count in the sums: nothing hidden, no transfers between the member's own accounts. */
const counted = (member: Member, filter?: Filter | null) =>
  select(member, filter).filter(({ isHidden, category }) => !isHidden && category !== 'TRANSFERS');

const inMonths = (transactions: Transaction[], start: string, end: string) =>
  transactions.filter(({ date }) => !dayjs(date).isBefore(start, 'month') && !dayjs(date).isAfter(end, 'month'));

const total = (transactions: Transaction[], type: Transaction['type']) =>
  transactions.filter((one) => one.type === type).reduce((sum, { amount }) => sum + amount, 0);

const monthsBetween = (start: string, end: string) => {
  const months: dayjs.Dayjs[] = [];
  for (let month = dayjs(start).startOf('month'); !month.isAfter(end, 'month'); month = month.add(1, 'month')) {
    months.push(month);
  }
  return months;
};

const spendingByDay = (member: Member, month: string) => {
  const spent = inMonths(counted(member), month, month).filter(({ type }) => type === 'DEBIT');
  return Array.from({ length: dayjs(month).daysInMonth() }, (_, index) => ({
    dayOfTheMonth: index + 1,
    amount: dollars(
      total(
        spent.filter(({ date }) => dayjs(date).date() === index + 1),
        'DEBIT',
      ),
    ),
  }));
};

const ranked = (transactions: Transaction[], keyOf: (transaction: Transaction) => string) => {
  const sums = new Map<string, number>();
  for (const one of transactions) {
    const amount = one.type === 'DEBIT' ? one.amount : -one.amount;
    sums.set(keyOf(one), (sums.get(keyOf(one)) ?? 0) + amount);
  }
  return [...sums].map(([key, cents]) => ({ key, amount: dollars(cents) })).sort((a, b) => b.amount - a.amount);
};

interface Months {
  dateInTargetStartMonth: string;
  dateInTargetEndMonth: string;
}

export const transactionRoots = {
  financialTransactions: (
    args: { filter?: Filter; pagination?: { limit?: number; offset?: number; resultSetToken?: string } },
    member: Member,
  ) => {
    const { limit = PAGE, offset = 0, resultSetToken } = args.pagination ?? {};
    const found = select(member, args.filter);
    return {
      pagination: { limit, offset, resultSetToken: resultSetToken ?? randomUUID() },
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
    const transaction: Transaction = {
      __typename: 'FinancialTransaction',
      id: randomUUID(),
      currency: 'USD',
      isPending: false,
      isHidden: false,
      ...input,
      description: input.description ?? input.merchantName,
    };
    member.money.transactions.push(transaction);
    sortByDate(member);
    return show(member, transaction);
  },
  updateFinancialTransaction: (
    { transactionId, ...changes }: Partial<Transaction> & { transactionId: string },
    member: Member,
  ) => {
    const transaction = Object.assign(find(member, transactionId), changes);
    sortByDate(member);
    return show(member, transaction);
  },
  deleteFinancialTransaction: ({ transactionId }: { transactionId: string }, member: Member) => {
    const { id } = find(member, transactionId);
    member.money.transactions = member.money.transactions.filter((one) => one.id !== id);
    return { success: true };
  },
  updateFinancialTransactionVisibility: (args: { transactionId: string; isHidden: boolean }, member: Member) =>
    show(member, Object.assign(find(member, args.transactionId), { isHidden: args.isHidden })),
  updateFinancialMerchantTransactionCategory: (args: { merchantName: string; category: string }, member: Member) => {
    for (const one of member.money.transactions) {
      if (one.merchantName === args.merchantName) one.category = args.category;
    }
    return { success: true };
  },

  financialTransactionsSpendingAndEarningForMonthRange: (
    args: { dateInStartMonth: string; dateInEndMonth: string; filter?: Filter },
    member: Member,
  ) => {
    const found = inMonths(counted(member, args.filter), args.dateInStartMonth, args.dateInEndMonth);
    return {
      spendingAndEarningForMonthRange: {
        spending: dollars(total(found, 'DEBIT')),
        earning: dollars(total(found, 'CREDIT')),
      },
    };
  },
  financialTransactionsProjectionForMonth: ({ dateInTargetMonth }: { dateInTargetMonth: string }, member: Member) => {
    const before = [1, 2, 3].map((count) => dayjs(dateInTargetMonth).subtract(count, 'month').toISOString());
    const earned = before.map((month) => total(inMonths(counted(member), month, month), 'CREDIT'));
    return { earning: dollars(earned.reduce((sum, one) => sum + one, 0) / earned.length) };
  },
  financialTransactionsSpendingByDateForMonth: (args: { dateInTargetMonth: string }, member: Member) => ({
    spendingByDayOfTheMonthForTargetMonth: spendingByDay(member, args.dateInTargetMonth),
    spendingByDayOfTheMonthForPriorMonth: spendingByDay(
      member,
      dayjs(args.dateInTargetMonth).subtract(1, 'month').toISOString(),
    ),
  }),
  financialTransactionsSpendingByMonth: (args: Months & { filter?: Filter }, member: Member) => ({
    spendingByMonth: monthsBetween(args.dateInTargetStartMonth, args.dateInTargetEndMonth).map((month) => {
      const found = inMonths(counted(member, args.filter), month.toISOString(), month.toISOString());
      return { date: month.format('YYYY-MM-DD'), amount: dollars(total(found, 'DEBIT')) };
    }),
  }),
  financialTransactionsAverageSpendingByDayOfTheMonth: (args: Months, member: Member) => {
    const months = monthsBetween(args.dateInTargetStartMonth, args.dateInTargetEndMonth);
    const days = months.map((month) => spendingByDay(member, month.toISOString()));
    return {
      averageSpendingByDayOfTheMonth: Array.from({ length: 31 }, (_, index) => ({
        dayOfTheMonth: index + 1,
        amount: dollars((days.reduce((sum, month) => sum + (month[index]?.amount ?? 0), 0) / months.length) * 100),
      })),
    };
  },
  financialTransactionsTopMerchantsBySpending: (args: Months, member: Member) => {
    const found = inMonths(counted(member), args.dateInTargetStartMonth, args.dateInTargetEndMonth);
    const spent = found.filter(({ type }) => type === 'DEBIT');
    return {
      topMerchantsBySpending: ranked(spent, (one) => one.merchantName).map(({ key, amount }) => ({
        merchantName: key,
        amount,
      })),
    };
  },
  financialTransactionsTopCategoriesBySpending: (args: Months, member: Member) => {
    const found = inMonths(counted(member), args.dateInTargetStartMonth, args.dateInTargetEndMonth);
    return {
      topCategoriesBySpending: ranked(found, (one) => one.category).map(({ key, amount }) => ({
        category: key,
        amount,
      })),
    };
  },

  cashFlowBreakdown: ({ currentDate }: { currentDate: string }, member: Member) => {
    const found = inMonths(counted(member), currentDate, currentDate);
    return { remaining: dollars(total(found, 'CREDIT') - total(found, 'DEBIT')) };
  },
  cashFlowHistoryBreakdown: (
    { currentDate, numPreviousMonthsToInclude }: { currentDate: string; numPreviousMonthsToInclude: number },
    member: Member,
  ) => {
    const start = dayjs(currentDate).subtract(numPreviousMonthsToInclude, 'month').toISOString();
    const months = monthsBetween(start, currentDate).map((month) => {
      const found = inMonths(counted(member), month.toISOString(), month.toISOString());
      const [spending, earning] = [dollars(total(found, 'DEBIT')), dollars(total(found, 'CREDIT'))];
      return {
        date: month.format('YYYY-MM-DD'),
        spending,
        earning,
        estimatedIncome: earning,
        remaining: dollars((earning - spending) * 100),
        upcomingBills: 0,
      };
    });
    const saved = months.reduce((sum, { remaining }) => sum + remaining, 0) / months.length;
    return { cashFlowHistoryBreakdown: months, averageSavingsRemaining: dollars(saved * 100) };
  },
};
