export * from './evaluateFeatureFlag';
export * from './experiments';
export * from './versions';
