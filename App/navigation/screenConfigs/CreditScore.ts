/*
 * Describes the screens around the credit score: simulations, history, the factors behind the
 * score with their details, and the full report. `Buttons` comes straight from its own module, not
 * from the folder's index: the index re-exports the screen configs, so importing through it could
 * close a cycle, and the buttons are read here while the module loads. The buttons are put in as
 * the shared records themselves, without a handler.
 */
import { EngageEvents } from '@/constants/engageEvents';
import { ROUTES } from '@/constants/routes';
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * `FactorCommonQuestion` and `FactorCommonQuestions` are two screens whose key, component and
 * route each differ by one `s`, under the same title, so take care which one is meant.
 * `FactorTips` and `TipDetails` share a title as well. Where `hideBackButton` is set, the close
 * button on the right takes the place of the back button. `Report` alone has an `engageEvent`:
 * `findEngageEvent` returns it for the report's route, unless a tab with that same route has an
 * event of its own, which comes first.
 */
export const CreditScore = freezeScreenConfigs({
  CreditSimulations: {
    feature: 'credit',
    componentName: 'CreditSimulationsScreen',
    route: 'creditsimulationsscreen',
    topBar: { title: t('creditSimulationsScreenTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
    useLegacyAutomation: true,
  },
  CreditScoreEmptyStateCTA: {
    feature: 'credit',
    componentName: 'EmptyStateCTAScreen',
    route: 'creditscoreemptystatectascreen',
    topBar: { hideBackButton: true, rightButton: Buttons.closeButton },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  CreditSimulationsFAQ: {
    feature: 'credit',
    componentName: 'CreditSimulationsFAQScreen',
    route: 'creditsimulationsfaqscreen',
    topBar: { title: t('faqs'), hideBackButton: true, rightButton: Buttons.closeButton },
    useLegacyAutomation: true,
  },
  History: {
    feature: 'credit',
    componentName: 'CreditScoreHistoryScreen',
    route: 'credit-score-history',
    topBar: { title: t('creditScoreHistory') },
  },
  FactorAgeAndMixOfAccounts: {
    feature: 'credit',
    componentName: 'AgeAndMixOfAccountsScreen',
    route: 'credit-factors/age-and-mix',
    topBar: { title: t('ageAndMixOfAccountsTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  FactorBalances: {
    feature: 'credit',
    componentName: 'BalancesScreen',
    route: 'credit-factors/balances',
    topBar: { title: t('balancesTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  FactorCommonQuestion: {
    feature: 'credit',
    componentName: 'CreditFactorCommonQuestionScreen',
    route: 'credit-factors/common-question',
    topBar: { title: t('commonQuestions') },
    disableGenericDeepLinkRouting: true,
  },
  FactorCommonQuestions: {
    feature: 'credit',
    componentName: 'CreditFactorCommonQuestionsScreen',
    route: 'credit-factors/common-questions',
    topBar: { title: t('commonQuestions') },
    disableGenericDeepLinkRouting: true,
  },
  FactorCreditUtilization: {
    feature: 'credit',
    componentName: 'CreditUtilizationScreen',
    route: 'credit-factors/utilization',
    topBar: { title: t('creditUtilizationTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  FactorPaymentHistory: {
    feature: 'credit',
    componentName: 'PaymentHistoryScreen',
    route: 'credit-factors/payment-history',
    topBar: { title: t('paymentHistoryTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  FactorRecentInquiries: {
    feature: 'credit',
    componentName: 'RecentInquiriesScreen',
    route: 'credit-factors/inquiries',
    topBar: { title: t('recentInquiriesTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  FactorTips: {
    feature: 'credit',
    componentName: 'CreditFactorTipsScreen',
    route: 'credit-factors/tips',
    topBar: { title: t('creditFactorTipsTitle') },
    disableGenericDeepLinkRouting: true,
  },
  InquiryDetails: {
    feature: 'credit',
    componentName: 'InquiryDetailsScreen',
    route: 'credit-score-inquiry',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  TipDetails: {
    feature: 'credit',
    componentName: 'CreditFactorTipDetailsScreen',
    route: 'credit-score-tip',
    topBar: { title: t('creditFactorTipsTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  TradelineDetails: {
    feature: 'credit',
    componentName: 'TradelineDetailsScreen',
    route: 'credit-score-tradeline',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  Report: {
    feature: 'credit',
    componentName: 'CreditReportScreen',
    route: ROUTES.CREDIT_REPORT.FULL,
    topBar: { title: t('creditReportScreenTitle'), showBorder: true },
    useLegacyAutomation: true,
    engageEvent: EngageEvents.ViewFullCreditReport,
  },
});
