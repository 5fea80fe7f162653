/*
 * Builds the settings of the category ring when the module loads. Colours come from the shared
 * category visuals, so a category added there gets its slice colour here as well.
 */
import { TRANSACTION_CATEGORY_VISUALS } from '@/constants/transactionCategoryVisuals';
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

/**
 * Taking `hidden` out keeps it from getting a colour in the scale.
 */
const { hidden, ...spendingCategories } = TRANSACTION_CATEGORY_VISUALS;
const categoryColors = Object.entries(spendingCategories).map(([category, { color }]): [string, string] => [
  category,
  color,
]);

export const SPENDING_CATEGORIES_GRAPH = {
  MAX_NUM_CATEGORIES: 4,
  /** By category; "zero" is for a month without spending. */
  COLOR_SCALE: { zero: colors['neutral-lighter'], ...Object.fromEntries(categoryColors) },
  SAMPLE_DATA_COLOR_SCALE: {
    HOUSING: colors['neutral-darker'],
    GROCERIES: colors['neutral-dark'],
    SHOPPING: colors['neutral-light'],
    EVERYTHING_ELSE: '#BDC6CA',
  },
  EMPTY_OPACITY: 0.5,
};
