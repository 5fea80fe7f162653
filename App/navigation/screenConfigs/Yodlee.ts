/*
 * Describes the screens for linking an account, from the call to action through login and MFA to
 * success or error, along with two onboarding questions about spending and income. They share the
 * `yodlee/` prefix in their routes, but belong to two different features.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * `feature` decides where the component is looked for, not the name of this record:
 * `PreTaxAmountScreen` has to be among the screens of `onboarding`, `YodleeLoginScreen` among
 * those of `accountLinking`. `Success` alone sets `backAction` and a legacy event, which is sent
 * each time it appears.
 */
export const Yodlee = freezeScreenConfigs({
  SpendingSelection: {
    feature: 'onboarding',
    componentName: 'SpendingSelectionScreen',
    route: 'yodlee/spending-selection',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  PreTaxAmount: {
    feature: 'onboarding',
    componentName: 'PreTaxAmountScreen',
    route: 'yodlee/pretax-income',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  EmptyStateCTA: {
    feature: 'accountLinking',
    componentName: 'YodleeCTAScreen',
    route: 'yodlee/empty-state-cta',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Error: {
    feature: 'accountLinking',
    componentName: 'YodleeErrorScreen',
    route: 'yodlee/error',
    pageImpressionConfig: { payloadFields: { entity_name: 'yodlee_account_error_details' } },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Login: {
    feature: 'accountLinking',
    componentName: 'YodleeLoginScreen',
    route: 'yodlee/login',
    pageImpressionConfig: { payloadFields: { entity_name: 'yodlee_account_enter_credentials' } },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Mfa: {
    feature: 'accountLinking',
    componentName: 'YodleeMFAScreen',
    route: 'yodlee/mfa',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  Success: {
    feature: 'accountLinking',
    componentName: 'YodleeSuccessScreen',
    route: 'yodlee/success',
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.ONBOARDING.SUCCESS.VIEWED_PAGE },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
    backAction: 'custom',
  },
});
