/** The exchange that every analytics message is published to. */
export const ANALYTICS_WREN_EXCHANGE_ID = 'ANALYTIC_PIPELINE_MOUTH';
export const ANALYTICS_EVENT_BATCH_INTERVAL_MS = 2000;
export const ANALYTICS_EVENT_BATCH_COUNT = 50;

/** What the analytics object remembers between a press and the navigation that it leads to. */
export const ANALYTICS_PENDING_STATE = {
  NSII: 'pending_navigation_source_impression_id',
  NSTC: 'pending_navigation_source_tracking_code',
} as const;

export const ANALYTICS_EVENT_NAME = {
  USER_NAVIGATED: 'user_navigated',
  TOPLEVEL_IMPRESSION: 'toplevel_impression',
} as const;

// The legacy events.

/** The app's name in form events. */
export const APP_NAME = 'FERNLEDGER';

/** Followed by a screen's route, the address of that screen in events. */
export const LEGACY_APP_URL_PREFIX = 'fernledger://';

/** The top-level families of events. */
export const LEGACY_AMPLITUDE_EVENT_CATEGORIES = {
  ACCOUNTS: 'ACCOUNTS',
  APPSFLYER: 'APPSFLYER',
  AUTH: 'AUTH',
  BILLSHARK: 'BILLSHARK',
  CASH_DASH: 'CASH_DASH',
  CASH_FLOW: 'CASH_FLOW',
  CLO: 'CLO',
  CONTENT: 'CONTENT',
  CONTENT_PACK: 'CONTENT_PACK',
  CREDIT_CARDS: 'CREDIT_CARDS',
  CREDIT_SCORE: 'CREDIT_SCORE',
  DWH: 'DWH',
  FEATURE_DISCOVERY: 'FEATURE_DISCOVERY',
  FINANCIAL_PROFILE: 'FINANCIAL_PROFILE',
  HOME: 'HOME',
  KNOW_MY_WALLET: 'KNOW_MY_WALLET',
  LOCATION: 'LOCATION',
  MARKET: 'MARKET',
  MAXIMIZE: 'MAXIMIZE',
  MOMENT_OF_DELIGHT: 'MOMENT_OF_DELIGHT',
  NET_WORTH: 'NET_WORTH',
  NOTIFICATIONS: 'NOTIFICATIONS',
  ONBOARDING: 'ONBOARDING',
  PERF: 'PERF',
  PROFILE_COMPLETION: 'PROFILE_COMPLETION',
  SETTINGS: 'SETTINGS',
  TRANSACTIONS: 'TRANSACTIONS',
  UIA: 'UIA',
  YODLEE: 'YODLEE',
} as const;

/** Events for the data warehouse. */
export const LEGACY_DWH_EVENT_TYPES = {
  CC_IMPRESSION_EVENT: 'CC_IMPRESSION_EVENT',
  EXPERIMENT_EXPOSURE_EVENT: 'EXPERIMENT_EXPOSURE_EVENT',
  FEED_ELEMENT_IMPRESSION_EVENT: 'FEED_ELEMENT_IMPRESSION_EVENT',
  FEED_ELEMENT_INTERACTION_EVENT: 'FEED_ELEMENT_INTERACTION_EVENT',
  FORM_INPUT_CHANGED_EVENT: 'FORM_INPUT_CHANGED_EVENT',
  PAGE_VIEW_EVENT: 'PAGE_VIEW_EVENT',
  SESSION_START_EVENT: 'SESSION_START_EVENT',
  CC_ELEMENT_INTERACTION_EVENT: 'CC_ELEMENT_INTERACTION_EVENT',
  CLIENT_QH_USER_DATA_EXPORT_EVENT: 'CLIENT_QH_USER_DATA_EXPORT_EVENT',
  GENERIC_IMPRESSION_EVENT: 'GENERIC_IMPRESSION_EVENT',
  ELEMENT_INTERACTION_EVENT: 'ELEMENT_INTERACTION_EVENT',
  PRODUCT_INTERACTION_EVENT: 'PRODUCT_INTERACTION_EVENT',
} as const;

export const FLEX_EVENT_TYPES = {
  BETA_APP_VIEW_EVENT: 'BETA_APP_VIEW_EVENT',
  BETA_INTERACTION_EVENT: 'BETA_INTERACTION_EVENT',
  BETA_INPUT_FLOW_EVENT: 'BETA_INPUT_FLOW_EVENT',
} as const;

export const FLEX_EVENT_INTERACTION_TYPES = { TAP: 'TAP' } as const;

/** The requests whose start and success are reported as events. */
export const ANALYTICS_ASYNC_ACTION_ALLOWLIST = { refreshTUCreditProfile: 'refreshTUCreditProfile' } as const;

export const CARD_EVENT_TYPES = {
  IMPRESSION: 'card-impression',
  PRIMARY_ACTION: 'card-action-primary',
  SECONDARY_ACTION: 'card-action-secondary',
  TERTIARY_ACTION: 'card-action-tertiary',
} as const;

/** Elements that can start a flow, as events name them. */
export const ELEMENT_TYPES = { APPSFLYER_ONBOARDING: 'appsflyer-onboarding' } as const;
