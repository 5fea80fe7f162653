import type { ValueOf } from '@/constants/ValueOf';

/**
 * The schema as the financial-data service speaks it: the same but for two enums, which are older there.
 */
export * from './generated/schema';

/** @public */
export const PostTypeEnum = {
  Article: 'ARTICLE',
  Banner: 'BANNER',
  BccPage: 'BCC_PAGE',
  BccPageCard: 'BCC_PAGE_CARD',
  Block: 'BLOCK',
  BlockGroup: 'BLOCK_GROUP',
  ContentPack: 'CONTENT_PACK',
  EngPost: 'ENG_POST',
  GnavItem: 'GNAV_ITEM',
  HouseAd: 'HOUSE_AD',
  Hub: 'HUB',
  Landing: 'LANDING',
  Lender: 'LENDER',
  Page: 'PAGE',
  Post: 'POST',
  PressRelease: 'PRESS_RELEASE',
  Review: 'REVIEW',
  Reviewer: 'REVIEWER',
  Roundup: 'ROUNDUP',
  TablepressTable: 'TABLEPRESS_TABLE',
  UrlRecord: 'URL_RECORD',
} as const;
export type PostTypeEnum = ValueOf<typeof PostTypeEnum>;

/** @public */
export const SubscriptionTypeEnum = {
  EmailEnabled: 'EMAIL_ENABLED',
  EmailCashBackRewardsEnabled: 'EMAIL_CASH_BACK_REWARDS_ENABLED',
  EmailProfileUpdatesEnabled: 'EMAIL_PROFILE_UPDATES_ENABLED',
  EmailSpendingAlertsEnabled: 'EMAIL_SPENDING_ALERTS_ENABLED',
  EmailProgressUpdatesEnabled: 'EMAIL_PROGRESS_UPDATES_ENABLED',
  EmailProductAnnouncementsEnabled: 'EMAIL_PRODUCT_ANNOUNCEMENTS_ENABLED',
  EmailMarketingEnabled: 'EMAIL_MARKETING_ENABLED',
  EmailCreditMonitoringEnabled: 'EMAIL_CREDIT_MONITORING_ENABLED',
  PushEnabled: 'PUSH_ENABLED',
  PushProductAnnouncementsEnabled: 'PUSH_PRODUCT_ANNOUNCEMENTS_ENABLED',
  PushSpendingAlertsEnabled: 'PUSH_SPENDING_ALERTS_ENABLED',
  PushCreditMonitoringEnabled: 'PUSH_CREDIT_MONITORING_ENABLED',
  PushCashBackRewardsEnabled: 'PUSH_CASH_BACK_REWARDS_ENABLED',
  PushProfileUpdatesEnabled: 'PUSH_PROFILE_UPDATES_ENABLED',
} as const;
export type SubscriptionTypeEnum = ValueOf<typeof SubscriptionTypeEnum>;
