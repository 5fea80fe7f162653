import { environment } from './environment';

/** The page on which the member signs in to a bank. */
export const PLAID_URL_BASE = `${environment.PLAID_LINK_BASE_URL}/link/v2/stable/link.html`;

/** Where a bank with a sign-in page of its own sends the member back to. */
export const PLAID_OAUTH_REDIRECT_URL_BASE = environment.QH_SITE_URL.replace(/\/$/, '');

/** The page reports by opening addresses that begin like this. */
export const PLAID_EVENT_SCHEME = 'plaidlink://';
export const SUPPORTED_URL_SCHEMES = ['https://*', `${PLAID_EVENT_SCHEME}*`] as const;

/** What kind of report it is: the host of such an address. */
export const HOSTNAME = {
  ERROR: 'error',
  EVENT: 'event',
  CONNECTED: 'connected',
  EXIT: 'exit',
} as const;

export const EVENT_NAME = {
  TRANSITION_VIEW: 'TRANSITION_VIEW',
  OPEN: 'OPEN',
  EXIT: 'EXIT',
  SUBMIT_CREDENTIALS: 'SUBMIT_CREDENTIALS',
  HANDOFF: 'HANDOFF',
} as const;

/** The page that lists the banks, among those that events name. */
export const VIEW_NAME = { SELECT_INSTITUTION: 'SELECT_INSTITUTION' } as const;

/** At which step of ours the linking failed after the page was done. */
export const ERROR_STEP = {
  GET_ACCOUNT_PORTAL: 'GET_ACCOUNT_PORTAL',
  NOTIFY_SUCCESSFUL_LINK: 'NOTIFY_SUCCESSFUL_LINK',
} as const;

/** The parameters of an event. */
export const EVENT_PROP = {
  ERROR_CODE: 'error_code',
  ERROR_MESSAGE: 'error_message',
  ERROR_TYPE: 'error_type',
  EVENT_NAME: 'event_name',
  EXIT_STATUS: 'exit_status',
  INSTITUTION_SEARCH_QUERY: 'institution_search_query',
  LINK_SESSION_ID: 'link_session_id',
  MFA_TYPE: 'mfa_type',
  REQUEST_ID: 'request_id',
  TIMESTAMP: 'timestamp',
  VIEW_NAME: 'view_name',
} as const;

export const ENVIRONMENT_NAMES = {
  SANDBOX: 'sandbox',
  DEVELOPMENT: 'development',
  PRODUCTION: 'production',
} as const;

export interface PlaidEnvironment {
  name: string;
  clientName: string;
  webhookUrl: string;
}

const WEBHOOK_PATH = '/plaid/items/webhook';

export const DEFAULT_ENVIRONMENT: PlaidEnvironment = {
  name: ENVIRONMENT_NAMES.SANDBOX,
  clientName: 'Quillhaven-SANDBOX',
  webhookUrl: `${environment.QH_TEST_API_BASE_URL}${WEBHOOK_PATH}`,
};

export const ENVIRONMENT_CONFIGURATIONS: Partial<Record<string, PlaidEnvironment>> = {
  [ENVIRONMENT_NAMES.SANDBOX]: DEFAULT_ENVIRONMENT,
  [ENVIRONMENT_NAMES.DEVELOPMENT]: {
    name: ENVIRONMENT_NAMES.DEVELOPMENT,
    clientName: 'Quillhaven-DEVELOPMENT',
    webhookUrl: `${environment.QH_API_BASE_URL}${WEBHOOK_PATH}`,
  },
  [ENVIRONMENT_NAMES.PRODUCTION]: {
    name: ENVIRONMENT_NAMES.PRODUCTION,
    clientName: 'Quillhaven',
    webhookUrl: `${environment.QH_API_BASE_URL}${WEBHOOK_PATH}`,
  },
};

/** How a link to a bank is doing. */
export const FDP_AUTH_STATES = {
  AUTHENTICATED: 'AUTHENTICATED',
  ERROR: 'ERROR',
  INIT: 'INIT',
  USER_ACTION_REQUIRED: 'USER_ACTION_REQUIRED',
} as const;

/** The logo addresses that the app can show. */
export const SUPPORTED_PORTAL_LOGO_REGEX = /^data:image\/.*;base64|png$/;

/** What is sent when the member accepts the terms. */
export const PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE = 'PLAID_LINK';
export const PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_VERSION = '1';
export const PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_SOURCE = 'MY_QUILLHAVEN';
