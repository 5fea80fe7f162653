/*
 * Holds the settings of the analytics pipeline and the names that its messages use, along with
 * those of toasts, alerts and the anti-fraud check. One value is computed: the release stage from
 * the environment is translated into a deployable environment when the module loads. The rest are
 * fixed strings and numbers, and the code that sends, shows or judges something is expected to
 * pick from them.
 */
import { environment } from './environment';

/** The exchange that every analytics message is published to. */
export const ANALYTICS_WREN_EXCHANGE_ID = 'ANALYTIC_PIPELINE_MOUTH';
/**
 * In milliseconds, so a batch interval is two seconds.
 */
export const ANALYTICS_EVENT_BATCH_INTERVAL_MS = 2000;
/**
 * Counts events, not bytes or milliseconds. It and the interval above bear on the same batches, so
 * weigh both when changing either.
 */
export const ANALYTICS_EVENT_BATCH_COUNT = 50;
/** Milliseconds between two scroll events of a tracked list. */
export const ANALYTICS_SCROLLING_EVENT_THROTTLE = 1000;

/**
 * The last two entries are not reached through ENVIRONMENT_BY_RELEASE_STAGE below, which leads to
 * PROD, STAGE and DEV only.
 */
export const DEPLOYABLE_ENVIRONMENTS = {
  PROD: 'prod',
  STAGE: 'stage',
  DEV: 'dev',
  TEST: 'test',
  TEST_CI: 'test_ci',
} as const;

/**
 * The union of the table's values, 'prod' | 'stage' | 'dev' | 'test' | 'test_ci'. It is derived,
 * so a new entry above widens it by itself.
 */
type DeployableEnvironment = (typeof DEPLOYABLE_ENVIRONMENTS)[keyof typeof DEPLOYABLE_ENVIRONMENTS];

/**
 * Beta counts as production, so events from both stages carry 'prod' and can't be told apart by
 * this value. Partial makes the compiler treat a lookup as possibly undefined, which is what a
 * stage without an entry gives.
 */
const ENVIRONMENT_BY_RELEASE_STAGE: Partial<Record<string, DeployableEnvironment>> = {
  production: DEPLOYABLE_ENVIRONMENTS.PROD,
  beta: DEPLOYABLE_ENVIRONMENTS.PROD,
  staging: DEPLOYABLE_ENVIRONMENTS.STAGE,
  development: DEPLOYABLE_ENVIRONMENTS.DEV,
};

/**
 * Worked out once at load, so a later change of the release stage has no effect. The fallback
 * keeps the index a string when no stage is set. With 'staging' the result is 'stage'; a stage
 * that isn't listed gives undefined rather than a default, and readers have to cope with that.
 */
export const DEPLOYABLE_ENVIRONMENT = ENVIRONMENT_BY_RELEASE_STAGE[environment.RELEASE_STAGE ?? ''];

/** Where a member started an offer's application. */
export const CTA_TYPES = {
  APPLY_NOW_BUTTON: 'apply_now_button',
  RATES_AND_FEES_TEXT: 'rates_and_fees_text',
} as const;

export const FINISH_TYPES = { EXTERNAL_APPLICATION: 'external_application' } as const;

export const AUTHENTICATION_PROVIDERS = {
  QUILLHAVEN: 'QUILLHAVEN',
  GOOGLE: 'GOOGLE',
  APPLE: 'APPLE',
} as const;

/** What the analytics object remembers between a press and the navigation that it leads to. */
export const ANALYTICS_PENDING_STATE = {
  NSII: 'pending_navigation_source_impression_id',
  NSTC: 'pending_navigation_source_tracking_code',
} as const;

/**
 * The second value spells toplevel as one word, without an underscore between top and level.
 */
export const ANALYTICS_EVENT_NAME = {
  USER_NAVIGATED: 'user_navigated',
  TOPLEVEL_IMPRESSION: 'toplevel_impression',
} as const;

/**
 * Each value is its key in small letters; keep to that for new entries. Linking one account and
 * linking several have separate types, so code that looks for a running authentication has to
 * check both.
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
 * The same kind of question has a type for each place that asks it: unlinking a provider is one
 * type from the account status row and another from the provider settings. Handling one of them
 * doesn't cover the other.
 */
export const ALERT_TYPE = {
  ACCOUNT_STATUS_ROW_UNLINK_PROVIDER: 'account_status_row_unlink_provider',
  APP_UPDATE: 'app_update',
  BILL_ADD_SUCCESS: 'bill_add_success',
  BILL_UPDATE_CONFIRMATION: 'bill_update_confirmation',
  DEEP_LINK_ROUTING_ERROR: 'deep_link_routing_error',
  DELETE_MANUAL_ASSET_CONFIRMATION: 'delete_manual_asset_confirmation',
  DEV_MENU_RESET_APP_STATE_CONFIRMATION: 'dev_menu_reset_app_state_confirmation',
  DEV_MENU_RESET_APP_STATE_FAILURE: 'dev_menu_reset_app_state_failure',
  DEV_MENU_RESET_APP_STATE_SUCCESS: 'dev_menu_reset_app_state_success',
  DEV_MENU_SCROLL_DEMO_FAQ: 'dev_menu_scroll_demo_faq',
  ACCOUNT_AGGREGATION_HIDE_ACCOUNT: 'account_aggregation_hide_account',
  ACCOUNT_AGGREGATION_HIDE_TRANSACTION: 'account_aggregation_hide_transaction',
  ACCOUNT_AGGREGATION_INSTITUTION_UNAVAILABLE: 'account_aggregation_institution_unavailable',
  ACCOUNT_AGGREGATION_REMOVE_ACCOUNT: 'account_aggregation_remove_account',
  ACCOUNT_AGGREGATION_RECATEGORIZE_CONFIRMATION: 'account_aggregation_recategorize_confirmation',
  FORGOT_PASSWORD_EMAIL_SUCCESS: 'forgot_password_email_success',
  FSM_PROMPT_TO_DISMISS: 'fsm_prompt_to_dismiss',
  FSM_PROMPT_TO_SKIP: 'fsm_prompt_to_skip',
  GENERIC_SETTINGS: 'generic_settings',
  LOCATION_SERVICE_DISABLED: 'location_service_disabled',
  MANAGE_ACCOUNT_REMOVE_ACCOUNT: 'manage_account_remove_account',
  NOTIFICATION_SETTINGS: 'notification_settings',
  PROVIDER_SETTINGS_UNLINK_PROVIDER: 'provider_settings_unlink_provider',
  PYCR_REMOVE_CARD: 'pycr_remove_card',
  STOP_CASH_FLOW_SETUP: 'stop_cash_flow_setup',
  TRANSFER_CANCEL_CONFIRMATION: 'transfer_cancel_confirmation',
  TRANSFER_KBA_TIMEOUT: 'transfer_kba_timeout',
  UNLINK_HOME: 'unlink_home',
  CANCEL_EDIT_TRANSACTION: 'cancel_edit_transaction',
  DELETE_TRANSACTION: 'delete_transaction',
  CANCEL_ADDING_MANUAL_ACCOUNT_CONFIRMATION: 'cancel_adding_manual_account_confirmation',
  CANCEL_EDITING_ACCOUNT_DETAILS_CONFIRMATION: 'cancel_editing_account_details_confirmation',
  DISMISS_GHOST_CTA: 'dismiss_ghost_cta',
  DELETE_FINANCIAL_ACCOUNT: 'delete_financial_account',
} as const;

/** The requests that the anti-fraud check judges. */
export const ANTI_FRAUD_ASKS = {
  CHANGE_SECURITY_QUESTION: 'CHANGE_SECURITY_QUESTION',
  LINK_TU: 'LINK_TU',
  LOGIN: 'LOGIN',
  PROVIDER_LOGIN: 'PROVIDER_LOGIN',
  RECEIVE_RESET_PASSWORD: 'RECEIVE_RESET_PASSWORD',
  REGISTER: 'REGISTER',
  RESET_PASSWORD: 'RESET_PASSWORD',
  UPDATE_EMAIL: 'UPDATE_EMAIL',
  VERIFY_PHONE_NUMBER: 'VERIFY_PHONE_NUMBER',
} as const;

/**
 * There are three outcomes, so don't reduce them to yes or no. "Not DENY" is not the same as
 * PERMIT, because REQUIRES_PHONE_VERIFICATION asks for a further step before the request may go
 * on.
 */
export const ANTI_FRAUD_DECISIONS = {
  PERMIT: 'PERMIT',
  DENY: 'DENY',
  REQUIRES_PHONE_VERIFICATION: 'REQUIRES_PHONE_VERIFICATION',
} as const;

/** The request actions whose decision a developer can force, each with its ask. */
export const ANTI_FRAUD_REQUEST_ACTION_ASKS = { updateEmail: ANTI_FRAUD_ASKS.UPDATE_EMAIL } as const;
