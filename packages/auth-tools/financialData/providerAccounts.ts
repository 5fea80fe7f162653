/*
 * Builds the store's record of a connection from the server's portal and the accounts that belong
 * to it. Lookup tables translate error messages, priorities and authentication states, while a
 * chain of checks decides the overall state, since that also depends on the source and on a
 * running sync. Some flags are derived from the accounts, so callers must pass those of this
 * portal and no others.
 */
import type { FinancialPortalFragmentFragment } from '@/graphql/generated/operations';
import type { ProviderAccountState } from '../linkedAccounts/constants';
import type { ProviderAccount, ProviderId } from '../types';
import { convertFinancialAccountToYodleeAccount, type FinancialAccount } from './accounts';

type FinancialPortal = FinancialPortalFragmentFragment;

/**
 * A lookup may miss, and the type says so: whoever reads such a table has to deal with undefined.
 */
type ByText<Value> = Readonly<Partial<Record<string, Value>>>;

/** The numbers by which the aggregator's own errors are known. */
const PORTAL_ERROR_STATUS_CODES: ByText<string> = {
  DATA_RETRIEVAL_FAILED: '504',
  INSTITUTION_DOWN: '409',
  INSTITUTION_NOT_SUPPORTED: '507',
  INSTITUTION_REQUIRES_USER_ACTION: '429',
  INVALID_CREDENTIALS: '402',
  INVALID_MFA: '523',
  LOGIN_REQUIRED: '526',
  MFA_REQUIRED: '518',
  NO_DATA_OR_ACCOUNT: '414',
  OTHER_ERROR: '403',
  PORTAL_LOCKED: '407',
  PRODUCT_NOT_SUPPORTED: '575',
};

const ERROR_PRIORITY_NAMES: ByText<string> = {
  HIGH: 'HIGH_PRIORITY',
  NORMAL: 'NORMAL_PRIORITY',
  MUTED: 'MUTED_ERROR',
};

/**
 * Only the last resort of `getState`. A state that isn't listed, such as NULL, leaves the
 * connection without one.
 */
const PROVIDER_ACCOUNT_STATES_BY_AUTH_STATE: ByText<ProviderAccountState> = {
  INIT: 'LOGIN_IN_PROGRESS',
  AUTHENTICATED: 'ACTIVE',
  USER_ACTION_REQUIRED: 'MFA_REQUIRED',
  ERROR: 'ERROR',
};

/**
 * The order of the checks is the rule: a running sync hides any error, and an error message of
 * Yodlee's outweighs the authentication state. An AUTHENTICATED portal with a message is therefore
 * ERROR for YODLEE, but ACTIVE for PLAID.
 */
const getState = (portal: FinancialPortal) => {
  const { authState, errorMessage, isActiveSync, migrationDetails, primarySource } = portal;
  const isYodlee = primarySource === 'YODLEE';
  if (isActiveSync || (isYodlee && migrationDetails?.hasUserConfirmed)) return 'LOGIN_IN_PROGRESS';
  if (isYodlee && errorMessage) return 'ERROR';
  // Must come before the table, which would make this MFA_REQUIRED, as it does for YODLEE.
  if (primarySource === 'PLAID' && authState === 'USER_ACTION_REQUIRED') return 'ERROR';
  return PROVIDER_ACCOUNT_STATES_BY_AUTH_STATE[authState ?? ''];
};

/** Yodlee numbers its institutions; all others go by our own id. */
const getProviderId = ({ marketplaceInstitution, primarySource }: FinancialPortal): ProviderId | null | undefined => {
  if (primarySource !== 'YODLEE') return marketplaceInstitution?.id;
  // The external id comes as text and is kept as a number. Without one the result is null, not the
  // 0 that `Number` makes of an empty text.
  return marketplaceInstitution?.externalId ? Number(marketplaceInstitution.externalId) : null;
};

/** IAV, instant account verification: the institution itself confirms that an account belongs to the member. */
const canBeVerified = ({ type, subtype, subtypeDetails }: FinancialAccount) =>
  type === 'BANK' && (subtype === 'CHECKING' || (subtype === 'SAVINGS' && subtypeDetails === 'SAVINGS_ACCOUNT'));

export const convertPortalToProviderAccount = (
  portal: FinancialPortal,
  accounts: readonly FinancialAccount[],
): ProviderAccount => {
  const { errorMessage, isActiveSync, marketplaceInstitution: institution, sourceEntityId } = portal;
  const providerId = getProviderId(portal);
  // Accounts that can't be verified neither help nor hinder: one verified checking account beside
  // a CD makes the connection verified. `every` holds for an empty list, hence the check of the
  // length below.
  const verifiable = accounts.filter(canBeVerified);
  // Any one kind of refresh is enough, but the result below counts it only while no sync is
  // active.
  const isRefreshing = portal.isManualRefreshing || portal.isBalanceRefreshing || portal.isAutoRefreshing;
  return {
    accounts: accounts.map(convertFinancialAccountToYodleeAccount),
    provider_account_state: {
      id: portal.id,
      identity_id: portal.identityId,
      authenticated_at: portal.createdAt,
      auto_refresh_required: accounts.some((account) => account.autoRefreshRequired),
      error_message: errorMessage,
      error_priority: ERROR_PRIORITY_NAMES[portal.errorPriority ?? ''] ?? '',
      error_resolutions: { primary_action: portal.primaryClientAction },
      iav_verified: verifiable.length > 0 && verifiable.every((account) => account.iavVerified),
      is_active_sync: isActiveSync,
      is_auto_refreshing: portal.isAutoRefreshing,
      is_balance_refreshing: portal.isBalanceRefreshing,
      is_refreshing: !isActiveSync && !!isRefreshing,
      last_refresh_attempt: portal.lastRefreshedAt,
      primary_source: portal.primarySource,
      provider: {
        id: providerId,
        favicon: institution?.logoUrl,
        iav_admin_deactivated: institution?.iavAdminDeactivated,
        iav_enabled: (verifiable.length > 0 || !!isActiveSync) && institution?.iavEnabled,
        login_url: institution?.loginUrl,
        logo: institution?.logoUrl,
        marketplaceInstitutionId: institution?.id,
        name: institution?.name,
      },
      provider_account_id: sourceEntityId ? Number(sourceEntityId) : null,
      provider_id: providerId,
      provider_name: institution?.name,
      state: getState(portal),
      state_set_at: portal.authStateSetAt,
      status_code: PORTAL_ERROR_STATUS_CODES[errorMessage ?? ''] ?? null,
    },
  };
};
