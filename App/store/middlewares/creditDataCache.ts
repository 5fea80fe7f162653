/*
 * Gives back the `next` it receives, adding nothing to a dispatch.
 */
import type { AppMiddleware } from '../state';

export const creditDataCacheMiddleware: AppMiddleware = () => (next) => next;
