/** What the app remembers that the member has seen or put off. */
export const APP_ACTIVITY_TYPES = {
  DISMISSED_PUSH_NOTIFICATION_PRIMING: 'dismissed-push-notification-priming',
  DISMISSED_BIOMETRIC_VERIFICATION_PRIMING: 'dismissed-biometric-verification-priming',
  DISMISSED_LOCATION_PROMPT: 'dismissed-location-prompt',
  SEEN_UPDATE_PROMPT: 'seen-update-prompt',
  DEPARTED_TO_MERCHANT_SITE: 'departed-to-merchant-site',
  CHECKED_DO_NOT_SHOW_MERCHANT_RETURN_PROMPT: 'checked-do-not-show-merchant-return-prompt',
} as const;

/** Notices about linked institutions; each is kept with the ids of the providers it concerns. */
export const STATUS_ACTIVITY_TYPES = {
  DISMISSED_ACCOUNT_LINKING_ERROR: 'dismissed-account-linking-error',
  DISMISSED_ACCOUNT_LINKING_MFA_REQUIRED: 'dismissed-account-linking-mfa-required',
  SEEN_ACCOUNT_REFRESHING_STATUS: 'seen-account-refreshing-status',
  SEEN_ACCOUNT_SYNCING_STATUS: 'seen-account-linking-status',
  RECENTLY_ACTIVATED_ACCOUNT_LINKING: 'recently-activated-account-linking',
  SEEN_RECENTLY_ACTIVATED_ACCOUNT_LINKING: 'seen-recently-activated-account-linking',
  RECENTLY_DELETED_PROVIDER_ACCOUNT: 'recently-deleted-provider-account',
  SEEN_RECENTLY_DELETED_PROVIDER_ACCOUNT: 'seen-recently-deleted-provider-account',
  RECENTLY_REFRESHED_PROVIDER_ACCOUNT: 'recently-refreshed-provider-account',
  SEEN_RECENTLY_REFRESHED_PROVIDER_ACCOUNT: 'seen-recently-refreshed-provider-account',
} as const;
