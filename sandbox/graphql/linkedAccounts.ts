import type { Member } from '../members/member';
import { type Account, accountsOf, isBeingRead, type Portal } from '../members/money';

export const showAccount = (member: Member, account: Account) => ({
  ...account,
  financialPortal: () => {
    const portal = member.money.portals.find(({ id }) => id === account.portalId);
    return portal && showPortal(member, portal);
  },
});

export const showPortal = (member: Member, portal: Portal): object => {
  const isActiveSync = isBeingRead(portal);
  const isRefreshing = portal.refreshingUntil > Date.now();
  const productState = isActiveSync ? 'RETRIEVAL_IN_PROGRESS' : 'DATA_RETRIEVED';
  return {
    ...portal,
    identityId: member.id,
    source: portal.primarySource,
    sourceInstitutionId: portal.marketplaceInstitution.externalId,
    canonicalInstitutionId: portal.marketplaceInstitution.id,
    updatedAt: portal.lastRefreshedAt,
    isActiveSync,
    isRefreshing,
    isManualRefreshing: isRefreshing,
    isAutoRefreshing: false,
    isBalanceRefreshing: false,
    accountsState: productState,
    transactionsState: productState,
    accounts: () =>
      isActiveSync
        ? []
        : member.money.accounts.filter(({ portalId }) => portalId === portal.id).map((one) => showAccount(member, one)),
  };
};

export const showAccounts = (member: Member, test: (account: Account) => boolean = () => true) => ({
  accounts: accountsOf(member.money)
    .filter(test)
    .map((account) => showAccount(member, account)),
});
