/**
 * The server's financial data, in cents, and the shape in which the store keeps it, in dollars. Fields that the server
 * is never asked for are left out.
 */
export { convertCentsAmountToDollarsAmount } from '../money';
export * from './accounts';
export * from './documents';
export * from './profile';
export * from './providerAccounts';
export * from './transactions';
