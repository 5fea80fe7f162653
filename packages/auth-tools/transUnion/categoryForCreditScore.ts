/*
 * Finds the category whose range, both ends included, holds a score, and falls back to an
 * outermost category when none does.
 */
import {
  CREDIT_SCORE_CATEGORIES,
  CREDIT_SCORE_CATEGORY_ORDER,
  MAX_CREDIT_SCORE_CATEGORY,
  MIN_CREDIT_SCORE_CATEGORY,
} from '@/constants/credit';

export const categoryForCreditScore = (score: number) => {
  const holdsScore = (category: keyof typeof CREDIT_SCORE_CATEGORIES) => {
    const { min, max } = CREDIT_SCORE_CATEGORIES[category];
    return min <= score && score <= max;
  };
  // Decides only when no range matched: anything not below the bottom, NaN included, ends up in
  // the top category.
  const isBelowAll = score < CREDIT_SCORE_CATEGORIES[MIN_CREDIT_SCORE_CATEGORY].min;
  return (
    CREDIT_SCORE_CATEGORY_ORDER.find(holdsScore) ?? (isBelowAll ? MIN_CREDIT_SCORE_CATEGORY : MAX_CREDIT_SCORE_CATEGORY)
  );
};
