/*
 * Describes the cash flow screen, its history and the steps of its onboarding. The `feature`
 * splits them: `cashFlow` for the first two, `cashFlowSetup` for the onboarding, whose steps also
 * turn generic deep link routing off. Titles are looked up as the module loads, while
 * `getCashFlowViewEventProps` is handed over uncalled, so the event's details are worked out
 * later.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import { freezeScreenConfigs } from './freezeScreenConfigs';
import { getCashFlowViewEventProps } from './getPageState';

/**
 * Go by the `route` when looking for a screen, as keys and routes don't match word for word:
 * `OnboardingLoadTransactions` has `cash-flow/load-transactions`, without the `onboarding-` of its
 * neighbours. `cancelDefaultBackPress` is set on the main screen and on `OnboardingAddBills`, not
 * on the whole flow, so a new step has to ask for it itself.
 */
export const CashFlow = freezeScreenConfigs({
  CashFlow: {
    feature: 'cashFlow',
    componentName: 'CashFlowScreen',
    route: 'cash-flow',
    topBar: { title: t('cashFlow') },
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: {
      amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_FLOW.VIEWED_PAGE,
      getAmplitudeEventDetails: getCashFlowViewEventProps,
    },
    drawUnderTopBar: true,
    cancelDefaultBackPress: true,
  },
  CashFlowHistory: {
    feature: 'cashFlow',
    componentName: 'CashFlowHistoryScreen',
    route: 'cash-flow/history',
    topBar: { title: t('monthlySavings') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  OnboardingAddBills: {
    feature: 'cashFlowSetup',
    componentName: 'CashFlowOnboardingAddBillsScreen',
    route: 'cash-flow/onboarding-add-bills',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
    cancelDefaultBackPress: true,
  },
  OnboardingEstimatedIncome: {
    feature: 'cashFlowSetup',
    componentName: 'CashFlowOnboardingEstimatedIncomeScreen',
    route: 'cash-flow/onboarding-estimated-income',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  OnboardingConfirmation: {
    feature: 'cashFlowSetup',
    componentName: 'CashFlowOnboardingConfirmationScreen',
    route: 'cash-flow/onboarding-confirmation',
    topBar: { hidden: true },
    disableGenericDeepLinkRouting: true,
    nativeBackgroundColor: DesignTokens.colors.green,
  },
  OnboardingLinkAccountSwitchboard: {
    feature: 'cashFlowSetup',
    componentName: 'CashFlowOnboardingLinkAccountsSwitchboardScreen',
    route: 'cash-flow/onboarding-link-accounts-switchboard',
    disableGenericDeepLinkRouting: true,
  },
  OnboardingLoadTransactions: {
    feature: 'cashFlowSetup',
    componentName: 'CashFlowOnboardingLoadTransactionsScreen',
    route: 'cash-flow/load-transactions',
    topBar: { hidden: true },
    disableGenericDeepLinkRouting: true,
  },
});
