/*
 * Forwards actions unchanged by putting `next` in its own place.
 */
import type { AppMiddleware } from '../state';

export const userInsightsCacheMiddleware: AppMiddleware = () => (next) => next;
