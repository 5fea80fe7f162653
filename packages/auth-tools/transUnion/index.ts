export * from './categoryForCreditScore';
export * from './fieldMaps';
export * from './format';
export * from './getCreditScoreDelta';
export * from './grades';
export * from './isBureauRefusal';
export * from './parseTUData';
