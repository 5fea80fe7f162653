/*
 * Checks the choice of the next onboarding step as a table, without a phone or a store: the
 * function depends on nothing but its arguments. Each row names the step being left, the facts and
 * the step expected.
 */
import { OnboardingAuthTypes } from '@/constants/session';
import { getNextOnboardingStep, type OnboardingFacts } from './getNextOnboardingStep';

const { SignIn, Register } = OnboardingAuthTypes;
/**
 * A member who is through already: only the prompts can still hold them up on the way to the tabs.
 */
const OLD: OnboardingFacts = { isOnboardingCompleted: true, isSecurityQuestionCompleted: true };
/**
 * Has answered the security question but not finished, so the way goes on behind that question.
 */
const HALF_WAY: OnboardingFacts = { isSecurityQuestionCompleted: true };
/**
 * Every prompt is wanted. Which of them is due then depends on the `history` in the row.
 */
const ALL_PROMPTS: OnboardingFacts = {
  shouldShowBiometricPrompt: true,
  shouldShowPushNotificationPrompt: true,
  shouldShowFeatureDiscoveryPrompt: true,
};

// Facts that a row leaves out count as false, and a missing `history` as empty. In the last row
// the biometric screen is not in the history, yet `COMPLETE` follows: that late in the flow it is
// due only to members with `isOnboardingCompleted`.
it.each<[from: string, facts: OnboardingFacts, to: string]>([
  // Coming in
  ['INITIALIZED', {}, 'PRESENTATION'],
  ['INITIALIZED', { authType: Register }, 'PRESENTATION'],
  ['INITIALIZED', { authType: SignIn, ...OLD }, 'COMPLETE'],
  ['PRESENTATION', {}, 'PRESENTATION'],
  ['PRESENTATION', { authType: SignIn }, 'SIGN_IN'],
  ['PRESENTATION', { authType: Register }, 'REGISTER'],
  ['PRESENTATION', { authType: Register, hasSignedIn: true }, 'SECURITY_QUESTION'],
  ['REGISTER', ALL_PROMPTS, 'SECURITY_QUESTION'],
  ['SIGN_IN', HALF_WAY, 'TU_ACTIVATION'],
  ['SIGN_IN', { ...HALF_WAY, ...ALL_PROMPTS }, 'BIOMETRIC_PRIMING'],
  // A new member
  ['SECURITY_QUESTION', ALL_PROMPTS, 'BIOMETRIC_PRIMING'],
  ['SECURITY_QUESTION', { ...ALL_PROMPTS, history: ['BIOMETRIC_PRIMING'] }, 'VALUE_PROP_INTRO'],
  ['BIOMETRIC_PRIMING', ALL_PROMPTS, 'VALUE_PROP_INTRO'],
  ['VALUE_PROP_INTRO', {}, 'TU_ACTIVATION'],
  ['VALUE_PROP_INTRO', { ...ALL_PROMPTS, skippedRegistrationOnboarding: true }, 'PUSH_NOTIFICATIONS'],
  // Linking accounts
  ['CHECKING_ACCOUNT_LINKING_ACTIVATION', {}, 'ACCOUNT_LINKING_INTRO'],
  ['CHECKING_ACCOUNT_LINKING_ACTIVATION', { hasAccountLinked: true }, 'COMPLETE'],
  [
    'CHECKING_ACCOUNT_LINKING_ACTIVATION',
    { choiceWithoutScore: { shouldSkipAccountLinkingIntro: true } },
    'ACCOUNT_LINKING',
  ],
  ['CHECKING_ACCOUNT_LINKING_ACTIVATION', { choiceWithoutScore: { skippedAccountLinking: true } }, 'COMPLETE'],
  ['ACCOUNT_LINKING_INTRO', {}, 'ACCOUNT_LINKING'],
  ['ACCOUNT_LINKING_INTRO', { skippedAccountLinking: true }, 'COMPLETE'],
  // What is due for everybody, each once
  ['SIGN_IN', { ...OLD, ...ALL_PROMPTS }, 'BIOMETRIC_PRIMING'],
  ['BIOMETRIC_PRIMING', { ...OLD, ...ALL_PROMPTS, history: ['BIOMETRIC_PRIMING'] }, 'PUSH_NOTIFICATIONS'],
  ['PUSH_NOTIFICATIONS', { ...ALL_PROMPTS, history: ['PUSH_NOTIFICATIONS'] }, 'FEATURE_DISCOVERY'],
  ['FEATURE_DISCOVERY', { ...ALL_PROMPTS, history: ['PUSH_NOTIFICATIONS', 'FEATURE_DISCOVERY'] }, 'COMPLETE'],
])('leads from %s with %j to %s', (from, facts, to) => {
  expect(getNextOnboardingStep(from, facts)).toBe(to);
});
