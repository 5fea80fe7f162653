import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { APP_VERSION } from '@/constants/environment';

export const getAppVersion = (): string => APP_VERSION;

/** "9.15.0.1234" */
export const getAppBuildVersion = () => `${APP_VERSION}.${QHCore.BUILD_NUMBER}`;

const logger = createNamedLogger('app-version-utils');

/** Major, minor, patch. A part that isn't a number becomes NaN, which counts as equal to everything. */
const parseVersionString = (version: unknown) => {
  if (typeof version !== 'string' || !version) {
    logger.error('parseVersionString: invalid version string (must be a non-empty string)', version);
    return undefined;
  }
  const parts = version.split('.').map(Number);
  if (parts.length < 2 || parts.length > 3) {
    logger.error('parseVersionString: invalid version string (must have either two or three parts)', version);
    return undefined;
  }
  const [major, minor, patch = 0] = parts;
  return [major, minor, patch];
};

/** 1 when `a` is higher, -1 when it is lower, 0 when both are equal, null when one of them is no version. */
export const compareVersionStrings = (a: unknown, b: unknown): 1 | 0 | -1 | null => {
  const [left, right] = [parseVersionString(a), parseVersionString(b)];
  if (!left || !right) return null;
  const differing = left.findIndex((part, index) => part > right[index] || part < right[index]);
  if (differing < 0) return 0;
  return left[differing] > right[differing] ? 1 : -1;
};
