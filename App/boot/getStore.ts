import type { AppStore } from '@/store/state';

let store: AppStore | undefined;
let create: (() => AppStore) | undefined;

/** Start-up says how the one store is made; until somebody asks for it, nothing is. */
export const provideStore = (factory: () => AppStore) => {
  create = factory;
  store = undefined;
};

/** The one store of the app, made at the first call. Call it when needed, never while a module loads. */
export const getStore = (): AppStore => {
  if (!store) {
    if (!create) throw new Error('getStore() was called before the app started');
    store = create();
  }
  return store;
};
