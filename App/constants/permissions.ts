/** What the app asks the member to allow. */
export const PERMISSIONS = {
  PUSH_NOTIFICATIONS: 'push-notifications',
  BIOMETRIC_VERIFICATION: 'biometric-verification',
} as const;

export const PUSH_PERMISSION_STATUS = {
  UNKNOWN: 'unknown',
  ENABLED: 'enabled',
  DISABLED: 'disabled',
} as const;

export const PUSH_FEATURE_STATUS = {
  ENABLED: 'enabled',
  DISABLED: 'disabled',
} as const;

/** Why the app can't know where the member is. */
export const LOCATION_DISABLED_TYPE = {
  DEVICE_WIDE: 'DeviceWide',
  APP_SPECIFIC: 'AppSpecific',
} as const;
