import type { AppMiddleware } from '@/store/state';

export const transactionsPaginationMiddleware: AppMiddleware = () => (next) => next;
export const transactionsBulkMiddleware: AppMiddleware = () => (next) => next;
export const transactionsRecategorizationMiddleware: AppMiddleware = () => (next) => next;
