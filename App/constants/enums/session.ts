/*
 * Names the two ways into onboarding and the reasons for a failed launch, each as a constant
 * object with a type of its values.
 */
import type { ValueOf } from './ValueOf';

/** The path that onboarding takes. */
export const OnboardingAuthTypes = {
  Register: 'register',
  SignIn: 'signin',
} as const;
export type OnboardingAuthTypes = ValueOf<typeof OnboardingAuthTypes>;

export const AppLaunchFailureReason = {
  Offline: 'offline',
  PoorConnection: 'poor_connection',
  ServiceError: 'service_error',
  Unknown: 'unknown',
} as const;
export type AppLaunchFailureReason = ValueOf<typeof AppLaunchFailureReason>;
