/*
 * Leaves the chain as it was by returning `next` unwrapped.
 */
import type { AppMiddleware } from '../state';

export const apptentiveMiddleware: AppMiddleware = () => (next) => next;
