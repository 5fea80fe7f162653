import { createSelector } from 'reselect';
import * as actions from '../actions';
import type { IdentityState } from '../reducers';
import type { YodleeAccount } from '../types';
import { getSelectedInstitutionId } from './linking';
import { getAllProviderAccounts } from './providerAccounts';
import { getHasVerifiedPhone } from './signIn';

/** Portal: the connection to a linked institution, as the server's financial data calls it. */
export const getSelectedPortalId = (identity: IdentityState) => identity.financialData.selectedPortalId;
export const getFinancialPortals = (identity: IdentityState) => identity.financialData.portalsByInstitutionId;

export const getIsFetchingPortalDetails = (identity: IdentityState) =>
  identity.requests[actions.getPortalForInstitution.NAME].pendingRequests.some(
    (request) => request.marketplaceInstitutionId === getSelectedInstitutionId(identity),
  );
export const getSelectedPortalDetails = (identity: IdentityState) =>
  Object.values(getFinancialPortals(identity)).find(
    (portal) => portal.marketplaceInstitution?.id === getSelectedInstitutionId(identity),
  );

/** The member has linked the chosen institution before, and the app doesn't know yet how that stands. */
export const getShouldFetchPortalDetails = (identity: IdentityState) => {
  const institutionId = getSelectedInstitutionId(identity);
  return (
    !!institutionId &&
    getAllProviderAccounts(identity).some((one) => one.provider_account_state.provider?.id === institutionId) &&
    !getSelectedPortalDetails(identity) &&
    !getIsFetchingPortalDetails(identity) &&
    getHasVerifiedPhone(identity)
  );
};

/** Also true when only some of the linked institutions are connected another way. */
export const getHasNoYodleeProviderAccounts = (identity: IdentityState) => {
  const providerAccounts = getAllProviderAccounts(identity);
  return (
    providerAccounts.length === 0 ||
    providerAccounts.some((one) => one.provider_account_state.primary_source !== 'YODLEE')
  );
};

export const getMigrationDetails = (identity: IdentityState) => identity.yodlee.onboarding.migrationDetails;
export const isYodleeToPlaidMigrationEnabled = (identity: IdentityState) =>
  identity.yodlee.onboarding.isYodleeToPlaidMigrationEnabled;

export const getSelectedProviderAccountByPortalId = (identity: IdentityState) =>
  getAllProviderAccounts(identity).find((one) => one.provider_account_state.id === getSelectedPortalId(identity));

/** Which accounts of a connection that moves to Plaid were found again there, and which weren't. */
export const getMatchedAndMissingAccountsForMigration = createSelector(
  [getSelectedProviderAccountByPortalId, getMigrationDetails],
  (providerAccount, details) => {
    const matchedAccounts: (YodleeAccount | undefined)[] = [];
    const missingAccounts: (YodleeAccount | undefined)[] = [];
    for (const id of details?.oldAccountIds ?? []) {
      const account = providerAccount?.accounts?.find((one) => one.id === id);
      (details?.accountsMapping?.[id] ? matchedAccounts : missingAccounts).push(account);
    }
    return { matchedAccounts, missingAccounts };
  },
);
