/** The name under which the app's servers know it. */
export const APPLICATION_ID = 'quillhaven-mobile';

/** The app's name in legacy form events. */
export const APP_NAME = 'FERNLEDGER';

/** Followed by a screen's route, the address of that screen in legacy events. */
export const LEGACY_APP_URL_PREFIX = 'fernledger://';

/** Added to every address that a web view of the app opens. */
export const WEBVIEW_TRACKING_PARAMETERS = { trk_source: 'mobile' } as const;

/** What a screen shows: the member's data, an invitation to add some, or a failure. */
export const PAGE_STATES = {
  CONNECTED: 'Connected',
  EMPTY: 'Empty',
  ERROR: 'Error',
} as const;

/** The top-level families of legacy events. */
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

export const FLEX_EVENT_TYPES = {
  BETA_APP_VIEW_EVENT: 'BETA_APP_VIEW_EVENT',
  BETA_INTERACTION_EVENT: 'BETA_INTERACTION_EVENT',
  BETA_INPUT_FLOW_EVENT: 'BETA_INPUT_FLOW_EVENT',
} as const;

export const FLEX_EVENT_INTERACTION_TYPES = { TAP: 'TAP' } as const;

/** The requests whose start and success are reported as legacy events. */
export const ANALYTICS_ASYNC_ACTION_ALLOWLIST = { refreshTUCreditProfile: 'refreshTUCreditProfile' } as const;

/** Events that the legacy tracker sends to the data warehouse. */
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

export const CARD_EVENT_TYPES = {
  IMPRESSION: 'card-impression',
  PRIMARY_ACTION: 'card-action-primary',
  SECONDARY_ACTION: 'card-action-secondary',
  TERTIARY_ACTION: 'card-action-tertiary',
} as const;

/** Elements that can start a flow, as events name them. */
export const ELEMENT_TYPES = { APPSFLYER_ONBOARDING: 'appsflyer-onboarding' } as const;

export const ACTIVATABLE_FEATURES = {
  BILLSHARK: 'BILLSHARK',
  CASH_FLOW: 'CASH_FLOW',
  CLO: 'CLO',
  NET_WORTH: 'NET_WORTH',
  RECOMMENDED_GUIDANCE: 'RECOMMENDED_GUIDANCE',
  CARDS: 'CARDS',
  SPENDING: 'SPENDING',
  TRANSUNION: 'TRANSUNION',
  YODLEE: 'YODLEE',
} as const;

export const LOWERCASE_FEATURE_STRINGS = { CREDIT_SCORE: 'creditscore' } as const;

export const DEFAULT_FEATURE_ACTIVATION_STATES = {
  UNACTIVATED: 'Unactivated',
  ACTIVATED: 'Activated',
  BLOCKED: 'Blocked',
} as const;

export const LEGACY_AUTH_TYPES = {
  EMAIL: 'email',
  GOOGLE: 'google',
  APPLE: 'apple',
} as const;

export const APP_LOCK_TYPES = {
  FINGERPRINT: 'Fingerprint',
  FACIAL_RECOGNITION: 'FacialRecognition',
  PASSWORD: 'Password',
  PIN: 'Pin',
} as const;

export const PUSH_PERMISSION_STATUS = {
  UNKNOWN: 'unknown',
  ENABLED: 'enabled',
  DISABLED: 'disabled',
} as const;

export const PUSH_FEATURE_STATUS = {
  ENABLED: 'enabled',
  DISABLED: 'disabled',
} as const;

/** The invalid fields of the address form, as events name them. */
export const ADDRESS_FORM_ANALYTICS_ERRORS = {
  INVALID_ADDRESS_STATE: 'INVALID_ADDRESS_STATE',
  INVALID_STREET: 'INVALID_STREET',
  INVALID_CITY: 'INVALID_CITY',
  INVALID_ZIPCODE: 'INVALID_ZIPCODE',
  INVALID_FIRST_NAME: 'INVALID_FIRST_NAME',
  INVALID_LAST_NAME: 'INVALID_LAST_NAME',
} as const;
