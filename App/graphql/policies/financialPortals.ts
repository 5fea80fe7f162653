import type { FieldReadFunction, Reference, TypePolicies } from '@apollo/client';
import { FinancialPortalAuthState } from '@/graphql/financialData';
import { pickFrom, ROOT_QUERY, readPath } from './fields';

const { where, first } = pickFrom('_financialPortals');

const inState = (authState: FinancialPortalAuthState) => where((read) => read('authState') === authState);

const KNOWN_STATES: readonly string[] = Object.values(FinancialPortalAuthState);

/** A deletion that the app's end has cut short leaves its mark in the saved cache: it counts for its own run alone. */
const RUN = Date.now();

const joined =
  (...lists: string[]): FieldReadFunction<never, Reference[]> =>
  (_, { readField }) =>
    lists.flatMap((list) => readField<Reference[]>(list) ?? []);

/** The member's connections to institutions, picked out of the list that the start-up query fetched. */
export const FinancialPortalTypePolicies: TypePolicies = {
  FinancialPortal: {
    fields: {
      migrationDetails: { merge: true },
      /** One that this version of the app doesn't know is an error if the bank says what is wrong. */
      authState: (state, { readField }) =>
        state && !KNOWN_STATES.includes(state) && readField('errorMessage') ? FinancialPortalAuthState.Error : state,
      isDeleting: { merge: (_, isDeleting) => isDeleting && RUN, read: (run) => run === RUN },
    },
  },
  Query: {
    fields: {
      _financialPortals: (_, { readField, canRead }) =>
        (readPath<Reference[]>(readField, ROOT_QUERY, 'linkedFinancialPortals', 'portals') ?? []).filter(canRead),
      _financialPortalById: first((read, { financialPortalId }) => read('id') === financialPortalId),
      _financialPortalByMarketplaceInstitutionId: first(
        (read, { marketplaceInstitutionId }) => read('marketplaceInstitution', 'id') === marketplaceInstitutionId,
      ),
      _adminActivatedPortals: where((read) => read('marketplaceInstitution', 'iavAdminDeactivated') === false),
      _authenticatedPortals: inState('AUTHENTICATED'),
      _errorPortals: inState('ERROR'),
      _userActionRequiredPortals: inState('USER_ACTION_REQUIRED'),
      _errorOrUserActionRequiredPortals: joined('_errorPortals', '_userActionRequiredPortals'),
      _syncingPortals: where((read) => read('isActiveSync') === true),
      _syncedPortals: where(
        (read) => read('authState') === FinancialPortalAuthState.Authenticated && read('isActiveSync') !== true,
      ),
      _refreshingPortals: where(
        (read) =>
          read('isActiveSync') !== true &&
          ['isManualRefreshing', 'isBalanceRefreshing', 'isAutoRefreshing'].some((flag) => read(flag) === true),
      ),
      _syncingOrRefreshingPortals: joined('_syncingPortals', '_refreshingPortals'),
      _financialPortalsWithoutAccounts: (_, { readField }) => {
        const accounts = readField<Reference[]>('_financialAccounts') ?? [];
        const linked = new Set(accounts.map((account) => readPath(readField, account, 'financialPortal', 'id')));
        return readField<Reference[]>('_financialPortals')?.filter((portal) => !linked.has(readField('id', portal)));
      },
    },
  },
};
