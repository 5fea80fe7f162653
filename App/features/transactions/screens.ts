export { TransactionDetailsScreen as YodleeTransactionDetailsScreen } from './details/TransactionDetailsScreen';
export { EditTransactionDetailsScreen } from './edit/EditTransactionDetailsScreen';
export { ManualTransactionScreen } from './edit/ManualTransactionScreen';
export { TransactionRecategorizationScreen } from './edit/TransactionRecategorizationScreen';
export { TransactionsScreen } from './list/TransactionsScreen';
