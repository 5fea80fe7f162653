export { MerchantDetailsScreen } from './merchant/MerchantDetailsScreen';
export { SpendingByMonthsScreen } from './months/SpendingByMonthsScreen';
export { NetSavingsBarGraphScreen } from './netSavings/NetSavingsBarGraphScreen';
export { EnterEstimatedIncomeScreen } from './public/EnterEstimatedIncomeScreen';
export { TopSpendingScreen } from './top/TopSpendingScreen';
