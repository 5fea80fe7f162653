export * from './evaluateFeatureFlag';
export * from './experiments';
export * from './flagState';
export * from './versions';
