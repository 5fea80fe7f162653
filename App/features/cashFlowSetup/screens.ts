export { CashFlowOnboardingLinkAccountsSwitchboardScreen } from './accounts/CashFlowOnboardingLinkAccountsSwitchboardScreen';
export { CashFlowOnboardingLoadTransactionsScreen } from './accounts/CashFlowOnboardingLoadTransactionsScreen';
export { CashFlowOnboardingAddBillsScreen } from './steps/CashFlowOnboardingAddBillsScreen';
export { CashFlowOnboardingConfirmationScreen } from './steps/CashFlowOnboardingConfirmationScreen';
export { CashFlowOnboardingEstimatedIncomeScreen } from './steps/CashFlowOnboardingEstimatedIncomeScreen';
