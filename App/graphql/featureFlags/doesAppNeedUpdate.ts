import { compareVersionStrings, getAppVersion } from '@/boot/appVersion';
import { readText } from '@/boot/readPath';
import { getFeatureFlagData } from './readFeatureFlags';

/** Is the app older than the version that the server names under this key? */
export const doesAppNeedUpdate = (key: 'minSupportedVersion' | 'minRequiredVersion') => {
  const minimum = readText(getFeatureFlagData('AppUpdate'), key);
  return !!minimum && compareVersionStrings(getAppVersion(), minimum) === -1;
};
