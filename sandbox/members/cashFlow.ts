import dayjs from 'dayjs';
import { sumOfUpcoming } from './bills';
import type { Member } from './member';
import { accountsOf, type Transaction } from './money';

export interface Filter {
  accountId?: string;
  category?: string;
  categories?: string[];
  excludeCategories?: string[];
  excludeAccountTypes?: string[];
  excludeHiddenTransactions?: boolean;
  includeDisabledAccounts?: boolean;
  includeHiddenAccounts?: boolean;
  isHidden?: boolean;
  merchantName?: string;
  /** Of the older services: pending payments are left out. */
  isPosted?: boolean;
}

type MaybeFilter = Filter | null | undefined;

/** Newest first. */
export const selectTransactions = ({ money }: Member, filter: MaybeFilter): Transaction[] => {
  const accounts = new Map(accountsOf(money).map((account) => [account.id, account]));
  return money.transactions.filter((transaction) => {
    const account = accounts.get(transaction.accountId);
    if (!account) return false;
    if (account.isHidden && !filter?.includeHiddenAccounts && !filter?.includeDisabledAccounts) return false;
    if (!filter) return true;
    const { category, categories, excludeCategories, merchantName, accountId, isHidden } = filter;
    if (accountId && transaction.accountId !== accountId) return false;
    if (category && transaction.category !== category) return false;
    if (categories?.length && !categories.includes(transaction.category)) return false;
    if (excludeCategories?.includes(transaction.category)) return false;
    if (merchantName && transaction.merchantName !== merchantName) return false;
    if (filter.excludeAccountTypes?.includes(account.type)) return false;
    if (filter.isPosted && transaction.isPending) return false;
    if (filter.excludeHiddenTransactions && transaction.isHidden) return false;
    return isHidden === undefined || isHidden === null || transaction.isHidden === isHidden;
  });
};

/** How much of a date names its day or its month. As in the app, a transaction's day is what stands before the "T". */
const DATE_LENGTH = { day: 'YYYY-MM-DD'.length, month: 'YYYY-MM'.length };

/** What counts in the sums of these months, or days: nothing hidden, no transfers between the member's own accounts. */
const counted = (member: Member, start: string, end: string, filter?: MaybeFilter, unit: 'day' | 'month' = 'month') => {
  const cut = (date: string) => date.slice(0, DATE_LENGTH[unit]);
  return selectTransactions(member, filter).filter(
    ({ isHidden, category, date }) =>
      !isHidden && category !== 'TRANSFERS' && cut(start) <= cut(date) && cut(date) <= cut(end),
  );
};

/** Cents. What comes back, as from a shop, is taken off. */
const spentOn = (transactions: Transaction[]) =>
  transactions.reduce((sum, { amount, type }) => sum + (type === 'DEBIT' ? amount : -amount), 0);

const isIncome = ({ category }: Transaction) => category === 'INCOME';
const isSpending = (transaction: Transaction) => !isIncome(transaction);

const dollars = (cents: number) => Math.round(cents) / 100;

const average = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0) / (amounts.length || 1);

export const DAY = 'YYYY-MM-DD';

/** The first day of every month from one to the other, both included. */
const monthsBetween = (start: string, end: string) => {
  const months: string[] = [];
  for (let month = dayjs(start).startOf('month'); !month.isAfter(end, 'month'); month = month.add(1, 'month')) {
    months.push(month.format(DAY));
  }
  return months;
};

/** Dollars. */
export const spendingAndEarning = (member: Member, start: string, end: string, filter?: MaybeFilter) => {
  const found = counted(member, start, end, filter);
  return {
    spending: dollars(spentOn(found.filter(isSpending))),
    earning: dollars(0 - spentOn(found.filter(isIncome))),
  };
};

/** Who asks for income gets negative amounts. */
export const spendingByMonth = (member: Member, start: string, end: string, filter?: MaybeFilter) =>
  monthsBetween(start, end).map((date) => ({ date, amount: dollars(spentOn(counted(member, date, date, filter))) }));

export const spendingByDay = (member: Member, month: string, filter?: MaybeFilter) => {
  const spent = counted(member, month, month, filter).filter(isSpending);
  return Array.from({ length: dayjs(month).daysInMonth() }, (_, index) => {
    const onDay = spent.filter(({ date }) => Number(date.slice(DATE_LENGTH.month + 1, DATE_LENGTH.day)) === index + 1);
    return { dayOfTheMonth: index + 1, amount: dollars(spentOn(onDay)) };
  });
};

export const monthBefore = (day: string) => dayjs(day).subtract(1, 'month').format(DAY);

export const averageSpendingByDay = (member: Member, start: string, end: string) => {
  const months = monthsBetween(start, end).map((month) => spendingByDay(member, month));
  return Array.from({ length: 31 }, (_, index) => ({
    dayOfTheMonth: index + 1,
    amount: dollars(average(months.map((days) => days[index]?.amount ?? 0)) * 100),
  }));
};

const ranked = (transactions: Transaction[], keyOf: (transaction: Transaction) => string) => {
  const sums = new Map<string, number>();
  for (const one of transactions) sums.set(keyOf(one), (sums.get(keyOf(one)) ?? 0) + spentOn([one]));
  return [...sums].map(([key, cents]) => ({ key, amount: dollars(cents) })).sort((a, b) => b.amount - a.amount);
};

/** From one day to the other, both included. */
export const topMerchants = (member: Member, start: string, end: string) =>
  ranked(counted(member, start, end, null, 'day').filter(isSpending), ({ merchantName }) => merchantName)
    .filter(({ amount }) => amount > 0)
    .map(({ key, amount }) => ({ merchantName: key, amount }));

/** From one day to the other, both included. Income comes as a negative amount. */
export const topCategories = (member: Member, start: string, end: string) =>
  ranked(counted(member, start, end, null, 'day'), ({ category }) => category).map(({ key, amount }) => ({
    category: key,
    amount,
  }));

/** What the last three months brought on average. */
export const projectedEarning = (member: Member, month: string): number => {
  const before = [1, 2, 3].map((count) => dayjs(month).subtract(count, 'month').format(DAY));
  return dollars(average(before.map((one) => spendingAndEarning(member, one, one).earning)) * 100);
};

/** The income that the member entered, or else what is to be expected. */
export const estimatedIncome = (member: Member, month: string): number => {
  const { user_preferred_income_source, monthly_net_income, annual_income } = member.profiles.financial_profile ?? {};
  if (user_preferred_income_source !== 'PROJECTED') {
    if (typeof monthly_net_income === 'number') return monthly_net_income;
    if (typeof annual_income === 'number') return Math.round(annual_income / 12);
  }
  return projectedEarning(member, month);
};

/** One month as the cash-flow screens sum it up. Only the present month has bills to come. */
export const cashFlowOf = (member: Member, month: string, today: string) => {
  const { spending, earning } = spendingAndEarning(member, month, month);
  const isNow = dayjs(month).isSame(today, 'month');
  const upcomingBills = isNow ? dollars(sumOfUpcoming(member.bills, today)) : 0;
  const income = isNow ? estimatedIncome(member, month) : earning;
  return {
    date: isNow ? today : month,
    spending,
    earning,
    estimatedIncome: income,
    upcomingBills,
    remaining: dollars((income - spending - upcomingBills) * 100),
  };
};

export const cashFlowHistoryOf = (member: Member, today: string, monthsBack: number) => {
  const start = dayjs(today).subtract(monthsBack, 'month').format(DAY);
  const months = monthsBetween(start, today).map((month) => cashFlowOf(member, month, today));
  return {
    cashFlowHistoryBreakdown: months,
    averageSavingsRemaining: dollars(average(months.map(({ remaining }) => remaining)) * 100),
  };
};
