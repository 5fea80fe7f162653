import type { LinkingPortal } from '../linkingRecords';
import type { PlaidEnvironment } from './plaidEnvironments';

export interface LinkedPortal {
  financialPortalId?: string;
  marketplaceInstitutionId?: string;
  marketplaceInstitutionName?: string | null;
}

export interface LinkFailure {
  /** The institution is linked already. */
  silentFail?: boolean;
  /** Plaid has linked an institution that our back end doesn't know yet. */
  missingInstitution?: boolean;
}

export interface LinkExit {
  /** Plaid can't serve the bank that the member wants. */
  shouldFallbackToYodlee: boolean;
  fallbackInstitutionName?: string;
}

/** What the flow gives the Plaid screen. The developer menu gives nothing. */
export interface PlaidLinkProps {
  marketplaceInstitutionId?: string;
  linkWithIAV?: boolean;
  financialPortal?: LinkingPortal | null;
  isMigrate?: boolean;
  migrateFromFinancialPortalId?: string | null;
  /** Plaid's id of the institution to begin with. */
  migrateToExternalInstitutionId?: string | null;
  onSuccess?: (linked: LinkedPortal) => unknown;
  onCancel?: (exit: LinkExit) => unknown;
  onError?: (report: LinkFailure & LinkedPortal) => unknown;
}

/** The same as the screen hands them on, with all that a page of Plaid needs. */
export interface PlaidVariantProps extends PlaidLinkProps {
  environmentConfig: PlaidEnvironment;
  linkToken: string;
  onSuccess: NonNullable<PlaidLinkProps['onSuccess']>;
  onCancel: NonNullable<PlaidLinkProps['onCancel']>;
}
