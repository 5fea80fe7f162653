/** How long a request may run. */
export const REQUEST_TIMEOUT_MS = 10_000;
/** After the first attempt. */
export const REQUEST_MAX_RETRIES = 3;
/** Each further retry waits longer than the one before. */
export const REQUEST_RETRY_INITIAL_DELAY_MS = 300;

/** The set of transaction categories that the app asks for. */
export const TRANSACTION_CATEGORY_VERSION = 2;

export const OFFER_STATUS = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;

/** The types of the actions after which a member has just signed in or signed up. */
export const ONBOARDING_SIGN_IN_ACTIONS = [
  'SUCCESS_signin',
  'SUCCESS_register',
  'SUCCESS_authenticateWithGoogle',
  'SUCCESS_authenticateWithApple',
  'SUCCESS_signinWithRefreshToken',
] as const;
