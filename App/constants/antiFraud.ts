/** The type of a refusal by the anti-fraud check. */
export const ANTI_FRAUD_ERROR_TYPE = 'AntiFraudError';

/** The requests that the anti-fraud check judges. */
export const ANTI_FRAUD_ASKS = {
  CHANGE_SECURITY_QUESTION: 'CHANGE_SECURITY_QUESTION',
  LINK_TU: 'LINK_TU',
  LOGIN: 'LOGIN',
  PROVIDER_LOGIN: 'PROVIDER_LOGIN',
  RECEIVE_RESET_PASSWORD: 'RECEIVE_RESET_PASSWORD',
  REGISTER: 'REGISTER',
  RESET_PASSWORD: 'RESET_PASSWORD',
  UPDATE_EMAIL: 'UPDATE_EMAIL',
  VERIFY_PHONE_NUMBER: 'VERIFY_PHONE_NUMBER',
} as const;

export const ANTI_FRAUD_DECISIONS = {
  PERMIT: 'PERMIT',
  DENY: 'DENY',
  REQUIRES_PHONE_VERIFICATION: 'REQUIRES_PHONE_VERIFICATION',
} as const;

/** The request actions whose decision a developer can force, each with its ask. */
export const ANTI_FRAUD_REQUEST_ACTION_ASKS = { updateEmail: ANTI_FRAUD_ASKS.UPDATE_EMAIL } as const;
