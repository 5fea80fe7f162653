import { createAction } from '../core';

/** Takes a key and its value, or a record of several. */
export const addTempData = createAction(
  'Add temp data',
  (data: string | Record<string, unknown>, value?: unknown): Record<string, unknown> =>
    typeof data === 'string' ? { [data]: value } : data,
);

export const removeTempData = createAction<string | readonly string[]>('Remove temp data');
