import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { createRandom } from '../random';
import type { Account, Transaction } from './money';

/** What happens on fixed days of a month: [day, merchant, category, cents, direction]. */
export const MONTHLY = [
  [1, 'Juniper Home Mortgage', 'HOUSING', 142000, 'DEBIT'],
  [3, 'Brightwell Electric', 'UTILITIES', 8420, 'DEBIT'],
  [5, 'Cascade Internet', 'UTILITIES', 6499, 'DEBIT'],
  [8, 'Hilltop Mobile', 'UTILITIES', 4500, 'DEBIT'],
  [10, 'Redstone Auto Finance', 'TRANSPORT', 28600, 'DEBIT'],
  [12, 'Streamwell', 'ENTERTAINMENT', 1599, 'DEBIT'],
  [15, 'Osprey Design Co. payroll', 'INCOME', 268000, 'CREDIT'],
  [16, 'Transfer to savings', 'TRANSFERS', 30000, 'DEBIT'],
  [18, 'Iron Oak Gym', 'HEALTH', 3900, 'DEBIT'],
  [20, 'Fairway Auto Insurance', 'TRANSPORT', 11800, 'DEBIT'],
  [24, 'Juniper Student Loan', 'OTHER', 21000, 'DEBIT'],
  [28, 'Osprey Design Co. payroll', 'INCOME', 268000, 'CREDIT'],
] as const;

/** What a member spends on the way: [merchants, category, cents from, to, in how many days once]. */
const EVERYDAY = [
  [['Green Basket', 'Corner Pantry', 'Field & Fork Market'], 'GROCERIES', 1200, 9000, 2],
  [['Noodle Lane', 'Blue Door Café', 'Taqueria Sol', 'Crumb & Co.'], 'RESTAURANTS', 600, 4200, 1],
  [['Metro Transit', 'Swiftcab', 'Gas & Go'], 'TRANSPORT', 275, 4200, 2],
  [['Thread House', 'Paper Moon Books', 'Home & Nest', 'Tinker.com'], 'SHOPPING', 900, 12000, 5],
  [['Corner Drugstore', 'Bright Smile Dental'], 'HEALTH', 800, 9500, 14],
  [['Moonlight Cinema', 'Pixel Arcade'], 'ENTERTAINMENT', 1200, 6000, 11],
  [['Skylark Air', 'Harbor View Inn'], 'TRAVEL', 12000, 48000, 45],
] as const;

/** Enough for the six months of the charts, and for many pages of the transaction list. */
const MONTHS_BACK = 8;

/** Eight months of a life: pay and bills on one account, the rest on whatever card is at hand. Newest first. */
export const createTransactions = (salaryAccount: Account, cards: Account[], seed: number | string): Transaction[] => {
  const random = createRandom(seed);
  const transactions: Transaction[] = [];
  const add = (
    day: dayjs.Dayjs,
    account: Account,
    facts: Pick<Transaction, 'merchantName' | 'category' | 'amount' | 'type'>,
  ) => {
    transactions.push({
      id: randomUUID(),
      accountId: account.id,
      description: facts.merchantName.toUpperCase(),
      // The app takes what stands before the "T" for the day, wherever the server is.
      date: `${day.format('YYYY-MM-DD')}T12:00:00.000Z`,
      currency: 'USD',
      isPending: dayjs().diff(day, 'day') < 2,
      isHidden: false,
      ...facts,
    });
  };

  const first = dayjs().startOf('month').subtract(MONTHS_BACK, 'month');
  for (let day = first; !day.isAfter(dayjs(), 'day'); day = day.add(1, 'day')) {
    for (const [date, merchantName, category, amount, type] of MONTHLY) {
      if (day.date() === date) add(day, salaryAccount, { merchantName, category, amount, type });
    }
    for (const [merchants, category, low, high, every] of EVERYDAY) {
      if (random.between(1, every) !== 1) continue;
      add(day, random.pick([salaryAccount, ...cards]), {
        merchantName: random.pick(merchants),
        category,
        amount: random.between(low, high),
        type: 'DEBIT',
      });
    }
  }
  return transactions.reverse();
};
