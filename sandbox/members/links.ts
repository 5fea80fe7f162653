/*
 * Keeps a member's connections to banks: signing in, answering the bank's questions, unlinking,
 * and moving to the second aggregator. A login or an answer writes its outcome to the portal at
 * once, along with a time until which that outcome is held back, so no timer is needed. A
 * migration takes two calls: the first puts a new portal with copied accounts beside the old one,
 * and the second keeps one of the two and removes the other. Most of this changes the given Money
 * in place.
 */
import { randomUUID } from 'node:crypto';
import type { Institution } from '../catalog/institutions';
import { ANSWER_MS } from './bankForms';
import type { Member } from './member';
import { createAccount, createPortal, type Money, type Portal } from './money';
import { addSampleAccounts } from './sampleMoney';

/** How long the aggregator takes to read a new connection. */
const SYNC_MS = 15_000;

/**
 * The null values matter: assigned over a portal that failed before, they clear its old error.
 */
const WORKING = {
  authState: 'AUTHENTICATED',
  errorMessage: null,
  errorPriority: null,
  primaryClientAction: 'REFRESH',
} as const;

export const findLink = ({ portals }: Money, institution: Institution): Portal | undefined =>
  portals.find(({ marketplaceInstitution }) => marketplaceInstitution.id === institution.id);

/** Makes a new portal work, or one that doesn't. */
export const connectPortal = (money: Money, portal: Portal, syncMs = SYNC_MS): Portal => {
  const now = new Date().toISOString();
  Object.assign(portal, WORKING, { authStateSetAt: now, lastRefreshedAt: now });
  // Sample accounts are added only once. A portal that is repaired keeps its accounts and shows
  // them without another wait for reading.
  if (!money.accounts.some(({ portalId }) => portalId === portal.id)) {
    portal.syncingUntil = Date.now() + syncMs;
    addSampleAccounts(money, portal);
  }
  return portal;
};

export const addPortal = (money: Money, institution: Institution): Portal => {
  const portal = createPortal(institution);
  money.portals.push(portal);
  return portal;
};

/**
 * Reuses the portal of the same institution, so a second try after a wrong password doesn't leave
 * two connections to one bank.
 */
const openLink = (money: Money, institution: Institution): Portal => {
  const linked = findLink(money, institution);
  return linked ? Object.assign(linked, { authStateSetAt: new Date().toISOString() }) : addPortal(money, institution);
};

const failing = (errorMessage: string): Partial<Portal> => ({
  authState: 'ERROR',
  errorMessage,
  errorPriority: 'HIGH',
  primaryClientAction: 'FIX',
});

/**
 * Starts from WORKING to clear an earlier error, then replaces the state; the order of the two
 * matters.
 */
const asking = (...questions: Portal['questions']): Partial<Portal> => ({
  ...WORKING,
  authState: 'USER_ACTION_REQUIRED',
  questions,
});

/** User names with which a bank login goes wrong, or on to further questions. */
const LOGINS = new Map([
  ['wrong', failing('INVALID_CREDENTIALS')],
  ['down', failing('INSTITUTION_DOWN')],
  ['mfa', asking('code')],
  ['twice', asking('code', 'town')],
]);

const WRONG_ANSWER = '000000';

/** Without an `obstacle` the institution is linked. */
const answerLater = (
  money: Money,
  institution: Institution,
  state: NonNullable<Portal['awaited']>['state'],
  obstacle?: Partial<Portal>,
): Portal => {
  // The portal holds the outcome from here on, and awaitedOf reports it as in progress until the
  // time is up. An undefined obstacle adds nothing in the assignment.
  const portal = openLink(money, institution);
  if (!obstacle) connectPortal(money, portal, ANSWER_MS);
  return Object.assign(portal, obstacle, { awaited: { state, until: Date.now() + ANSWER_MS } });
};

/** The first aggregator signs in with what the member enters in the app. */
export const logInToInstitution = (money: Money, institution: Institution, userName: string): Portal =>
  answerLater(money, institution, 'LOGIN_IN_PROGRESS', LOGINS.get(userName));

export const answerQuestion = (money: Money, { marketplaceInstitution, questions }: Portal, answer: string): Portal => {
  // Drops the question just answered: after "code" of code and town, only town is left. After the
  // last one there is no obstacle, and the bank gets linked. A wrong answer fails whatever is left
  // to ask.
  const next = questions.length > 1 ? asking(...questions.slice(1)) : undefined;
  return answerLater(
    money,
    marketplaceInstitution,
    'MFA_IN_PROGRESS',
    answer === WRONG_ANSWER ? failing('INVALID_MFA') : next,
  );
};

export const unlink = (money: Money, portal: Portal) => {
  // Collected before the accounts are filtered, because the transactions know only their account
  // and not the portal. Accounts without a portal stay.
  const gone = new Set(money.accounts.filter(({ portalId }) => portalId === portal.id).map(({ id }) => id));
  money.portals = money.portals.filter((one) => one !== portal);
  money.accounts = money.accounts.filter(({ id }) => !gone.has(id));
  money.transactions = money.transactions.filter(({ accountId }) => !gone.has(accountId));
};

/** Reads a connection anew through the second aggregator. The member sees the old accounts until they agree to the move. */
export const startMigration = (money: Money, from: Portal, institution = from.marketplaceInstitution) => {
  // A migration started twice would otherwise leave the first new portal and its accounts behind.
  const earlier = money.portals.find(({ id }) => id === from.migrationDetails?.migratedToFinancialPortalId);
  if (earlier) unlink(money, earlier);

  const to = createPortal(institution, { primarySource: 'PLAID' });
  const old = money.accounts.filter(({ portalId }) => portalId === from.id);
  // The second account finds no counterpart; otherwise nobody would ever be asked.
  const found = old.filter((_, index) => index !== 1);
  // The copy keeps name, balance and mask, but needs its own id and portal, which therefore follow
  // the spread.
  const renewed = found.map((account) =>
    createAccount(to, { ...account, id: randomUUID(), portalId: to.id, primarySource: 'PLAID' }),
  );
  money.portals.push(to);
  money.accounts.push(...renewed);
  // Ties the two portals together: portalsOf hides the new one for as long as this names it.
  from.migrationDetails = {
    hasUserConfirmed: false,
    accountsMapping: Object.fromEntries(
      old.map(({ id }) => [id, renewed[found.findIndex((one) => one.id === id)]?.id ?? '']),
    ),
    oldAccountIds: old.map(({ id }) => id),
    newAccountIds: renewed.map(({ id }) => id),
    migratedToFinancialPortalId: to.id,
  };
};

/** Moves everything to the new accounts and drops the old connection, or the other way round. */
export const finishMigration = ({ money, wallet, wealth }: Member, from: Portal, shouldMigrate: boolean): Portal => {
  // Without a migration under way, or with its new portal gone, nothing changes.
  const details = from.migrationDetails;
  const to = money.portals.find(({ id }) => id === details?.migratedToFinancialPortalId);
  if (!details || !to) return from;
  if (!shouldMigrate) {
    unlink(money, to);
    return Object.assign(from, { migrationDetails: null });
  }

  // Ids that the mapping doesn't hold, such as those of accounts at other banks, stay as they are.
  const renew = (id: string) => details.accountsMapping[id] || id;
  // All references have to move before the old portal is unlinked, since unlinking deletes the
  // transactions that still point to its accounts.
  for (const transaction of money.transactions) transaction.accountId = renew(transaction.accountId);
  for (const card of wallet) card.accountId = card.accountId && renew(card.accountId);
  wealth.hiddenAccountIds = new Set([...wealth.hiddenAccountIds].map(renew));
  unlink(money, from);
  // A copy for the reply. The old portal is no longer in `money`, so changes to this object reach
  // nothing there.
  return { ...from, primarySource: 'PLAID', migrationDetails: { ...details, hasUserConfirmed: true } };
};
