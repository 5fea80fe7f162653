import dayjs from 'dayjs';
import type { InstitutionName } from '../../catalog/institutions';
import { type Address, HOME_ADDRESS } from '../wealth';

/** What the credit bureau knows about a member; amounts are dollars. The report is worked out from it. */
export interface CreditFile {
  score: number;
  /** How many points a month the score went up on average. */
  trend: number;
  pulledAt: string;
  address: Address;
  employer: string;
  accounts: CreditAccount[];
  inquiries: { creditor: string; industry: string; monthsAgo: number }[];
}

export interface CreditAccount {
  institution: InstitutionName;
  name: string;
  kind: 'card' | 'autoLoan' | 'studentLoan' | 'mortgage';
  /** A linked account with these digits gives the balance. */
  last4: string;
  /** The limit of a card, the sum borrowed of a loan. */
  limit: number;
  balance: number;
  monthlyPayment: number;
  monthsOpen: number;
  isClosed?: boolean;
  /** Payments that came a month too late. */
  lateMonthsAgo?: number[];
}

const pulledDaysAgo = (days: number) => dayjs().subtract(days, 'day').hour(9).minute(0).second(0).toISOString();

const account = (
  institution: InstitutionName,
  name: string,
  kind: CreditAccount['kind'],
  last4: string,
  [limit, balance, monthlyPayment, monthsOpen]: [number, number, number, number],
  more: Partial<CreditAccount> = {},
): CreditAccount => ({ institution, name, kind, last4, limit, balance, monthlyPayment, monthsOpen, ...more });

/** Seven accounts, two of them at banks that the member hasn't linked. */
export const createSettledFile = (): CreditFile => ({
  score: 742,
  trend: 1.6,
  pulledAt: pulledDaysAgo(2),
  address: HOME_ADDRESS,
  employer: 'Osprey Design Co.',
  accounts: [
    account('First Harbor Bank', 'Harbor Cash Back', 'card', '0917', [6000, 843, 35, 74]),
    account('Juniper Credit Union', 'Juniper Travel Card', 'card', '3350', [9000, 1265, 40, 41]),
    account('Juniper Credit Union', 'Home Mortgage', 'mortgage', '5120', [238000, 214300, 1420, 52]),
    account('Juniper Credit Union', 'Student Loan', 'studentLoan', '6614', [28000, 14620, 210, 96]),
    account('Redstone Auto Finance', 'Auto Loan', 'autoLoan', '2207', [18500, 9240, 286, 33]),
    account('Beacon Rewards Card', 'Beacon Everyday', 'card', '4471', [4500, 1480, 45, 30]),
    account('Lakeside Federal', 'Lakeside Store Card', 'card', '1180', [1500, 0, 0, 88], {
      isClosed: true,
      lateMonthsAgo: [26],
    }),
  ],
  inquiries: [
    { creditor: 'TIDEWATER BANK', industry: 'Bank', monthsAgo: 5 },
    { creditor: 'REDSTONE AUTO FINANCE', industry: 'Auto financing', monthsAgo: 33 },
  ],
});

/** The file of somebody who has just asked for their score. */
export const createFirstFile = (address: Address): CreditFile => ({
  score: 694,
  trend: 1.1,
  pulledAt: new Date().toISOString(),
  address,
  employer: 'Larkspur Books',
  accounts: [
    account('Northlight Savings', 'Northlight Classic', 'card', '8120', [2500, 960, 35, 28]),
    account('Beacon Rewards Card', 'Beacon Everyday', 'card', '3306', [3000, 410, 25, 17], { lateMonthsAgo: [9] }),
    account('Pinnacle Student Loans', 'Student Loan', 'studentLoan', '7714', [19000, 16340, 185, 38]),
  ],
  inquiries: [{ creditor: 'BEACON REWARDS', industry: 'Credit card', monthsAgo: 17 }],
});
