export * from './fieldMaps';
export * from './format';
export * from './getCreditScoreDelta';
export * from './grades';
export * from './parseTUData';
