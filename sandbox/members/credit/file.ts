import dayjs from 'dayjs';
import type { InstitutionName } from '../../catalog/institutions';
import { type Address, HOME_ADDRESS } from '../wealth';

/** What the credit bureau knows about a member; amounts are dollars. The report is worked out from it. */
export interface CreditFile {
  score: number;
  /** How many points a month the score went up on average. */
  trend: number;
  pulledAt: string;
  /** A renewed report isn't explained at once. Here the explanation is always a day away. */
  isUnexplained?: boolean;
  address: Address;
  employer: string;
  accounts: CreditAccount[];
  inquiries: { creditor: string; industry: string; monthsAgo: number; hasDroppedOff?: boolean }[];
  publicRecords?: { courtName: string; referenceNumber: string; type: string; monthsAgo: number }[];
}

export interface CreditAccount {
  institution: InstitutionName;
  name: string;
  kind: 'card' | 'autoLoan' | 'studentLoan' | 'mortgage' | 'lineOfCredit' | 'collection';
  /** A linked account with these digits gives the balance. */
  last4: string;
  /** The limit of a card, the sum borrowed of a loan; 0 if the creditor reports none. */
  limit: number;
  balance: number;
  monthlyPayment: number;
  monthsOpen: number;
  isClosed?: boolean;
  /** Payments that came a month too late. */
  lateMonthsAgo?: number[];
  /** The codes of worse months, by how many months ago: "2" for 60 days late, "8R" for a repossession. */
  marks?: Record<number, string>;
  hasNoTerm?: boolean;
}

export const pulledDaysAgo = (days: number) => dayjs().subtract(days, 'day').hour(9).minute(0).second(0).toISOString();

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
    account('Beacon Cove Bank', 'Beacon Everyday', 'card', '4471', [4500, 1480, 45, 30]),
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

/** Everything that a report can hold against somebody, and the gaps that creditors leave. */
export const createTroubledFile = (): CreditFile => ({
  score: 571,
  trend: -0.9,
  pulledAt: pulledDaysAgo(3),
  address: HOME_ADDRESS,
  employer: 'Kestrel Freight',
  accounts: [
    account('Beacon Cove Bank', 'Beacon Everyday', 'card', '5208', [2000, 2140, 95, 46], {
      marks: { 1: '2', 2: '1', 14: '1' },
    }),
    account('Lakeside Federal', 'Lakeside Charge Card', 'card', '6093', [0, 650, 25, 20], {
      marks: { 7: 'U', 8: 'U' },
    }),
    account('First Harbor Bank', 'Harbor Credit Line', 'lineOfCredit', '7741', [5000, 3100, 120, 31], {
      marks: { 10: '7', 11: '3', 12: '2', 13: '1' },
    }),
    account('Northlight Savings', 'Northlight Classic', 'card', '2264', [4000, 12, 12, 15]),
    account('Pinnacle Student Loans', 'Student Loan', 'studentLoan', '9035', [24000, 21480, 230, 70], {
      hasNoTerm: true,
    }),
    account('Redstone Auto Finance', 'Auto Loan', 'autoLoan', '4412', [16000, 0, 0, 40], {
      isClosed: true,
      marks: { 12: '8R', 13: '5', 14: '4', 15: '3', 16: '2', 17: '1' },
    }),
    account('Juniper Credit Union', 'Overdrawn Checking', 'collection', '8857', [0, 486, 0, 3], {
      marks: { 1: '9', 2: '9', 3: '9' },
    }),
    account('Juniper Credit Union', 'Juniper Starter Card', 'card', '1526', [500, 0, 0, 58]),
  ],
  inquiries: [
    { creditor: 'TIDEWATER BANK', industry: 'Bank', monthsAgo: 1 },
    { creditor: 'BEACON COVE BANK', industry: 'Credit card', monthsAgo: 2 },
    { creditor: 'LAKESIDE FEDERAL', industry: 'Bank', monthsAgo: 6 },
    { creditor: 'NORTHLIGHT SAVINGS', industry: 'Credit card', monthsAgo: 25, hasDroppedOff: true },
  ],
  publicRecords: [
    { courtName: 'Alder County Court', referenceNumber: 'CV-20417', type: 'Civil judgment', monthsAgo: 18 },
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
    account('Beacon Cove Bank', 'Beacon Everyday', 'card', '3306', [3000, 410, 25, 17], { lateMonthsAgo: [9] }),
    account('Pinnacle Student Loans', 'Student Loan', 'studentLoan', '7714', [19000, 16340, 185, 38]),
  ],
  inquiries: [{ creditor: 'BEACON COVE BANK', industry: 'Credit card', monthsAgo: 17 }],
});
