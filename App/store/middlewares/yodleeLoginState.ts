/*
 * Takes no part in a dispatch: it returns the given `next`.
 */
import type { AppMiddleware } from '../state';

export const yodleeLoginStateMiddleware: AppMiddleware = () => (next) => next;
