import {
  authenticateWithApple,
  authenticateWithGoogle,
  register,
  signin,
  signinWithRefreshToken,
} from 'auth-tools/actions';

/** After any of these a member has just signed in or signed up. */
export const ONBOARDING_SIGN_IN_ACTIONS = [
  signin.success,
  register.success,
  authenticateWithGoogle.success,
  authenticateWithApple.success,
  signinWithRefreshToken.success,
] as const;
