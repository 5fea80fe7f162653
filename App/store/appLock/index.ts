import type { AppMiddleware } from '../state';

export const biometricSupportMiddleware: AppMiddleware = () => (next) => next;
