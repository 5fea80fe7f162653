export type { StoredState } from './migrations';
export { persistStore, REHYDRATE, rehydrate, storePersistor } from './persistStore';
