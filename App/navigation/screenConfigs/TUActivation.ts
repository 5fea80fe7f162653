/*
 * Describes the screens that ask for a member's identity details, lead through a credit check and
 * show how it ended. Every route begins with `tu-activation/`, and every screen opts out of
 * generic deep link routing. Nothing here sets the order of the steps: the order of the keys has
 * no effect, and whatever code opens the screens decides which comes next. The background colour
 * is exported beside them so that a screen's content can use the same value as its config.
 */
import { freezeScreenConfigs } from './freezeScreenConfigs';

/** The loading screen's own content has the same. */
export const CREDIT_CHECK_LOADING_BACKGROUND_COLOR = '#DEEFFF';

/**
 * `CREDIT_CHECK_LOADING_BACKGROUND_COLOR` has to be declared before this object, which reads it
 * while the module loads. The app's default background is white, so `CreditCheckLoading` names its
 * own, and it hides the whole top bar where others only hide the back button. Those that hide the
 * back button also set `drawUnderTopBar`; keep the two together when adding a similar screen. The
 * loading, no-data and final screens each send a different `entity_name`, which keeps their
 * impressions apart.
 */
export const TUActivation = freezeScreenConfigs({
  Birthdate: {
    componentName: 'SelectBirthdateScreen',
    route: 'tu-activation/birthdate',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  EnterAddress: {
    componentName: 'EnterAddressScreen',
    route: 'tu-activation/enter-address',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  ShortSSN: {
    componentName: 'TuShortSsnScreen',
    route: 'tu-activation/short-ssn',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  EnterFullSSN: {
    componentName: 'FullSSNScreen',
    route: 'tu-activation/enter-full-ssn',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  VerifyPreviousAddress: {
    componentName: 'VerifyPreviousAddressScreen',
    route: 'tu-activation/verify-prev-address',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  VerifyAddress: {
    componentName: 'VerifyAddressScreen',
    route: 'tu-activation/verify-address',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  VerificationQuestions: {
    componentName: 'VerificationQuestionsScreen',
    route: 'tu-activation/verification-questions',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  CreditCheckInfo: {
    componentName: 'CreditCheckInfoScreen',
    route: 'tu-activation/credit-check-info',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
  },
  LegalName: {
    componentName: 'LegalNameScreen',
    route: 'tu-activation/legal-name',
    disableGenericDeepLinkRouting: true,
  },
  CreditCheckLoading: {
    componentName: 'CreditCheckLoadingScreen',
    route: 'tu-activation/credit-check-loading',
    topBar: { hidden: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'moment_of_delight_fetching_data' } },
    disableGenericDeepLinkRouting: true,
    drawUnderBottomBar: true,
    nativeBackgroundColor: CREDIT_CHECK_LOADING_BACKGROUND_COLOR,
  },
  TUBlocked: {
    componentName: 'TUBlockedScreen',
    route: 'tu-activation/onboarding-tu-blocked',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
  },
  AdditionalQuestionsInfo: {
    componentName: 'AdditionalQuestionsInfoScreen',
    route: 'tu-activation/additional-questions-info',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
  },
  NoCreditData: {
    componentName: 'NoCreditDataScreen',
    route: 'tu-activation/no-credit-data',
    topBar: { hideBackButton: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'moment_of_delight_no_data' } },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
  },
  MomentOfDelight: {
    componentName: 'MomentOfDelightScreen',
    route: 'tu-activation/moment-of-delight',
    topBar: { hideBackButton: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'moment_of_delight' } },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
  },
});
