import { platformName } from 'shell/platform';
import { compareVersionStrings, getAppVersion } from '@/boot/appVersion';

/** The part of a flag that decides whether it is on. */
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

/** What a flag's rule says of this very version on this platform. */
export const findVersionEntry = (flag?: FlagRecord | null) => {
  const entry = readVersionRule(flag)?.overrides_by_version?.[getAppVersion()];
  return entry?.only_platform && entry.only_platform !== platformName ? undefined : entry;
};

/** @public */
export const getFeatureFlagOverrideValue = (flag?: FlagRecord | null) => flag?.overrideValue ?? null;

/** @public */
export const getFeatureFlagValue = (flag?: FlagRecord | null) => flag?.value;

/** What the flag's version rule says of this build; null when it says nothing. @public */
export const isFlagEnabledDisabledByVersion = (flag?: FlagRecord | null): boolean | null => {
  const entry = findVersionEntry(flag);
  if (entry) return entry.value ?? null;
  const lowest = readVersionRule(flag)?.min_supported_version;
  return lowest ? compareVersionStrings(getAppVersion(), lowest) !== -1 : null;
};

/** Whether a flag is on for this build: testers' choice first, then the server's switch, then the version rule. */
export const isFeatureFlagEnabled = (flag?: FlagRecord | null, defaultValue = false): boolean => {
  if (!flag) return defaultValue;
  return flag.overrideValue ?? (flag.value === true && (isFlagEnabledDisabledByVersion(flag) ?? true));
};
