export * from './evaluateFeatureFlag';
export * from './versions';
