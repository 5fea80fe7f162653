export * from './IdentitySDK';
export * from './vocabulary';
