export { configureFeatureFlagProps } from './configureFeatureFlagProps';
export { doesAppNeedUpdate } from './doesAppNeedUpdate';
export { getFeatureFlagData, getIsFeatureFlagEnabled } from './readFeatureFlags';
export { useFeatureFlagData, useIsFeatureFlagEnabled } from './useFeatureFlags';
