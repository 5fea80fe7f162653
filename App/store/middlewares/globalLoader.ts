/*
 * Passes actions straight on: what it returns is `next` itself.
 */
import type { AppMiddleware } from '../state';

export const globalLoaderMiddleware: AppMiddleware = () => (next) => next;
