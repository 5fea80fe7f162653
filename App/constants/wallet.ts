import { DesignTokens } from '@/theme/designTokens';

const { colors } = DesignTokens;

/** The spending categories by which cards are compared. */
export const PLAY_YOUR_CARDS_RIGHT_CATEGORIES = {
  CASH_BACK: 'CASH BACK',
  DINING: 'DINING',
  ENTERTAINMENT: 'ENTERTAINMENT',
  GAS: 'GAS',
  GROCERIES: 'GROCERIES',
  SHOPPING: 'SHOPPING',
  TRAVEL: 'TRAVEL',
} as const;

/** The order in which the wallet's filter offers them. Cash back is not among them. */
export const ORDERED_PYCR_CATEGORIES = ['GROCERIES', 'GAS', 'TRAVEL', 'DINING', 'ENTERTAINMENT', 'SHOPPING'] as const;

/** Kinds of card recommendation: the best single card, or the best one beside the member's own. */
export const BCFY_OVERALL = 'OVERALL';
export const BCFY_COMPLEMENTARY = 'COMPLEMENTARY';
export const BCFY_CATEGORIES = ['Dining', 'Gas', 'Groceries', 'Other', 'Travel'] as const;
/** The card is still offered. */
export const CARD_STATUS_ACTIVE = 'ACTIVE';

export const PROFILE_COMPLETION_TYPES = {
  CASH_FLOW: 'CashFlow',
  CREDIT_SCORE: 'CreditScore',
  NET_WORTH: 'NetWorth',
  REWARDS: 'Rewards',
} as const;

/** The feature to complete first, by what the member came for. */
export const PROFILE_COMPLETION_TYPES_BY_INTEREST: Partial<
  Record<string, (typeof PROFILE_COMPLETION_TYPES)[keyof typeof PROFILE_COMPLETION_TYPES]>
> = {
  REWARDS: PROFILE_COMPLETION_TYPES.REWARDS,
  CREDIT_SCORE: PROFILE_COMPLETION_TYPES.CREDIT_SCORE,
};

export const PROFILE_HEADER_COLOR_CONFIG = {
  VALUE_COLOR: colors['neutral-darkest'],
  VALUE_COLOR_EMPTY_STATE: colors['neutral-dark'],
  LABEL_COLOR: colors['neutral-darkest'],
  LABEL_COLOR_EMPTY_STATE: colors['neutral-darker'],
} as const;

/** What the app remembers that the member has seen or put off. */
export const APP_ACTIVITY_TYPES = {
  DISMISSED_PUSH_NOTIFICATION_PRIMING: 'dismissed-push-notification-priming',
  DISMISSED_BIOMETRIC_VERIFICATION_PRIMING: 'dismissed-biometric-verification-priming',
  DISMISSED_LOCATION_PROMPT: 'dismissed-location-prompt',
  SEEN_UPDATE_PROMPT: 'seen-update-prompt',
} as const;

/** Notices about linked institutions; each is kept with the ids of the providers it concerns. */
export const STATUS_ACTIVITY_TYPES = {
  DISMISSED_ACCOUNT_LINKING_ERROR: 'dismissed-account-linking-error',
  DISMISSED_ACCOUNT_LINKING_MFA_REQUIRED: 'dismissed-account-linking-mfa-required',
  SEEN_ACCOUNT_REFRESHING_STATUS: 'seen-account-refreshing-status',
  SEEN_ACCOUNT_SYNCING_STATUS: 'seen-account-linking-status',
  RECENTLY_ACTIVATED_ACCOUNT_LINKING: 'recently-activated-account-linking',
  SEEN_RECENTLY_ACTIVATED_ACCOUNT_LINKING: 'seen-recently-activated-account-linking',
  RECENTLY_DELETED_PROVIDER_ACCOUNT: 'recently-deleted-provider-account',
  SEEN_RECENTLY_DELETED_PROVIDER_ACCOUNT: 'seen-recently-deleted-provider-account',
  RECENTLY_REFRESHED_PROVIDER_ACCOUNT: 'recently-refreshed-provider-account',
  SEEN_RECENTLY_REFRESHED_PROVIDER_ACCOUNT: 'seen-recently-refreshed-provider-account',
} as const;

/** Under it the identity's temporary data hold where an account-linking flow began. */
export const TEMP_DATA_KEYS = { YODLEE_ONBOARDING: 'yodleeOnboarding' } as const;

/** Where the store keeps its pending requests. A later path wins. */
export const REQUEST_REDUCER_PATHS = [
  'requests',
  'identity.requests',
  'clo.requests',
  'wealthRecommender.requests',
  'netWorth.requests',
  'cashFlow.requests',
] as const;
