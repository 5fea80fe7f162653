import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { DesignTokens } from '@/components/theme/designTokens';
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';
import { getPageState } from './getPageState';

export const CashFlow = freezeScreenConfigs({
  CashFlow: {
    componentName: 'CashFlowScreen',
    route: 'cash-flow',
    topBar: { title: t('cashFlow') },
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: {
      amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_FLOW.VIEWED_PAGE,
      getAmplitudeEventDetails: (state) => ({ pageState: getPageState(state) }),
    },
    drawUnderTopBar: true,
    cancelDefaultBackPress: true,
  },
  CashFlowHistory: {
    componentName: 'CashFlowHistoryScreen',
    route: 'cash-flow/history',
    topBar: { title: t('monthlySavings') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  OnboardingAddBills: {
    componentName: 'CashFlowOnboardingAddBillsScreen',
    route: 'cash-flow/onboarding-add-bills',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
    cancelDefaultBackPress: true,
  },
  OnboardingEstimatedIncome: {
    componentName: 'CashFlowOnboardingEstimatedIncomeScreen',
    route: 'cash-flow/onboarding-estimated-income',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  OnboardingConfirmation: {
    componentName: 'CashFlowOnboardingConfirmationScreen',
    route: 'cash-flow/onboarding-confirmation',
    topBar: { hidden: true },
    disableGenericDeepLinkRouting: true,
    nativeBackgroundColor: DesignTokens.colors.green,
  },
  OnboardingLinkAccountSwitchboard: {
    componentName: 'CashFlowOnboardingLinkAccountsSwitchboardScreen',
    route: 'cash-flow/onboarding-link-accounts-switchboard',
    disableGenericDeepLinkRouting: true,
  },
  OnboardingLoadTransactions: {
    componentName: 'CashFlowOnboardingLoadTransactionsScreen',
    route: 'cash-flow/load-transactions',
    topBar: { hidden: true },
    disableGenericDeepLinkRouting: true,
  },
});
