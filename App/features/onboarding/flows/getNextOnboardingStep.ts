/*
 * Works out the next onboarding step from the current one and a set of facts, without side
 * effects. The switch handles what is special to a step; two helpers handle what follows a sign-in
 * and what is still due at the end. The prompts are kept from repeating by the history alone.
 */
import { OnboardingAuthTypes } from '@/constants/session';

/** What decides where the way to the main tabs goes on. */
export interface OnboardingFacts {
  /**
   * Every fact may be missing, which counts as false or not yet chosen.
   */
  authType?: OnboardingAuthTypes;
  hasSignedIn?: boolean;
  /** Names of the steps so far. */
  history?: readonly string[];

  isOnboardingCompleted?: boolean;
  isSecurityQuestionCompleted?: boolean;
  shouldShowBiometricPrompt?: boolean;
  shouldShowPushNotificationPrompt?: boolean;
  shouldShowFeatureDiscoveryPrompt?: boolean;

  skippedRegistrationOnboarding?: boolean;
  hasAccountLinked?: boolean;
  skippedAccountLinking?: boolean;
  /** What the member who got no credit score chose to do next. */
  choiceWithoutScore?: { skippedAccountLinking?: boolean; shouldSkipAccountLinkingIntro?: boolean };
}

/** The step after this one. */
export const getNextOnboardingStep = (step: string, facts: OnboardingFacts) => {
  switch (step) {
    case 'INITIALIZED':
      return facts.authType === OnboardingAuthTypes.SignIn ? getAfterAuthOnboardingState(facts) : 'PRESENTATION';
    case 'PRESENTATION':
      // Comes before `authType`, which still holds the earlier choice: a signed-in member who
      // chose to register goes on to the steps and not back to the form.
      if (facts.hasSignedIn) return getAfterAuthOnboardingState(facts);
      if (facts.authType === OnboardingAuthTypes.SignIn) return 'SIGN_IN';
      return facts.authType === OnboardingAuthTypes.Register ? 'REGISTER' : 'PRESENTATION';
    case 'SIGN_IN':
    case 'REGISTER':
      return getAfterAuthOnboardingState(facts);
    case 'SECURITY_QUESTION':
      return isBiometricPrimingDue(facts) ? 'BIOMETRIC_PRIMING' : 'VALUE_PROP_INTRO';
    case 'BIOMETRIC_PRIMING':
      // Members who are through get here from the final prompts and return to them. For others the
      // introduction comes next.
      return facts.isOnboardingCompleted ? getFinalOnboardingState(facts) : 'VALUE_PROP_INTRO';
    case 'VALUE_PROP_INTRO':
      return facts.skippedRegistrationOnboarding ? getFinalOnboardingState(facts) : 'TU_ACTIVATION';
    case 'TU_ACTIVATION':
      return 'CHECKING_ACCOUNT_LINKING_ACTIVATION';
    case 'CHECKING_ACCOUNT_LINKING_ACTIVATION':
      // Either an account is linked already, or the member declined it during activation; both
      // skip linking.
      if (facts.hasAccountLinked || facts.choiceWithoutScore?.skippedAccountLinking)
        return getFinalOnboardingState(facts);
      return facts.choiceWithoutScore?.shouldSkipAccountLinkingIntro ? 'ACCOUNT_LINKING' : 'ACCOUNT_LINKING_INTRO';
    case 'ACCOUNT_LINKING_INTRO':
      return facts.skippedAccountLinking ? getFinalOnboardingState(facts) : 'ACCOUNT_LINKING';
    default:
      // Reached from `ACCOUNT_LINKING` and the final prompts, and also with a name that the switch
      // does not know.
      return getFinalOnboardingState(facts);
  }
};

const getAfterAuthOnboardingState = (facts: OnboardingFacts) => {
  if (facts.isOnboardingCompleted) return getFinalOnboardingState(facts);
  if (!facts.isSecurityQuestionCompleted) return 'SECURITY_QUESTION';
  // Someone who stopped after the security question goes to activation if no biometric prompt is
  // due; otherwise the introduction follows that prompt.
  return isBiometricPrimingDue(facts) ? 'BIOMETRIC_PRIMING' : 'TU_ACTIVATION';
};

/** What is due for everybody, also for members who have seen all the rest. */
const getFinalOnboardingState = (facts: OnboardingFacts) => {
  // Only for members who are through, as the others are asked earlier, after the security question
  // or the sign-in.
  if (facts.isOnboardingCompleted && isBiometricPrimingDue(facts)) return 'BIOMETRIC_PRIMING';
  // The order of these lines is the order of the prompts. With both due, push notifications come
  // first, and feature discovery follows once they are in the history.
  if (facts.shouldShowPushNotificationPrompt && isNew('PUSH_NOTIFICATIONS', facts)) return 'PUSH_NOTIFICATIONS';
  if (facts.shouldShowFeatureDiscoveryPrompt && isNew('FEATURE_DISCOVERY', facts)) return 'FEATURE_DISCOVERY';
  return 'COMPLETE';
};

const isBiometricPrimingDue = (facts: OnboardingFacts) =>
  facts.shouldShowBiometricPrompt && isNew('BIOMETRIC_PRIMING', facts);

/**
 * The history has to include the step being left. Without it, `PUSH_NOTIFICATIONS` would lead to
 * itself for as long as its prompt is wanted.
 */
const isNew = (step: string, { history = [] }: OnboardingFacts) => !history.includes(step);
