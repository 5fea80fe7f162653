/*
 * Returns `next` itself, so actions pass through with no added step.
 */
import type { AppMiddleware } from '../state';

export const accountLinkingActivityMiddleware: AppMiddleware = () => (next) => next;
