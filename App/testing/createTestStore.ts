import { applyMiddleware, legacy_createStore as createReduxStore } from 'redux';
import { rootReducer } from '@/assembly/store/rootReducer';
import type { AppMiddleware, AppStore, RootState } from '@/store/state';

type PartialState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/**
 * A store for tests: the real reducers, `preloaded` over their initial state, and the middlewares under test.
 * Code that calls `getStore()` finds it after `provideStore(() => store)`.
 */
export const createTestStore = (preloaded: PartialState = {}, middlewares: AppMiddleware[] = []): AppStore => {
  const initial = rootReducer(undefined, { type: 'test/init', payload: undefined });
  const slices = Object.entries(preloaded).map(([name, slice]) => [
    name,
    { ...initial[name as keyof RootState], ...slice },
  ]);
  const state: RootState = { ...initial, ...Object.fromEntries(slices) };
  return createReduxStore(rootReducer, state, applyMiddleware(...(middlewares as never[]))) as unknown as AppStore;
};
