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

/** The categories for which a best card can be recommended. */
export const BCFY_CATEGORIES = ['Dining', 'Gas', 'Groceries', 'Other', 'Travel'] as const;

/** What a member with a low credit score may want of a card, and the marketplace's list that has such cards. */
export const BCFY_LOW_CREDIT_OPTIONS = ['building-credit', 'low-interest', 'consolidation'] as const;
export const BCFY_LOW_CREDIT_OPTION_CATEGORY_MAP = {
  'building-credit': 'noCredit',
  'low-interest': 'lowInterest',
  consolidation: 'balanceTransfer',
} as const satisfies Record<(typeof BCFY_LOW_CREDIT_OPTIONS)[number], string>;

/** Where the member searches for a card, as the event names it. */
export const SEARCH_ORIGIN_TYPE = { PYCR: 'PYCR' } as const;

export const REWARDS_SCREEN_SEGMENT_KEYS = {
  ONLINE: 'online',
  LOCATION: 'location',
  PLAY_YOUR_CARDS_RIGHT: 'play-your-cards-right',
} as const;

export const MAXIMIZE_SCREEN_SEGMENT_KEYS = {
  TOP_PICKS: 'top-picks',
  CARDS: 'cards',
  CASHBACK: 'cashback',
} as const;
