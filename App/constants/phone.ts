/**
 * Names app states and memory warning severities, and gives the API level for a range of Android
 * releases.
 */
export const QH_APP_STATES = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const;

export const MEMORY_WARNING_SEVERITY = {
  INFO: 'info',
  CRITICAL: 'critical',
} as const;

/** API levels by Android release. */
export const ANDROID_SDK_VERSIONS = {
  '4.1': 16,
  '4.2': 17,
  '4.3': 18,
  '4.4': 19,
  '5.0': 21,
  '5.1': 22,
  '6.0': 23,
  '7.0': 24,
  '7.1': 25,
} as const;
