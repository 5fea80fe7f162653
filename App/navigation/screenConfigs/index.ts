export { FlattenedScreenConfigs } from './FlattenedScreenConfigs';
export { getFeatureOfScreen, getScreenConfig, ScreenConfigs, type ScreenRoute } from './ScreenConfigs';
