/*
 * Finds the member's subcategory for an account from the platform's codes; the other two functions
 * build on that search to give the whole row or just its category. All three give undefined when
 * no row fits.
 */
import { UserFinancialAccountSubcategory } from './accountCategories';
import { UserSubcategoryToFdpMapping } from './UserSubcategoryToFdpMapping';

/**
 * A null or missing code equals none in the table, so such an account has no subcategory.
 */
interface FdpAccount {
  type?: string | null;
  subtype?: string | null;
  subtypeDetails?: string | null;
}

/** Nothing unless all three codes of the account fit one subcategory. */
export const getFinancialAccountSubcategoryType = ({ type, subtype, subtypeDetails }: FdpAccount) =>
  Object.values(UserFinancialAccountSubcategory).find((subcategory) => {
    const row = UserSubcategoryToFdpMapping[subcategory];
    return row.type === type && row.subtype === subtype && row.subtypeDetails.some((one) => one === subtypeDetails);
  });

export const getFinancialAccountSubcategoryFdpMapping = (account: FdpAccount) => {
  const subcategory = getFinancialAccountSubcategoryType(account);
  return subcategory && UserSubcategoryToFdpMapping[subcategory];
};

export const getFinancialAccountCategoryType = (account: FdpAccount) =>
  getFinancialAccountSubcategoryFdpMapping(account)?.category;
