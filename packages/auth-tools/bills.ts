import type { CANONICAL_BILLER_NAMES } from './constants';
import { type Day, isDayWithin } from './days';
import { addDollars } from './money';
import type { Bill } from './types';

type Maybe<Value> = Value | null | undefined;

/** Weeks count four to the month. A bill that comes once belongs to no month. */
const MONTHS_BETWEEN = new Map<Maybe<string>, number>([
  ['WEEKLY', 1 / 4],
  ['EVERY_OTHER_WEEK', 1 / 2],
  ['MONTHLY', 1],
  ['EVERY_OTHER_MONTH', 2],
  ['QUARTERLY', 3],
  ['TWICE_A_YEAR', 6],
  ['ANNUALLY', 12],
]);

/** What a bill costs in an ordinary month. */
export function computeMonthlyBasisBillSpend(bill: Maybe<Bill>) {
  if (!bill) return null;
  const months = MONTHS_BETWEEN.get(bill.frequency);
  return months ? (bill.amount ?? 0) / months : 0;
}

export const computeAverageMonthlyBillsSpend = (bills: Maybe<readonly Bill[]>) =>
  (bills ?? []).reduce((sum, bill) => sum + (computeMonthlyBasisBillSpend(bill) ?? 0), 0);

type BillInstance = Bill & { next_due_date: Day };

/** One bill for each date on which one is due between two days, soonest and then largest first. */
export function createBillInstances(bills: Maybe<readonly Bill[]>, start: Maybe<Day>, end: Maybe<Day>) {
  if (!bills || !start || !end) return null;
  return bills
    .flatMap((bill): BillInstance[] =>
      [...(bill.past_due_dates ?? []), ...(bill.next_due_dates ?? [])]
        .filter((date) => isDayWithin(date, start, end))
        .map((date) => ({ ...bill, next_due_date: date })),
    )
    .sort(
      (one, other) => one.next_due_date.localeCompare(other.next_due_date) || (other.amount ?? 0) - (one.amount ?? 0),
    );
}

/** What is still to pay of the bills due between two days. Paid on another day than the due one counts as unpaid. */
export function computeUpcomingBillsTotal(bills: Maybe<readonly Bill[]>, start: Maybe<Day>, end: Maybe<Day>) {
  if (!bills || !start || !end) return null;
  return bills
    .filter((bill) => bill.next_due_date && isDayWithin(bill.next_due_date, start, end))
    .filter((bill) => bill.paid_date !== bill.next_due_date)
    .reduce((sum, bill) => addDollars(sum, bill.amount ?? 0), 0);
}

export const getIsDuplicateBillName = ({
  name,
  id,
  myBills,
  stagedBills,
}: Pick<Bill, 'name' | 'id'> & { myBills?: Maybe<readonly Bill[]>; stagedBills?: Maybe<readonly Bill[]> }) =>
  [...(myBills ?? []), ...(stagedBills ?? [])].some((bill) => bill.name === name && bill.id !== id);

export const findBillById = (bills: Maybe<readonly Bill[]>, id?: string) => bills?.find((bill) => bill.id === id);

export const getIsBillMarkedAsPaid = ({ paid_date: paid, next_due_date: due }: Bill) => !!paid && !!due && paid >= due;

const BILLERS = new Map<string, keyof typeof CANONICAL_BILLER_NAMES>([
  ['apple inc', 'APPLE'],
  ['apple inc.', 'APPLE'],
  ['itunes', 'APPLE'],
  ['at&t', 'ATT'],
  ['capital one', 'CAPITAL_ONE'],
  ['comcast', 'COMCAST'],
  ['cox communications', 'COX'],
  ['geico', 'GEICO'],
  ['navient', 'NAVIENT'],
  ['netflix', 'NETFLIX'],
  ['sallie mae', 'SALLIE_MAE'],
  ['spotify', 'SPOTIFY'],
  ['spotify ltd', 'SPOTIFY'],
  ['sprint', 'SPRINT'],
  ['state farm bank', 'STATE_FARM'],
  ['state farm insurance', 'STATE_FARM'],
  ['t-mobile', 'T_MOBILE'],
  ['venmo', 'VENMO'],
  ['venmo inc', 'VENMO'],
  ['verizon', 'VERIZON'],
  ['verizon wireless', 'VERIZON'],
  ['xfinity', 'XFINITY'],
]);

/** The biller behind a name as it stands on a bill; null for those whose logo the app doesn't know. */
export const getCanonicalBillerName = (name: Maybe<string>) => BILLERS.get((name ?? '').toLowerCase()) ?? null;
