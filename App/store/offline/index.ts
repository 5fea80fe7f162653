export { createOfflineMiddleware } from './createOfflineMiddleware';
export { createEffect } from './effects';
export { type OfflineAction, type OfflineState, offline } from './reducer';
