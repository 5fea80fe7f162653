import { getFinancialAccountCategoryType, getFinancialAccountSubcategoryType } from 'net-worth-cache';

/** What an impression says about the kind of an account. */
export const getCategoryAttributes = (account: Parameters<typeof getFinancialAccountCategoryType>[0]) => ({
  account_category: getFinancialAccountCategoryType(account)?.toLowerCase(),
  account_subcategory: getFinancialAccountSubcategoryType(account)?.toLowerCase(),
});
