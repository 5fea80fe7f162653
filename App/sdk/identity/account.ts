import { type CallOptions, listOf, path, type RestResource, type ServerRequest } from '../http';

interface Goal {
  id?: string;
  goal_type: string;
}

interface GoalCall {
  goal: Goal;
  serverRequest?: ServerRequest;
}

/** Upkeep of an account that exists: password, e-mail, phone, second factor, subscriptions, terms, goals. */
export const accountCalls = (v1: RestResource, v2: RestResource) => ({
  getSecurityQuestions: (from?: ServerRequest) => v1.get('security_questions', {}, from, { read: listOf<string>() }),
  setSecurityChallenge: (question: string, answer: string, from?: ServerRequest) =>
    v1.post('set_security_challenge', { question, answer }, from),
  lookupSecurityChallenge: (password_reset_token: string, from?: ServerRequest) =>
    v1.post('lookup_security_challenge', { password_reset_token }, from),

  requestOtpSecret: (password: string, from?: ServerRequest) => v1.post('otp_secret', { password }, from),
  deactivateOtp: (otp_code: string, from?: ServerRequest) => v1.delete('otp_secret', { otp_code }, from),
  verifyOtpCode: (otp_code: string, from?: ServerRequest) => v1.post('verify_otp_code', { otp_code }, from),
  generateOtpBackupCodes: (otp_code: string, from?: ServerRequest) =>
    v1.post('regenerate_otp_backup_codes', { otp_code }, from),

  updateEmail: (password: string, new_email: string, from?: ServerRequest, options?: CallOptions) =>
    v1.post('update_email', { password, new_email }, from, options),
  resendVerificationEmail: (email_verification_url_key: string, from?: ServerRequest) =>
    v1.post('resend_verification_email', { email_verification_url_key }, from),
  verify: (email_verification_token: string, from?: ServerRequest) =>
    v1.post('verify', { email_verification_token }, from),

  updatePassword: (old_password: string, new_password: string, from?: ServerRequest) =>
    v1.post('update_password', { old_password, new_password }, from),
  createPassword: (password: string, from?: ServerRequest) => v1.post('create_password', { password }, from),
  sendPasswordResetEmail: (email: string, reset_password_url_key: string, from?: ServerRequest) =>
    v1.post('send_password_reset_email', { email, reset_password_url_key }, from),
  resetPassword: (password_reset_token: string, password: string, challenge_answer?: string, from?: ServerRequest) =>
    v1.post('reset_password', { password_reset_token, password, challenge_answer }, from),

  sendSmsVerification: (phone_number: string, from?: ServerRequest) =>
    v1.post('send_sms_verification', { phone_number }, from),
  /** For a number that was verified before. */
  sendSmsReverification: (phone_number: string, from?: ServerRequest) =>
    v1.post('send_sms_verification', { phone_number, allow_reverification: true }, from),
  verifySmsCode: (sms_verification_code: string, from?: ServerRequest) =>
    v1.post('verify_sms_code', { sms_verification_code }, from),
  verifyGoogleRecaptcha: (recaptcha_value: string, from?: ServerRequest) =>
    v1.post('verify_google_recaptcha', { recaptcha_value }, from),

  unsubscribe: (unsubscribe_token: string, subscription_profile_field: string, from?: ServerRequest) =>
    v1.post('unsubscribe', { unsubscribe_token, subscription_profile_field }, from),
  unsubscribeV2: (unsubscribe_token: string, subscription_profile_field: string, from?: ServerRequest) =>
    v2.post('unsubscribe', { unsubscribe_token, subscription_profile_field }, from),
  updateSubscription: (subscription_profile: object, update_subscription_token: string, from?: ServerRequest) =>
    v1.put('update_subscription', { subscription_profile, update_subscription_token }, from),
  updateSubscriptionV2: (subscription_profile: object, update_subscription_token: string, from?: ServerRequest) =>
    v2.put('update_subscription', { subscription_profile, update_subscription_token }, from),

  migrateVerificationRecords: (new_cookie_id: string, from?: ServerRequest) =>
    v1.post('migrate_verification_records', { new_cookie_id }, from),
  acknowledgeTOS: (type: string, source: string, version: string, from?: ServerRequest) =>
    v1.post('tos/acknowledge', { type, source, version }, from),
  setAppLockEnabled: (app_lock_enabled: boolean, from?: ServerRequest) =>
    v1.post('identities/me/app_lock', { app_lock_enabled }, from),

  deactivate: (from?: ServerRequest) => v1.post('deactivate', {}, from),
  deactivateViaToken: (deactivate_token: string, from?: ServerRequest) =>
    v1.post('deactivate_via_token', { deactivate_token }, from),

  setGoal: ({ goal, serverRequest }: GoalCall) => v1.post(path`goals/${goal.goal_type}`, goal, serverRequest),
  configureGoal: ({ goal, serverRequest }: GoalCall) => v1.put(path`goals/${goal.goal_type}`, goal, serverRequest),
  deleteGoal: ({ goal, serverRequest }: GoalCall) => v1.delete(path`goals/${goal.id}`, {}, serverRequest),

  Admin: {
    deactivateIdentity: (identityId: string, from?: ServerRequest) =>
      v1.delete(path`identities/${identityId}`, {}, from),
  },
});
