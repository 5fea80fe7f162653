export { getIsProviderAccountError } from '../providerAccounts';
export * from '../providerFields';
export * from './accounts';
export * from './onboarding';
export * from './providerAccounts';
export * from './spending';
export * from './termsOfService';
export * from './transactions';
