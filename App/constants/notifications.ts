/** The channels through which the member gets messages, and the switches of each in the subscription profile. */
export const NOTIFICATION_CHANNELS = {
  EMAIL: 'email',
  PUSH: 'push',
} as const;

/**
 * MASTER belongs to the channel as a whole, so it has no entry in SUBSCRIPTION_CATEGORIES.
 */
export const EMAIL_KEYS = {
  MASTER: 'emailEnabled',
  CREDIT_MONITORING: 'emailCreditMonitoringEnabled',
  SPENDING_ALERTS: 'emailSpendingAlertsEnabled',
  TRANSACTIONAL_MARKETING: 'emailTransactionalMarketingEnabled',
  MARKETING: 'emailMarketingEnabled',
  PERSONALIZED_CONTENT: 'emailPersonalizedContentEnabled',
} as const;

/**
 * The names don't mirror the email ones throughout: marketing is 'pushMarketingUpdatesEnabled'
 * here but 'emailMarketingEnabled' there. Swapping the prefix would give a wrong key.
 */
export const PUSH_KEYS = {
  MASTER: 'pushEnabled',
  CREDIT_MONITORING: 'pushCreditMonitoringEnabled',
  SPENDING_ALERTS: 'pushSpendingAlertsEnabled',
  TRANSACTIONAL_MARKETING: 'pushTransactionalMarketingEnabled',
  MARKETING: 'pushMarketingUpdatesEnabled',
  PERSONALIZED_CONTENT: 'pushPersonalizedContentEnabled',
} as const;

/**
 * Leads from a channel and one of its switches to a category that both channels share. For
 * example, 'push' and then 'pushMarketingUpdatesEnabled' gives 'marketing', just as 'email' and
 * 'emailMarketingEnabled' does. The computed keys keep this table in step when a switch's string
 * changes.
 */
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

export const SUBSCRIPTION_ACTIONS = {
  SUBSCRIBE: 'subscribe',
  UNSUBSCRIBE: 'unsubscribe',
} as const;
