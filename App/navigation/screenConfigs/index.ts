export { FlattenedScreenConfigs } from './FlattenedScreenConfigs';
export { getScreenConfig, ScreenConfigs } from './ScreenConfigs';
