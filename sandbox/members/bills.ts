import { randomUUID } from 'node:crypto';
import dayjs, { type ManipulateType } from 'dayjs';
import { type Money, transactionsOf } from './money';
import { MONTHLY } from './spending';

/** As the bills service speaks: amounts are whole cents, dates are days. */
export interface Bill {
  id: string;
  name: string;
  amount: number;
  frequency: keyof typeof REPEATS;
  base_due_date: string;
  category: string;
  subcategory?: 'INSURANCE' | 'LOAN' | null;
  biller?: string;
  paid_date?: string | null;
}

const REPEATS = {
  WEEKLY: [7, 'day'],
  EVERY_OTHER_WEEK: [14, 'day'],
  MONTHLY: [1, 'month'],
  EVERY_OTHER_MONTH: [2, 'month'],
  QUARTERLY: [3, 'month'],
  TWICE_A_YEAR: [6, 'month'],
  ANNUALLY: [12, 'month'],
  ONE_TIME: null,
} satisfies Record<string, [number, ManipulateType] | null>;

const DAY = 'YYYY-MM-DD';

/** Every due day between the first of last month and the end of the month after the next; at least one to come. */
const dueDays = ({ base_due_date, frequency }: Bill, today: string): string[] => {
  const base = dayjs(base_due_date);
  const repeat = REPEATS[frequency];
  if (!repeat) return [base.format(DAY)];
  const [step, unit] = repeat;
  const from = dayjs(today).startOf('month').subtract(1, 'month');
  const to = dayjs(today).endOf('month').add(2, 'month');

  const days: string[] = [];
  for (let count = Math.max(0, Math.floor(from.diff(base, unit) / step)); ; count += 1) {
    const day = base.add(count * step, unit);
    if (day.isAfter(to) && days.some((due) => due >= today)) return days;
    if (!day.isBefore(from)) days.push(day.format(DAY));
  }
};

export const withDueDays = (bill: Bill, today = dayjs().format(DAY)) => {
  const days = dueDays(bill, today);
  const nextDays = days.filter((day) => day >= today);
  return {
    ...bill,
    past_due_dates: days.filter((day) => day < today),
    next_due_dates: nextDays,
    next_due_date: nextDays[0] ?? null,
  };
};

/** As it is kept: the due days follow from the rest. */
export const withoutDueDays = <Sent extends Partial<ReturnType<typeof withDueDays>>>({
  past_due_dates,
  next_due_dates,
  next_due_date,
  ...bill
}: Sent) => bill;

/** What is still due this month and not marked as paid, in cents. */
export const sumOfUpcoming = (bills: Bill[], today: string): number => {
  const monthEnd = dayjs(today).endOf('month').format(DAY);
  return bills
    .flatMap((bill) => withDueDays(bill, today).next_due_dates.map((day) => ({ ...bill, day })))
    .filter(({ day, paid_date }) => day <= monthEnd && day !== paid_date)
    .reduce((sum, { amount }) => sum + amount, 0);
};

const SUBCATEGORIES: Record<string, Bill['subcategory']> = {
  'Juniper Home Mortgage': 'LOAN',
  'Redstone Auto Finance': 'LOAN',
  'Juniper Student Loan': 'LOAN',
  'Fairway Auto Insurance': 'INSURANCE',
};

const MONTHLY_BILLS = MONTHLY.filter(([, , category, , type]) => type === 'DEBIT' && category !== 'TRANSFERS').map(
  ([date, name, category, amount]): Bill => ({
    id: randomUUID(),
    name,
    amount,
    category,
    frequency: 'MONTHLY',
    // Before every day that tests play, whenever they run.
    base_due_date: dayjs('2026-01-01').date(date).format(DAY),
    subcategory: SUBCATEGORIES[name] ?? null,
    biller: name,
  }),
);

/** All but the last three monthly payments; those are left for the app to suggest. */
export const createSettledBills = (): Bill[] => MONTHLY_BILLS.slice(0, -3).map((bill) => ({ ...bill }));

/** What the service could not tell from the payments: the member has to fill it in. */
const UNKNOWN: Record<string, { amount?: null; frequency?: null }> = {
  'Fairway Auto Insurance': { frequency: null },
  'Juniper Student Loan': { amount: null },
};

/** Monthly payments in the member's transactions that aren't among their bills. */
export const suggestBills = (money: Money, bills: Bill[], today?: string) => {
  const merchants = new Set(transactionsOf(money).map(({ merchantName }) => merchantName));
  return MONTHLY_BILLS.filter(
    ({ name }) => merchants.has(name) && !bills.some((bill) => bill.biller === name || bill.name === name),
  ).map((bill) => ({ ...withDueDays(bill, today), ...UNKNOWN[bill.name] }));
};
