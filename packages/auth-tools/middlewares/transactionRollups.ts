import type { AppMiddleware } from '@/store/state';

export const transactionsTopSpendingMiddleware: AppMiddleware = () => (next) => next;
export const transactionRollupsMiddleware: AppMiddleware = () => (next) => next;
export const transactionsResyncMiddleware: AppMiddleware = () => (next) => next;
export const transactionMonthlyRollupsMiddleware: AppMiddleware = () => (next) => next;
