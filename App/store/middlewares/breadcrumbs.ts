/*
 * Lets actions through untouched, since it returns `next` without wrapping it.
 */
import type { AppMiddleware } from '../state';

export const breadcrumbsMiddleware: AppMiddleware = () => (next) => next;
