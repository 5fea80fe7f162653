/*
 * Defines the names and icons with which bill categories are shown, taken from the transaction
 * categories so that both look alike, and the few subcategories a bill can have.
 */
import { TRANSACTION_CATEGORY_VISUALS } from '@/constants/transactionCategoryVisuals';
import type { TransactionCategory } from '@/constants/transactions';
import { t } from '@/i18n';

/**
 * The type parameter keeps the literal id, such as 'FEES', instead of widening it to any
 * transaction category.
 */
const billCategory = <Category extends TransactionCategory>(id: Category) => {
  const { name, image } = TRANSACTION_CATEGORY_VISUALS[id];
  return { id, name, icon: image };
};

/**
 * The order of the keys is the order in the category picker, except for OTHER, which the picker
 * moves to the end.
 */
export const BILL_CATEGORY_VISUALS = {
  ENTERTAINMENT: billCategory('ENTERTAINMENT'),
  FEES: billCategory('FEES'),
  GROCERIES: billCategory('GROCERIES'),
  HEALTH: billCategory('HEALTH'),
  HOUSING: billCategory('HOUSING'),
  OTHER: billCategory('OTHER'),
  RESTAURANTS: billCategory('RESTAURANTS'),
  SHOPPING: billCategory('SHOPPING'),
  TRANSPORT: billCategory('TRANSPORT'),
  TRAVEL: billCategory('TRAVEL'),
  UTILITIES: billCategory('UTILITIES'),
};

/** Look a bill's subcategory up by its text form: most bills have none, which is null. */
export const BILL_SUBCATEGORY_VISUALS = {
  INSURANCE: { id: 'INSURANCE', name: t('insurance') },
  LOAN: { id: 'LOAN', name: t('loan') },
  null: { id: null, name: t('none') },
} as const;
