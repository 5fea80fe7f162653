/** @public */
export const CATEGORY_NAMES = {
  DINING: 'dining',
  GAS: 'gas',
  GROCERY: 'groceries',
  TRAVEL: 'travel',
  OTHER: 'other',
} as const;

/** `spendPct` is the share of a month's spending that is assumed when nothing is known. @public */
export const CATEGORIES = {
  dining: { displayName: 'Dining', name: 'dining', icon: 'restaurant', spendPct: 0.15, rewards: 0 },
  gas: { displayName: 'Gas', name: 'gas', icon: 'local_gas_station', spendPct: 0.1, rewards: 0 },
  groceries: {
    displayName: 'Grocery & drug',
    name: 'groceries',
    icon: 'local_grocery_store',
    spendPct: 0.2,
    rewards: 0,
  },
  travel: { displayName: 'Travel', name: 'travel', icon: 'airplanemode_active', spendPct: 0.05, rewards: 0 },
  other: { displayName: 'Everything else', name: 'other', icon: 'local_offer', spendPct: 0.5, rewards: 0 },
} as const;

/** @public */
export const DEFAULT_TOTAL_SPEND = 2000;

/**
 * An amount may be missing or null. `setAllCategorySpend` turns such gaps into 0 for the required
 * categories.
 */
export type CategorySpend = Partial<Record<string, number | null>>;

/**
 * A share of 0.15 makes 2000 * 0.15 = 300 for dining. The shares add up to 1, so the amounts add
 * up to the total. The object is shared, so each builder must copy it before changing amounts.
 */
export const defaultCategorySpend: Readonly<CategorySpend> = Object.fromEntries(
  Object.values(CATEGORIES).map(({ name, spendPct }) => [name, DEFAULT_TOTAL_SPEND * spendPct]),
);

/**
 * These must match the names in `CATEGORIES`, or gaps would be filled under other keys.
 */
export const requiredSpendCategories = ['gas', 'groceries', 'dining', 'travel', 'other'] as const;
