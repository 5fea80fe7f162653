/*
 * Configures the settings menu and the pages behind it: basic information, password, email, PIN,
 * alerts, biometrics, the design system pages, and the steps that verify a phone number or an
 * email address. Entries are independent of each other; the verification steps are tied together
 * just by the `flow_name` they report. Titles are looked up while the module is evaluated, so `t`
 * must be usable before this group is first read.
 */
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * The menu itself is the one entry without `disableGenericDeepLinkRouting`; the pages behind it
 * all set the flag. `basic_info_flow` is repeated in the three verification steps, so rename it in
 * all of them together or their impressions split into two flows. `EnterMobileNumber` sends the
 * flow name without an `entity_name`. The design system routes lack the `settings/` prefix, so
 * that prefix is no test for membership of this group.
 */
export const Settings = freezeScreenConfigs({
  Settings: { componentName: 'SettingsScreen', route: 'settings', topBar: { title: t('settings') } },
  BasicInfo: {
    componentName: 'BasicInfoSettingsScreen',
    route: 'settings/basic-info',
    topBar: { title: t('basicInfo') },
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  Password: {
    componentName: 'PasswordScreen',
    route: 'settings/password',
    topBar: { title: t('password') },
    disableGenericDeepLinkRouting: true,
  },
  UpdateEmail: {
    componentName: 'UpdateEmailScreen',
    route: 'settings/update-email',
    topBar: { title: t('emailAddress') },
    disableGenericDeepLinkRouting: true,
  },
  UpdateEmailError: {
    componentName: 'UpdateEmailErrorScreen',
    route: 'settings/update-email-error',
    topBar: { title: t('emailAddress') },
    disableGenericDeepLinkRouting: true,
  },
  Pin: {
    componentName: 'PinScreen',
    route: 'settings/pin',
    topBar: { title: t('pinSettingsTitle') },
    disableGenericDeepLinkRouting: true,
  },
  NotificationSettings: {
    componentName: 'NotificationSettingsScreen',
    route: 'settings/notifications',
    topBar: { title: t('alerts') },
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  Biometric: {
    componentName: 'BiometricSettingsScreen',
    route: 'settings/biometric',
    disableGenericDeepLinkRouting: true,
  },
  QuillhavenDesignSystem: {
    componentName: 'QuillhavenDesignSystemScreen',
    route: 'quillhaven-design-system',
    topBar: { title: t('settingsQuillhavenDesignSystem') },
    disableGenericDeepLinkRouting: true,
  },
  QuillhavenDesignSystemCategory: {
    componentName: 'QuillhavenDesignSystemCategoryScreen',
    route: 'quillhaven-design-system-category',
    disableGenericDeepLinkRouting: true,
  },
  QuillhavenDesignSystemComponent: {
    componentName: 'QuillhavenDesignSystemComponentScreen',
    route: 'quillhaven-design-system-component',
    disableGenericDeepLinkRouting: true,
  },
  EnterMobileNumber: {
    componentName: 'SettingsSendSMSVerificationScreen',
    route: 'settings/send-sms-verification',
    pageImpressionConfig: { payloadFields: { flow_name: 'basic_info_flow' } },
    disableGenericDeepLinkRouting: true,
  },
  VerifySMSCode: {
    componentName: 'VerifySMSCodeScreen',
    route: 'settings/verify-sms-code',
    pageImpressionConfig: { payloadFields: { entity_name: 'sms_code_verification', flow_name: 'basic_info_flow' } },
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  WaitForEmailVerification: {
    componentName: 'SettingsWaitForEmailVerificationScreen',
    route: 'settings/wait-for-email-verification',
    pageImpressionConfig: { payloadFields: { entity_name: 'email_verification_sent', flow_name: 'basic_info_flow' } },
    disableGenericDeepLinkRouting: true,
  },
});
