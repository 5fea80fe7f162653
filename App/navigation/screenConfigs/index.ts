export { FlattenedScreenConfigs } from './FlattenedScreenConfigs';
export { getFeatureOfScreen, getScreenConfig, ScreenConfigs } from './ScreenConfigs';
