export * from './answers';
export * from './config';
export * from './coreHeaders';
export * from './createRestResource';
export * from './findFailure';
export * from './httpClient';
export * from './path';
export * from './ServiceSDK';
