export { persistStore, REHYDRATE, rehydrate, storePersistor } from './persistStore';
