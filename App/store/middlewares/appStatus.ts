/*
 * Hands back `next` as it is: actions go by unchanged.
 */
import type { AppMiddleware } from '../state';

export const appStatusMiddleware: AppMiddleware = () => (next) => next;
