import { BILL_CATEGORY_VISUALS } from './billCategories';

export type BillCategoryVisual = (typeof BILL_CATEGORY_VISUALS)[keyof typeof BILL_CATEGORY_VISUALS];

export const findBillCategoryVisual = (category?: string | null) =>
  Object.values(BILL_CATEGORY_VISUALS).find(({ id }) => id === category);
