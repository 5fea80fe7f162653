/*
 * Turns the stored accounts and portals of a member into the shape that the GraphQL answers need.
 * An account leads to its portal and a portal to its accounts, so both links are functions that
 * run only when asked for; built at once, they would call each other without end. The states of a
 * portal are worked out from the clock at each call, and nothing is stored.
 */
import type { Member } from '../members/member';
import { type Account, accountsOf, awaitedOf, isBeingRead, type Portal } from '../members/money';

export const showAccount = (member: Member, account: Account) => {
  const portal = member.money.portals.find(({ id }) => id === account.portalId);
  const readAt = portal?.lastRefreshedAt;
  return {
    ...account,
    ...(readAt && { updatedAt: readAt, lastSyncedAt: readAt, transactionsSyncedAt: readAt }),
    financialPortal: () => portal && showPortal(member, portal),
  };
};

/** The transactions of a new connection come this much later than its accounts. */
const TRANSACTIONS_LAG_MS = 6000;

/**
 * A portal syncing until 10:00:00 has its accounts retrieved from then on, but its transactions
 * only from 10:00:06.
 */
const stateUntil = (time: number) => (time > Date.now() ? 'RETRIEVAL_IN_PROGRESS' : 'DATA_RETRIEVED');

export const showPortal = (member: Member, portal: Portal): object => {
  const isAwaited = !!awaitedOf(portal);
  const isRefreshing = portal.refreshingUntil > Date.now();
  return {
    ...portal,
    ...(isAwaited && { authState: 'INIT', errorMessage: null, errorPriority: null }),
    identityId: member.id,
    source: portal.primarySource,
    sourceInstitutionId: portal.marketplaceInstitution.externalId,
    canonicalInstitutionId: portal.marketplaceInstitution.id,
    updatedAt: portal.lastRefreshedAt,
    isActiveSync: isAwaited || isBeingRead(portal),
    isRefreshing,
    isManualRefreshing: isRefreshing,
    isAutoRefreshing: false,
    isBalanceRefreshing: false,
    accountsState: stateUntil(portal.syncingUntil),
    transactionsState: stateUntil(portal.syncingUntil + TRANSACTIONS_LAG_MS),
    // While the portal is being read the list is empty, even if its accounts are already stored.
    accounts: () =>
      isBeingRead(portal)
        ? []
        : member.money.accounts.filter(({ portalId }) => portalId === portal.id).map((one) => showAccount(member, one)),
  };
};

export const showAccounts = (member: Member, test: (account: Account) => boolean = () => true) => ({
  accounts: accountsOf(member.money)
    .filter(test)
    .map((account) => showAccount(member, account)),
});
