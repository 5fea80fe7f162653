import type { RequestOptions } from 'auth-tools/core';
import type { AppMiddleware } from '@/store/state';
import * as netWorthActions from './actions';

export { netWorthReducer } from './reducer';
export { netWorthActions };

export const createNetWorthMiddleware =
  (_options: RequestOptions): AppMiddleware =>
  () =>
  (next) =>
    next;
