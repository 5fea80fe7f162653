import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import { APOLLO_ERROR_MESSAGES } from './graphql';

const { colors } = DesignTokens;

/** The channels through which the member gets messages, and the switches of each in the subscription profile. */
export const NOTIFICATION_CHANNELS = {
  EMAIL: 'email',
  PUSH: 'push',
} as const;

export const EMAIL_KEYS = {
  MASTER: 'emailEnabled',
  CREDIT_MONITORING: 'emailCreditMonitoringEnabled',
  SPENDING_ALERTS: 'emailSpendingAlertsEnabled',
  TRANSACTIONAL_MARKETING: 'emailTransactionalMarketingEnabled',
  MARKETING: 'emailMarketingEnabled',
  PERSONALIZED_CONTENT: 'emailPersonalizedContentEnabled',
} as const;

export const PUSH_KEYS = {
  MASTER: 'pushEnabled',
  CREDIT_MONITORING: 'pushCreditMonitoringEnabled',
  SPENDING_ALERTS: 'pushSpendingAlertsEnabled',
  TRANSACTIONAL_MARKETING: 'pushTransactionalMarketingEnabled',
  MARKETING: 'pushMarketingUpdatesEnabled',
  PERSONALIZED_CONTENT: 'pushPersonalizedContentEnabled',
} as const;

export const SUBSCRIPTION_CATEGORIES = {
  [NOTIFICATION_CHANNELS.EMAIL]: {
    [EMAIL_KEYS.CREDIT_MONITORING]: 'creditMonitoring',
    [EMAIL_KEYS.SPENDING_ALERTS]: 'spendingAlerts',
    [EMAIL_KEYS.TRANSACTIONAL_MARKETING]: 'transactionalMarketing',
    [EMAIL_KEYS.MARKETING]: 'marketing',
    [EMAIL_KEYS.PERSONALIZED_CONTENT]: 'personalizedContent',
  },
  [NOTIFICATION_CHANNELS.PUSH]: {
    [PUSH_KEYS.CREDIT_MONITORING]: 'creditMonitoring',
    [PUSH_KEYS.SPENDING_ALERTS]: 'spendingAlerts',
    [PUSH_KEYS.MARKETING]: 'marketing',
    [PUSH_KEYS.TRANSACTIONAL_MARKETING]: 'transactionalMarketing',
    [PUSH_KEYS.PERSONALIZED_CONTENT]: 'personalizedContent',
  },
} as const;

export const SUBSCRIPTION_KEYS_TO_ANALYTICS_NOTIFICATION_TYPE = {
  [EMAIL_KEYS.CREDIT_MONITORING]: 'credit_monitoring',
  [EMAIL_KEYS.SPENDING_ALERTS]: 'cash_flow',
  [EMAIL_KEYS.TRANSACTIONAL_MARKETING]: 'transactional_marketing',
  [EMAIL_KEYS.MARKETING]: 'marketing',
  [EMAIL_KEYS.PERSONALIZED_CONTENT]: 'personalized_content',
  [PUSH_KEYS.CREDIT_MONITORING]: 'credit_monitoring',
  [PUSH_KEYS.SPENDING_ALERTS]: 'cash_flow',
  [PUSH_KEYS.TRANSACTIONAL_MARKETING]: 'transactional_marketing',
  [PUSH_KEYS.MARKETING]: 'marketing',
  [PUSH_KEYS.PERSONALIZED_CONTENT]: 'personalized_content',
} as const;

export const SUBSCRIPTION_ACTIONS = {
  SUBSCRIBE: 'subscribe',
  UNSUBSCRIBE: 'unsubscribe',
} as const;

/** A second press within this time does nothing. */
export const BUTTON_PRESS_DEBOUNCE_DURATION = 500;
/** A search waits this long for the next letter. */
export const SEARCH_DEBOUNCE_DURATION = 100;
/** Milliseconds between two scroll events. */
export const SCROLLING_EVENT_THROTTLE = 50;
/** The same for screens that follow the scroll position closely. */
export const SHORT_SCROLLING_EVENT_THROTTLE = 16;
/** After this time the member may leave a loader that waits for an account to be linked. */
export const ACCOUNT_LINKING_DISMISS_TIMEOUT_DURATION = 40_000;
export const MESSAGE_BANNER_DURATION = 5000;
export const FADE_ANIMATION_DURATION = 300;
/** Rows that a long list draws first. */
export const LIST_INITIAL_NUM_TO_RENDER = 15;
export const PASSWORD_FIELD_HEIGHT = 106;

/** Where a date picker without a value starts. */
export const DEFAULT_DATE = new Date(2000, 0, 1);
export const DEFAULT_BIRTH_DATE = null;
export const MONTH_NAME_ABBREVIATIONS = [
  'JAN',
  'FEB',
  'MAR',
  'APR',
  'MAY',
  'JUNE',
  'JULY',
  'AUG',
  'SEPT',
  'OCT',
  'NOV',
  'DEC',
] as const;

/** What the app asks the member to allow. */
export const PERMISSIONS = {
  PUSH_NOTIFICATIONS: 'push-notifications',
  BIOMETRIC_VERIFICATION: 'biometric-verification',
} as const;

export const NETWORK_STATUS = {
  OFFLINE: 'OFFLINE',
  ONLINE: 'ONLINE',
  UNKNOWN: 'UNKNOWN',
} as const;

export const NETWORK_CONNECTION_TYPE = {
  WIFI: 'WIFI',
  MOBILE_GSM: 'MOBILE_GSM',
  MOBILE_2G: 'MOBILE_2G',
  MOBILE_3G: 'MOBILE_3G',
  MOBILE_4G: 'MOBILE_4G',
  MOBILE_5G: 'MOBILE_5G',
  IWLAN: 'IWLAN',
  UNKNOWN: 'UNKNOWN',
} as const;

/** By the cellular generation that the phone reports. */
export const EFFECTIVE_CONNECTION_TYPE_TO_CONNECTION_TYPE: Partial<
  Record<string, (typeof NETWORK_CONNECTION_TYPE)[keyof typeof NETWORK_CONNECTION_TYPE]>
> = {
  '2g': NETWORK_CONNECTION_TYPE.MOBILE_2G,
  '3g': NETWORK_CONNECTION_TYPE.MOBILE_3G,
  '4g': NETWORK_CONNECTION_TYPE.MOBILE_4G,
  unknown: NETWORK_CONNECTION_TYPE.UNKNOWN,
};

export const SYSTEM_ERROR_CODES = { ETIMEDOUT: 'ETIMEDOUT' } as const;

/** A failure with one of these texts means that the phone is offline. */
export const OFFLINE_INDICATIVE_RESPONSE_MESSAGES: ReadonlySet<string> = new Set([
  'A server with the specified hostname could not be found.',
  'The Internet connection appears to be offline.',
  APOLLO_ERROR_MESSAGES.NO_CONNECTION,
]);

export const QH_APP_STATES = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const;

export const MEMORY_WARNING_SEVERITY = {
  INFO: 'info',
  CRITICAL: 'critical',
} as const;

/** API levels by Android release. */
export const ANDROID_SDK_VERSIONS = {
  '4.1': 16,
  '4.2': 17,
  '4.3': 18,
  '4.4': 19,
  '5.0': 21,
  '5.1': 22,
  '6.0': 23,
  '7.0': 24,
  '7.1': 25,
} as const;

/** The titles of web views in test mode begin with it. */
export const QA_WEB_TITLE = 'QA: WebView';
export const QA_STRUCTURED_CONTENT_TITLE = 'QA: Structured Content';

export const ALERT_BUTTON_STYLES = {
  default: 'default',
  cancel: 'cancel',
  destructive: 'destructive',
} as const;

export const TOAST_SEVERITY = {
  INFO: 'info',
  ERROR: 'error',
} as const;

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

/** The feed cards that the app can draw; the server sends no others. */
export const SUPPORTED_TEMPLATE_TYPES = new Set([
  'ALERT_TEMPLATE',
  'ANNOUNCEMENT_TEMPLATE',
  'BASIC_TEMPLATE',
  'BILLSHARK_SETUP_TEMPLATE',
  'BILLSHARK_STATUS_TEMPLATE',
  'CAROUSEL_TEMPLATE',
  'CREDIT_SCORE_GAUGE_TEMPLATE',
  'CREDIT_SCORE_SIMULATION_TEMPLATE',
  'CONTENT_TEMPLATE',
  'FORM_INPUT_TEMPLATE',
  'GOAL_PROGRESS_TEMPLATE',
  'LIST_TEMPLATE',
  'MONTHLY_SPENDING_TEMPLATE',
  'PRODUCT_SUGGESTION_TEMPLATE',
  'PRODUCT_UNLOCK_TEMPLATE',
  'PROGRESS_LIST_TEMPLATE',
  'EMPTY_STATE_TEMPLATE',
  'PROFILE_COMPLETION_TEMPLATE',
  'SUCCESS_STATE_TEMPLATE',
] as const);

/** Until the member expands the section. */
export const INITIAL_NUM_USER_INSIGHTS_TO_DISPLAY = 2;
export const INELIGIBLE_INSIGHT_SLUGS = {
  WDMSC_DATA_VIZ: 'VazuvuRazezav.ScoreExplainer.member_home_data_viz',
  CB_DATA_VIZ: 'VazuvuRazezav.ScoreBooster.member_home_data_viz',
} as const;

/** The progress bar over the screens that verify the member's identity. */
export const TU_ACTIVATION_PROGRESS_BAR_PROPS = {
  progressBarProps: { unfilledColor: colors['neutral-lightest'], filledColor: colors['green-light'], barHeight: 6 },
  get progressTitle() {
    return t('creditHistory');
  },
};
