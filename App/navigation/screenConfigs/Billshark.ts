import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Billshark = freezeScreenConfigs({
  ExpectedSavings: {
    componentName: 'BillsharkExpectedSavingsScreen',
    route: 'billshark/expected-savings',
    pageImpressionConfig: { manualPageImpressions: true },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  HowItWorks: {
    componentName: 'BillsharkHowItWorksScreen',
    route: 'billshark/how-it-works',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  BillInfo: {
    componentName: 'BillsharkBillInfoScreen',
    route: 'billshark/bill-info',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Confirmation: {
    componentName: 'BillsharkConfirmationScreen',
    route: 'billshark/confirmation',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  BillStatus: {
    componentName: 'BillsharkStatusScreen',
    route: 'billshark/status',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
});
