export * from './accounts';
export * from './constants';
export * from './loginForm';
export * from './providerAccounts';
export * from './selectors';
export * from './spending';
export * from './transactions';
/** Takes the transactions store; `auth-tools/selectors` has the one for the identity slice. */
export { getTransactionData } from './transactions';
