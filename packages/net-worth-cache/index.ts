export { AssetsInvalidationPolicies } from './AssetsInvalidationPolicies';
export { AssetsTypePolicies } from './AssetsTypePolicies';
export {
  FinancialAccountSubtypeDetails,
  UserFinancialAccountCategoryLabel,
  UserFinancialAccountSubcategory,
} from './accountCategories';
export {
  getFinancialAccountCategoryType,
  getFinancialAccountSubcategoryFdpMapping,
  getFinancialAccountSubcategoryType,
} from './getFinancialAccountSubcategoryType';
export { NetWorthAccountsTypePolicies } from './NetWorthAccountsTypePolicies';
export { NetWorthBalancesTypePolicies } from './NetWorthBalancesTypePolicies';
export { NetWorthHistoryGraphTypePolicies } from './NetWorthHistoryGraphTypePolicies';
export { sortNetWorthAccounts, sortRealAssets } from './sortRules';
export { UserSubcategoryToFdpMapping } from './UserSubcategoryToFdpMapping';
