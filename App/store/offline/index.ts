export { createOfflineMiddleware } from './createOfflineMiddleware';
export { type OfflineAction, type OfflineState, offline } from './reducer';
