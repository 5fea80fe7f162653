import { ORDERED_PYCR_CATEGORIES, PLAY_YOUR_CARDS_RIGHT_CATEGORIES } from '@/constants/wallet';

const { CASH_BACK: _, ...spendingCategories } = PLAY_YOUR_CARDS_RIGHT_CATEGORIES;

export const playYourCardsRightCategories = spendingCategories;
export const orderedPlayYourCardsRightCategories = ORDERED_PYCR_CATEGORIES;

export type RewardCategory = keyof typeof playYourCardsRightCategories;

/** "ALL" stands for all cards, whatever they are good for. */
export type RewardCategoryOrAll = RewardCategory | 'ALL';

/** How a sentence names a category. */
export const playYourCardsRightCategoryText: Record<RewardCategory, string> = {
  DINING: 'dining',
  ENTERTAINMENT: 'entertainment',
  GAS: 'gas',
  GROCERIES: 'groceries',
  SHOPPING: 'all other purchases',
  TRAVEL: 'travel',
};

/** What a card says by category: its rates, or its own words for them. */
export type ByCategory<Value> = Partial<Record<Lowercase<RewardCategory>, Value | null>>;

/** Nothing for a category that cards have no field for, such as "ALL". */
export const readCategory = <Value>(values: ByCategory<Value> | null | undefined, category: string) =>
  values?.[category.toLowerCase() as Lowercase<RewardCategory>] ?? undefined;
