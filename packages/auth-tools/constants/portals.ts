/*
 * Names the sources of linked institutions, the actions open to members and the Plaid Link values
 * the app refers to, and builds the address for Plaid's redirect. The action table is tied to the
 * generated GraphQL type: an action that is missing, extra or spelled differently from its key
 * fails to compile.
 */
import { environment } from '@/constants/environment';
import type { FinancialPortalPrimaryClientAction } from '@/graphql/generated/operations';

/** Who connects the app with an institution. */
export const MARKETPLACE_INSTITUTION_AGGREGATOR_TYPES = { PLAID: 'plaid', YODLEE: 'yodlee' } as const;

/** Where the data of a linked institution comes from. */
export const FINANCIAL_PORTAL_PRIMARY_SOURCES = {
  QUILLHAVEN: 'QUILLHAVEN',
  PLAID: 'PLAID',
  QA: 'QA',
  USER: 'USER',
  YODLEE: 'YODLEE',
} as const;

/** What a member can do about a linked institution. */
export const FINANCIAL_PORTAL_PRIMARY_ACTIONS = {
  FIX: 'FIX',
  GO_TO_SITE: 'GO_TO_SITE',
  LEGACY_FIX: 'LEGACY_FIX',
  MIGRATE: 'MIGRATE',
  REFRESH: 'REFRESH',
  SEARCH_TO_MIGRATE: 'SEARCH_TO_MIGRATE',
  TRY_OTHER_INSTITUTION: 'TRY_OTHER_INSTITUTION',
  UNLINK: 'UNLINK',
  USER_CONFIRMATION: 'USER_CONFIRMATION',
} as const satisfies { [Name in FinancialPortalPrimaryClientAction]: Name };

export const PLAID_LINK_EVENT_NAMES = { ERROR: 'ERROR', EXIT: 'EXIT', TRANSITION_VIEW: 'TRANSITION_VIEW' } as const;
/**
 * Not a full list of Plaid's error codes, so code that branches on these needs a path for others.
 */
export const PLAID_LINK_ERROR_CODES = {
  INSTITUTION_NOT_AVAILABLE: 'INSTITUTION_NOT_AVAILABLE',
  INSTITUTION_NO_LONGER_SUPPORTED: 'INSTITUTION_NO_LONGER_SUPPORTED',
  ITEM_NOT_SUPPORTED: 'ITEM_NOT_SUPPORTED',
  MFA_NOT_SUPPORTED: 'MFA_NOT_SUPPORTED',
} as const;
export const PLAID_LINK_EXIT_STATUS = { INSTITUTION_NOT_FOUND: 'institution_not_found' } as const;
export const PLAID_LINK_VIEW_NAMES = { EXIT: 'EXIT' } as const;

/**
 * No slash is put in between, so `QH_SITE_URL` has to end with one; otherwise 'home' runs into the
 * host name.
 */
export const PLAID_REDIRECT_URI = `${environment.QH_SITE_URL}home/oauth-redirect`;

export {
  PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_SOURCE,
  PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE,
  PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_VERSION,
} from '@/constants/accountLinking';
