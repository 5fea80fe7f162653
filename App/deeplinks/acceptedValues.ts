import { TransactionCategories, TransactionCategoriesV2 } from 'auth-tools/linkedAccounts';

const legacyCategories = Object.values(TransactionCategories);
const categories = Object.values(TransactionCategoriesV2);

/** Old links name categories of either generation, in either case. */
export const ALL_POSSIBLE_TRANSACTION_CATEGORIES = [
  ...new Set<string>([
    ...legacyCategories,
    ...legacyCategories.map((category) => category.toUpperCase()),
    ...categories,
    ...categories.map((category) => category.toLowerCase()),
  ]),
];
