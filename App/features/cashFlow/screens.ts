export { CashFlowHistoryScreen } from './history/CashFlowHistoryScreen';
export { CashFlowScreen } from './tab/CashFlowScreen';
