import { platformName } from 'shell/platform';
import { compareVersionStrings, getAppVersion } from './versions';

/** The part of a cached flag that decides whether it is on. */
export interface FlagRecord {
  /** The server's switch. */
  value?: boolean | null;
  /** The feature's own data, and under `version_config` the versions that may have it. */
  extraData?: unknown;
  /** Set by testers on this device. */
  overrideValue?: boolean | null;
}

interface VersionRule {
  min_supported_version?: string;
  /** By exact app version. */
  overrides_by_version?: Record<string, { value?: boolean; only_platform?: string } | undefined>;
}

const readVersionRule = (flag?: FlagRecord | null) =>
  (flag?.extraData as { version_config?: VersionRule | null } | null | undefined)?.version_config;

export const getFeatureFlagOverrideValue = (flag?: FlagRecord | null) => flag?.overrideValue ?? null;

export const getFeatureFlagValue = (flag?: FlagRecord | null) => flag?.value;

/** What the flag's version rule says of this build; null when it says nothing. */
export const isFlagEnabledDisabledByVersion = (flag?: FlagRecord | null): boolean | null => {
  const rule = readVersionRule(flag);
  const entry = rule?.overrides_by_version?.[getAppVersion()];
  if (entry && (!entry.only_platform || entry.only_platform === platformName)) return entry.value ?? null;
  if (!rule?.min_supported_version) return null;
  return compareVersionStrings(getAppVersion(), rule.min_supported_version) !== -1;
};

/** Whether a flag is on for this build: testers' override first, then the server's switch, then its version rule. */
export const isFeatureFlagEnabled = (flag?: FlagRecord | null, defaultValue = false): boolean => {
  if (!flag) return defaultValue;
  return flag.overrideValue ?? (flag.value === true && (isFlagEnabledDisabledByVersion(flag) ?? true));
};
