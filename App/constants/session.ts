import type { ValueOf } from './ValueOf';

/** The path that onboarding takes. */
export const OnboardingAuthTypes = {
  Register: 'register',
  SignIn: 'signin',
} as const;
export type OnboardingAuthTypes = ValueOf<typeof OnboardingAuthTypes>;

/** How the member signs in, as events name it; the older ones have their own names. */
export const AUTHENTICATION_PROVIDERS = {
  QUILLHAVEN: 'QUILLHAVEN',
  GOOGLE: 'GOOGLE',
  APPLE: 'APPLE',
} as const;

export const LEGACY_AUTH_TYPES = {
  EMAIL: 'email',
  GOOGLE: 'google',
  APPLE: 'apple',
} as const;

export const APP_LOCK_TYPES = {
  FINGERPRINT: 'Fingerprint',
  FACIAL_RECOGNITION: 'FacialRecognition',
  PASSWORD: 'Password',
  PIN: 'Pin',
} as const;

export const AppLaunchFailureReason = {
  Offline: 'offline',
  PoorConnection: 'poor_connection',
  ServiceError: 'service_error',
  Unknown: 'unknown',
} as const;
export type AppLaunchFailureReason = ValueOf<typeof AppLaunchFailureReason>;
