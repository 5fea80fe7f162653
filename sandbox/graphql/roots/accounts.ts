import { institutions } from '../../members/institutions';
import type { Member } from '../../members/member';
import { type Account, createAccount, createLinkedAccounts, createPortal, type Portal } from '../../members/money';
import { failure } from '../failure';

const SYNC_MS = 15_000;
const REFRESH_MS = 10_000;
const REFRESH_PAUSE_MS = 15 * 60_000;

const showAccount = (member: Member, account: Account) => ({
  ...account,
  financialPortal: () => {
    const portal = member.money.portals.find(({ id }) => id === account.portalId);
    return portal && showPortal(member, portal);
  },
});

/** A new connection is read for some seconds; then its accounts are there. */
const showPortal = (member: Member, portal: Portal): object => {
  const isActiveSync = portal.syncingUntil > Date.now();
  return {
    ...portal,
    identityId: member.id,
    isActiveSync,
    isAutoRefreshing: false,
    isBalanceRefreshing: false,
    isManualRefreshing: portal.refreshingUntil > Date.now(),
    transactionsState: isActiveSync ? 'RETRIEVAL_IN_PROGRESS' : portal.transactionsState,
    accounts: () => accountsOf(member, portal.id).map((account) => showAccount(member, account)),
  };
};

const accountsOf = (member: Member, portalId: string) =>
  member.money.accounts.filter((account) => account.portalId === portalId);

const findPortal = (member: Member, id: string): Portal => {
  const portal = member.money.portals.find((one) => one.id === id);
  if (!portal) throw failure('portal not found', { status: 404 });
  return portal;
};

const findAccount = (member: Member, id: string): Account => {
  const account = member.money.accounts.find((one) => one.id === id);
  if (!account) throw failure('account not found', { status: 404 });
  return account;
};

const sumOf = (member: Member, ...types: string[]) =>
  member.money.accounts
    .filter((account) => !account.isHidden && types.includes(account.type))
    .reduce((sum, account) => sum + account.balance, 0);

const removePortal = (member: Member, id: string) => {
  const { money } = member;
  const gone = new Set(accountsOf(member, id).map((account) => account.id));
  money.portals = money.portals.filter((portal) => portal.id !== id);
  money.accounts = money.accounts.filter((account) => !gone.has(account.id));
  money.transactions = money.transactions.filter((transaction) => !gone.has(transaction.accountId));
};

/** Links an institution for the member, as both aggregators do. */
export const linkInstitution = (member: Member, externalId: string): Portal => {
  const institution = institutions.find((one) => one.externalId === externalId || one.id === externalId);
  if (!institution) throw failure('unknown institution', { status: 404 });
  const linked = member.money.portals.find((portal) => portal.marketplaceInstitution.id === institution.id);
  if (linked) throw failure('duplicate institutions linked', { status: 412 });

  const portal = createPortal(institution, { syncingUntil: Date.now() + SYNC_MS, transactionsState: 'DATA_RETRIEVED' });
  member.money.portals.push(portal);
  member.money.accounts.push(...createLinkedAccounts(portal));
  return portal;
};

type AccountInput = Partial<Pick<Account, 'balance' | 'name' | 'type' | 'subtype' | 'subtypeDetails'>>;

export const accountRoots = {
  financialAccounts: (_: object, member: Member) => ({
    accounts: member.money.accounts.map((account) => showAccount(member, account)),
  }),
  financialAccountsByPortal: ({ financialPortalId }: { financialPortalId: string }, member: Member) => ({
    accounts: accountsOf(member, financialPortalId).map((account) => showAccount(member, account)),
  }),
  financialAccountById: ({ financialAccountId }: { financialAccountId: string }, member: Member) =>
    showAccount(member, findAccount(member, financialAccountId)),
  financialAccountTypeSums: (_: object, member: Member) => ({
    assets: sumOf(member, 'BANK', 'INVESTMENT', 'REAL_ESTATE', 'VEHICLE', 'STUFF'),
    banks: sumOf(member, 'BANK'),
    bills: sumOf(member, 'BILL'),
    creditCards: sumOf(member, 'CREDIT_CARD'),
    debts: sumOf(member, 'CREDIT_CARD', 'LOAN'),
    investments: sumOf(member, 'INVESTMENT'),
    loans: sumOf(member, 'LOAN'),
    other: sumOf(member, 'OTHER'),
  }),
  updateFinancialAccountVisibility: (args: { financialAccountId: string; isHidden: boolean }, member: Member) => {
    const account = findAccount(member, args.financialAccountId);
    account.isHidden = args.isHidden;
    return showAccount(member, account);
  },
  createManualTransactionAccount: (_: object, member: Member) => {
    const name = 'QH_MANUAL_TRANSACTION_ACCOUNT';
    let account = member.money.accounts.find((one) => one.name === name);
    if (!account) {
      account = createAccount(null, { name, balance: 0, type: 'OTHER', subtype: 'OTHER', subtypeDetails: 'OTHER' });
      member.money.accounts.push(account);
    }
    return { financialAccount: showAccount(member, account) };
  },
  createUserFinancialAccount: (input: Required<AccountInput>, member: Member) => {
    const account = createAccount(null, { ...input, balance: Number(input.balance) });
    member.money.accounts.push(account);
    return { financialAccount: showAccount(member, account) };
  },
  updateUserFinancialAccount: (
    { financialAccountId, ...changes }: AccountInput & { financialAccountId: string },
    member: Member,
  ) => {
    const account = Object.assign(findAccount(member, financialAccountId), changes);
    account.balance = Number(account.balance);
    return { financialAccount: showAccount(member, account) };
  },
  deleteUserFinancialAccount: ({ financialAccountId }: { financialAccountId: string }, member: Member) => {
    const { id } = findAccount(member, financialAccountId);
    member.money.accounts = member.money.accounts.filter((account) => account.id !== id);
    return { success: true };
  },

  financialPortals: (_: object, member: Member) => ({
    portals: member.money.portals.map((portal) => showPortal(member, portal)),
  }),
  linkedFinancialPortals: (_: object, member: Member) => ({
    portals: member.money.portals.map((portal) => showPortal(member, portal)),
  }),
  financialPortalById: ({ financialPortalId }: { financialPortalId: string }, member: Member) =>
    showPortal(member, findPortal(member, financialPortalId)),
  financialPortalByInstitutionId: (args: { marketplaceInstitutionId: string }, member: Member) => {
    const portal = member.money.portals.find((one) => one.marketplaceInstitution.id === args.marketplaceInstitutionId);
    return portal ? showPortal(member, portal) : null;
  },
  refreshFinancialPortal: ({ financialPortalId }: { financialPortalId: string }, member: Member) => {
    const portal = findPortal(member, financialPortalId);
    if (Date.now() - Date.parse(portal.lastRefreshedAt) < REFRESH_PAUSE_MS) {
      throw failure('provider account state already refreshed recently');
    }
    portal.lastRefreshedAt = new Date().toISOString();
    portal.refreshingUntil = Date.now() + REFRESH_MS;
    return showPortal(member, portal);
  },
  deleteFinancialPortal: ({ financialPortalId }: { financialPortalId: string }, member: Member) => {
    removePortal(member, findPortal(member, financialPortalId).id);
    return { success: true };
  },
  reinitializeFinancialPortal: ({ financialPortalId }: { financialPortalId: string }, member: Member) => {
    const portal = findPortal(member, financialPortalId);
    const { id, externalId } = portal.marketplaceInstitution;
    return {
      financialPortal: showPortal(member, portal),
      details: {
        linkToken: `link-${portal.id}`,
        publicToken: null,
        recommendedInstitutionId: id,
        recommendedSourceInstitutionId: externalId,
      },
    };
  },
  finishPortalMigration: (args: { financialPortalId: string; shouldMigrate: boolean }, member: Member) => {
    const portal = findPortal(member, args.financialPortalId);
    if (args.shouldMigrate) {
      portal.primarySource = 'PLAID';
      portal.migrationDetails = { ...portal.migrationDetails, hasUserConfirmed: true };
    }
    return { portal: showPortal(member, portal) };
  },
  publishFinancialDataLinkEvent: (
    args: { event: string; sourceInstitutionId?: string; financialPortalId?: string },
    member: Member,
  ) => {
    if (args.event !== 'AUTHENTICATION_SUCCESS') return { success: true, portal: null };
    const portal = args.financialPortalId
      ? Object.assign(findPortal(member, args.financialPortalId), { authState: 'AUTHENTICATED', errorMessage: null })
      : linkInstitution(member, String(args.sourceInstitutionId));
    return { success: true, portal: showPortal(member, portal) };
  },
  initializeLinkToken: () => ({ token: `link-sandbox-${Date.now()}` }),

  institutionsForAccountLinkingByKeyword: ({ keyword, limit = 20 }: { keyword: string; limit?: number }) => {
    const found = institutions.filter(({ name }) => name.toLowerCase().includes(keyword.trim().toLowerCase()));
    return { institutions: found.slice(0, limit), total: found.length };
  },
  topInstitutionsForAccountLinking: ({ yodleeOnly }: { yodleeOnly?: boolean }) => {
    const found = institutions.filter(({ aggregatorType }) => !yodleeOnly || aggregatorType === 'YODLEE');
    return { institutions: found.slice(0, 12), total: found.length };
  },
  accountAggregationInstitutionById: (args: { accountAggregationInstitutionId: string }) => ({
    institution: institutions.find(({ id }) => id === args.accountAggregationInstitutionId) ?? null,
  }),
  accountLinkingOpportunities: () => ({
    eligibility: 'NONE',
    creditCardLinkingOpportunities: [],
    loanLinkingOpportunities: [],
  }),
};
