export { configureFeatureFlagProps } from './configureFeatureFlagProps';
export { getFeatureFlagData, getIsFeatureFlagEnabled } from './readFeatureFlags';
export { useFeatureFlagData, useIsFeatureFlagEnabled } from './useFeatureFlags';
