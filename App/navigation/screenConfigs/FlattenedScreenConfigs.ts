import { ScreenConfigs } from './ScreenConfigs';

/** All of them at once. Who looks for a single screen asks `getScreenConfig`. */
export const FlattenedScreenConfigs = Object.values(ScreenConfigs).flatMap((group) => Object.values(group));
