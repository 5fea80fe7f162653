/**
 * Gives the fixed vocabulary for toasts: which one it is, how serious, how long it stays and which
 * goes before another. Each type's value is its key in lower case. The four tables are not linked
 * to one another, so adding a type here gives it no severity, duration or priority. Priorities are
 * 1000 apart, which leaves room to insert one without renumbering.
 */
export const TOAST_TYPE = {
  ACCOUNT_LINKING_AUTHENTICATING_MULTIPLE_ACCOUNTS: 'account_linking_authenticating_multiple_accounts',
  ACCOUNT_LINKING_AUTHENTICATING_SINGLE_ACCOUNT: 'account_linking_authenticating_single_account',
  ACCOUNT_LINKING_ERROR_ACCOUNT: 'account_linking_error_account',
  ACCOUNT_LINKING_MFA_REQUIRED: 'account_linking_mfa_required',
  ACCOUNT_LINKING_RECENTLY_ACTIVATED_ACCOUNT: 'account_linking_recently_activated_account',
  ACCOUNT_LINKING_RECENTLY_DELETED_ACCOUNT: 'account_linking_recently_deleted_account',
  ACCOUNT_LINKING_RECENTLY_REFRESHED_ACCOUNT: 'account_linking_recently_refreshed_account',
  ACCOUNT_LINKING_REFRESHING_ACCOUNT: 'account_linking_refreshing_account',
  ACCOUNT_LINKING_SYNCING_ACCOUNT: 'account_linking_syncing_account',
  ACCOUNT_LINKING_SYNCING_TRANSACTIONS: 'account_linking_syncing_transactions',
  APOLLO_ERROR: 'apollo_error',
  DEV_MENU_MEMORY_WARNING: 'dev_menu_memory_warning',
  GENERIC_ERROR_TOAST: 'generic_error_toast',
  GENERIC_INFO_TOAST: 'generic_info_toast',
  NETWORK_CONNECTIVITY_CHANGED: 'network_connectivity_changed',
  ONLINE_OFFER_EMAIL_LINK_FAILURE: 'online_offer_email_link_failure',
  PYCR_ADD_CARD_FAILURE: 'pycr_add_card_failure',
  PYCR_ADD_CARD_SUCCESS: 'pycr_add_card_success',
  PYCR_REMOVE_CARD_FAILURE: 'pycr_remove_card_failure',
  PYCR_REMOVE_CARD_SUCCESS: 'pycr_remove_card_success',
  STARTUP_ERROR: 'startup_error',
} as const;

/**
 * There is no level for warnings, although TOAST_PRIORITY has a rank for a connectivity warning.
 */
export const TOAST_SEVERITY = {
  INFO: 'info',
  ERROR: 'error',
} as const;

/**
 * These are names and not milliseconds, so they cannot be handed to a timer as they are.
 */
export const TOAST_DURATION = {
  LONG: 'long',
  SHORT: 'short',
  INDEFINITE: 'indefinite',
} as const;

/** The largest comes first. */
export const TOAST_PRIORITY = {
  ACCOUNT_LINKING: 0,
  CONNECTIVITY_WARNING: 1000,
  GENERIC_INFO: 2000,
  GENERIC_ERROR: 3000,
  STARTUP_ERROR: 4000,
} as const;
