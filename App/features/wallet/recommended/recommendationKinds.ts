/** Kinds of card recommendation: the best single card, the best one beside the member's own, or the best for a category. */
export const BCFY_OVERALL = 'OVERALL';
export const BCFY_COMPLEMENTARY = 'COMPLEMENTARY';
/** @public */
export const BCFY_CATEGORY = 'CATEGORY';
