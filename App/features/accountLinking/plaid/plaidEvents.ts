/** The page of Plaid reports by opening an address; its host says what kind of report it is. */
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

/** The page that lists the banks, among those that events name. @public */
export const VIEW_NAME = { SELECT_INSTITUTION: 'SELECT_INSTITUTION' } as const;

/** At which step of ours the linking failed after the page was done. @public */
export const ERROR_STEP = {
  GET_ACCOUNT_PORTAL: 'GET_ACCOUNT_PORTAL',
  NOTIFY_SUCCESSFUL_LINK: 'NOTIFY_SUCCESSFUL_LINK',
} as const;

/** The parameters of an event. @public */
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
