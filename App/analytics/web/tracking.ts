export { Impression } from './Impression';
export * from './impressionKinds';
export * as actions from './impressions';
export { reducer } from './impressions';
export * from './pageTracker';
export * from './trackedLinks';
