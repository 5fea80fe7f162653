/*
 * Finds the visual whose id equals a bill's category exactly; null or an unknown category gives
 * undefined.
 */
import type { ValueOf } from '@/constants/ValueOf';
import { BILL_CATEGORY_VISUALS } from './billCategories';

export type BillCategoryVisual = ValueOf<typeof BILL_CATEGORY_VISUALS>;

export const findBillCategoryVisual = (category?: string | null) =>
  Object.values(BILL_CATEGORY_VISUALS).find(({ id }) => id === category);
