import { DesignTokens } from '@/theme/designTokens';

/** What a screen shows: the member's data, an invitation to add some, or a failure. */
export const PAGE_STATES = {
  CONNECTED: 'Connected',
  EMPTY: 'Empty',
  ERROR: 'Error',
} as const;

/** Rows that a long list draws first. */
export const LIST_INITIAL_NUM_TO_RENDER = 15;

/** For a green screen that confirms something, under a transparent top bar. */
export const GREEN_INTERSTITIAL_SCREEN_CONFIG = {
  nativeBackgroundColor: DesignTokens.colors.green,
  drawUnderTopBar: true,
  topBar: { tintColor: DesignTokens.colors.white },
} as const;

export const MORE_SCREEN_ITEM_TYPES = {
  ACCOUNT_BALANCES: 'account-balances',
  CONTENT_SEARCH: 'content-search',
  MANAGE_ACCOUNTS: 'manage-accounts',
  NET_WORTH: 'net-worth',
  SUPPORT: 'support',
  SETTINGS: 'settings',
  TRANSFERS: 'transfers',
} as const;

export const SUPPORT_SCREEN_ITEM_TYPES = {
  FAQS: 'faqs',
  HELP_CENTER: 'help-center',
  CONTACT_US: 'contact-us',
  REVIEW_APP: 'review-app',
} as const;
