export { FDPAccountDetailsScreen as AccountDetailsScreen } from './details/FDPAccountDetailsScreen';
export { SelfReportedFinancialAccountDetailsScreen } from './details/SelfReportedFinancialAccountDetailsScreen';
export { AddFinancialAccountConfirmationScreen } from './form/AddFinancialAccountConfirmationScreen';
export { UpdateFinancialAccountScreen } from './form/UpdateFinancialAccountScreen';
export { FinancialAccountCategorySelectionScreen } from './selection/FinancialAccountCategorySelectionScreen';
export { FinancialAccountSubcategorySelectionScreen } from './selection/FinancialAccountSubcategorySelectionScreen';
export { FinancialAccountWalletCardSelectionScreen } from './selection/FinancialAccountWalletCardSelectionScreen';
