import type { AppMiddleware } from '../state';

export const emailVerificationMiddleware: AppMiddleware = () => (next) => next;
