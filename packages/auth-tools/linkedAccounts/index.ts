export * from './accounts';
export * from './constants';
export * from './loginForm';
export * from './providerAccounts';
export * from './providerFields';
export * from './spending';
export * from './transactions';
