import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Yodlee = freezeScreenConfigs({
  SpendingSelection: {
    componentName: 'SpendingSelectionScreen',
    route: 'yodlee/spending-selection',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  PreTaxAmount: {
    componentName: 'PreTaxAmountScreen',
    route: 'yodlee/pretax-income',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  EmptyStateCTA: {
    componentName: 'YodleeCTAScreen',
    route: 'yodlee/empty-state-cta',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Error: {
    componentName: 'YodleeErrorScreen',
    route: 'yodlee/error',
    pageImpressionConfig: { payloadFields: { entity_name: 'yodlee_account_error_details' } },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Login: {
    componentName: 'YodleeLoginScreen',
    route: 'yodlee/login',
    pageImpressionConfig: { payloadFields: { entity_name: 'yodlee_account_enter_credentials' } },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Mfa: {
    componentName: 'YodleeMFAScreen',
    route: 'yodlee/mfa',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Success: {
    componentName: 'YodleeSuccessScreen',
    route: 'yodlee/success',
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.ONBOARDING.SUCCESS.VIEWED_PAGE },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
    backAction: 'custom',
  },
});
