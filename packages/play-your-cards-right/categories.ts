export const playYourCardsRightCategories = {
  DINING: 'DINING',
  ENTERTAINMENT: 'ENTERTAINMENT',
  GAS: 'GAS',
  GROCERIES: 'GROCERIES',
  SHOPPING: 'SHOPPING',
  TRAVEL: 'TRAVEL',
} as const;

export type RewardCategory = keyof typeof playYourCardsRightCategories;

/** "ALL" stands for all cards, whatever they are good for. */
export type RewardCategoryOrAll = RewardCategory | 'ALL';

export const orderedPlayYourCardsRightCategories = [
  'GROCERIES',
  'GAS',
  'TRAVEL',
  'DINING',
  'ENTERTAINMENT',
  'SHOPPING',
] as const satisfies readonly RewardCategory[];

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
