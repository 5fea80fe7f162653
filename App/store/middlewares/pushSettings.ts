/*
 * Has no effect on a dispatch, because it returns `next` unwrapped.
 */
import type { AppMiddleware } from '../state';

export const pushSettingsMiddleware: AppMiddleware = () => (next) => next;
