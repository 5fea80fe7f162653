/*
 * Sorts the cached accounts into groups by subtype, portal or verification. The pickers start from
 * _financialAccounts and so share its filter; they return references, so a caller's query reads
 * the fields from the account records themselves.
 */
import type { Reference, TypePolicies } from '@apollo/client';
import {
  FinancialAccountAccountNames,
  type FinancialAccountSubtype,
  FinancialPortalAuthState,
} from '@/graphql/financialData';
import { pickFrom, ROOT_QUERY, readPath } from './fields';

const { where, first } = pickFrom('_financialAccounts');

/**
 * Both values must match: savings and money market accounts share the subtype SAVINGS and differ
 * in subtypeDetails alone.
 */
const ofSubtype = (subtype: FinancialAccountSubtype, subtypeDetails: string) =>
  where((read) => read('subtype') === subtype && read('subtypeDetails') === subtypeDetails);

/** The member's accounts, picked out of the list that the start-up query fetched. */
export const FinancialAccountTypePolicies: TypePolicies = {
  Query: {
    fields: {
      // canRead drops references whose record has left the cache, so the pickers don't meet
      // dangling accounts. While nothing is cached the list is empty rather than undefined.
      _financialAccounts: (_, { readField, canRead }) =>
        (readPath<Reference[]>(readField, ROOT_QUERY, 'financialAccounts', 'accounts') ?? []).filter(canRead),
      _financialAccountById: first((read, { financialAccountId }) => read('id') === financialAccountId),
      _financialAccountsByPortalId: where(
        (read, { financialPortalId }) => read('financialPortal', 'id') === financialPortalId,
      ),
      _manualTransactionAccount: first(
        (read) => read('name') === FinancialAccountAccountNames.QhManualTransactionAccount,
      ),
      _checkingAccounts: ofSubtype('CHECKING', 'CHECKING_ACCOUNT'),
      _savingsAccounts: ofSubtype('SAVINGS', 'SAVINGS_ACCOUNT'),
      _moneyMarketAccounts: ofSubtype('SAVINGS', 'MONEY_MARKET'),
      _mortgageAccounts: ofSubtype('LOAN', 'MORTGAGE'),
      _authenticatedAccounts: where(
        (read) => read('financialPortal', 'authState') === FinancialPortalAuthState.Authenticated,
      ),
      _adminActivatedAccounts: where(
        (read) => read('financialPortal', 'marketplaceInstitution', 'iavAdminDeactivated') === false,
      ),
      _iavVerifiedAccounts: where((read) => read('iavVerified') === true),
    },
  },
};
