import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import type { Institution } from '../catalog/institutions';
import { createRandom } from '../random';
import type { QUESTIONS } from './bankForms';

/** Amounts are whole cents; what is owed on cards and loans is positive. */
export interface Account {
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
  id: string;
  createdAt: string;
  primarySource: 'YODLEE' | 'PLAID';
  /** A number as text at the first aggregator, any text at the second. */
  sourceEntityId: string;
  marketplaceInstitution: Institution;
  authState: 'AUTHENTICATED' | 'ERROR' | 'USER_ACTION_REQUIRED';
  authStateSetAt: string;
  errorMessage: string | null;
  errorPriority: string | null;
  primaryClientAction: string | null;
  lastRefreshedAt: string;
  /** Until when the aggregator reads a new connection, or refreshes one; in milliseconds. */
  syncingUntil: number;
  refreshingUntil: number;
  /** Until then the bank's answer to a form, which the fields above hold already, is not told. */
  awaited: { state: 'LOGIN_IN_PROGRESS' | 'MFA_IN_PROGRESS'; until: number } | null;
  /** What the bank still asks, in this order. */
  questions: (keyof typeof QUESTIONS)[];
  migrationDetails: {
    hasUserConfirmed: boolean;
    accountsMapping: Record<string, string>;
    oldAccountIds: string[];
    newAccountIds: string[];
    migratedToFinancialPortalId: string;
  } | null;
}

export interface Transaction {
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

export const createMoney = (): Money => ({ portals: [], accounts: [], transactions: [] });

let lastEntityId = 10_482_200;

export const createPortal = (institution: Institution, facts: Partial<Portal> = {}): Portal => {
  const isPlaid = institution.aggregatorType === 'plaid';
  lastEntityId += 1;
  return {
    id: randomUUID(),
    createdAt: now(),
    primarySource: isPlaid ? 'PLAID' : 'YODLEE',
    sourceEntityId: isPlaid ? `item-${lastEntityId}` : String(lastEntityId),
    marketplaceInstitution: institution,
    authState: 'AUTHENTICATED',
    authStateSetAt: now(),
    errorMessage: null,
    errorPriority: null,
    primaryClientAction: 'REFRESH',
    lastRefreshedAt: dayjs().subtract(3, 'hour').toISOString(),
    syncingUntil: 0,
    refreshingUntil: 0,
    awaited: null,
    questions: [],
    migrationDetails: null,
    ...facts,
  };
};

/** The kinds of account in the platform's words. */
export const ACCOUNT_KINDS = {
  checking: { type: 'BANK', subtype: 'CHECKING', subtypeDetails: 'CHECKING_ACCOUNT' },
  savings: { type: 'BANK', subtype: 'SAVINGS', subtypeDetails: 'SAVINGS_ACCOUNT' },
  card: { type: 'CREDIT_CARD', subtype: 'CREDIT_CARD', subtypeDetails: 'CREDIT_CARD' },
  studentLoan: { type: 'LOAN', subtype: 'LOAN', subtypeDetails: 'STUDENT_LOAN' },
  mortgage: { type: 'LOAN', subtype: 'LOAN', subtypeDetails: 'MORTGAGE' },
  brokerage: { type: 'INVESTMENT', subtype: 'INVESTMENT', subtypeDetails: 'BROKERAGE' },
  retirement: { type: 'INVESTMENT', subtype: 'RETIREMENT', subtypeDetails: '401K' },
} as const;

type AccountFacts = Pick<Account, 'name' | 'balance' | 'type' | 'subtype' | 'subtypeDetails'> & Partial<Account>;

export const createAccount = (portal: Portal | null, facts: AccountFacts): Account => ({
  id: randomUUID(),
  portalId: portal?.id ?? null,
  mask: portal && String(createRandom(portal.marketplaceInstitution.name + facts.name).between(1000, 9999)),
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

/** What the bank is busy with, while its answer to a form is on its way. */
export const awaitedOf = ({ awaited }: Portal) => (awaited && awaited.until > Date.now() ? awaited.state : null);

export const isBeingRead = (portal: Portal) => portal.syncingUntil > Date.now();

/** The connections that a member has. One that a migration would bring isn't among them before they agreed. */
export const portalsOf = ({ portals }: Money): Portal[] => {
  const arriving = new Set(portals.map(({ migrationDetails }) => migrationDetails?.migratedToFinancialPortalId));
  return portals.filter(({ id }) => !arriving.has(id));
};

/** What the banks have told so far: a new connection shows no accounts before it has been read. */
export const accountsOf = (money: Money): Account[] => {
  const read = new Set(portalsOf(money).flatMap((portal) => (isBeingRead(portal) ? [] : portal.id)));
  return money.accounts.filter(({ portalId }) => !portalId || read.has(portalId));
};

export const transactionsOf = (money: Money): Transaction[] => {
  const known = new Set(accountsOf(money).map(({ id }) => id));
  return money.transactions.filter(({ accountId }) => known.has(accountId));
};

/** Those of a day keep their order. An edit brings the day alone. */
export const sortByDate = (money: Money) => {
  const dayOf = ({ date }: Transaction) => date.slice(0, 10);
  money.transactions.sort((a, b) => dayOf(b).localeCompare(dayOf(a)));
};

const now = () => new Date().toISOString();
