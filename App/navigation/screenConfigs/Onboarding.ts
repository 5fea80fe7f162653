/*
 * Configures the screens around signing in and signing up: the presentation, login, registration,
 * password and security steps, permission prompts and introductions, along with the loading and
 * update screens. The order of the entries does not set the order in which a user meets them; each
 * is looked up on its own. `SEARCH_ORDER` puts this group first, so a lookup for one of these
 * screens ends before another group is read. For the same reason, a route or component name
 * repeated in a later group would resolve to the entry here.
 */
import { logo } from '@/Images/illustrations';
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * Every entry sets `disableGenericDeepLinkRouting`, a rule to keep when adding one. Impression
 * names use `entityName` directly, unlike the groups that put `entity_name` inside
 * `payloadFields`, so entries can't be moved between groups unchanged. No entry states a feature;
 * where the resolved config has none, `getFeatureOfScreen` answers `shared`. Keys, components and
 * routes may differ: `VerifyPassword` shows `RequirePasswordScreen` at
 * `onboarding/auth-verify-password`. Search by the value you hold, not by the key. Several steps
 * hide the back button without adding another, so their components must provide the way on.
 */
export const Onboarding = freezeScreenConfigs({
  Presentation: {
    componentName: 'PresentationScreen',
    route: 'onboarding/presentation',
    topBar: { hidden: true },
    pageImpressionConfig: { entityName: 'member_value_props' },
    disableGenericDeepLinkRouting: true,
    drawUnderSystemStatusBar: true,
  },
  SignIn: {
    componentName: 'LogInScreen',
    route: 'onboarding/sign-in',
    topBar: { title: t('signIn'), titleImage: logo },
    pageImpressionConfig: { entityName: 'login_your_account' },
    disableGenericDeepLinkRouting: true,
  },
  ForgotPassword: {
    componentName: 'ForgotPasswordScreen',
    route: 'onboarding/forgot-password',
    topBar: { title: t('forgotPasswordModalTitle'), rightButton: Buttons.closeButton },
    pageImpressionConfig: { entityName: 'onboarding_forgot_password' },
    disableGenericDeepLinkRouting: true,
  },
  AppleIDConflict: {
    componentName: 'AppleIDConflictScreen',
    route: 'onboarding/apple-id-conflict',
    disableGenericDeepLinkRouting: true,
  },
  MustSetPassword: {
    componentName: 'MustSetPasswordScreen',
    route: 'onboarding/must-set-password',
    disableGenericDeepLinkRouting: true,
  },
  VerifyPassword: {
    componentName: 'RequirePasswordScreen',
    route: 'onboarding/auth-verify-password',
    disableGenericDeepLinkRouting: true,
  },
  Register: {
    componentName: 'SignUpScreen',
    route: 'onboarding/register',
    topBar: { title: t('signUpTitle'), titleImage: logo },
    pageImpressionConfig: { entityName: 'create_your_account' },
    disableGenericDeepLinkRouting: true,
  },
  SecurityQuestion: {
    componentName: 'SecurityQuestionScreen',
    route: 'onboarding/choose-security-question',
    topBar: { hideBackButton: true },
    pageImpressionConfig: { entityName: 'member_onboarding_security_question_prompt' },
    disableGenericDeepLinkRouting: true,
  },
  BiometricPriming: {
    componentName: 'BiometricPrimingScreen',
    route: 'onboarding/biometric-verification',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
  },
  PushNotifications: {
    componentName: 'PushPermissionScreen',
    route: 'onboarding/push-notifications',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
  },
  TestAccounts: {
    componentName: 'TestAccountsScreen',
    route: 'onboarding/test-accounts',
    topBar: { title: t('testAccountTitle') },
    disableGenericDeepLinkRouting: true,
  },
  SSODisclaimer: {
    componentName: 'SSODisclaimerScreen',
    route: 'onboarding/sso-disclaimer',
    disableGenericDeepLinkRouting: true,
  },
  FeatureDiscovery: {
    componentName: 'FeatureDiscoveryScreen',
    route: 'onboarding/feature-discovery',
    topBar: { hideBackButton: true, rightButton: Buttons.closeButton },
    disableGenericDeepLinkRouting: true,
  },
  UpdateVersion: {
    componentName: 'UpdateVersionScreen',
    route: 'update-version',
    topBar: { hidden: true },
    disableGenericDeepLinkRouting: true,
  },
  AppLoading: {
    componentName: 'AppLoadingScreen',
    route: 'apploading',
    topBar: { hidden: true },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  ValuePropIntro: {
    componentName: 'ValuePropIntroScreen',
    route: 'onboarding/value-prop-intro',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
    drawUnderBottomBar: true,
  },
  AccountLinkingIntro: {
    componentName: 'AccountLinkingIntroScreen',
    route: 'onboarding/account-linking-intro',
    topBar: { hideBackButton: true },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
  },
});
