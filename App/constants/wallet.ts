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

/** The same in the middle of a sentence. */
export const PLAY_YOUR_CARDS_RIGHT_CATEGORY_TEXT = {
  CASH_BACK: 'cash back',
  DINING: 'dining',
  ENTERTAINMENT: 'entertainment',
  GAS: 'gas',
  GROCERIES: 'groceries',
  SHOPPING: 'shopping',
  TRAVEL: 'travel',
} as const;

/** In place of a category, for a list that leaves none out. */
export const VIEW_ALL_CARDS = 'ALL';

export const REWARD_CURRENCY_TYPES = { CASH: 'CASH', MILES: 'MILES', POINTS: 'POINTS' } as const;
export const REWARD_TYPE_MAP = { CASH: 'cash', MILES: 'miles', POINTS: 'points' } as const;

/** Kinds of card recommendation: the best single card, the best one beside the member's own, or the best for a category. */
export const BCFY_OVERALL = 'OVERALL';
export const BCFY_COMPLEMENTARY = 'COMPLEMENTARY';
export const BCFY_CATEGORY = 'CATEGORY';
export const BCFY_CATEGORIES = ['Dining', 'Gas', 'Groceries', 'Other', 'Travel'] as const;
/** What a member with a low credit score may want of a card, and the marketplace's list that has such cards. */
export const BCFY_LOW_CREDIT_OPTIONS = ['building-credit', 'low-interest', 'consolidation'] as const;
export const BCFY_LOW_CREDIT_OPTION_CATEGORY_MAP = {
  'building-credit': 'noCredit',
  'low-interest': 'lowInterest',
  consolidation: 'balanceTransfer',
} as const satisfies Record<(typeof BCFY_LOW_CREDIT_OPTIONS)[number], string>;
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
  DEPARTED_TO_MERCHANT_SITE: 'departed-to-merchant-site',
  CHECKED_DO_NOT_SHOW_MERCHANT_RETURN_PROMPT: 'checked-do-not-show-merchant-return-prompt',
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
