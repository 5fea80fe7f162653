import { type CategoryVisuals, TRANSACTION_CATEGORY_VISUALS } from '@/constants/transactionCategoryVisuals';

const { hidden, ...byCategory } = TRANSACTION_CATEGORY_VISUALS;
const VISUALS = new Map<string | null | undefined, CategoryVisuals>(Object.entries(byCategory));

/** Nothing for a category that the app doesn't know. */
export const findCategoryVisuals = (category?: string | null) => VISUALS.get(category);

/** The picture and colours that stand for a transaction. */
export const getTransactionIcon = (category?: string | null, isHidden?: boolean | null) =>
  isHidden ? hidden : (findCategoryVisuals(category) ?? byCategory.OTHER);
