import type { AppMiddleware } from '@/store/state';

export const fsmMiddleware: AppMiddleware = () => (next) => (action) => next(action);
