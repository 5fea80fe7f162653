/*
 * Gives an account's category and subcategory in lower case for analytics; one that isn't known
 * stays undefined.
 */
import { getFinancialAccountCategoryType, getFinancialAccountSubcategoryType } from 'net-worth-cache';
import type { ListedAccount } from '../public/accountGroups';

export const getCategoryAttributes = (account: ListedAccount) => ({
  account_category: getFinancialAccountCategoryType(account)?.toLowerCase(),
  account_subcategory: getFinancialAccountSubcategoryType(account)?.toLowerCase(),
});
