import type { ScreenComponent } from 'shell/navigation';
import { PresentationScreen } from '@/features/onboarding/PresentationScreen';
import { lazyScreens } from './lazyScreens';

const load = () => import('@/features/screens');

/** Holds the place of every screen that is still to come. */
export const { UnbuiltScreen } = lazyScreens(load, ['UnbuiltScreen']);

/**
 * Every screen that is built, by the name that its config gives. What a visitor sees first comes with the start itself.
 * All others are a script of their own, of which each screen runs its part when it is first shown.
 */
export const screens: Readonly<Record<string, ScreenComponent>> = {
  PresentationScreen,
  ...lazyScreens(load, [
    // Joining and signing in
    'BiometricPrimingScreen',
    'SecurityQuestionScreen',
    'ForgotPasswordScreen',
    'RequirePasswordScreen',
    'PreTaxAmountScreen',
    'SpendingSelectionScreen',
    'TestAccountsScreen',
    'SSODisclaimerScreen',
    'AppleIDConflictScreen',
    'MustSetPasswordScreen',
    'FeatureDiscoveryScreen',
    'UpdateVersionScreen',
    'AppLoadingScreen',
    'ValuePropIntroScreen',
    'AccountLinkingIntroScreen',
    'LogInScreen',
    'SignUpScreen',
    // Settings
    'BasicInfoSettingsScreen',
    'BiometricSettingsScreen',
    'NotificationSettingsScreen',
    'PasswordScreen',
    'PinScreen',
    'SettingsScreen',
    // Shared
    'EmptyScreen',
    'FetchingScreen',
    'GlobalLoaderScreen',
    'MoreScreen',
    'PushPermissionScreen',
    'SupportScreen',
    'TermsOfServiceScreen',
    'WebViewScreen',
  ]),
};
