/*
 * Describes the screens of the Billshark flow as plain records, which pass through
 * `freezeScreenConfigs`. They share the `billshark/` route prefix, the `bills` feature and the two
 * flags for automation and deep links; what differs is mostly the analytics.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * None has `payloadFields` or an `entityName`, so `PageImpression` falls back to `page_impression`
 * and the component's name in snake case, unless its props say otherwise. Renaming a component
 * therefore changes what analytics receives. `BillStatus` names no legacy event, unlike the other
 * four.
 */
export const Billshark = freezeScreenConfigs({
  ExpectedSavings: {
    feature: 'bills',
    componentName: 'BillsharkExpectedSavingsScreen',
    route: 'billshark/expected-savings',
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.BILLSHARK.EXPECTED_SAVINGS.VIEWED_PAGE },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  HowItWorks: {
    feature: 'bills',
    componentName: 'BillsharkHowItWorksScreen',
    route: 'billshark/how-it-works',
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.BILLSHARK.HOW_IT_WORKS.VIEWED_PAGE },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  BillInfo: {
    feature: 'bills',
    componentName: 'BillsharkBillInfoScreen',
    route: 'billshark/bill-info',
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.BILLSHARK.BILL_INFO.VIEWED_PAGE },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Confirmation: {
    feature: 'bills',
    componentName: 'BillsharkConfirmationScreen',
    route: 'billshark/confirmation',
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.BILLSHARK.CONFIRMATION.VIEWED_PAGE },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  BillStatus: {
    feature: 'bills',
    componentName: 'BillsharkStatusScreen',
    route: 'billshark/status',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
});
