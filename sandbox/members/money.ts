import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { createRandom } from '../random';
import { type Institution, institutionNamed } from './institutions';

/** Amounts are whole cents. */
export interface Account {
  __typename: 'FinancialAccount';
  id: string;
  portalId: string | null;
  name: string;
  mask: string | null;
  balance: number;
  currency: string;
  type: string;
  subtype: string;
  subtypeDetails: string;
  status: string;
  isHidden: boolean;
  primarySource: string;
  createdAt: string;
  updatedAt: string;
  lastSyncedAt: string;
  transactionsSyncedAt: string;
  iavVerified: boolean;
  autoRefreshRequired: boolean;
}

export interface Portal {
  __typename: 'FinancialPortal';
  id: string;
  createdAt: string;
  primarySource: 'YODLEE' | 'PLAID';
  sourceEntityId: string;
  marketplaceInstitution: Institution;
  authState: string;
  authStateSetAt: string;
  accountsState: string;
  transactionsState: string;
  errorMessage: string | null;
  errorPriority: string | null;
  primaryClientAction: string | null;
  lastRefreshedAt: string;
  /** Until when the aggregator reads a new connection, or refreshes one; in milliseconds. */
  syncingUntil: number;
  refreshingUntil: number;
  migrationDetails: {
    hasUserConfirmed: boolean;
    accountsMapping?: Record<string, string>;
    oldAccountIds?: string[];
  } | null;
}

export interface Transaction {
  __typename: 'FinancialTransaction';
  id: string;
  accountId: string;
  amount: number;
  type: 'CREDIT' | 'DEBIT';
  category: string;
  merchantName: string;
  description: string;
  date: string;
  currency: string;
  isPending: boolean;
  isHidden: boolean;
}

export interface Money {
  portals: Portal[];
  accounts: Account[];
  /** Newest first. */
  transactions: Transaction[];
}

const now = () => new Date().toISOString();

export const createPortal = (institution: Institution, facts: Partial<Portal> = {}): Portal => ({
  __typename: 'FinancialPortal',
  id: randomUUID(),
  createdAt: now(),
  primarySource: institution.aggregatorType === 'PLAID' ? 'PLAID' : 'YODLEE',
  sourceEntityId: institution.aggregatorType === 'PLAID' ? `item-${randomUUID()}` : String(Date.now() % 1e8),
  marketplaceInstitution: institution,
  authState: 'AUTHENTICATED',
  authStateSetAt: now(),
  accountsState: 'DATA_RETRIEVED',
  transactionsState: 'DATA_RETRIEVED',
  errorMessage: null,
  errorPriority: null,
  primaryClientAction: 'REFRESH',
  lastRefreshedAt: dayjs().subtract(3, 'hour').toISOString(),
  syncingUntil: 0,
  refreshingUntil: 0,
  migrationDetails: null,
  ...facts,
});

type AccountFacts = Pick<Account, 'name' | 'balance' | 'type' | 'subtype' | 'subtypeDetails'> & Partial<Account>;

export const createAccount = (portal: Portal | null, facts: AccountFacts): Account => ({
  __typename: 'FinancialAccount',
  id: randomUUID(),
  portalId: portal?.id ?? null,
  mask: portal ? String(1000 + Math.floor(Math.random() * 9000)) : null,
  currency: 'USD',
  status: 'ACTIVE',
  isHidden: false,
  primarySource: portal?.primarySource ?? 'USER',
  createdAt: now(),
  updatedAt: now(),
  lastSyncedAt: now(),
  transactionsSyncedAt: now(),
  iavVerified: false,
  autoRefreshRequired: false,
  ...facts,
});

const KINDS = {
  checking: { type: 'BANK', subtype: 'CHECKING', subtypeDetails: 'CHECKING' },
  savings: { type: 'BANK', subtype: 'SAVINGS', subtypeDetails: 'SAVINGS' },
  card: { type: 'CREDIT_CARD', subtype: 'CREDIT_CARD', subtypeDetails: 'CREDIT_CARD' },
  studentLoan: { type: 'LOAN', subtype: 'LOAN', subtypeDetails: 'STUDENT_LOAN' },
  brokerage: { type: 'INVESTMENT', subtype: 'INVESTMENT', subtypeDetails: 'BROKERAGE_CASH' },
} as const;

/** What happens on fixed days of a month: [day, merchant, category, cents, direction]. */
const MONTHLY = [
  [1, 'Larkspur Apartments', 'HOUSING', 165000, 'DEBIT'],
  [3, 'Reduva Electric', 'UTILITIES', 8420, 'DEBIT'],
  [5, 'Cascade Internet', 'UTILITIES', 6499, 'DEBIT'],
  [8, 'Hilltop Mobile', 'UTILITIES', 4500, 'DEBIT'],
  [12, 'Streamwell', 'ENTERTAINMENT', 1599, 'DEBIT'],
  [15, 'Osprey Design Co. payroll', 'INCOME', 268000, 'CREDIT'],
  [18, 'Iron Oak Gym', 'HEALTH', 3900, 'DEBIT'],
  [20, 'Fairway Auto Insurance', 'TRANSPORT', 11800, 'DEBIT'],
  [28, 'Osprey Design Co. payroll', 'INCOME', 268000, 'CREDIT'],
] as const;

/** What a member spends on the way: [merchants, category, cents from, to, in how many days once]. */
const EVERYDAY = [
  [['Green Basket', 'Corner Pantry', 'Field & Fork Market'], 'GROCERIES', 1800, 12500, 2],
  [['Noodle Lane', 'Blue Door Café', 'Taqueria Sol', 'Crumb & Co.'], 'RESTAURANTS', 600, 5800, 1],
  [['Metro Transit', 'Swiftcab', 'Gas & Go'], 'TRANSPORT', 275, 5200, 2],
  [['Amazon.com', 'Thread House', 'Paper Moon Books', 'Home & Nest'], 'SHOPPING', 900, 14500, 5],
  [['Corner Drugstore', 'Bright Smile Dental'], 'HEALTH', 800, 9500, 14],
  [['Moonlight Cinema', 'Pixel Arcade'], 'ENTERTAINMENT', 1200, 6000, 11],
  [['Skylark Air', 'Harbor View Inn'], 'TRAVEL', 12000, 48000, 45],
] as const;

const MONTHS_BACK = 7;

const createTransactions = (salaryAccount: Account, cards: readonly [Account, ...Account[]]): Transaction[] => {
  const random = createRandom(20240201);
  const transactions: Transaction[] = [];
  const add = (
    day: dayjs.Dayjs,
    account: Account,
    facts: Pick<Transaction, 'merchantName' | 'category' | 'amount' | 'type'>,
  ) => {
    const isRecent = dayjs().diff(day, 'day') < 2;
    transactions.push({
      __typename: 'FinancialTransaction',
      id: `transaction-${transactions.length + 1}`,
      accountId: account.id,
      description: facts.merchantName.toUpperCase(),
      // Noon keeps the day the same in every time zone a member may be in.
      date: day.hour(12).minute(0).second(0).millisecond(0).toISOString(),
      currency: 'USD',
      isPending: isRecent,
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
      const account = random.pick([...cards, salaryAccount] as const);
      add(day, account, {
        merchantName: random.pick(merchants),
        category,
        amount: random.between(low, high),
        type: 'DEBIT',
      });
    }
  }
  return transactions.reverse();
};

export const createMoney = (): Money => ({ portals: [], accounts: [], transactions: [] });

/** Two banks that work, one that needs the member's attention, and seven months of spending. */
export const createSettledMoney = (): Money => {
  const bank = createPortal(institutionNamed('First Harbor Bank'), { sourceEntityId: '10482214' });
  const union = createPortal(institutionNamed('Juniper Credit Union'));
  const broken = createPortal(institutionNamed('Meridian Card'), {
    sourceEntityId: '10482377',
    authState: 'ERROR',
    errorMessage: 'INVALID_CREDENTIALS',
    errorPriority: 'HIGH',
    primaryClientAction: 'FIX',
  });

  const checking = createAccount(bank, { ...KINDS.checking, name: 'Everyday Checking', balance: 341255, mask: '4821' });
  const cash = createAccount(bank, { ...KINDS.card, name: 'Harbor Cash Back', balance: 84310, mask: '0917' });
  const travel = createAccount(union, { ...KINDS.card, name: 'Juniper Travel Card', balance: 126540, mask: '3350' });
  return {
    portals: [bank, union, broken],
    accounts: [
      checking,
      createAccount(bank, { ...KINDS.savings, name: 'Rainy Day Savings', balance: 1285000, mask: '7702' }),
      cash,
      travel,
      createAccount(union, { ...KINDS.studentLoan, name: 'Student Loan', balance: 1462000, mask: '6614' }),
      createAccount(union, { ...KINDS.brokerage, name: 'Index Portfolio', balance: 2418075, mask: '2093' }),
      createAccount(broken, { ...KINDS.card, name: 'Meridian Classic', balance: 21999, mask: '5518' }),
    ],
    transactions: createTransactions(checking, [cash, travel]),
  };
};

/** The accounts that appear once a new connection has been read. */
export const createLinkedAccounts = (portal: Portal): Account[] => {
  const { name } = portal.marketplaceInstitution;
  return [
    createAccount(portal, { ...KINDS.checking, name: `${name} Checking`, balance: 152030 }),
    createAccount(portal, { ...KINDS.card, name: `${name} Card`, balance: 40215 }),
  ];
};
